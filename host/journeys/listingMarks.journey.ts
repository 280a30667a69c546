/*
 * Marks one home with highlights, then meets the limit at the next one and makes room by removing
 * two marks. `boostHome` opens a home by its place in the list, counted from 0, and `isMarked`
 * reads the state of the mark there.
 */
import assert from 'node:assert/strict';
import { eventually, journey } from './journey';

export const journeys = [
  journey(
    'listing marks: a broker marks a home with three highlights, and takes two marks off at once',
    async (open) => {
      const phone = await open({ root: 'SellerApp', user: 'ravi-teja' });
      const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
      const boostHome = (place: number) =>
        phone.screen.getByTestId('card-boost').filter({ visible: true }).nth(place).click();
      // Reads the state once and doesn't wait for a change. After saving it is therefore wrapped
      // in `eventually`.
      const isMarked = async (): Promise<boolean> =>
        (await at('markZireruzi').getAttribute('aria-checked')) === 'true';
      await at('tab_listingsTab').click();
      await phone.screen.getByText('OK', { exact: true }).click();

      await boostHome(1);
      await at('markZireruzi').click();
      await at('premiumMarking').waitFor();
      await phone.pressBack();
      // Going back without saving highlights must leave the home unmarked.
      assert.equal(await isMarked(), false);

      await at('markZireruzi').click();
      await at('addMarkHighlights').click();
      for (const name of ['Corner flat', 'Park view', 'Ample parking'])
        await phone.screen.getByText(name, { exact: true }).click();
      await at('saveHighlights').click();
      await eventually(async () => assert.equal(await isMarked(), true));
      await phone.pressBack();
      await phone.screen.getByText('Corner flat', { exact: true }).filter({ visible: true }).waitFor();

      await boostHome(0);
      await at('markZireruzi').click();
      // The one marked above is among these two. A further mark leads to the packages and not to
      // the highlights.
      await at('upgradePackage').getByText('You have marked 2 listings').waitFor();
      await at('makeRoom').click();
      // One listing from each tab. The `(2)` below shows that the choice in the first tab outlasts
      // the move to the second.
      for (const service of ['buy', 'rent']) {
        await at(`topTab_${service}`).click();
        await at(`selection_${service}`).getByTestId('selectListing').click();
      }
      await at('changeSelected').filter({ hasText: '(2)' }).click();
      await at('questionConfirm').click();
      await phone.screen.getByText('The marks were removed').waitFor();
      await phone.screen.getByText('Done', { exact: true }).click();

      await boostHome(0);
      await at('markZireruzi').click();
      // The same press that led to the packages before now opens the highlights, so there is room
      // again.
      await at('premiumMarking').waitFor();
    },
  ),
];
