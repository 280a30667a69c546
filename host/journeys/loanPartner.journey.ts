/*
 * Follows a loan partner whose agreement has expired from a refused attempt to add a customer,
 * through signing and approval, to a successful one. The same button is pressed at both ends, and
 * the state of the agreement decides where it leads. Signing happens in a web page inside the app,
 * approval in the controls around the phone.
 */
import { journey } from './journey';

export const journeys = [
  journey('loan partner: renews the agreement, and adds a customer again', async (open) => {
    const phone = await open({ root: 'SellerApp', user: 'neha-iyer', loanAgreement: 'expired' });
    const { page, screen } = phone;
    const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
    const press = (id: string): Promise<void> => at(id).click();
    const pressText = (text: string): Promise<void> =>
      screen.getByText(text, { exact: true }).filter({ visible: true }).last().click();
    const site = at('sellerWebView').frameLocator('iframe');

    await press('openDrawer');
    await press('menu_homeloan');
    // While the agreement is expired, this leads to a request to renew it and not to the customer
    // form.
    await press('addCustomer');
    await pressText('Request to Renew Agreement');
    await pressText('Got It');
    await press('agreementRenewal');
    await screen.getByText('Agreement Expired', { exact: true }).waitFor();
    await pressText('Renew Agreement Now');
    await site.getByRole('checkbox').check();
    await site.getByRole('button', { name: 'Sign' }).click();
    // A signature doesn't complete the renewal: it stays under verification until the back end is
    // set to approve it.
    await at('agreementRenewal').filter({ hasText: 'under verification' }).waitFor();

    await page.getByText('Back end', { exact: true }).click();
    await page.getByRole('combobox', { name: 'Its renewal', exact: true }).selectOption('approved');
    // Leaving the tab and coming back lets the app show the approval given in the meantime.
    await press('tab_homeTab');
    await press('tab_MORTGAGE_TAB');
    await screen.getByText('Agreement Renewed Successfully').waitFor();
    await pressText('Close');

    await press('addCustomer');
    await site.getByLabel('Name').fill('Gauri Pai');
    await site.getByLabel('Phone number').fill('9812345678');
    await site.getByRole('button', { name: 'Add' }).click();
    // The button's name starts with the total, which must be 4 once the new customer is counted.
    await screen.getByRole('button', { name: /^4\s*Total Customers/ }).waitFor();
  }),
];
