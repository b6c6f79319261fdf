export const faqCategories = [
  { id: 1, title: 'Your account', meta: { src: '/icons/account.svg' } },
  { id: 2, title: 'Deposits and withdrawals', meta: { src: '/icons/wallet.svg' } },
  { id: 3, title: 'Bonuses', meta: { src: '/icons/gift.svg' } },
  { id: 4, title: 'Playing responsibly', meta: { src: '/icons/shield.svg' } },
];

const questions: Record<number, [question: string, answer: string][]> = {
  1: [
    ['How do I change my password?', 'Open Settings and choose Password.'],
    ['Can I have two accounts?', 'No, one for each person.'],
    ['Why do you ask for documents?', 'Our licence wants us to know who plays. A photo is enough.'],
    ['How do I add a second step to my login?', 'Open Settings and choose Two-step login.'],
  ],
  2: [
    ['How long does a withdrawal take?', 'Most are paid within an hour, all of them within a day.'],
    ['Can I take a withdrawal back?', 'Yes, while it is pending: cancel it on your dashboard.'],
    ['What is the smallest deposit?', 'Ten euros, or about as much in your currency.'],
    ['Do you charge fees?', 'We do not. Your bank may.'],
  ],
  3: [
    ['What does wagering mean?', 'Bonus money has to be played a number of times before it is yours.'],
    ['Where do I see my bonus?', 'On your dashboard, with what is left to wager.'],
    ['Can I drop a bonus?', 'Yes. What is left of it is lost, your own money stays.'],
  ],
  4: [
    ['How do I set a limit?', 'Open Settings and choose Gambling limits.'],
    ['How do I take a break?', 'Open Settings and choose Take a break.'],
    ['Where do I find help?', 'Write to us in the chat: somebody is always there.'],
  ],
};

export const faqQuestions = Object.entries(questions).flatMap(([category, entries]) =>
  entries.map(([question, answer]) => ({ category, question, answer: `<p>${answer}</p>` })),
);
