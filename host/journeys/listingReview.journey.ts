/*
 * Answers a review of three listings in three ways, with available, delete and skip, and then
 * looks for the deleted one among the listings.
 */
import { LINKS } from '../app/links';
import { journey } from './journey';

export const journeys = [
  journey('listing review: a link leads through three listings, and one of them is deleted', async (open) => {
    const link = LINKS['Listings of Arjun Mehta that may be out of date'] ?? '';
    const phone = await open({ user: 'arjun-mehta', link });
    const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
    await at('reviewAvailable').click();
    await at('listingReview').getByText('2 of 3').waitFor();
    // The number is checked before the deletion, so that the listing found under Deleted at the
    // end is known to be this one.
    await at('listingReview').getByText('25526355').waitFor();
    await at('reason-128').click();
    await at('reviewDelete').click();
    await at('listingReview').getByText('3 of 3').waitFor();
    await at('reviewSkip').click();

    await phone.screen.getByText('OK, got it').click();
    await at('topTab_rent').click();
    await at('tag_Deleted').click();
    await at('listings_rent').getByText('25526355').waitFor();
  }),
];
