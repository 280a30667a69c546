/*
 * Lists the ways to pay for things other than rent, and describes a card from its first digits.
 * The modes and their options are fixed tables; a request turns them into the answer's shape and
 * adds picture addresses that suit the caller. The only thing that varies is Pay Later, which a
 * choice in the state can take away. Both routes need a login, though the answers don't depend on
 * who the person is.
 */
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { issuerOf } from '../data/cards';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

export const choices: ChoiceTable = {
  payLater: { title: 'Paying a protection later', options: { '': 'is offered', none: 'isn’t offered' } },
};

/**
 * The badge is a path below pictures without its ending, such as banks/hdfc. An abbreviation left
 * out is undefined and so doesn't appear in the JSON.
 */
type Option = readonly [code: string, name: string, badge: string, abbreviation?: string];

// The first six are shown at once, the others are found in the list.
const BANKS: readonly Option[] = [
  ['HDFC', 'HDFC Bank', 'banks/hdfc', 'HDFC'],
  ['ICIC', 'ICICI Bank', 'banks/icici', 'ICICI'],
  ['SBIN', 'State Bank of India', 'banks/sbi', 'SBI'],
  ['UTIB', 'Axis Bank', 'banks/axis', 'Axis'],
  ['KKBK', 'Kotak Mahindra Bank', 'banks/kotak', 'Kotak'],
  ['PUNB_R', 'Punjab National Bank', 'banks/pnb', 'PNB'],
  ['BARB_R', 'Bank of Baroda', 'banks/baroda', 'BOB'],
  ['CNRB', 'Canara Bank', 'banks/canara', 'Canara'],
  ['FDRL', 'Federal Bank', 'banks/federal', 'Federal'],
  ['IDFB', 'IDFC First Bank', 'banks/idfc', 'IDFC'],
  ['UBIN', 'Union Bank of India', 'banks/union', 'Union'],
];

const WALLETS: readonly Option[] = [
  ['parrotwallet', 'Parrot Wallet', 'payments/parrot'],
  ['kitewallet', 'Kite Money', 'payments/kite'],
  ['boltwallet', 'Bolt Wallet', 'payments/bolt'],
];

const LENDERS: readonly Option[] = [
  ['laterly', 'Laterly', 'payments/later'],
  ['evenly', 'Evenly', 'payments/evenly'],
];

/**
 * The order here is the order in the answer. Each code also names the mode's picture, so card
 * needs payments/card to exist, and Pay Later is filtered by its code.
 */
const MODES: readonly { code: string; name: string; description: string; options: readonly Option[] }[] = [
  { code: 'card', name: 'Card', description: 'Credit and debit cards', options: [] },
  { code: 'upi', name: 'UPI', description: 'With an app on this phone, or a UPI ID', options: [] },
  { code: 'netbanking', name: 'Net Banking', description: 'All large banks', options: BANKS },
  { code: 'wallet', name: 'Wallets', description: 'From a balance that you have', options: WALLETS },
  { code: 'paylater', name: 'Pay Later', description: 'Buy now, pay next month', options: LENDERS },
];

/** No card of it takes payments that repeat themselves. */
const ONCE_ONLY = 'rupay';

/** The ways to pay what isn't rent, and what a card's first digits tell. */
export const checkoutModes = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  const iconOf = (c: Context, name: string): string => addressOf(c, `pictures/${name}.webp`);

  return new Hono()
    .basePath('/rentpay/castrel/v1/checkout')
    .get('/payment-modes', auth, (c) => {
      // Read at each request. When Pay Later isn't offered, the whole mode is missing from the
      // list, not just disabled.
      const offered = MODES.filter(({ code }) => code !== 'paylater' || state.choice('payLater') !== 'none');
      // Taking options out of the spread keeps the raw tuples from the answer; they go out as
      // subPaymentModes with named fields, an empty list for card and UPI.
      const paymentModes = offered.map(({ options, ...mode }) => ({
        ...mode,
        enabled: true,
        fullIcon: iconOf(c, `payments/${mode.code}`),
        subPaymentModes: options.map(([code, name, badge, abbreviation]) => ({
          code,
          name,
          abbreviation,
          enabled: true,
          smallIcon: iconOf(c, badge),
          fullIcon: iconOf(c, badge),
        })),
      }));
      return c.json({ data: { apiKey: 'stand_in_key', paymentModes } });
    })
    .get('/cards/:digits{\\d{6,9}}', auth, (c) => {
      // The path takes six to nine digits, so a shorter or longer number never gets here and isn't
      // matched by this route.
      const issuer = issuerOf(c.req.param('digits'));
      if (!issuer) return c.json({ message: 'Nobody knows this card' }, 404);
      // The network is used as the name, for the picture and to decide on repeated payments: rupay
      // gives available false, any other network true.
      const { network, type, bank } = issuer;
      return c.json({
        statusCode: '2XX',
        data: {
          network,
          network_code: network,
          network_icon: iconOf(c, `payments/${network}`),
          type,
          issuer_name: bank.name,
          recurring: { available: network !== ONCE_ONLY },
        },
      });
    });
};
