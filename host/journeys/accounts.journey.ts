/*
 * Walks through the life of an account in the running app: logging in by code and by password,
 * signing up, changing name and number, logging out and deleting. A journey opens the app at a
 * named route and then works through the small set of actions that personWith builds around the
 * phone. These look things up by test id at the moment of use, so one set goes on working after
 * the app has been opened again. The screen alone isn't taken as proof: where it matters, the
 * host's current user and the stores are checked too.
 */
import assert from 'node:assert/strict';
import { eventually, journey, journeyOnBoth, type Phone } from './journey';

const ROOT = 'veltoRegistry';
const OWNER = { id: 'arjun-mehta', phone: '9000000002', password: 'Baner@411' };
const TENANT = { id: 'priya-nair', phone: '9000000001' };
const NEW_NUMBER = '9876543210';

/**
 * The props travel as one JSON string. LOGIN_GATEWAY with showSignUpDetails gives
 * {"initialRouteName":"LOGIN_GATEWAY","showSignUpDetails":true}. As the further props are spread
 * last, an initialRouteName among them would win.
 */
const opening = (initialRouteName: string, props: object = {}) => ({
  root: ROOT,
  props: JSON.stringify({ initialRouteName, ...props }),
});

const personWith = (phone: Phone) => {
  // An id may be present more than once, and Playwright refuses to click a locator that fits
  // several elements, so the last visible one is taken.
  const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
  return {
    at,
    press: (id: string): Promise<void> => at(id).click(),
    write: (id: string, text: string): Promise<void> => at(`${id}_input`).fill(text),
    // Waits until the field holds exactly six digits, so that the press which follows doesn't send
    // a half-written code.
    untilCodeIsIn: async (id: string): Promise<void> => {
      await phone.typeCode(at(`${id}_input`));
      await eventually(async () => assert.match(await at(`${id}_input`).inputValue(), /^\d{6}$/));
    },
  };
};

/**
 * The value of phone.user is the id of whoever the host takes to be logged in, and 'nobody' when
 * there is no one.
 */
const untilLoggedIn = (phone: Phone, id: string): Promise<void> =>
  eventually(async () => assert.equal(await phone.user.inputValue(), id));

export const journeys = [
  ...journeyOnBoth('accounts: an owner logs in by code, then by password', async (open) => {
    const phone = await open({ user: 'nobody', ...opening('LOGIN_GATEWAY') });
    const { press, write, untilCodeIsIn } = personWith(phone);
    await write('loginPhoneField', OWNER.phone);
    await press('loginPhoneButton');
    await untilCodeIsIn('loginOtpField');
    await press('loginOtpButton');
    await phone.untilHome();
    await untilLoggedIn(phone, OWNER.id);

    // The result of this second open() isn't needed: phone, and the actions made from it, serve
    // for the login by password too.
    await open({ user: 'nobody', ...opening('LOGIN_GATEWAY') });
    await write('loginPhoneField', OWNER.phone);
    await press('loginPhoneButton');
    await phone.screen.getByText('Login with password').click();
    await write('loginPasswordField', OWNER.password);
    await press('loginPasswordButton');
    await phone.untilHome();
    await untilLoggedIn(phone, OWNER.id);
  }),

  journey('accounts: a new owner says who they are, and posts a home on the web', async (open) => {
    const phone = await open({
      user: 'nobody',
      ...opening('LOGIN_GATEWAY', { showSignUpDetails: true }),
    });
    const { press, write, untilCodeIsIn } = personWith(phone);
    await write('loginPhoneField', NEW_NUMBER);
    await press('loginPhoneButton');
    await untilCodeIsIn('loginOtpField');
    await press('loginOtpButton');
    await write('loginName', 'Asha Verma');
    await write('loginEmail', 'asha@home.example');
    await press('loginDetailsButton');
    // The form for posting a home is a web page in an iframe, so its fields are reached through
    // the frame. The Close button belongs to the app around it and is looked for on the screen.
    const page = phone.screen.frameLocator('iframe');
    await page.getByLabel('What is it?').fill('2 BHK in Baner');
    await page.getByLabel('Price or rent, in rupees').fill('24000');
    await page.getByRole('button', { name: 'Post it' }).click();
    await page.getByText('“2 BHK in Baner” is online within the hour').waitFor();
    await phone.screen.getByRole('button', { name: 'Close' }).click();
    await phone.untilHome();
  }),

  journey('accounts: a tenant changes name and number, and logs out', async (open) => {
    const phone = await open({ user: TENANT.id, ...opening('PROFILE_TAB') });
    const { at, press, write, untilCodeIsIn } = personWith(phone);
    await press('profileEdit');
    await press('avatar1');
    await write('editProfileName', 'Priya Menon');
    await press('editProfileSave');
    await at('profileTab').getByText('Priya Menon').waitFor();

    await press('profileRow_details');
    await write('detailsPhone', NEW_NUMBER);
    await press('saveDetails');
    // The new number has to be confirmed by a code before the profile shows it.
    await untilCodeIsIn('profileOtpField');
    await press('profileOtpButton');
    await at('profileTab').getByText(NEW_NUMBER).waitFor();

    await press('profileRow_logout');
    await press('logoutYes');
    await at('profileLogin').waitFor();
    await untilLoggedIn(phone, 'nobody');
    // An empty result counts only once the stores have written what they still hold back.
    await phone.letStoresWrite();
    assert.deepEqual(await phone.storedWith('priya'), []);
  }),

  journey('accounts: in the stand-alone app a deleted account’s number counts as new', async (open) => {
    const phone = await open({ app: 'payrent', user: TENANT.id, ...opening('PROFILE_TAB') });
    const { press, write, untilCodeIsIn, at } = personWith(phone);
    await press('profileRow_acc_setting');
    await press('deleteAccount');
    await press('deleteReason1');
    await press('goOnDeleting');
    await untilCodeIsIn('deleteOtpField');
    await press('deleteOtpButton');
    await at('accountDeleted').waitFor();
    // Back must not take this notice away: its OK button is still there to be pressed afterwards.
    await phone.pressBack();
    await press('accountDeletedOk');
    await phone.letStoresWrite();
    assert.deepEqual(await phone.storedWith('priya'), []);

    await open({ app: 'payrent', ...opening('LOGIN_GATEWAY') });
    await write('loginPhoneField', TENANT.phone);
    await press('loginPhoneButton');
    await phone.screen.getByText('Create your account').waitFor();
  }),
];
