/*
 * Runs the sheet against a real app state: it loads one tab with two plans, takes the first plan
 * with the add-on, then edits the plan and removes the add-on through presses. Each step checks
 * the total on screen, and the last check reads the price selector, so display and store have to
 * agree.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle } from 'test-kit';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { startPayRent } from '../../../payrent/testKit/startPayRent';
import { premiumEpics } from '../../premiumEpics';
import { TpConfigActions } from '../../state/TpConfigActions';
import { PremiumV2Context } from '../flow/PremiumV2Context';
import { epicActions, storeActions } from '../state/pageV2Actions';
import { getTpV2PriceBreakUp } from '../state/tpV2Selectors';
import { TpPreSelectPriceSheet } from './TpPreSelectPriceSheet';

const plan = (id: number, name: string, default_price: number) => ({
  product_id: id,
  product_detail: [{ name, default_price }],
});

test('the plan can change and the add-on can go before the UPI app is paid with', async () => {
  jest.useFakeTimers();
  const app = await startPayRent({ epics: premiumEpics });
  // The list is saved under this service and tab, and the same tab is selected afterwards, so the
  // selectors find these two plans.
  const shown = { service: SERVICE_TYPE.RENT_LC, tab: 'variantA' };
  const products = [plan(1, 'Basic', 1000), plan(2, 'Premium', 2000)];
  await app.send(
    TpConfigActions.getTpConfigData(undefined),
    storeActions.saveTpV2Products({ ...shown, list: { products } }),
    epicActions.setTpV2SelectedTab({ tab: shown.tab }),
    storeActions.setTpV2ItemSelected({ selectedItemIndex: 0 }),
    storeActions.setTpV2AddOn(true),
  );
  // The sheet's buying hook sits under this context, though the test never presses the pay button.
  renderWith(
    app,
    <PremiumV2Context value={{ params: {}, buyingRef: { current: false } }}>
      <TpPreSelectPriceSheet />
    </PremiumV2Context>,
  );
  await settle();
  expect(screen.getByTestId('tpToPay')).toHaveTextContent(/₹1,474$/);

  fireEvent.press(screen.getByText('Edit ›'));
  fireEvent.press(screen.getByText('Premium'));
  // Picking Premium raises the base price from 1000 to 2000 while the add-on stays in the total.
  expect(screen.getByTestId('tpToPay')).toHaveTextContent(/₹2,654$/);
  fireEvent.press(screen.getByText('Remove'));
  // Without the add-on, 2000 plus 18% GST gives 2360.
  expect(screen.getByTestId('tpToPay')).toHaveTextContent(/₹2,360$/);
  expect(getTpV2PriceBreakUp(app.getState()).getPriceBreakUp().finalPriceWithGst).toBe(2360);
});
