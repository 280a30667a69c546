import type { State } from '../state';
import type { Person } from './people';
import { between, pick } from './random';
import { hasPaid } from './rentPayments';

/** What a person shares with friends: "RAVITEJA". */
export const inviteCodeOf = ({ id }: Person): string => id.replaceAll('-', '').toUpperCase();

const DAY = 24 * 60 * 60 * 1000;
const ENTRIES = 24;

/** Coins of the friends who have come, newest first. Who has never paid has none. */
export const passbookOf = (state: State, person: Person) =>
  hasPaid(state, person)
    ? Array.from({ length: ENTRIES }, (_, index) => {
        const kind = pick(['Credit', 'Credit', 'Debit', 'Expiry'], person.id, index, 'entry');
        return {
          id: ENTRIES - index,
          amount: between(1, 20, person.id, index) * 10,
          createdAt: Date.now() - index * 9 * DAY,
          transactionType: {
            transactionAccountingType: kind,
            name: { Credit: 'A friend has paid', Debit: 'Used for a payment', Expiry: 'Expired' }[kind],
          },
        };
      })
    : [];
