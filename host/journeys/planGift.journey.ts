/*
 * Starts from an order handed over by the native app, pays it with a saved card and claims the
 * gift that comes with the plan. The buyer then states a city, a locality, a kind of home and call
 * preferences, and the page of the plan must show that locality.
 */
import { PLAN_ORDER } from '../app/hostOrders';
import { journey } from './journey';

export const journeys = [
  journey('plan gift: a new buyer claims their gift, and says what home they look for', async (open) => {
    // The order is a JSON string inside props that are turned into JSON themselves, so it is
    // encoded twice.
    const props = { initialRouteName: 'TP_NATIVE_ORDER', tpOrderData: JSON.stringify(PLAN_ORDER) };
    const { screen } = await open({
      root: 'veltoRegistry',
      props: JSON.stringify(props),
      user: 'priya-nair',
    });
    const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
    const press = (name: string) => screen.getByText(name, { exact: true }).filter({ visible: true }).click();

    await press('•••• 4514');
    await screen.getByRole('textbox', { name: 'CVV' }).fill('123');
    await at('checkout_pay').click();
    await screen.getByRole('button', { name: 'Pay', exact: true }).click();

    await press('Open my gift');
    await at('tpGiftClaim').click();
    await screen.getByText('The voucher is on its way to your inbox.').waitFor();
    await press('Continue');

    await at('requirement_rent').click();
    await at('requirementCity').click();
    await press('Mumbai');
    await press('Powai');
    await at('results_searchLocality').click();
    await press('Apartments');
    await press('2 BHK');
    await at('requirementSave').click();
    await press('Hindi');
    await press('Evening');
    await at('callPreferencesSave').click();
    await press('Done');

    await at('tavrenoPremium').getByText('Powai').first().waitFor();
    // A claimed gift is no longer offered. As at looks at visible elements, a hidden button passes
    // too.
    await at('tpGiftOpen').waitFor({ state: 'detached' });
  }),
];
