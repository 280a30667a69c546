/*
 * Opens the new listings screen by a link with filters, changes them to find homes without photos,
 * and adds a photo to one on the web site. The number of homes found is read before the photo is
 * added and must be one lower afterwards.
 */
import { LINKS } from '../app/links';
import { journey } from './journey';

/**
 * The switch is the text 'true', not a boolean, and the whole setting is handed over as JSON text.
 */
const config = JSON.stringify({ seller: { show_new_listings_screen: 'true' } });

export const journeys = [
  journey('new listings screen: a broker finds those without photos, and adds some', async (open) => {
    const phone = await open({
      user: 'farah-siddiqui',
      link: LINKS['A seller’s expired commercial listings to let'] ?? '',
      config,
    });
    const { screen } = phone;
    const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).first();
    // Reads the count from the heading: "Showing 12 properties" gives 12.
    const shown = async (): Promise<number> => {
      const text = await screen.getByText(/^Showing \d+ properties$/).innerText();
      return Number(/\d+/.exec(text)?.[0]);
    };
    await screen.getByRole('radio', { name: 'Commercial', checked: true }).waitFor();
    await screen.getByRole('checkbox', { name: 'Lease', checked: true }).waitFor();
    await at('newListingCard').getByText('Expired', { exact: true }).waitFor();

    await screen.getByText('Residential', { exact: true }).click();
    // Lease came with the link for commercial listings; changing the category has to drop it.
    await screen.getByText('Lease', { exact: true }).filter({ visible: true }).waitFor({ state: 'detached' });
    await at('quick_NO_IMAGES').click();
    await at('card-addPhotos').waitFor();
    const missing = await shown();

    await at('card-addPhotos').click();
    const site = at('sellerWebView').frameLocator('iframe');
    await site.getByLabel('balcony').check();
    await site.getByRole('button', { name: 'Save' }).click();
    await site.getByRole('heading', { name: 'Saved' }).waitFor();
    // The first step back goes from the saved page to the form, the second leaves the site.
    await phone.pressBack();
    await site.getByRole('button', { name: 'Save' }).waitFor();
    await phone.pressBack();
    // A home that has a photo no longer fits the filter, so 12 would become 11.
    await screen.getByText(`Showing ${missing - 1} properties`).waitFor();
  }),
];
