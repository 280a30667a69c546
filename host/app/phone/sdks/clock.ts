/*
 * Shifts the page's clock by whole days, with a proxy in place of Date. The choice is asked for at
 * each reading.
 */
import type { Sdk } from '../Sdk';

const DAY = 86_400_000;

/** The phone’s clock, for what comes only after days. */
export const clock: Sdk = {
  choices: {
    phoneDate: {
      title: 'The phone’s date',
      options: {
        '': 'is today’s',
        '1': 'is tomorrow’s',
        '2': 'is in 2 days',
        '3': 'is in 3 days',
        '4': 'is in 4 days',
        '30': 'is in 30 days',
      },
    },
  },
  modules: ({ choice }) => {
    // Kept from the real Date: through the proxy, shown would call itself without end.
    const { now } = Date;
    const shown = (): number => now() + Number(choice('phoneDate')) * DAY;
    window.Date = new Proxy(Date, {
      // Only new Date() is shifted; a date made from given values stays as it is.
      construct: (date, given, made) => Reflect.construct(date, given.length ? given : [shown()], made),
      get: (date, name) => (name === 'now' ? shown : Reflect.get(date, name)),
    });
    return {};
  },
};
