/*
 * Walks an owner through two add-ons on their home: one is looked at and left, the other is bought
 * with a wallet on the gateway, and the way ends at the home again.
 */
import { journey, type Phone } from './journey';

const ROOT = 'SellerApp';

const on = (phone: Phone) => (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();

export const journeys = [
  journey('home offers: an owner buys an add-on from the home', async (open) => {
    const phone = await open({ root: ROOT, user: 'arjun-mehta' });
    const at = on(phone);
    // The second tap is wanted here, so `dblclick` is used. One Back has to lead home afterwards,
    // so two taps must not open two packages.
    await at('addOn_MATCHING_BUYER').dblclick();
    await at('selectedPackage').getByText('Matching buyer package').waitFor();
    await phone.pressBack();

    await at('addOn_BOOST_LISTING').click();
    await at('selectedPackage').getByText('Boosted package').waitFor();
    await at('confirmPay').click();
    await phone.screen.getByText('Wallets').click();
    await phone.screen.getByRole('radio').first().click();
    await at('checkout_pay').click();
    await phone.screen.getByTestId('gateway_paid').click();
    await at('purchaseSuccess').getByText('Your listing is boosted').waitFor();
    await at('purchaseDone').click();
    await at('addOn_BOOST_LISTING').waitFor();
  }),
];
