import assert from 'node:assert/strict';
import { journey, type Open } from './journey';

const BROKER = { root: 'SellerApp', user: 'farah-siddiqui' };

/** A broker says in words what a client wants, and opens the homes. */
const findOwners = async (open: Open, words: string, place: string) => {
  const phone = await open(BROKER);
  const { screen } = phone;
  const at = (id: string | RegExp) => screen.getByTestId(id).filter({ visible: true }).first();
  const openMenu = async (item: string): Promise<void> => {
    await screen.getByRole('button', { name: 'Menu' }).click();
    await at(`menu_${item}`).click();
  };
  await openMenu('searchOwner');
  await at('ownerTextSearch').fill(words);
  await at('ownerTextSearch').press('Enter');
  await at('ownerSearchPlacesField').getByText(place).waitFor();
  const total = /\d+/.exec(await screen.getByText(/^View \d+ Propert/).innerText())?.[0];
  await at('viewOwnerHomes').click();
  await at('ownerHomesCount').waitFor();
  return { phone, screen, at, openMenu, total: Number(total) };
};

export const journeys = [
  journey('owner search: a broker looks in words, adds a chip, and contacts an owner', async (open) => {
    const { phone, screen, at, openMenu } = await findOwners(open, '2 bhk in Kondapur', 'Kondapur');
    await at('inlineFilter_Ready_To_Move').click();
    await at('ownerSearchSummary').getByText('Ready to move').waitFor();
    await at('ownerSearchSummary').getByText('2 BHK').waitFor();
    await at('contactOwner').click();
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
    const words = ['3 bhk in Whitefield', 'Whitefield'] as const;
    const before = await findOwners(open, ...words);
    const { screen } = await open({ root: 'SellerApp', user: 'pooja-khan' });
    await screen.getByTestId('tab_profileTab').click();
    const sharing = screen.getByRole('checkbox', { name: 'Show my listings to brokers' });
    await sharing.and(screen.locator('[aria-checked=true]')).click();
    await sharing.and(screen.locator('[aria-checked=false]')).waitFor();
    const after = await findOwners(open, ...words);
    assert.ok(after.total < before.total);
  }),
];
