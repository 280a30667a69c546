/*
 * Leads one broker through two sheets that belong to a listing: one for answering what was
 * reported about it, one for reposting it after it has expired. Both listings are reached by links
 * tapped while the app runs. Most presses are followed by a wait for something to appear or go, so
 * the steps depend on their order.
 */
import { LINKS } from '../app/links';
import { journey } from './journey';

const config = JSON.stringify({ seller: { show_new_listings_screen: 'true' } });

export const journeys = [
  journey('listing sheets: a broker answers reports, and reposts what has expired', async (open) => {
    const phone = await open({ root: 'SellerApp', user: 'farah-siddiqui', config });
    // Several elements may carry the same id; this takes the visible one that comes last in the
    // document.
    const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
    const tap = (link = '') =>
      phone.page.getByRole('combobox', { name: 'Tap a link or a push' }).selectOption({ value: link });
    await phone.screen.getByRole('tab', { name: 'Home', selected: true }).waitFor();
    await phone.letStoresWrite();

    await tap(LINKS['A reported listing of Farah Siddiqui']);
    await at('openReports').click();
    await at('card-stillAvailable').click();
    // An answered report has to leave the sheet before the next one is answered.
    await at('report-sold_out').waitFor({ state: 'detached' });
    await at('card-stillYourNumber').click();
    await at('reportsDone').click();
    await at('listingReportSheet').waitFor({ state: 'detached' });
    await at('openReports').waitFor({ state: 'detached' });

    await tap(LINKS['An expired listing of Farah Siddiqui']);
    await at('largeCard').getByText('Expired', { exact: true }).waitFor();
    await at('card-repost').click();
    await at('repost').click();
    await at('repostDone').click();
    await at('listingRepostSheet').waitFor({ state: 'detached' });
    // The card itself turns from Expired to Active, without the link being tapped again.
    await at('largeCard').getByText('Active', { exact: true }).waitFor();
    await at('card-repost').waitFor({ state: 'detached' });
    await phone.pressBack();
    await at('largeCard').waitFor({ state: 'detached' });
  }),
];
