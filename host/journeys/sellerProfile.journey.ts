/*
 * Takes one owner through the changes they can make to their own account: profile details,
 * password, and deletion. Each journey starts logged in and reaches its page through the profile
 * menu; the last two end up logged out and go through the login form again. The host's user field
 * tells who is logged in, so it is compared after each login or logout that matters. Codes are
 * never typed from a known value, but awaited in their field.
 */
import assert from 'node:assert/strict';
import { eventually, journey, type Phone } from './journey';

const ROOT = 'SellerApp';
/**
 * The id is what the host's user field holds, the number is what the owner types to log in. Both
 * have to belong to the same person.
 */
const OWNER = { id: 'arjun-mehta', phone: '9000000002' };

const sellerWith = (phone: Phone) => {
  const { screen } = phone;
  const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
  const press = (id: string): Promise<void> => at(id).click();
  // Takes the id without its "_input" ending: "profileName" fills "profileName_input". A field
  // whose own id has no such ending is filled through `at`.
  const write = (id: string, text: string): Promise<void> => at(`${id}_input`).fill(text);
  return {
    at,
    press,
    write,
    /** The phone takes it from the text message. */
    untilCodeIsIn: (id: string): Promise<void> =>
      eventually(async () => assert.match(await at(`${id}_input`).inputValue(), /^\d{6}$/)),
    /** On an owner's first tab there is something else in its place. */
    openProfile: async (row: string): Promise<void> => {
      await press('tab_leadsTab');
      await press('tab_profileTab');
      await press('profileMenu');
      await screen.getByText(row, { exact: true }).click();
    },
    // Stops once the code field is there. The caller then decides whether to use the code or to
    // switch to the password.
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
  journey('seller profile: an owner changes name, picture and number', async (open) => {
    const phone = await open({ root: ROOT, user: OWNER.id });
    const { at, press, write, openProfile, untilCodeIsIn } = sellerWith(phone);
    await openProfile('Edit profile');
    await press('changePicture');
    await press('picture_gallery');
    await phone.screen.getByRole('button', { name: 'Balcony' }).click();
    // The upload has to show its result before the form is saved, or the save could go out without
    // the new picture.
    await at('newPicture').waitFor();
    await write('profileName', 'Arjun Rao Mehta');
    await write('profilePhone', '9812345678');
    // This first save has to be refused, because the new number hasn't been verified. The name and
    // picture stay in the form for the second save.
    await press('saveProfile');
    await phone.screen.getByRole('alert').filter({ hasText: 'This number isn’t verified yet' }).waitFor();
    await press('verifyNumber');
    await untilCodeIsIn('profileOtpField');
    await press('profileOtpButton');
    // The number that was verified needs no other code.
    await write('profilePhone', OWNER.phone);
    await write('profilePhone', '9812345678');
    await at('numberVerified').waitFor();
    await press('saveProfile');
    await at('profileUpdated').waitFor();

    // Reloading drops what the page holds in memory, so the name, number and picture found below
    // must come from what was saved.
    await phone.page.reload();
    await press('tab_leadsTab');
    await press('tab_profileTab');
    await phone.screen.getByRole('heading', { name: 'Arjun Rao Mehta' }).waitFor();
    await phone.screen.getByText('9812345678').filter({ visible: true }).first().waitFor();
    // An image that is missing or broken still has an element, but its natural width is 0. The
    // width is polled because the picture loads after the element appears.
    const picture = phone.screen.locator('img[src*="/media/photos/"]').first();
    await eventually(async () =>
      assert.ok(await picture.evaluate((image) => (image as HTMLImageElement).naturalWidth > 0)),
    );
  }),

  journey('seller profile: a changed password logs out, and the new one logs in', async (open) => {
    const phone = await open({ root: ROOT, user: OWNER.id });
    const { at, press, write, openProfile, askForCode, untilCodeIsIn, untilLoggedIn } = sellerWith(phone);
    await openProfile('Account details');
    await press('passwordLink');
    await untilCodeIsIn('resetPasswordOtp');
    await write('newPassword', 'Kothrud@38');
    await write('confirmPassword', 'Kothrud@38');
    await press('resetPasswordButton');
    await at('passwordChanged').waitFor();
    // The new password proves something only if the login starts from nobody, so the logout is
    // awaited first.
    await untilLoggedIn('nobody');
    await askForCode(OWNER.phone);
    // Asking for a code is the way into the form, but that code is left unused: the password alone
    // has to let the owner in.
    await phone.screen.getByText('Login with password').click();
    await write('loginPasswordField', 'Kothrud@38');
    await press('loginPasswordButton');
    await at('tab_leadsTab').waitFor();
    await untilLoggedIn(OWNER.id);
  }),

  journey('seller profile: the number of a deleted account counts as new', async (open) => {
    const phone = await open({ root: ROOT, user: OWNER.id });
    const { at, press, write, openProfile, askForCode, untilCodeIsIn, untilLoggedIn } = sellerWith(phone);
    await openProfile('Account settings');
    await press('deleteAccount');
    await press('deleteReason4');
    await at('deleteObjectiveField').fill('I have sold my flat in Baner');
    // The same id is pressed twice in a row. It is looked up anew each time, so the second press
    // finds whatever button then bears it.
    await press('goOnDeleting');
    await press('goOnDeleting');
    await untilCodeIsIn('deleteOtpField');
    // The right code has to be read now, since the wrong one replaces it in the field. It must
    // still work after the failed try.
    const code = await at('deleteOtpField_input').inputValue();
    await write('deleteOtpField', '000000');
    await press('deleteOtpButton');
    await phone.screen.getByRole('alert').filter({ hasText: 'Incorrect OTP' }).first().waitFor();
    await write('deleteOtpField', code);
    await press('deleteOtpButton');
    await at('accountDeleted').waitFor();
    // The back button mustn't take this notice away: its own button is pressed next, and only that
    // leads home.
    await phone.pressBack();
    await press('accountDeletedOk');
    await phone.untilHome();
    await untilLoggedIn('nobody');

    // The same phone is used again, so anything the deleted account left behind on it would show
    // up in this login.
    await phone.openRoot(ROOT);
    await askForCode(OWNER.phone);
    await untilCodeIsIn('loginOtpField');
    await press('loginOtpButton');
    // Nobody knows what they are, or where they sell.
    await at('citySelect').waitFor();
  }),
];
