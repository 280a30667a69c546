/*
 * Buys a broker's package for Mumbai while the shop starts with Pune. The options are chosen in
 * the app, the purchase is made on a site within an iframe, and the package is then looked for
 * under its own tab.
 */
import { journey } from './journey';

export const journeys = [
  journey('broker shop: a broker buys a package for another city', async (open) => {
    const phone = await open({ root: 'SellerApp', user: 'divya-iyer' });
    const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
    await at('brokerShopCard').click();
    await at('cityDropdown').getByText('Pune').waitFor();
    await at('cityDropdown').click();
    await at('city_Mumbai').click();

    // It costs differently to let and to sell.
    await at('buy_Select').click();
    await at('packageOptions').getByText('For sale').click();
    await at('localitySearch').fill('and');
    await at('locality_Andheri West').click();
    // The price is read before the options close, because the site must ask for the same one.
    const price = await at('optionsPrice').innerText();
    await at('packageOptionsDone').click();

    const site = at('sellerWebView').frameLocator('iframe');
    await site.getByText('Select in Mumbai').waitFor();
    await site.getByText(price).first().waitFor();
    await site.getByRole('button').click();
    await site.getByText('Done').click();
    await at('tab_packagesTab').click();
    await at('packageCard').getByText('Select', { exact: true }).waitFor();
  }),
];
