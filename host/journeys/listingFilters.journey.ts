/*
 * Sets two listing filters, sees them as chips and takes them back one at a time, with the count
 * of listings as the measure of what is applied.
 */
import { journey } from './journey';

const config = JSON.stringify({ seller: { show_new_listings_screen: 'true' } });

export const journeys = [
  journey('listing filters: a choice is seen as a chip, and taken back', async (open) => {
    const phone = await open({ root: 'SellerApp', user: 'farah-siddiqui', config });
    const { screen } = phone;
    const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
    const count = screen.getByText(/^Showing \d+ properties$/).filter({ visible: true });
    await at('tab_listingsTab').click();
    const all = await count.innerText();

    await at('listingFilters').click();
    await at('tag_2 BHK').click();
    await at('add_Localities').click();
    // Typed in capitals on purpose: the search has to find Kondapur all the same.
    await at('searchPicks').fill('KONDA');
    await screen.getByRole('checkbox', { name: 'Kondapur' }).click();
    await at('picksDone').click();
    const applied = at('appliedFilters');
    await applied.getByText('Kondapur').waitFor();
    await at('showListings').click();
    await screen.getByText(all).waitFor({ state: 'detached' });

    await at('listingFilters').click();
    await applied.getByTestId('remove_2 BHK').click();
    // Removing the chip has to clear the box it stands for, so that both show the same choice.
    await screen.getByRole('checkbox', { name: '2 BHK', checked: false }).waitFor();
    await applied.getByTestId('remove_Kondapur').click();
    // With the last chip the whole row goes.
    await applied.waitFor({ state: 'detached' });
    // Left by Back and not by `showListings`: the full count has to return even so.
    await phone.pressBack();
    await screen.getByText(all).waitFor();
  }),
];
