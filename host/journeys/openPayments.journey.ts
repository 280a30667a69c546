import assert from 'node:assert/strict';
import type { Frame, Locator } from 'playwright-core';
import { eventually, journey, type Phone } from './journey';

/** The sheet that names a payment in doubt, and its button that asks again. */
const DOUBT = { sheet: 'open_payment', check: 'open_payment_check' };
/** Under the message of a failed payment. */
const RETRY = 'paymentErrorRetry';

const USER = 'priya-nair';

const buyerWith = (phone: Phone) => {
  const { page, screen } = phone;
  const at = (id: string): Locator => screen.getByTestId(id).filter({ visible: true }).last();
  return {
    screen,
    at,
    press: (id: string): Promise<void> => at(id).click(),
    chooseSavedCard: async (): Promise<void> => {
      await screen.getByRole('radio', { name: /HDFC Bank/ }).click();
      await screen.getByPlaceholder('CVV').fill('123');
    },
    /** Whether the back end says what has become of a payment. */
    letBackEndTell: async (isTelling: boolean): Promise<void> => {
      for (const [name, value] of Object.entries({ confirmation: 'lost', orderStatus: 'silent' })) {
        const data = { name, value: isTelling ? '' : value };
        assert.ok((await page.request.post('/api/_control/choices', { data })).ok());
      }
    },
    untilUnanswered: () => page.waitForResponse((answer) => answer.status() === 504),
    /** The app starts anew, with what is stored. */
    untilRestarted: async (act: () => Promise<unknown>): Promise<void> => {
      const isPhone = (frame: Frame): boolean => frame.url().endsWith('/phone');
      await Promise.all([page.waitForEvent('framenavigated', isPhone), act()]);
      await phone.untilOpen();
    },
    restart: (): Promise<void> => page.getByRole('button', { name: 'Restart', exact: true }).click(),
    /** On the native side. The bundle notices when it opens again. */
    logIn: async (user: string): Promise<void> => {
      await phone.user.selectOption(user);
      await eventually(async () => assert.equal(await phone.user.inputValue(), user));
    },
    charges: async () => (await (await page.request.get('/api/_control/ledger')).json()) as unknown[],
  };
};
type Buyer = ReturnType<typeof buyerWith>;

interface Thing {
  /** The page on which it is bought. Without one, the suite's home. */
  route?: string;
  /** The presses from there to the checkout. Who has it already may miss some. */
  presses: readonly string[];
  /** From the checkout to the gateway's sheet. */
  pay(buyer: Buyer): Promise<void>;
  /** What tells its buyer that they have it: the outcome, or its own place. */
  bought(buyer: Buyer): Locator;
}

const THINGS = {
  'a rent': {
    route: 'PAY_ON_CREDIT',
    presses: ['promotion_card_pay_button_0', 'remind_later'],
    pay: async ({ press, chooseSavedCard }) => {
      await chooseSavedCard();
      await press('checkout_under_taking_checkbox');
      await press('poc_common_pay_button');
    },
    bought: ({ at }) => at('tss_safe_area_view'),
  },
  'a subscription': {
    route: 'PAY_ON_CREDIT',
    presses: ['renew_subscription', 'subscribe'],
    pay: async ({ press, chooseSavedCard }) => {
      await chooseSavedCard();
      await press('checkout_cp_flow_pay_button');
    },
    bought: ({ screen }) => screen.getByText(/^Your subscription is active|^Valid till/),
  },
  'a protection': {
    route: 'INSURANCE_PAGE',
    presses: ['insurence_product_know_more_2', 'insurance_buy_once'],
    pay: async ({ press, screen }) => {
      await press('checkout_mode_wallet');
      await screen.getByRole('radio', { name: 'Kite Money' }).click();
      await press('checkout_pay');
    },
    bought: ({ at }) => at('insuranceStatus'),
  },
  'a premium plan': {
    presses: ['spotlight-TENANT_MONETIZATION', 'tpV2Buy'],
    pay: async ({ press, screen }) => {
      await screen.getByText('•••• 4514').click();
      await screen.getByRole('textbox', { name: 'CVV' }).fill('123');
      await press('checkout_pay');
    },
    bought: ({ at, screen }) => screen.getByText('Go to my plan').or(at('tavrenoPremium')),
  },
} satisfies Record<string, Thing>;

interface Ending {
  /** The money goes, and its payer doesn’t hear of it. */
  end(buyer: Buyer): Promise<void>;
  /** What they press to pay after all, if it isn’t what they pressed before. */
  presses?: readonly string[];
}

const ENDINGS = {
  'the gateway reports a failure': { end: ({ press }) => press('gateway_lost'), presses: [RETRY] },
  'nobody confirms it': {
    end: async ({ letBackEndTell, press, restart, untilRestarted, untilUnanswered }) => {
      await letBackEndTell(false);
      await Promise.all([untilUnanswered(), press('gateway_paid')]);
      await untilRestarted(restart);
    },
  },
  'the app ends': {
    end: ({ press, untilRestarted }) => untilRestarted(() => press('gateway_killed')),
  },
  'the app ends, and its user logs out and in': {
    end: async ({ press, logIn, restart, untilRestarted }) => {
      await untilRestarted(() => press('gateway_killed'));
      for (const user of ['nobody', USER]) {
        await logIn(user);
        await untilRestarted(restart);
      }
    },
  },
} satisfies Record<string, Ending>;

/** Presses what leads to the checkout, until the payer reads how the payment went. */
const untilTold = async (buyer: Buyer, { bought }: Thing, presses: readonly string[]): Promise<void> => {
  const doubt = buyer.at(DOUBT.sheet);
  const told = bought(buyer).or(doubt).first();
  for (const id of presses) {
    const button = buyer.at(id);
    await told.or(button).first().waitFor();
    if (await told.isVisible()) break;
    await button.click();
  }
  await told.waitFor();
  if (!(await doubt.isVisible())) return;
  await buyer.letBackEndTell(true);
  await buyer.press(DOUBT.check);
  await bought(buyer).waitFor();
};

const CASES = [
  ['a rent', 'the gateway reports a failure'],
  ['a rent', 'nobody confirms it'],
  ['a rent', 'the app ends, and its user logs out and in'],
  ['a subscription', 'the gateway reports a failure'],
  ['a subscription', 'nobody confirms it'],
  ['a protection', 'nobody confirms it'],
  ['a protection', 'the app ends'],
  ['a premium plan', 'the gateway reports a failure'],
  ['a premium plan', 'the app ends, and its user logs out and in'],
] as const;

export const journeys = CASES.map(([name, how]) =>
  journey(`open payments: ${name} is paid once, though ${how}`, async (open) => {
    const thing: Thing = THINGS[name];
    const { end, presses = thing.presses }: Ending = ENDINGS[how];
    const props: Record<string, string> = thing.route
      ? { props: JSON.stringify({ initialRouteName: thing.route }) }
      : {};
    const buyer = buyerWith(await open({ root: 'veltoRegistry', user: USER, ...props }));
    for (const id of thing.presses) await buyer.press(id);
    await thing.pay(buyer);
    await end(buyer);
    await untilTold(buyer, thing, presses);
    assert.equal((await buyer.charges()).length, 1);
  }),
);
