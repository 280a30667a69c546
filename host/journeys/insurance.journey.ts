/*
 * Buys insurance in three ways: as a guest coming from the news, with a plan that renews itself,
 * and after leaving the checkout once. `buyerWith` gives the three journeys the same steps for the
 * card, the gateway and the final check. Each ends in `untilCovered`, which compares the whole
 * ledger with one price. The ledger must therefore start empty, and what was declined, refused or
 * left before must add nothing to it.
 */
import assert from 'node:assert/strict';
import { eventually, journey, type Phone } from './journey';

/** Of somebody who has no account yet. */
const NEW_NUMBER = '9876543210';

const VISA = '4111111111111111';
/** No card of its network takes payments that repeat themselves. */
const ONCE_ONLY = '6081220000000002';

/**
 * Binds the steps to one phone. `at` takes the last visible match, so where several elements share
 * an id, the one latest in the document is used.
 */
const buyerWith = ({ page, screen }: Phone) => {
  const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
  const press = (id: string): Promise<void> => at(id).click();
  const write = (id: string, text: string): Promise<void> => at(id).fill(text);
  return {
    at,
    press,
    write,

    // `fill` replaces what a field holds, so this can be called again on the same form to change
    // from a refused card to another.
    fillInCard: async (number: string): Promise<void> => {
      await write('checkout_card_number', number);
      await write('checkout_card_expiry', '1230');
      await write('checkout_card_cvv', '123');
    },

    /** On the gateway's sheet. */
    answer: (name: string): Promise<void> => screen.getByRole('button', { name, exact: true }).click(),

    /** The order has become a policy, and these rupees were charged for it. */
    untilCovered: async (rupees: number): Promise<void> => {
      // The status has to come first: the ledger below is read once, without another try, and an
      // earlier look could miss the charge.
      await at('insuranceStatus').getByText('You are covered').waitFor();
      const ledger = (await (await page.request.get('/api/_control/ledger')).json()) as { amount: number }[];
      // The whole list is compared, not just its last entry. For 199 it must be `[199]`; `[199,
      // 199]` would mean a second charge, and `[]` none.
      assert.deepEqual(
        ledger.map(({ amount }) => amount),
        [rupees],
      );
    },
  };
};

/**
 * The choices become query parameters, so the props travel as JSON text and not as an object.
 */
const onInsurancePage = (user: string) => ({
  root: 'veltoRegistry',
  props: JSON.stringify({ initialRouteName: 'INSURANCE_PAGE' }),
  user,
});

export const journeys = [
  journey(
    'insurance: from the news, a guest logs in, buys cyber cover and finds the policy',
    async (open) => {
      const phone = await open({ root: 'NewsRegistry', user: 'nobody' });
      await phone.untilOpen();
      const { at, press, write, fillInCard, answer, untilCovered } = buyerWith(phone);
      // The wheel turns whatever lies under the mouse, so the mouse has to rest on the news before
      // the scrolling below.
      await phone.screen.getByTestId('newsSlider').hover();
      // Each try scrolls 400 further and looks once. The failed assertion is what leads to the
      // next turn, until the offer comes into sight or the time of `eventually` is up.
      await eventually(async () => {
        await phone.page.mouse.wheel(0, 400);
        assert.ok(await at('upgradeInsurance').isVisible());
      });
      await press('upgradeInsurance');

      // The plan that the news spoke of is open.
      await press('insurance_buy_once');
      await write('loginPhoneField_input', NEW_NUMBER);
      await press('loginPhoneButton');
      // Nobody types the code here. The button may be pressed once six digits have arrived in the
      // field by themselves.
      await eventually(async () => assert.match(await at('loginOtpField_input').inputValue(), /^\d{6}$/));
      await press('loginOtpButton');
      await write('detailsName_input', 'Asha Verma');
      await write('detailsEmail_input', 'asha@example.com');
      await press('saveDetails');

      await press('checkout_mode_upi');
      await press('checkout_upi_collect');
      await write('checkout_upi_id', 'nobody@upi');
      await press('checkout_pay');
      // This ID is refused before the gateway is reached, so no answer is given there. Back then
      // leads to the other ways to pay.
      await phone.screen.getByText('Please enter a valid UPI ID').waitFor();
      await phone.pressBack();

      await press('checkout_mode_card');
      await fillInCard(VISA);
      await press('checkout_pay');
      await answer('Decline');
      // The card is not filled in again after the refusal: closing the error has to leave its
      // details in place for the next try.
      await at('checkout_error').getByRole('button').click();
      await press('checkout_pay');
      await answer('Pay');

      // One payment was declined and one went through, so a single 199 is expected.
      await untilCovered(199);
      await press('seePolicies');
      await at('insuranceQuickLinks').getByText('For Asha Verma').waitFor();
    },
  ),

  journey('insurance: a holder buys a plan that renews itself, after a card that can’t', async (open) => {
    // Renewal is switched on by the config of this journey, again as JSON text. The steps below
    // need the choice that it brings.
    const phone = await open({
      ...onInsurancePage('priya-nair'),
      config: JSON.stringify({ velto: { ins_auto_renewal_enabled: 'true' } }),
    });
    await phone.untilOpen();
    const { at, press, fillInCard, answer, untilCovered } = buyerWith(phone);
    await press('insurence_product_know_more_2');
    await press('insurance_auto_renew');
    await press('renewal_option_6');
    await press('renewal_confirm');

    await press('checkout_mode_card');
    await fillInCard(ONCE_ONLY);
    await press('checkout_pay');
    // The card is turned down in the form itself, before the gateway asks for an answer.
    await phone.screen.getByText('Card does not support recurring payments.').waitFor();
    await fillInCard(VISA);
    // The message must go as soon as another number stands there, before the next press on pay.
    // Otherwise it would speak of a card that is no longer used.
    await phone.screen.getByText('Card does not support recurring payments.').waitFor({ state: 'detached' });
    await press('checkout_pay');
    await answer('Pay');
    await untilCovered(179);
    await press('seePolicies');
    await at('insuranceQuickLinks').getByText('Renews by itself on').waitFor();
  }),

  journey('insurance: somebody leaves the checkout, and buys after all', async (open) => {
    const phone = await open(onInsurancePage('rohit-iyer'));
    await phone.untilOpen();
    const { press, answer, untilCovered } = buyerWith(phone);
    await press('ilp_new_user_buy_1');
    await press('checkout_mode_wallet');
    await phone.pressBack();
    // The wallets must be gone before the second Back, so that it reaches the checkout beneath
    // them and not the screen that is still closing.
    await phone.screen.getByTestId('POC_WALLET_SCREEN').waitFor({ state: 'detached' });
    await phone.pressBack();
    await phone.screen.getByText('Nothing was bought.').waitFor();

    // The same plan is bought from the start again. A charge left over from the first try would
    // make the ledger longer than `[499]`.
    await press('ilp_new_user_buy_1');
    await press('checkout_mode_wallet');
    await phone.screen.getByRole('radio', { name: 'Kite Money' }).click();
    await press('checkout_pay');
    await answer('Pay');
    await untilCovered(499);
  }),
];
