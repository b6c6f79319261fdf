import { translatePage } from '../content/languages';
import { writeMoney } from '../content/money';

/** A page of the bank that all players of the sandbox have their money at, in their language. */
export const northbankPage = (locale: string | undefined, content: string) =>
  translatePage(
    locale,
    `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Northbank</title>
<style>
  * { box-sizing: border-box; }
  body { display: flex; flex-direction: column; min-height: 100vh; margin: 0; padding: 24px; font: 16px/1.45 system-ui, sans-serif; color: #14303d; background: linear-gradient(#d9ecf2, #fff 45%); }
  strong { font-size: 19px; letter-spacing: -.02em; }
  strong::before { content: ''; display: inline-block; width: 14px; height: 14px; margin-right: 8px; background: #0e6d87; transform: rotate(45deg); }
  section { margin: auto 0; text-align: center; }
  output { display: block; margin: 6px 0; font-size: 42px; font-weight: 700; letter-spacing: -.03em; }
  p { margin: 0; color: #4b6470; }
  label { display: block; margin-bottom: 10px; font-size: 14px; color: #4b6470; }
  select { display: block; width: 100%; min-height: 52px; margin-top: 4px; padding: 0 14px; border: 1px solid #a9c3cc; border-radius: 12px; font: 16px system-ui, sans-serif; color: #14303d; background: #fff; }
  button { display: block; width: 100%; min-height: 52px; margin-top: 10px; border: 1px solid #0e6d87; border-radius: 12px; font: 600 16px system-ui, sans-serif; color: #0e6d87; background: #fff; cursor: pointer; }
  button:first-of-type { color: #fff; background: #0e6d87; }
</style>
</head>
<body>
<strong>Northbank</strong>
${content}
</body>
</html>`,
  );

export const askedAmount = (amount: number, currency: string) =>
  `<output>${writeMoney(amount, currency)}</output>`;

/** One button for each answer that the customer can give. */
export const answerButtons = (answers: Readonly<Record<string, { label: string }>>) =>
  Object.entries(answers)
    .map(([answer, { label }]) => `<button name="answer" value="${answer}">${label}</button>`)
    .join('');
