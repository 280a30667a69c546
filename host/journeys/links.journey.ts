/*
 * Opens the app by links and pushes in different states: with the right or the wrong person logged
 * in, from the native start, in the middle of a payment and as a newly invited guest. `tap` sends
 * a link to the running phone, while the `link` choice opens the phone with one. The checks are
 * about who is logged in, which screen lies on top and what is still stored.
 */
import assert from 'node:assert/strict';
import { LINKS, PUSHES } from '../app/links';
import { eventually, journey, type Phone } from './journey';

const ROOT = 'veltoRegistry';

const partsOf = (phone: Phone) => {
  const { page, screen } = phone;
  return {
    at: (id: string) => screen.getByTestId(id).filter({ visible: true }).last(),
    // Choosing the entry is the tap: the host's page has the links in a list, outside the phone's
    // screen.
    tap: (link = '') =>
      page.getByRole('combobox', { name: 'Tap a link or a push' }).selectOption({ value: link }),
    // Screens that lie under another are left out, so a landing that is still covered doesn't
    // count as reached.
    untilFront: () => screen.locator('.screen:not(.beneath)').getByTestId('veltoLanding').waitFor(),
  };
};

export const journeys = [
  journey('links: a payment opens for its payer, and for anybody else once they log in', async (open) => {
    const phone = await open({ user: 'priya-nair', link: LINKS['A payment of Priya Nair'] ?? '' });
    const { at, tap, untilFront } = partsOf(phone);
    await phone.screen.getByText('Pooja Sharma').filter({ visible: true }).first().waitFor();
    await phone.pressBack();
    await untilFront();

    // The payment belongs to somebody else, so the app asks for a login and doesn't show it to the
    // one who is logged in.
    await tap(LINKS['A payment of Arjun Mehta']);
    await at('loginAskButton').click();
    await eventually(async () => assert.match(await at('loginOtpField_input').inputValue(), /^\d{6}$/));
    // A code in the field changes nothing yet: the first user stays logged in until it is
    // confirmed.
    assert.equal(await phone.user.inputValue(), 'priya-nair');
    await at('loginOtpButton').click();
    await phone.screen.getByText('Payment History').filter({ visible: true }).waitFor();
    assert.equal(await phone.user.inputValue(), 'arjun-mehta');
    // `storedWith` looks once, so late writes have to be over by then. Otherwise an entry of the
    // first user could be written after the check.
    await phone.letStoresWrite();
    assert.deepEqual(await phone.storedWith('priya'), []);

    // Closed, and opened by its tile.
    await phone.openRoot(ROOT);
    // A plain start has to show the landing on top, and not the payment that the earlier link led
    // to.
    await untilFront();
  }),

  journey('links: a push leads to the plan, a short link to one package', async (open) => {
    const phone = await open({ user: 'priya-nair' });
    const { at, tap } = partsOf(phone);
    // No root was asked for, so the push comes while the native start is still shown.
    await phone.untilHome();
    await tap(PUSHES['Premium plan']);
    await at('tpV2BarPrice').filter({ hasText: '₹2,772 with GST' }).waitFor();
    await tap(LINKS['A short link to one package']);
    // The second link comes while the first plan is open. The change from ₹2,772 to ₹1,652 shows
    // that it was followed all the same.
    await at('tpV2BarPrice').filter({ hasText: '₹1,652 with GST' }).waitFor();
  }),

  journey('links: a link waits until its reader knows how their payment ended', async (open) => {
    const phone = await open({
      root: ROOT,
      props: JSON.stringify({ initialRouteName: 'PAY_ON_CREDIT' }),
      user: 'priya-nair',
      wallets: 'offered',
    });
    const { at, tap } = partsOf(phone);
    await at('payAgainEdit_0').click();
    await at('checkout_under_taking_checkbox').click();
    await at('ru_payment_edit_flow_total_pay_cta').click();
    await phone.screen.getByRole('radio', { name: /HDFC Wallet/ }).click();
    // The label is part of the search, so the click waits until the button names an amount.
    await at('poc_common_pay_button')
      .filter({ hasText: /^Pay ₹/ })
      .click();
    const pay = phone.screen.getByRole('button', { name: 'Pay', exact: true });
    // The gateway has to be open before the push comes, so that the push falls into a running
    // payment.
    await pay.waitFor();
    await tap(PUSHES.Wallet);
    await pay.click();
    // The outcome of the payment comes first. The wallet that the push asked for appears after
    // Back has closed it.
    await at('tss_safe_area_view').waitFor();
    await phone.pressBack();
    await phone.screen.getByText('Wallet balance').filter({ visible: true }).waitFor();
  }),

  journey('links: an invited friend finds the code filled in, and logs in by WhatsApp', async (open) => {
    const phone = await open({ user: 'nobody', whatsApp: 'arjun-mehta', link: LINKS['An invitation'] ?? '' });
    const { at } = partsOf(phone);
    await phone.screen.getByText('Pay House Rent').click();
    await phone.screen.getByText('Invite code PRIYANAIR is applied').waitFor();
    await phone.pressBack();
    // The invited friend turns out to have an account, so the way changes from signing up to
    // logging in.
    await phone.screen.getByText('Paid here before? Log in').filter({ visible: true }).click();
    await at('whatsapp_login_button').click();
    await phone.screen.getByRole('button', { name: 'Send', exact: true }).click();
    await phone.screen.getByRole('button', { name: 'Log in to Tavreno' }).click();
    await phone.screen.getByText('You’re logged in').waitFor();
    // `inputValue` is read once, which is enough after the message above. The account is the one
    // given as `whatsApp`, though no number was typed.
    assert.equal(await phone.user.inputValue(), 'arjun-mehta');
    await at('whatsapp_login_button').waitFor({ state: 'detached' });
  }),
];
