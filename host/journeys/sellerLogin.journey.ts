import assert from 'node:assert/strict';
import { eventually, journey, type Phone } from './journey';
import { leaveShop } from './leaveShop';

const ROOT = 'SellerApp';
const BROKER = { id: 'farah-siddiqui', phone: '9000000003', password: 'Baner@411' };
const TENANT = { id: 'priya-nair', phone: '9000000001' };

const sellerWith = (phone: Phone) => {
  const { screen } = phone;
  const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
  const press = (id: string): Promise<void> => at(id).click();
  const write = (id: string, text: string): Promise<void> => at(`${id}_input`).fill(text);
  return {
    at,
    press,
    write,
    /** The phone takes it from the text message. */
    untilCodeIsIn: (id: string): Promise<void> =>
      eventually(async () => assert.match(await at(`${id}_input`).inputValue(), /^\d{6}$/)),
    /** Past the page for owners who begin. */
    askForCode: async (number: string): Promise<void> => {
      await press('existingUser');
      await write('loginPhoneField', number);
      await press('loginPhoneButton');
      await at('loginOtpField').waitFor();
    },
    untilLoggedIn: (id: string): Promise<void> =>
      eventually(async () => assert.equal(await phone.user.inputValue(), id)),
  };
};

export const journeys = [
  journey('seller login: a broker logs in by password, and by a new one', async (open) => {
    const phone = await open({ root: ROOT, user: 'nobody' });
    const { at, press, write, askForCode, untilCodeIsIn, untilLoggedIn } = sellerWith(phone);
    await askForCode(BROKER.phone);
    await phone.screen.getByText('Login with password').click();
    await write('loginPasswordField', BROKER.password);
    await press('loginPasswordButton');
    await at('tab_packagesTab').waitFor();
    await untilLoggedIn(BROKER.id);

    await press('openDrawer');
    await press('menu_logout');
    await press('logoutThisDevice');
    await at('ownerLanding').waitFor();
    await untilLoggedIn('nobody');

    await askForCode(BROKER.phone);
    await phone.screen.getByText('Login with password').click();
    await press('loginForgotPassword');
    await untilCodeIsIn('resetPasswordOtp');
    await write('newPassword', 'Kothrud@38');
    await write('confirmPassword', 'Kothrud@38');
    await press('resetPasswordButton');
    await at('tab_packagesTab').waitFor();
    await untilLoggedIn(BROKER.id);
  }),

  journey('seller login: a tenant without a city becomes a seller', async (open) => {
    const phone = await open({ root: ROOT, user: 'nobody' });
    const { press, askForCode, untilCodeIsIn } = sellerWith(phone);
    await askForCode(TENANT.phone);
    await untilCodeIsIn('loginOtpField');
    await press('loginOtpButton');
    await press('role_Owner');
    await phone.screen.getByText('Pune', { exact: true }).click();
    await press('cityChosenButton');
    await leaveShop(phone);
    await phone.screen.getByRole('tab', { name: 'Enquiries' }).waitFor();
    // The next start knows it too.
    await phone.page.reload();
    await phone.screen.getByTestId('ownerPackages').waitFor();
    await phone.pressBack();
    await phone.screen.getByRole('tab', { name: 'Enquiries' }).waitFor();
  }),

  journey('seller login: a broker logs out everywhere else', async (open) => {
    const phone = await open({ root: ROOT, user: BROKER.id });
    const { at, press, write, untilCodeIsIn } = sellerWith(phone);
    const { request } = phone.page;
    const login = await request.post(`/api/_control/people/${BROKER.id}/login`);
    const { data } = (await login.json()) as { data: { login_auth_token: string } };
    const isValid = async (): Promise<boolean> =>
      (
        await request.get('/api/login/api/v1/validate', {
          headers: { login_auth_token: data.login_auth_token },
        })
      ).ok();

    await press('openDrawer');
    await press('menu_logout');
    await press('logoutOtherDevices');
    await untilCodeIsIn('logoutOthersField');
    const code = await at('logoutOthersField_input').inputValue();
    await write('logoutOthersField', '000000');
    await press('logoutOthersButton');
    await phone.screen.getByRole('alert').filter({ hasText: 'Incorrect OTP' }).first().waitFor();
    assert.equal(await isValid(), true);
    await write('logoutOthersField', code);
    await press('logoutOthersButton');
    await at('logoutConfirmation').waitFor();
    assert.equal(await isValid(), false);
    await at('tab_packagesTab').waitFor();
  }),
];
