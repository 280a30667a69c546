/*
 * Serves the referral pages of the rent payments: a person's invite code with a message to share,
 * what inviting has earned, and the fixed questions and settings. The code and the savings are
 * worked out from the logged-in person at each request, and nothing is stored here. The questions
 * and settings are constants that can be read without logging in.
 */
import { Hono } from 'hono';
import { inviteCodeOf, passbookOf } from '../data/referrals';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

/**
 * Values are strings whatever their type says, so the app has to convert them by valueType.
 */
const row = (configName: string, valueType: string, value: string) => ({
  value,
  valueType,
  configMapping: { configName, configGroup: 'ReferralConfig' },
});

/**
 * The discount of 20 is also written out in the message of the code route; the two have to change
 * together.
 */
const CONFIG = [
  row('EnableReferral', 'BOOLEAN', 'true'),
  row('ReferredDiscount', 'PERCENT', '20'),
  row('CoinValueV2', 'ABSOLUTE', '1'),
  row('ReferrerCashback', 'ABSOLUTE', '100'),
  row('MaxReferrerCashbackValue', 'ABSOLUTE', '300'),
];

const FAQS = [
  {
    question: 'When do I get my cashback?',
    answer: 'As soon as your friend’s first payment has reached the landlord.',
  },
  {
    question: 'Who can use my code?',
    answer: 'Everybody who hasn’t paid rent here before, for the first payment.',
  },
  { question: 'How many friends can I invite?', answer: 'As many as you like.' },
];

/** What a payer shares with friends, and what that has brought. */
export const referrals = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  return new Hono()
    .basePath('/rentpay/castrel/v1/referral')
    .get('/code', auth, (c) => {
      // In the message below only the code is filled in. $referralUrl has no braces, so it goes
      // out literally as a placeholder.
      const code = inviteCodeOf(c.var.person);
      return c.json({
        data: {
          code,
          referralMessage: `I pay my rent with my credit card. With my code ${code} your first fee is 20% lower: $referralUrl`,
        },
      });
    })
    .get('/savings', auth, (c) => {
      // Counts credit entries, not different friends: three credits of 100 give referrals 3 and
      // referralSavings 300, and debits don't lower the sum.
      const earned = passbookOf(state, c.var.person).filter(
        ({ transactionType }) => transactionType.transactionAccountingType === 'Credit',
      );
      const referralSavings = earned.reduce((sum, { amount }) => sum + amount, 0);
      return c.json({ data: { referrals: earned.length, referralSavings } });
    })
    .get('/faqs', (c) => c.json({ data: FAQS.map((faq, index) => ({ id: index + 1, ...faq })) }))
    .get('/config', (c) => c.json({ data: CONFIG }))
    .post('/experiment', auth, (c) => c.json({ data: true }));
};
