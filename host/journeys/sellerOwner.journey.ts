import assert from 'node:assert/strict';
import { eventually, journey } from './journey';

const ROOT = 'SellerApp';

export const journeys = [
  journey('seller owner: somebody new posts a home from the landing page, and is an owner', async (open) => {
    const phone = await open({ root: ROOT, user: 'nobody' });
    const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
    await at('ownerLanding').waitFor();
    await at('service_buy').click();
    await at('ownerPhone_input').fill('9812345670');
    await at('ownerName_input').fill('Asha Rao');
    // The phone knows where it is; the home is elsewhere.
    await at('ownerCity').filter({ hasText: 'Pune' }).click();
    await at('citySearch').fill('chenai');
    await phone.screen.getByText('Chennai').last().click();
    await at('ownerContinue').click();

    const site = at('preLoginWebView').frameLocator('iframe');
    await site.getByLabel('What is it?').fill('3 BHK in Adyar');
    await site.getByLabel('Price or rent, in rupees').fill('12500000');
    await site.getByRole('button', { name: 'Post it' }).click();
    await site.getByRole('heading', { name: 'Your home is posted' }).waitFor();
    // The page has told the app who they are.
    await eventually(async () => assert.notEqual((await phone.calls('updateUserData')).length, 0));

    // Their home lies beneath the page.
    await phone.screen.getByRole('button', { name: 'Close', exact: true }).first().click();
    await phone.screen.getByText('Stuck in the form?').waitFor();
    await phone.pressBack();
    await phone.screen.getByRole('tab', { name: 'Enquiries' }).waitFor();
  }),
];
