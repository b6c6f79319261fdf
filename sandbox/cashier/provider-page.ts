import { ANSWERS, type Payment } from './payments';

/** The outside page on which the player allows the payment. */
export const providerPage = ({ txId, amount, player }: Payment) => `<!doctype html>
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
  button { display: block; width: 100%; min-height: 52px; margin-top: 10px; border: 1px solid #0e6d87; border-radius: 12px; font: 600 16px system-ui, sans-serif; color: #0e6d87; background: #fff; cursor: pointer; }
  button:first-child { color: #fff; background: #0e6d87; }
</style>
</head>
<body>
<strong>Northbank</strong>
<section>
  <p>Zevlora asks for</p>
  <output>${new Intl.NumberFormat('en', { style: 'currency', currency: player.currency }).format(amount)}</output>
  <p>Payment ${txId}</p>
</section>
<form method="post" action="/pay/${txId}/answer">
  ${Object.entries(ANSWERS)
    .map(([answer, { label }]) => `<button name="answer" value="${answer}">${label}</button>`)
    .join('')}
</form>
</body>
</html>`;
