/*
 * Takes one active listing through a change of price, a deletion and a reactivation, all from the
 * menu on its own page. The price is changed on the web site inside the app, the status in the app
 * itself. After each change the page must show the new state before the next begins, and at the
 * end the listing must still be in the list.
 */
import { journey } from './journey';

export const journeys = [
  journey('own listing: an owner changes a price, deletes the home and brings it back', async (open) => {
    const phone = await open({ root: 'SellerApp', user: 'arjun-mehta' });
    const { screen } = phone;
    const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
    // Opens the menu afresh for each action. The name must match exactly, so that no longer entry
    // is taken by mistake.
    const choose = async (action: string): Promise<void> => {
      await at('listingMenu').click();
      await screen.getByRole('menuitem', { name: action, exact: true }).click();
    };
    const untilItIs = (status: string) => at('listingStatus').getByText(status, { exact: true }).waitFor();

    await at('tab_listingsTab').click();
    await screen.getByText('OK, got it').click();
    await at('topTab_rent').click();
    await at('tag_Active').click();
    // It was reposted before: nobody has to verify it anew.
    await screen.getByTestId('owner-listing-card').filter({ hasText: 'ID:28796070' }).click();

    await choose('Edit');
    const site = at('sellerWebView').frameLocator('iframe');
    await site.getByLabel('Price or rent, in rupees').fill('43210');
    await site.getByRole('button', { name: 'Save' }).click();
    await site.getByRole('heading', { name: 'Saved' }).waitFor();
    await phone.pressBack();
    await site.getByRole('button', { name: 'Save' }).waitFor();
    // The second step back closes the site; the first led from the saved page to its form.
    await phone.pressBack();
    // The price typed as 43210 must now appear on the listing's page, grouped as 43,210.
    await at('listingBasicInfo').getByText('₹ 43,210').waitFor();

    await choose('Delete');
    await at('reason-128').click();
    await at('confirmStatusChange').click();
    await untilItIs('Deleted');
    await choose('Reactivate');
    await untilItIs('Active');

    await phone.pressBack();
    await screen.getByText('ID:28796070').waitFor();
  }),
];
