/*
 * Plays two payment gateways, with a sheet where the person at the page chooses how a payment
 * ends. Both take the same path: askHow gives the ending, settle charges the back end or refuses,
 * and each gateway puts the outcome in its own form. A declined or cancelled payment never reaches
 * the back end, while the other endings do, even one that the app then hears of as a failure.
 * Razorpay finds a card number in its options; Cashfree reads it from an input, so drawField has
 * to come before payWithField.
 */
import type { CashfreeFields } from '../../../../packages/common/platform/payments/CashfreeCardNumber.web';
import type { CashfreeModule } from '../../../../packages/common/platform/payments/CashfreeSdk';
import type { RazorpayModule, UpiApp } from '../../../../packages/common/platform/payments/RazorpaySdk';
import type { Sdk, SdkPhone } from '../Sdk';

// Both gateways, played by whoever sits at the page: a sheet asks how the payment ends.

type Fields = Record<string, unknown>;

/** How a payment can end, with the button for it. */
const ENDINGS = {
  paid: 'Pay',
  declined: 'Decline',
  cancelled: 'Cancel',
  lost: 'Pay, but report a failure',
  killed: 'Pay, and end the app',
} as const;
type Ending = keyof typeof ENDINGS;

/**
 * Razorpay passes it on with these names, Cashfree as code and message.
 */
interface Failure {
  reason: string;
  description: string;
}

/**
 * An ending that is listed here fails without a charge. The endings lost and killed are absent
 * because their money is taken first.
 */
const FAILURES: Readonly<Record<string, Failure | undefined>> = {
  declined: { reason: 'payment_error', description: 'The bank has declined the payment' },
  cancelled: { reason: 'payment_cancelled', description: 'The payer has cancelled the payment' },
};

/** Without a connection nobody hears what the bank has done, and the payer can only go back. */
const LOST: Failure = {
  reason: 'payment_cancelled',
  description: 'The payer has left before the bank answered',
};

const line = (tag: string, text: string): HTMLElement => {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
};

/**
 * Resolves with the chosen ending and never rejects. It stays open for as long as nobody chooses.
 */
const askHow = (gateway: string, ...facts: string[]): Promise<Ending> =>
  new Promise((resolve) => {
    const sheet = document.createElement('dialog');
    // It looks like the phone's other sheets.
    sheet.className = 'share';
    const end = (ending: Ending): void => {
      sheet.remove();
      resolve(ending);
    };
    const button = (id: string, name: string, act: () => void): HTMLElement => {
      const element = line('button', name);
      element.dataset.testid = `gateway_${id}`;
      element.style.marginTop = '8px';
      element.addEventListener('click', act);
      return element;
    };
    // Settles nothing: the app goes on waiting, and only Cancel or the Escape key ends it.
    const wait = button('silent', 'Be silent', () => {
      wait.replaceWith(line('p', 'The bank doesn’t answer…'));
      // querySelectorAll gives a fixed list, so removing buttons on the way skips none.
      for (const other of sheet.querySelectorAll('button:not([data-testid=gateway_cancelled])'))
        other.remove();
    });
    sheet.append(
      line('strong', gateway),
      ...facts.map((fact) => line('p', fact)),
      ...(Object.keys(ENDINGS) as Ending[]).map((ending) =>
        button(ending, ENDINGS[ending], () => end(ending)),
      ),
      wait,
    );
    sheet.addEventListener('cancel', () => end('cancelled'));
    document.body.append(sheet);
    sheet.showModal();
  });

/** The gateway's own server takes the money, and signs for it. */
const charge = async (body: Fields): Promise<Fields> => {
  const answer = await fetch('/api/gateways/charges', {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  }).catch(() => {
    throw new Error('The bank can’t be reached');
  });
  const told = (await answer.json()) as Fields;
  if (!answer.ok) throw new Error(String(told.message));
  return told;
};

/** Does what was chosen, and tells what the app hears of it. */
const settle = async (ending: Ending, body: Fields): Promise<{ payment: Fields } | { failure: Failure }> => {
  const failure = FAILURES[ending];
  if (failure) return { failure };
  try {
    const payment = await charge(body);
    // Comes after the charge on purpose: the money is taken, yet the app hears of a failure. If
    // the charge itself fails, the app hears that reason instead.
    if (ending === 'lost') return { failure: LOST };
    if (ending !== 'killed') return { payment };
    // As when the phone needs its memory: what is stored stays, and the app starts anew.
    window.location.reload();
    // Never settles, so the app hears of no outcome in the moment before the page goes.
    return await new Promise(() => {});
  } catch (error) {
    return { failure: { reason: 'payment_error', description: (error as Error).message } };
  }
};

/**
 * Null and undefined give an empty string, and '4111 11' gives '411111'.
 */
const digitsOf = (text: unknown): string => String(text ?? '').replace(/\D/g, '');

/**
 * The Luhn check: from the right, every second digit is doubled, less 9 if that exceeds 9, and the
 * sum must divide by 10. For 4111 1111 1111 1111 it is 8 + 14 + 8 = 30, which passes. The sum must
 * be above 0, or a row of zeros would pass too.
 */
const passesCheck = (digits: string): boolean => {
  const sum = [...digits].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 === 1 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return digits.length >= 12 && sum > 0 && sum % 10 === 0;
};

/**
 * Only the networks that differ from the usual 16 digits.
 */
const NETWORK_LENGTHS: Record<string, number> = { amex: 15, diners: 14 };

const UPI_APPS = [
  ['Parrot Pay', 'example.parrot.pay', 'parrot'],
  ['Kite', 'example.kite.upi', 'kite'],
  ['Bolt UPI', 'example.bolt.upi', 'bolt'],
  ['Evenly Pay', 'example.evenly.pay', 'evenly'],
  ['Laterly', 'example.laterly.upi', 'later'],
] as const;

/** So many are on a phone as a rule. */
const USUAL_APPS = 3;

/** Each platform's SDK has a form of its own for them. */
const upiAppsOf = (os: SdkPhone['os'], count: number): UpiApp[] =>
  UPI_APPS.slice(0, count).map(([appName, id, picture]) => {
    // Made absolute with the page's own address.
    const appLogo = new URL(`/api/pictures/payments/${picture}.webp`, location.href).href;
    return os === 'ios'
      ? { appName: { appName, appPackageName: id }, appLogo }
      : { appName, packageName: id, appLogo };
  });

/** Whoever's name begins so has no account: nobody@upi. */
const NOBODY = /^(nobody|unknown)/i;
/**
 * Two or more signs before the @, then a letter and at least one more letter or digit: ab@upi
 * passes, a@upi doesn't.
 */
const UPI_ID = /^[\w.-]{2,}@[a-z][a-z\d]+$/i;

/**
 * A card number goes before all else. Otherwise the first detail present is named: method 'upi'
 * with the package example.kite.upi gives 'By upi: Kite'.
 */
const howOf = ({ card, method, vpa, bank, wallet, provider, upi_app_package_name: app }: Fields): string => {
  const number = digitsOf((card as Fields | undefined)?.number);
  if (number) return `Card ending in ${number.slice(-4)}`;
  const choice = vpa ?? UPI_APPS.find(([, id]) => id === app)?.[0] ?? bank ?? wallet ?? provider;
  return `By ${String(method)}${choice ? `: ${String(choice)}` : ''}`;
};

const createRazorpay = ({ os, choice }: SdkPhone): RazorpayModule => ({
  open: async (options) => {
    const { amount, order_id: orderId, card, save } = options as Fields;
    const number = digitsOf((card as Fields | undefined)?.number);
    // The amount comes in hundredths of a rupee: 49900 is shown as ₹499.
    const ending = await askHow('Razorpay', `₹${Number(amount) / 100}`, howOf(options as Fields));
    // Only the number 1 asks for the card to be saved; true or '1' doesn't. Without a card its
    // number is an empty string.
    const outcome = await settle(ending, { orderId, amount, card: number, save: save === 1 });
    if ('payment' in outcome) return outcome;
    const error = { ...outcome.failure };
    // The failure is in it twice, as JSON text in the description and as an object.
    return { error: { code: 'BAD_REQUEST_ERROR', description: JSON.stringify({ error }), error } };
  },
  initRazorpay: async () => undefined,
  getCardNetworkLength: async (network) => ({ data: NETWORK_LENGTHS[network.toLowerCase()] ?? 16 }),
  isValidCardNumber: async (number) => ({ data: passesCheck(digitsOf(number)) }),
  calculateEmi: async (amount, months, yearlyPercent) => {
    // A yearly percentage becomes a monthly fraction: 12 gives 0.01. With it, 100000 over 12
    // months comes to 8885 a month.
    const rate = yearlyPercent / 1200;
    return { data: Math.round((amount * rate) / (1 - (1 + rate) ** -months)) };
  },
  isValidVpa: async (vpa) => ({ success: UPI_ID.test(vpa) && !NOBODY.test(vpa) }),
  getAppsWhichSupportUPI: async () => {
    const counts: Record<string, number> = { none: 0, many: UPI_APPS.length };
    // The ?? keeps the 0 of 'none', where || would turn it into three. The empty choice has no
    // entry and gets the usual three.
    return { data: upiAppsOf(os, counts[choice('upiApps')] ?? USUAL_APPS) };
  },
});

const createCashfree = (): CashfreeModule & CashfreeFields => {
  // The drawn inputs by field id. The number stays in them, and the app names only the field.
  const inputs = new Map<string, HTMLInputElement>();

  const pay = async (orderId: string, how: string, card: string, save = false) => {
    const outcome = await settle(await askHow('Cashfree', how), { orderId, card, save });
    if ('payment' in outcome) return { orderId };
    const { reason, description } = outcome.failure;
    return { error: { code: reason, message: description } };
  };

  return {
    // No number is at hand for a saved card, so the charge goes out with an empty one.
    makePayment: ({ session }) => pay(session.orderId, 'A saved card', ''),
    payWithField: async (fieldId, { save }, { orderId }) => {
      const number = digitsOf(inputs.get(fieldId)?.value);
      // Checked before the sheet opens. An unknown field id gives no digits and ends here too.
      if (!passesCheck(number))
        return { error: { code: 'card_invalid', message: 'The field has no number' } };
      return pay(orderId, `Card ending in ${number.slice(-4)}`, number, save);
    },
    drawField: (id, into, { name, testID, color = '', fontSize, fontFamily = '' }, onReport) => {
      const input = document.createElement('input');
      input.ariaLabel = name;
      input.inputMode = 'numeric';
      input.autocomplete = 'off';
      if (testID) input.dataset.testid = testID;
      const look = { width: '100%', height: '100%', padding: '0', border: '0', outline: 'none' };
      Object.assign(input.style, look, { background: 'none', color, fontFamily, fontSize: `${fontSize}px` });

      // Tells the app the field's state and at most the first six digits, never the whole number.
      const report = (): void => {
        const digits = digitsOf(input.value);
        onReport({
          isFocused: document.activeElement === input,
          isEmpty: digits === '',
          isValid: digits.length >= 14 && passesCheck(digits),
          firstDigits: digits.length < 6 ? '' : digits.slice(0, 6),
        });
      };
      input.addEventListener('input', () => {
        // Keeps up to 16 digits and puts a space after each four that have more behind them:
        // '411111' becomes '4111 11', while '4111' gets none. Setting the value from code fires no
        // input event, so this doesn't call itself.
        input.value = digitsOf(input.value)
          .slice(0, 16)
          .replace(/(.{4})(?=.)/g, '$1 ');
        report();
      });
      input.addEventListener('focus', report);
      input.addEventListener('blur', report);
      into.append(input);
      inputs.set(id, input);
      // The caller has to run this when the field goes; until then the number can be charged under
      // this id.
      return () => {
        input.remove();
        inputs.delete(id);
      };
    },
  };
};

export const gateways: Sdk = {
  choices: {
    upiApps: {
      title: 'Apps that pay by UPI',
      options: { '': 'three on the phone', many: 'five', none: 'none' },
    },
  },
  modules: (phone) => {
    // Made once, so each connect gives the same object and Cashfree's fields stay known between
    // calls.
    const razorpay = createRazorpay(phone);
    const cashfree = createCashfree();
    // Handed over whole: what is called of them doesn't enter the page's log, and no card with it.
    return { Razorpay: { connect: () => razorpay }, Cashfree: { connect: () => cashfree } };
  },
};
