/*
 * Tells the app how a rent can be paid and looks after the payer's saved cards. Whoever pays comes
 * from the login check on each route, and the cards come from the state by that person. A card's
 * bank, network and type aren't read from the saved card but worked out from its digits by
 * issuerOf, both for the saved list and for a number being typed. The same issuerFields shape goes
 * into both answers, so the app can read them alike.
 */
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { deleteCard, emiPlansOf, issuerOf, savedCardsOf, type IssuedBy } from '../data/cards';
import type { Person } from '../data/people';
import { uuidOf } from '../data/random';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

/**
 * Switches the enabled flag of the wallet mode; the mode and its wallets stay in the list either
 * way.
 */
export const choices: ChoiceTable = {
  wallets: { title: 'Paying rent from a wallet', options: { '': 'isn’t offered', offered: 'is offered' } },
};

/**
 * The walletId in the answer is the place in this list plus one, HDFC 1 and ICICI 2, so putting
 * one in between renumbers those after it.
 */
const WALLETS = [
  { code: 'hdfcwallet', name: 'HDFC Wallet', badge: 'hdfc', desc: 'Pay from your balance' },
  { code: 'iciciwallet', name: 'ICICI Wallet', badge: 'icici', desc: 'Cashback on your first payment' },
];

const iconOf = (c: Context, badge: string): string => addressOf(c, `pictures/banks/${badge}.webp`);

const issuerFields = (c: Context, { bank, network, type, isForeign }: IssuedBy) => ({
  issuer_code: bank.code,
  issuer_name: bank.name,
  issuer_icon_small: iconOf(c, bank.badge),
  network_code: network,
  type,
  sub_type: 'consumer',
  international: isForeign,
});

/** The payer at the gateway, with the cards that they have saved there. */
export const walletOf = (c: Context, state: State, person: Person) => {
  // A card whose issuer isn't known stays in the list and in the count, only without the issuer's
  // details.
  const items = savedCardsOf(state, person).map(({ id, last4, digits }) => {
    const issuer = issuerOf(digits);
    return {
      id,
      card: issuer && {
        ...issuerFields(c, issuer),
        last4,
        issuer: issuer.bank.code,
        emi: issuer.bank.hasEmi && issuer.type === 'credit',
      },
    };
  });
  return { customerId: `customer_${uuidOf('customer', person.id)}`, tokens: { count: items.length, items } };
};

/** The ways to pay a rent, and whose card is whose. */
export const checkout = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  // The amount for the EMI plans may be written with commas: 1,20,000 is read as 120000. Without
  // an amount, emiPlansOf is handed NaN.
  return new Hono()
    .basePath('/rentpay/castrel/v1')
    .get('/payment-modes', auth, (c) =>
      c.json({
        data: {
          apiKeyId: 'stand_in_key',
          paymentModes: [
            { id: 2, code: 'card', enabled: true, subPaymentModes: [] },
            {
              id: 8,
              code: 'wallet',
              enabled: state.choice('wallets') === 'offered',
              subPaymentModes: WALLETS.map(({ badge, desc, ...wallet }, index) => ({
                ...wallet,
                enabled: true,
                fullIcon: iconOf(c, badge),
                extraInfo: { desc, walletId: index + 1 },
              })),
            },
          ],
        },
      }),
    )
    .post('/payment-modes/down-time', auth, (c) => c.json({ data: [] }))
    .get('/saved-cards', auth, (c) => c.json({ data: walletOf(c, state, c.var.person) }))
    .delete('/saved-cards/:id', auth, (c) => {
      const id = c.req.param('id');
      // deleteCard gets nothing but the id, so whose card it is has to be settled first. Somebody
      // else's card is answered like a missing one.
      if (!savedCardsOf(state, c.var.person).some((card) => card.id === id))
        return c.json({ message: 'There is no such card' }, 404);
      deleteCard(state, id);
      return c.json({ message: 'The card is deleted' });
    })
    .get('/card-issuers/:digits{\\d+}', auth, (c) => {
      const issuer = issuerOf(c.req.param('digits'));
      if (!issuer) return c.json({ message: 'Nobody knows this card' }, 404);
      // Instalments need both a bank that has them and a credit card; walletOf applies the same
      // rule to saved cards, so change the two together.
      const available = issuer.bank.hasEmi && issuer.type === 'credit';
      return c.json({ data: { ...issuerFields(c, issuer), emi: { available } } });
    })
    .get('/emi-plans', auth, (c) =>
      c.json({
        data: emiPlansOf(c.req.query('bankCode') ?? '', Number(c.req.query('amount')?.replaceAll(',', ''))),
      }),
    )
    .post('/payer-checks/:kind{bureau|device}', auth, (c) => c.json({ message: 'Noted' }));
};
