/** One version for every market. Players who have not acknowledged it are asked to. */
export const TERMS = {
  id: '2026-1',
  action: 'SHOW_AND_CONFIRM',
  link: '/pages/terms-2026-1.pdf',
  content: `<h2>Terms and conditions</h2>
<p>These terms hold between you and Zevlora. You must be of age where you live, and play with your own money.</p>
<h3>Your account</h3>
<p>One account for each person. Keep your password to yourself and your details up to date.</p>
<h3>Deposits and withdrawals</h3>
<p>Withdrawals go to the account that the deposit came from, usually within a day.</p>
<h3>Bonuses</h3>
<p>Bonus money has to be wagered thirty times within thirty days before it becomes yours.</p>
<h3>Playing responsibly</h3>
<p>Set limits, take a break or close your account whenever you want to.</p>`,
};
