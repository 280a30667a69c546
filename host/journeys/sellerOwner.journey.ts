/*
 * Drives the SellerApp root through posting a property, once as a guest with a flat and once as a
 * returning user with a plot. Both journeys fill in the upload form step by step and end on the
 * photo page, which is a web page in an iframe inside the app. The second one opens the app twice,
 * and what the first opening stored has to be enough for the second to carry on. Steps run
 * strictly in order, since each press relies on the screen that the one before it brought up.
 */
import assert from 'node:assert/strict';
import { eventually, journey, type Phone } from './journey';

const ROOT = 'SellerApp';

/**
 * Locators are looked up at the moment of use, so these helpers can be made before the screens
 * exist. Where screens lie on top of each other and share an id, the last visible match is taken.
 */
const on = (phone: Phone) => {
  const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
  return { at, press: (id: string) => at(id).click() };
};

export const journeys = [
  journey('seller owner: a guest sells a flat from the landing page, and is an owner', async (open) => {
    const phone = await open({ root: ROOT, user: 'nobody' });
    const { at, press } = on(phone);
    await press('service_buy');
    await at('ownerPhone_input').fill('9812345670');
    await at('ownerName_input').fill('Asha Rao');
    // The phone knows where it is; the home is elsewhere.
    await at('ownerCity').filter({ hasText: 'Pune' }).click();
    // The name is misspelt on purpose of the check: the search has to find Chennai from "chenai"
    // all the same.
    await at('citySearch').fill('chenai');
    await phone.screen.getByText('Chennai').last().click();
    await press('ownerContinue');

    await press('uploadType_Apartment');
    await press('uploadBuilding');
    await at('placeSearch').fill('heights');
    // The hyphen in the pattern keeps the search field itself, placeSearch, from matching. Among
    // the results, only one that is marked as a project will do here.
    await phone.screen
      .getByTestId(/^place-/)
      .filter({ hasText: 'Project' })
      .first()
      .click();
    await phone.screen
      .getByTestId(/^uploadBhk_/)
      .first()
      .click();
    await phone.screen
      .getByTestId(/^uploadConfig_/)
      .first()
      .click();
    await press('uploadFurnishing_1');
    await press('uploadNext');
    await at('uploadCost').fill('12500000');
    await press('uploadConstruction_ready_to_move');
    await press('uploadConstructionDate');
    // No day is picked, so this accepts the date that the picker proposes.
    await phone.screen.getByText('OK', { exact: true }).last().click();
    await press('uploadNext');
    await phone.screen.getByRole('button', { name: 'Verify your number' }).click();

    const site = at('sellerWebView').frameLocator('iframe');
    await site.getByRole('heading', { name: 'Photos of your property' }).waitFor();
    await site.getByRole('checkbox').first().check();
    await site.getByRole('button', { name: 'Save' }).click();
    // The click resolves before the app has passed the news on to the host, so the recorded calls
    // are polled. One call or more is enough.
    await eventually(async () => assert.notEqual((await phone.calls('updateUserData')).length, 0));
  }),

  journey('seller owner: somebody comes back to their plot, and says where it is', async (open) => {
    const props = JSON.stringify({ initialRouteName: 'UPLOAD_PROPERTY_STACK' });
    // Each call is a new opening by the same person, with its own helpers bound to its own phone.
    // Helpers of the first phone must not be used on the second.
    const begin = async () => {
      const phone = await open({ root: ROOT, user: 'sunita-bose', props });
      return { phone, ...on(phone) };
    };
    const first = await begin();
    await first.press('uploadCategory_residential');
    await first.press('uploadService_buy');
    await first.press('uploadCity');
    await first.phone.screen.getByText('Pune', { exact: true }).last().click();
    await first.press('uploadNext');
    await first.press('uploadType_Plot');
    await first.press('uploadLocality');
    await first.at('placeSearch').fill('ban');
    // Text matches as a substring here, so "er, Pune" finds the row even if the typed "ban" stands
    // in an element of its own.
    await first.at('localitySelection').getByText('er, Pune').click();
    await first.press('openMap');
    await first.at('mapPin').getByRole('button', { name: 'Close' }).click();
    await first.at('uploadPlotArea').fill('2400');
    await first.press('uploadNext');
    // Only the next step has this field. Waiting for it makes sure that the form has moved on
    // before the stores are written.
    await first.at('uploadPlotPrice').waitFor();
    // The second opening reads what is stored. Without this pause it could start before the last
    // step was saved.
    await first.phone.letStoresWrite();

    const { phone, at, press } = await begin();
    // Nothing is asked again: the price field of the step that was left has to be there right
    // after this press.
    await press('leftOffContinue');
    await at('uploadPlotPrice').fill('4500000');
    await press('uploadPossession_immediate');
    await press('uploadPossessionDate');
    await phone.screen.getByText('OK', { exact: true }).last().click();
    await press('uploadNext');
    await press('setLocation');
    await at('placeSearch').fill('metro');
    await phone.screen
      .getByTestId(/^place-/)
      .first()
      .click();
    await press('uploadNext');
    const site = at('sellerWebView').frameLocator('iframe');
    await site.getByRole('heading', { name: 'Photos of your property' }).waitFor();
  }),
];
