import { answerButtons, askedAmount, northbankPage } from '../bank/northbank';
import { ANSWERS, type Payment } from './payments';

/** The outside page on which the player allows the payment. */
export const providerPage = ({ txId, amount, player }: Payment) =>
  northbankPage(
    player.language,
    `<section>
  <p>Zevlora asks for</p>
  ${askedAmount(amount, player.currency)}
  <p><span>Payment</span> ${txId}</p>
</section>
<form method="post" action="/pay/${txId}/answer">${answerButtons(ANSWERS)}</form>`,
  );
