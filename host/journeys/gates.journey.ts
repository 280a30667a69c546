/*
 * Checks what can stand between a person and paying: a required update, maintenance, a change of
 * user, the choices of testers, and a place where nothing is offered. The condition is set when
 * the app is opened, or by an answer from the server that is held back until the right moment. The
 * journeys then look at what is closed and also at what has to stay open.
 */
import assert from 'node:assert/strict';
import { LINKS } from '../app/links';
import { eventually, journey, type Phone } from './journey';

const SUITE = { root: 'veltoRegistry', user: 'priya-nair' };
const opening = (initialRouteName: string) => ({ ...SUITE, props: JSON.stringify({ initialRouteName }) });

const handsOn = ({ screen }: Phone) => {
  // A pattern serves for ids that end in something the journey can't know, such as
  // helpTransaction_ with its number or name.
  const at = (id: string | RegExp) => screen.getByTestId(id).filter({ visible: true }).last();
  return { at, press: (id: string | RegExp): Promise<void> => at(id).click() };
};

/** From the home of paying rent to a person of our support. */
const askPerson = async (phone: Phone): Promise<void> => {
  const { press } = handsOn(phone);
  await press('poc_tab_supportTab');
  await press('supportChat');
  // At least one past payment has to be listed, which is why the journey that comes here opens
  // with past set to 'some'.
  await press(/^helpTransaction_/);
  await press('chatOption_late');
  await press('chatOption_case');
  await press('supportChatWithPerson');
  await phone.screen.getByText('Hello, a person is here').waitFor();
};

export const journeys = [
  journey('gates: an old version must be updated, and back doesn’t lead to paying', async (open) => {
    const phone = await open({ ...SUITE, appRule: 'both' });
    const { at, press } = handsOn(phone);
    await press('spotlight-TAVRENO_RENT');
    await phone.screen.getByText('A new version is here').waitFor();
    // Back from the notice leads to the landing page and not to what the notice has kept closed.
    // One more leads out to the host.
    await phone.pressBack();
    await at('veltoLanding').waitFor();
    await phone.pressBack();
    await phone.untilHome();
  }),

  journey('gates: under maintenance nobody pays, and the rest goes on', async (open) => {
    const phone = await open({ ...opening('PAY_ON_CREDIT'), appRule: 'maintenance' });
    const { at, press } = handsOn(phone);
    await phone.screen.getByText('We’re making payments better').waitFor();
    await press('poc_tab_profileTab');
    await at('profileTab').getByText('Priya Nair').waitFor();
    // Asked by the host, the app still opens this screen, and its transactions can still be read.
    await phone.ask('navigateToPOC', { initialRouteName: 'MTP_SCREEN' });
    await at('transactionCard').waitFor();
  }),

  journey('gates: a payer talks to a person, and the next one finds no trace of it', async (open) => {
    const phone = await open({ ...opening('PAY_ON_CREDIT'), past: 'some' });
    const { screen } = phone;
    const { at, press } = handsOn(phone);
    await askPerson(phone);
    await screen.getByLabel('Message to support').fill('My landlord is waiting');
    await screen.getByRole('button', { name: 'Send' }).click();
    await screen.getByText('You: My landlord is waiting').waitFor();
    await screen.getByRole('button', { name: 'Close' }).click();

    await phone.ask('navigateToPOC', { initialRouteName: 'PROFILE_TAB' });
    await press('profileRow_logout');
    await press('logoutYes');
    await press('profileLogin');
    await at('modal_phone_input_input').fill('9000000002');
    await press('modal_cta');
    await eventually(async () => assert.match(await at('modal_otp_input_input').inputValue(), /^\d{6}$/));
    await press('modal_cta');
    await at('profileTab').getByText('Arjun Mehta').waitFor();

    await phone.ask('navigateToPOC', { initialRouteName: 'PAY_ON_CREDIT' });
    await askPerson(phone);
    // count() doesn't wait. askPerson has already waited for the greeting, so the conversation is
    // there to be searched.
    assert.equal(await screen.getByText('My landlord is waiting').count(), 0);
  }),

  journey('gates: what testers have chosen outlives a restart, but not a release', async (open) => {
    const phone = await open(SUITE);
    const { at, press } = handsOn(phone);
    await press('appVersion');
    await press('menuEntry_DEV_MENU_ENVS');
    await press('switch_showNetworkLogger');
    await phone.screen.getByText('View Network Response').waitFor();
    await phone.pressBack();
    await press('menuEntry_REMOTE_CONFIG');
    await press('config_amountScreenExp');
    await press('configEditor_true');
    // This button shows that the choice has been taken in. Then the stores must write, or the next
    // open() would start without it.
    await at('configTakeBack_amountScreenExp').waitFor();
    await phone.letStoresWrite();

    await open(SUITE);
    await press('appVersion');
    await press('menuEntry_REMOTE_CONFIG');
    assert.match(await at('config_amountScreenExp').innerText(), /true/);
    await press('configTakeBack_amountScreenExp');
    // Once the choice is taken back, the value from before it, false, shows again.
    await at('config_amountScreenExp').getByText('false').waitFor();

    await open({ ...SUITE, app: 'release' });
    // Neither count below waits, and both would be 0 on a page that is still empty. So the landing
    // page must be there first.
    await at('veltoLanding').waitFor();
    assert.equal(await phone.screen.getByTestId('appVersion').count(), 0);
    assert.equal(await phone.screen.getByText('View Network Response').count(), 0);
  }),

  journey(
    'gates: who turns out late to be elsewhere buys nothing, but reads how a payment ended',
    async (open) => {
      const phone = await open({ user: 'nobody' });
      /** The answer to whether anything is offered here. */
      const holdAnswer = async (): Promise<() => void> => {
        // The executor of a Promise runs at once, so answer is already resolve when it is
        // returned. TypeScript can't see that and needs a first value.
        let answer = (): void => {};
        const due = new Promise<void>((resolve) => {
          answer = resolve;
        });
        // Drops the handler of an earlier call, so that a request meets only the one that waits
        // for the new promise. It takes away any other route set on the page as well.
        await phone.page.unrouteAll();
        // The request hangs until the returned function is called, and is then told false: nothing
        // is offered here.
        await phone.page.route('**/services-offered', async (route) => {
          await due;
          await route.fulfill({ json: { data: false } });
        });
        return answer;
      };
      const { at, press } = handsOn(phone);
      const notice = phone.screen.getByText('This feature is not available in your country');

      // The answer must be held before the app opens, or the request could get through earlier.
      // Here it comes while the checkout is already on screen, and the checkout has to go.
      let answer = await holdAnswer();
      await open({ user: 'priya-nair', link: LINKS['One package, up to its checkout'] ?? '' });
      await at('checkout_pay').waitFor();
      answer();
      await phone.screen.getByTestId('checkout_pay').waitFor({ state: 'detached' });
      await notice.filter({ visible: true }).waitFor();

      answer = await holdAnswer();
      // The user stands after the spread and so takes the place of priya-nair from SUITE.
      await open({ ...opening('INSURANCE_PAGE'), user: 'rohit-iyer' });
      await press('ilp_new_user_buy_1');
      await press('checkout_mode_wallet');
      await phone.screen.getByRole('radio', { name: 'Kite Money' }).click();
      await press('checkout_pay');
      const pay = phone.screen.getByRole('button', { name: 'Pay', exact: true });
      await pay.waitFor();
      answer();
      // Attached is enough, for the notice is in the page while the payment still goes on in front
      // of it. Paying must work to its end, and the notice is visible only after back.
      await notice.first().waitFor({ state: 'attached' });
      await pay.click();
      await at('insuranceStatus').getByText('You are covered').waitFor();
      await phone.pressBack();
      await notice.filter({ visible: true }).waitFor();
    },
  ),
];
