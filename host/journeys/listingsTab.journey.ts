/*
 * Checks the listings of a seller in three journeys: deleting and reactivating one, reposting an
 * expired one reached by a link, and posting a first one on the web site. The first two read the
 * numbers on the tags before they act and compare them afterwards, so those readings must come
 * before the presses that change them. The third fills in a form in a frame and has to end on the
 * home tab.
 */
import assert from 'node:assert/strict';
import { LINKS } from '../app/links';
import { eventually, journey, type Phone } from './journey';

const ROOT = 'SellerApp';

/**
 * Binds the helpers to one opened phone. The locators search anew at each use, so they survive a
 * redrawn list. The count is the number in parentheses on a tag: a label with "(4)" gives 4, and
 * one without such a number gives NaN.
 */
const partsOf = ({ page, screen }: Phone) => {
  const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).first();
  return {
    at,
    press: (id: string): Promise<void> => at(id).click(),
    tap: (link = '') =>
      page.getByRole('combobox', { name: 'Tap a link or a push' }).selectOption({ value: link }),
    /** How many listings a tag stands for. */
    count: async (tag: string): Promise<number> =>
      Number(/\((\d+)\)/.exec(await at(`tag_${tag}`).innerText())?.[1]),
  };
};

export const journeys = [
  journey('listings: an owner deletes one with a reason, and brings it back', async (open) => {
    const phone = await open({ root: ROOT, user: 'arjun-mehta' });
    const { at, press, count } = partsOf(phone);
    await press('tab_listingsTab');
    await phone.screen.getByText('OK, got it').click();
    await press('topTab_rent');
    await press('tag_Active');
    const card = at('owner-listing-card');
    // Waits for the filtered list, so that the card and the counts below aren't read too early.
    await phone.screen.getByText('Showing 4 out of 6 properties').waitFor();
    // Takes the whole match, such as "ID:123", not the digits alone, because this text is what
    // finds the same listing again later.
    const id = /ID:(\d+)/.exec(await card.innerText())?.[0] ?? '';
    const [active, deleted] = [await count('Active'), await count('Deleted')];

    await press('cardMenu');
    await phone.screen.getByText('Delete', { exact: true }).click();
    await press('reason-128');
    await press('confirmStatusChange');
    await phone.screen.getByText(id).waitFor({ state: 'detached' });
    // The card may be gone before the tags are redrawn, so both numbers are compared repeatedly.
    // With 4 active and 1 deleted before, they must come to 3 and 2.
    await eventually(async () =>
      assert.deepEqual([await count('Active'), await count('Deleted')], [active - 1, deleted + 1]),
    );

    await press('tag_Deleted');
    // Tags are switches: this second press turns Active off, which leaves Deleted alone. That is
    // why the listing disappears below once it is reactivated, and shows again when Active is
    // pressed once more.
    await press('tag_Active');
    await phone.screen.getByText(id).waitFor();
    await press('card-reactivate');
    await phone.screen.getByText(id).waitFor({ state: 'detached' });
    await press('tag_Active');
    await phone.screen.getByText(id).waitFor();
    assert.equal(await count('Active'), active);
  }),

  journey('listings: a broker comes by a link, and reposts an expired one', async (open) => {
    const phone = await open({
      user: 'farah-siddiqui',
      link: LINKS['A seller’s expired homes to let'] ?? '',
    });
    const { at, press, count, tap } = partsOf(phone);
    const reposted = phone.screen.getByText('ID 49739208');
    await reposted.waitFor();
    const expired = await count('Expired');
    // The number on the tag has to agree with the one above the list.
    await phone.screen.getByText(`Showing ${expired} out of`).waitFor();
    await press('card-repost');
    await press('repost');
    await press('repostDone');
    // The list shows expired listings, so a reposted one drops out of it.
    await reposted.waitFor({ state: 'detached' });
    await eventually(async () => assert.equal(await count('Expired'), expired - 1));

    // A second link, tapped in the running app, has to replace the filters: category, service and
    // status are each checked.
    await tap(LINKS['A seller’s expired commercial listings to let']);
    await phone.screen.getByRole('tab', { name: 'Commercial', selected: true }).waitFor();
    await phone.screen.getByRole('tab', { name: /^Lease/, selected: true }).waitFor();
    await phone.screen.getByRole('checkbox', { name: /^Expired/, checked: true }).waitFor();
    await at('listing-card').waitFor();
    // Counting doesn't wait for anything. Without the wait for a card just before, a list still
    // empty would pass as well.
    assert.equal(
      await phone.screen.getByText('Active', { exact: true }).filter({ visible: true }).count(),
      0,
    );
  }),

  journey('listings: who has none posts a PG, on the web site', async (open) => {
    const phone = await open({ root: ROOT, user: 'new-owner' });
    const { press, at } = partsOf(phone);
    const goOn = () => phone.screen.getByText('Continue').last().click();
    await phone.screen.getByText('Pune').click();
    await goOn();
    await phone.screen.getByPlaceholder('Enter Your Name').fill('Asha Rao');
    await goOn();
    await press('tab_listingsTab');
    await press('addListing');
    await press('uploadCategory_residential');
    await press('uploadService_pg');
    await press('uploadCity');
    // The same city was chosen at the start, so its name may occur more than once; the last one is
    // taken.
    await phone.screen.getByText('Pune', { exact: true }).last().click();
    await press('uploadNext');
    // The form is a web page in a frame, and its fields can't be found from the app's own screen.
    const site = at('sellerWebView').frameLocator('iframe');
    await site.getByLabel('What is it?').fill('3 BHK in Kothrud');
    await site.getByLabel('Price or rent, in rupees').fill('12500000');
    await site.getByRole('button', { name: 'Post it' }).click();
    await site.getByRole('heading', { name: 'Your home is posted' }).waitFor();
    await site.getByRole('link', { name: 'Done' }).click();
    await at('tab_homeTab').waitFor();
  }),
];
