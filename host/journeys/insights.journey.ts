/*
 * Takes a guest through the insights form, first in a wrong order and then to the page of one
 * locality, and lastly back to the form with another city.
 */
import assert from 'node:assert/strict';
import { eventually, journey } from './journey';

export const journeys = [
  journey('insights: a guest reads what homes cost around theirs', async (open) => {
    const phone = await open({ root: 'SellerApp', user: 'nobody' });
    const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
    await at('propertyInsights').click();
    await at('insightsPhone_input').fill('98123 45670');
    // The service comes before the city, and the city before the locality.
    await at('insightsCity').click();
    await phone.screen.getByRole('alert').filter({ hasText: 'what you want to do' }).waitFor();
    await at('insights_buy').click();
    await at('insightsCity').click();
    await phone.screen.getByText('Pune', { exact: true }).last().click();
    await at('insightsLocality').click();
    await at('placeSearch').fill('ban');
    // The typed `ban` is left out of the text looked for: `Ban` and `er, Pune` make the whole
    // name. It matches even if the typed letters stand in an element of their own.
    await at('localitySelection').getByText('er, Pune').click();
    await at('insightsLocality').filter({ hasText: 'Baner' }).waitFor();

    await at('viewInsights').click();
    const site = at('sellerWebView').frameLocator('iframe');
    await site.getByRole('heading', { name: 'Homes in Baner, Pune' }).waitFor();

    // Another look, at another city.
    await phone.pressBack();
    await at('insightsCity').click();
    await phone.screen.getByText('Chennai', { exact: true }).last().click();
    // A locality of Pune doesn't count for Chennai. `isDisabled` tells the state of the moment and
    // doesn't wait for a change, so the check is repeated.
    await eventually(async () => assert.equal(await at('viewInsights').isDisabled(), true));
    await phone.pressBack();
    await at('ownerLanding').waitFor();
  }),
];
