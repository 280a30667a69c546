/*
 * Checks how the game fits into the page of the plans: when leaving leads to the question, and how
 * a won discount changes price and order. Both tests render the real page through begin, after the
 * plan data has been requested. The steps within a test build on each other, since page and store
 * are kept throughout.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pressBack } from '@tavreno/common/platform/backButton.web';
import { renderWith, settle } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { TpCustomCheckoutPayment } from '../checkout/tpCheckout';
import { TPTeleSalesPage } from '../planPage/TPTeleSalesPage';
import { premiumEpics } from '../premiumEpics';
import { setGamificationDiscountAction, setGamificationScreenSeenAction } from '../premiumPlanActions';
import { TpConfigActions } from '../state/TpConfigActions';

// Puts the web version in place of the native back button, so that pressBack reaches the handlers
// which the page has registered.
jest.mock('@tavreno/common/platform/backButton', () =>
  jest.requireActual('@tavreno/common/platform/backButton.web'),
);

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Waits after each press, so that whatever it set off is finished before the next one.
 */
const back = async (): Promise<void> => {
  act(() => void pressBack());
  await wait(1500);
};

const begin = async (coupon?: string) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(new TpCustomCheckoutPayment(), 'startPayment').mockReturnValue(new Promise(() => {}));
  const app = await startPayRent({ epics: premiumEpics });
  await app.send(TpConfigActions.getTpConfigData(undefined));
  const page = renderWith(app, TPTeleSalesPage, { coupon });
  await settle();
  await wait(1500);
  return { ...app, ...page };
};

// The first two presses open no other screen, and the third opens the question. The question is
// then marked as seen by hand, which makes isGameDue false, and the fourth press really leaves.
test('who doesn’t want a smaller plan either is asked to play, once', async () => {
  const { dispatch, navigation, opened } = await begin();
  await back();
  await back();
  expect(opened).toEqual([]);
  await back();
  expect(opened).toMatchObject([{ name: 'GAMIFICATION_HOOK_SCREEN', params: { isLeaving: true } }]);
  act(() => void dispatch(setGamificationScreenSeenAction(true)));
  await back();
  expect(navigation.getCurrentRoute()?.name).toBe('before');
});

// The offer id of 800 is what makes hasWonDiscount true; the 35 is the value that reaches the
// order. The coupon was there from the start, so its missing button and the null couponCode show
// that the win has displaced it.
test('what was won stands in place of coupon and countdown, also in the order', async () => {
  const { dispatch, getState } = await begin('HOME40');
  expect(screen.getByTestId('tpRemoveCoupon')).toBeOnTheScreen();
  act(() => void dispatch(setGamificationDiscountAction({ gameOfferId: 800, discountValue: 35 })));
  expect(screen.queryByTestId('tpRemoveCoupon')).toBeNull();
  expect(screen.getByTestId('tpBuy')).toHaveTextContent(/₹2,301/);
  fireEvent.press(screen.getByTestId('tpBuy'));
  await settle();
  expect(getState().tenantMonitization.tpPaymentConfig.body).toMatchObject({
    couponCode: null,
    discountId: null,
    discounts: [{ type: 'TP_GAMIFICATION_DISCOUNT', value: 35 }],
  });
});
