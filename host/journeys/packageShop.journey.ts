/*
 * Drives the seller package shop in two journeys. The first starts from a link with no user, picks
 * a plan, logs in on the way and pays from a wallet until the way to the listing shows. The second
 * opens the seller app as a known user, leaves the shop through leaveShop and expects to land on
 * the Home tab.
 */
import { LINKS } from '../app/links';
import { journey } from './journey';
import { leaveShop } from './leaveShop';

const OWNER_PHONE = '9000000002';

export const journeys = [
  journey('package shop: a guest picks a plan, logs in and pays', async (open) => {
    const phone = await open({ user: 'nobody', link: LINKS['Packages for sellers'] ?? '' });
    const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
    await at('explorePackages').click();
    await at('pill-For Rent').click();
    await at('plan_PREMIUM').click();
    await at('buyPackage').click();
    await at('loginPhoneField_input').fill(OWNER_PHONE);
    await at('loginPhoneButton').click();
    // Holds the login back until the code field has a value that isn't empty.
    await phone.screen.locator('[data-testid="loginOtpField_input"][value]:not([value=""])').waitFor();
    await at('loginOtpButton').click();

    // The plan picked before the login must still be chosen after it.
    await phone.screen.locator('[data-testid="plan_PREMIUM"][aria-checked="true"]').last().waitFor();
    await at('preLoginPackages').waitFor({ state: 'detached' });
    // Two quick presses must still lead on to the summary of the chosen package.
    await at('buyPackage').dblclick();
    await at('selectedPackage').getByText('Premium package').waitFor();
    await at('confirmPay').click();
    await phone.screen.getByText('Wallets').click();
    await phone.screen.getByRole('radio').first().click();
    await at('checkout_pay').click();
    await phone.screen.getByTestId('gateway_paid').click();
    await at('goToListing').waitFor();
  }),

  journey('package shop: who has bought nothing is led there, and may go home', async (open) => {
    const phone = await open({ root: 'SellerApp', user: 'kiran-dutta' });
    await leaveShop(phone);
    await phone.screen.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  }),
];
