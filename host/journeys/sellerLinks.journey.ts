import assert from 'node:assert/strict';
import { LINKS } from '../app/links';
import { journey, type Phone } from './journey';

const ROOT = 'SellerApp';
const LEADS = LINKS['A seller’s enquiries about homes to let'] ?? '';

const partsOf = ({ page, screen }: Phone) => ({
  at: (id: string) => screen.getByTestId(id).filter({ visible: true }).last(),
  /** What the sites show in the app. */
  site: screen.frameLocator('iframe'),
  tap: (link = '') =>
    page.getByRole('combobox', { name: 'Tap a link or a push' }).selectOption({ value: link }),
});

export const journeys = [
  journey('seller links: the help centre knows who asks, and back leads out page by page', async (open) => {
    const phone = await open({ root: ROOT, user: 'farah-siddiqui' });
    const { at, site } = partsOf(phone);
    await phone.screen.getByRole('button', { name: /menu/i }).first().click();
    await phone.screen.getByText('Help centre').filter({ visible: true }).click();
    await site.getByText('Logged in as farah-siddiqui').waitFor();
    await site.getByText('How do I stop the calls?').click();
    await site.getByText('Mark the property').waitFor();
    await phone.pressBack();
    await site.getByText('How can we help?').waitFor();
    await phone.pressBack();
    await at('sellerWebView').waitFor({ state: 'detached' });
    await phone.screen.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  }),

  ...['arjun-mehta', 'farah-siddiqui'].map((user) =>
    journey(`seller links: one about leads opens the tab of ${user}`, async (open) => {
      const phone = await open({ user, link: LEADS });
      const { at, tap } = partsOf(phone);
      await at('leadsTab').waitFor();
      await tap(LINKS['A seller’s listing, to add photos']);
      await at('sellerWebView').waitFor();
      await tap(LEADS);
      await at('leadsTab').waitFor();
      await at('sellerWebView').waitFor({ state: 'detached' });
    }),
  ),

  journey('seller links: a guest’s opens once they have logged in', async (open) => {
    const phone = await open({ user: 'nobody', link: `${LEADS}?login_auth_token=secret` });
    const { at } = partsOf(phone);
    await at('ownerLanding').waitFor();
    await phone.letStoresWrite();
    assert.deepEqual(await phone.storedWith('secret'), []);
    await phone.user.selectOption('arjun-mehta');
    // The host tells nobody of a login, but a touch finds out.
    await at('ownerLanding').click({ position: { x: 5, y: 300 } });
    await at('leadsTab').waitFor();
    await phone.openRoot(ROOT);
    await phone.screen.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  }),
];
