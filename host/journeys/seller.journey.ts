import assert from 'node:assert/strict';
import { eventually, journey, type Phone } from './journey';

const ROOT = 'SellerApp';

const partsOf = ({ screen }: Phone) => {
  const at = (id: string | RegExp) => screen.getByTestId(id).filter({ visible: true }).last();
  return {
    at,
    press: (id: string): Promise<void> => at(id).click(),
    tabs: (): Promise<string[]> => screen.locator('[data-testid^="tab_"]').allInnerTexts(),
  };
};

/** The pages of a role's tabs, by the names in its bar. */
const ROLES = [
  ['arjun-mehta', 'Arjun Mehta', ['Home', 'Enquiries', 'Listings', 'Packages', 'Post property']],
  ['farah-siddiqui', 'Farah Siddiqui', ['Home', 'Leads', 'Post property', 'Listings', 'Packages']],
  ['vikram-shetty', 'Vikram Shetty', ['Home', 'Leads', 'Post property', 'Listings', 'Profile']],
  ['ananya-rao', 'Ananya Rao', ['Home', 'Post property', 'More']],
] as const;

/** What each tab opens with. */
const PAGES = {
  leadsTab: 'leadsTab',
  listingsTab: 'listingsTab',
  packagesTab: /^(ownerPackages|myPackages)$/,
  profileTab: 'seller-profile-card',
  moreTab: 'moreTab',
};

/** What lies over a page when somebody opens it for the first time. */
const NEWS: Readonly<Record<string, string>> = {
  'arjun-mehta listingsTab': 'IMPORTANT',
  'farah-siddiqui leadsTab': 'You have 8 new messages',
};

export const journeys = [
  journey('seller: each role finds its tabs, and nobody else’s', async (open) => {
    const phone = await open({ root: ROOT, user: 'nobody' });
    const { at, press, tabs } = partsOf(phone);
    await phone.untilOpen();
    assert.deepEqual(await tabs(), []);
    for (const [user, name, names] of ROLES) {
      await phone.user.selectOption(user);
      // The host tells nobody that somebody else has come: the app looks when it is touched.
      await eventually(async () => {
        await phone.screen
          .locator('.screen:not(.beneath)')
          .last()
          .click({ position: { x: 180, y: 300 } });
        assert.ok(await phone.screen.getByText(`Hello, ${name}`).isVisible());
      });
      assert.deepEqual(await tabs(), names);
      for (const [id, page] of Object.entries(PAGES))
        if (await phone.screen.getByTestId(`tab_${id}`).isVisible()) {
          await press(`tab_${id}`);
          await at(page).waitFor();
          const news = NEWS[`${user} ${id}`];
          if (news) {
            await phone.screen.getByText(news).waitFor();
            await phone.pressBack();
            await phone.screen.getByText(news).waitFor({ state: 'detached' });
          }
        }
    }
  }),

  journey('seller: a calculator from the drawer leaves the tab as it was', async (open) => {
    const phone = await open({ root: ROOT, user: 'farah-siddiqui' });
    const { at, press } = partsOf(phone);
    await press('openDrawer');
    await press('menu_emiCalculator');
    await phone.screen.getByTestId('calculate').waitFor();
    await phone.pressBack();
    await at('homeTab').waitFor();
    assert.equal(await phone.screen.getByTestId('menu_emiCalculator').isVisible(), false);

    await press('openDrawer');
    await phone.pressBack();
    await phone.screen.getByTestId('menu_logout').waitFor({ state: 'hidden' });
    await press('openDrawer');
    await press('menu_logout');
    await press('logoutThisDevice');
    await eventually(async () => assert.equal(await phone.user.inputValue(), 'nobody'));
    await at('tab_homeTab').waitFor({ state: 'hidden' });
    await phone.letStoresWrite();
    assert.deepEqual(await phone.storedWith('farah'), []);
  }),

  journey('seller: a guest logs in elsewhere and comes back to their own tabs', async (open) => {
    const phone = await open({ root: ROOT, user: 'nobody' });
    const { at, press } = partsOf(phone);
    await phone.untilOpen();
    await phone.ask('navigateToPOC', { initialRouteName: 'LOGIN_GATEWAY' });
    await at('loginPhoneField_input').fill('9000000003');
    await press('loginPhoneButton');
    await eventually(async () => assert.match(await at('loginOtpField_input').inputValue(), /^\d{6}$/));
    await press('loginOtpButton');
    await phone.screen.getByText('Hello, Farah Siddiqui').waitFor();
    await at('tab_packagesTab').waitFor();
  }),
];
