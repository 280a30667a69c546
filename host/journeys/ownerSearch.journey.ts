/*
 * Looks at owners' homes from both sides: a broker searches and contacts an owner, and an owner
 * hides their homes from brokers. Both journeys share one way into the search. The second counts
 * the homes a broker finds, switches to the owner to turn sharing off, then counts again as the
 * broker, so the same city and place must be used both times.
 */
import assert from 'node:assert/strict';
import { journey, type Open } from './journey';

/** A broker who begins to look for owners. */
const startSearch = async (open: Open) => {
  const phone = await open({ root: 'SellerApp', user: 'farah-siddiqui' });
  const { screen } = phone;
  // Takes a pattern as well, for ids whose ending isn't known beforehand, such as those of the
  // suggested places.
  const at = (id: string | RegExp) => screen.getByTestId(id).filter({ visible: true }).first();
  const openMenu = async (item: string): Promise<void> => {
    await screen.getByRole('button', { name: 'Menu' }).click();
    await at(`menu_${item}`).click();
  };
  await openMenu('searchOwner');
  return { phone, screen, at, openMenu };
};

/** How many homes owners offer in a place of another city. */
const countHomes = async (open: Open, city: string, place: string): Promise<number> => {
  const { screen, at } = await startSearch(open);
  await at('ownerSearchCityField').click();
  await screen.getByText(city, { exact: true }).filter({ visible: true }).first().click();
  await at('placeSearch').fill(place);
  await at(/^place-/)
    .filter({ hasText: place })
    .click();
  await screen.getByText('Done', { exact: true }).click();
  return Number(/\d+/.exec(await screen.getByText(/^View \d+ Propert/).innerText())?.[0]);
};

export const journeys = [
  journey('owner search: a broker looks in words, adds a chip, and contacts an owner', async (open) => {
    const { phone, screen, at, openMenu } = await startSearch(open);
    // The sentence has to turn into filters: Kondapur as the place, checked at once, and 2 BHK,
    // checked in the summary of the results.
    await at('ownerTextSearch').fill('2 bhk in Kondapur');
    await at('ownerTextSearch').press('Enter');
    await at('ownerSearchPlacesField').getByText('Kondapur').waitFor();
    await at('viewOwnerHomes').click();
    await at('inlineFilter_Ready_To_Move').click();
    await at('ownerSearchSummary').getByText('Ready to move').waitFor();
    // The chip adds to the filters; what the words set must still be there.
    await at('ownerSearchSummary').getByText('2 BHK').waitFor();
    await at('contactOwner').click();
    // Kept to recognise this owner among the contacted ones at the end.
    const number = await at('callOwner').innerText();

    // The icon leads to the filters and back, once.
    await at('ownerSearchIcon').click();
    await at('ownerFilters').waitFor();
    await phone.pressBack();
    await at('ownerHomes').waitFor();
    await phone.pressBack();
    await at('ownerFilters').waitFor();
    await phone.pressBack();
    await openMenu('contactedOwners');
    await screen.getByTestId('contactedOwners_buy').getByText(number).waitFor();
  }),

  journey('owner search: an owner hides their homes from brokers', async (open) => {
    // Counted while the owner still shares, as the measure for the second count.
    const shared = await countHomes(open, 'Bengaluru', 'HSR Layout');
    const { screen } = await open({ root: 'SellerApp', user: 'pooja-sharma' });
    // On the first tab there is something else in its place.
    await screen.getByTestId('tab_leadsTab').click();
    await screen.getByTestId('tab_profileTab').click();
    const sharing = screen.getByRole('checkbox', { name: 'Show my listings to brokers' });
    // Both conditions must hold for the same box, so the press waits until sharing is shown as on.
    // Pressing a box that is off would turn sharing on instead.
    await sharing.and(screen.locator('[aria-checked=true]')).click();
    await sharing.and(screen.locator('[aria-checked=false]')).waitFor();
    const left = await countHomes(open, 'Bengaluru', 'HSR Layout');
    // Asks for fewer homes, not for a certain number, so it needn't know how many this owner has
    // there.
    assert.ok(left < shared);
  }),
];
