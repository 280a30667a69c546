/*
 * Tests the plan table's pieces through what they draw and call. Most go through `draw`, which
 * starts an app with the premium epics, loads the configuration and puts a piece into a page
 * context with two plans; simple pieces are rendered bare. Context handlers are mocks, so a press
 * shows up as a call and doesn't change the page. What lives in the store is changed by
 * dispatching real actions.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import type { TpPlanContext, TpPlanPageState } from '../kit/planPageTypes';
import { TpPriceSummaryCard } from '../kit/TpPriceSummaryCard';
import { TpPlanPageContext } from '../kit/useTP';
import { priceOfPlan, startState } from '../planPage/planPageState';
import { premiumEpics } from '../premiumEpics';
import { saveTpFeaturedIn, saveTpTestimonials, setTpTeleSalesDiscountConfig } from '../premiumPlanActions';
import { TpConfigActions } from '../state/TpConfigActions';
import { ApplyCouponModal } from './ApplyCouponModal';
import { ComparableBenefitRows } from './ComparableBenefitRows';
import { GstInfoModal } from './GstInfoModal';
import { getMainStyle, readValidityGuide } from './guidedPointer';
import { MultiTextTransition } from './MultiTextTransition';
import { SachetNudgeContent } from './SachetNudgeContent';
import { SocialProofingTabs } from './SocialProofingTabs';
import { TableHead } from './TableHead';
import { TpAllBenefitsModal } from './TpAllBenefitsModal';

// Some pieces wait on timers. With fake ones a test decides how much time passes.
beforeEach(() => void jest.useFakeTimers());

/**
 * The price follows the id: plan 1 costs 1000 and plan 2 costs 2000. `detail` is spread last, so a
 * case can replace the name or the price too.
 */
const plan = (id: number, name: string, detail: object = {}) => ({
  product_id: id,
  product_detail: [{ name, default_price: 1000 * id, ...detail }],
});
const BASIC = plan(1, 'Basic');
const PREMIUM = plan(2, 'Premium');

/**
 * The two amounts differ on purpose of telling them apart: the tax sheet below shows 249, the
 * `displayAmount`.
 */
const ADD_ON = { type: 'CURATED_PROPERTIES', amount: 294, displayAmount: 249 };
const STAGE = { value: 20, value_metric: 'PERCENT', time: 60, text: 'Hurry', style: { flex: 1 } };
const COUPON = [{ coupons: [{ meta_data: { value: 15, value_metric: 'PERCENT' } }] }];

interface Options {
  state?: Partial<TpPlanPageState>;
  page?: Partial<TpPlanContext>;
  /**
   * Answers a request in place of the usual answer. Undefined leaves that request alone.
   */
  instead?: (request: SentRequest) => Answer | undefined;
}

/** Draws a piece on a page that shows two plans. */
const draw = async (piece: ReactElement, { state, page, instead }: Options = {}) => {
  const app = await startPayRent({ epics: premiumEpics, instead });
  await app.send(TpConfigActions.getTpConfigData(undefined));
  // Set up after the configuration was loaded, so those dispatches aren't among the recorded ones.
  // The spy still passes actions on to the store.
  const dispatched = jest.spyOn(app.redux, 'dispatch');
  const start = startState({ serviceIndex: 1, isPgService: false, skipExperiment: false, paramCoupon: null });
  // The second plan is selected unless a case says otherwise. `state` and `page` are spread last,
  // so they override single fields.
  const context = {
    state: { ...start, isContentShow: true, products: [BASIC, PREMIUM], selectedItem: PREMIUM, ...state },
    // Fixed at 18% tax, no discounts and one add-on, so the sums don't depend on the loaded
    // configuration.
    priceOf: (product) => priceOfPlan(product, 18, [], [ADD_ON]),
    onCardClick: jest.fn(),
    onToggleGstModal: jest.fn(),
    onTogglePlanValidity: jest.fn(),
    setState: jest.fn(),
    ...page,
  } as Partial<TpPlanContext> as TpPlanContext;
  const drawn = renderWith(app, <TpPlanPageContext value={context}>{piece}</TpPlanPageContext>);
  await settle();
  // The context is given back so that a test can check the very mocks the piece was drawn with.
  return { ...app, ...drawn, context, dispatched };
};

test('the tax of a plan is told for that plan, and its parts make up what is paid', async () => {
  const { context } = await draw(<TableHead />);
  // Plan 1 isn't the selected one, which shows that the chip passes on its own plan.
  fireEvent.press(within(screen.getByTestId('tpPlan_1')).getByTestId('tpGstChip'));
  expect(context.onToggleGstModal).toHaveBeenCalledWith(BASIC);
  // The chip lies within the plan's card, and its press must not choose that plan as well.
  expect(context.onCardClick).not.toHaveBeenCalled();

  await draw(<GstInfoModal item={BASIC} onClose={jest.fn()} visible />);
  // 1000 + 249 = 1249, of which 18% is 224.82, shown as 225. The total 1473.82 is shown as 1,474.
  expect(screen.getByTestId('tpGstSheet')).toHaveTextContent(
    /Price₹1,000Add-on₹249GST \(18%\)₹225Total₹1,474/,
  );
});

test('a trial plan keeps its days: the switch says so, and changes nothing', async () => {
  // `is_sachet` marks the plan as a trial, and the 7 comes back in the message.
  const trial = plan(3, 'Trial', { is_sachet: true, validity: 7 });
  const { context, dispatched } = await draw(<TableHead />, { state: { selectedItem: trial } });
  fireEvent.press(screen.getByTestId('tpValidityToggle'));
  expect(context.onTogglePlanValidity).not.toHaveBeenCalled();
  // The refusal is a toast sent through the store, so it is looked for among the dispatched
  // actions.
  expect(dispatched).toHaveBeenCalledWith(
    showNewToast(
      'The Sachet plan is valid for 7 days only. For longer validity, please choose a different plan.',
    ),
  );
});

// `is_highest` arrives as the text "true" here. In the last case a golden tag takes precedence
// over `is_default`, and its words are broken over three lines.
test.each([
  ['popular', { is_default: true }, 'Most popular'],
  ['recommended', { is_highest: 'true' }, 'Recommended'],
  [
    'popular, with the money back',
    { is_default: true, golden_tag: 'All your money back' },
    'All your\nmoney\nback',
  ],
])('a plan that is %s says so', async (_case, detail, tag) => {
  await draw(<TableHead />, { state: { products: [plan(1, 'Basic', detail), PREMIUM] } });
  expect(screen.getByText(tag)).toBeOnTheScreen();
});

test('a coupon takes the place of the countdown over the prices', async () => {
  // One action serves both halves of the test, so the coupon is the only difference between them.
  const countdown = setTpTeleSalesDiscountConfig({ discounts: [STAGE], discountIndex: 0 });
  const { dispatch } = await draw(<TableHead />);
  act(() => void dispatch(countdown));
  expect(screen.getByText('Hurry')).toBeOnTheScreen();
  // Drawn anew with an app of its own; the countdown therefore has to be sent to this second store
  // too.
  const withCoupon = await draw(<TableHead />, { state: { couponMetaInfo: COUPON } });
  act(() => void withCoupon.dispatch(countdown));
  expect(screen.getByText('You save 15% on every plan')).toBeOnTheScreen();
  expect(screen.queryByText('Hurry')).toBeNull();
});

test('a row counts, ticks or crosses, also for a plan without any benefits', async () => {
  const rows = [
    { key: 'property', text: 'Contacts' },
    { key: 'visits', text: 'Visits' },
  ];
  // A benefit can be an object with a value, drawn as a count, or a bare key, drawn as a tick.
  const full = plan(2, 'Premium', {
    web_benefits: rows,
    benefits_list: [{ key: 'property', value: 25 }, 'visits'],
  });
  // The first plan has no `product_detail` at all, so neither a name nor benefits can be read from
  // it.
  const { context } = await draw(<ComparableBenefitRows />, {
    state: { products: [{ product_id: 1 }, full] },
  });
  expect(screen.getByLabelText('Premium, Contacts: 25')).toHaveTextContent('25');
  expect(screen.getByLabelText('Premium, Visits: yes')).toBeOnTheScreen();
  // Without a name, the label starts with the comma.
  fireEvent.press(screen.getByLabelText(', Visits: no'));
  expect(context.onCardClick).toHaveBeenCalledWith({ product_id: 1 });
});

const half = (key: string) => ({ key, title: key });
// At a width of 120 a quarter is 30: the left half gives 30 - 12 = 18 and the right one 90 - 12 =
// 78. With an empty list the longer plans count as the right half, so the lower validity lies at
// 18.
test.each([
  ['higherValidity', ['lowerValidity', 'higherValidity'], 78],
  ['higherValidity', ['higherValidity', 'lowerValidity'], 18],
  ['lowerValidity', ['higherValidity', 'lowerValidity'], 78],
  ['lowerValidity', [], 18],
])('the pointer stands over %s among %p', (guideKey, keys, offset) => {
  const { pointed } = readValidityGuide({ guideKey, categoryList: keys.map(half) });
  expect(getMainStyle(pointed, 120).transform).toEqual([{ translateX: offset }]);
});

// The second text comes at 3900 ms. The end isn't reported by 5499 ms, and the long wait after
// that shows that it comes once and the texts don't start over.
test('texts follow each other, and the last one stays', async () => {
  const done = jest.fn();
  render(<MultiTextTransition onTransitionDone={done} titles={['One', 'Two']} />);
  // Wrapped in `act`, so state set by a timer is drawn before the next check.
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  await wait(3899);
  expect(screen.getByText('One')).toBeOnTheScreen();
  await wait(1);
  expect(screen.getByText('Two')).toBeOnTheScreen();
  await wait(1599);
  expect(done).not.toHaveBeenCalled();
  await wait(5000);
  expect(done).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Two')).toBeOnTheScreen();
});

test('a code is sent once, and its error goes with the next letter', async () => {
  const [onApply, resetCouponErrorState] = [jest.fn(), jest.fn()];
  // Both flags are props here, so a case is set up without sending a code first.
  const sheet = (state: { isInputLoader: boolean; isCouponError: boolean }) => (
    <ApplyCouponModal
      {...state}
      coupon=""
      couponMetaInfo={null}
      onApply={onApply}
      onClose={jest.fn()}
      resetCouponErrorState={resetCouponErrorState}
      visible
    />
  );
  await draw(sheet({ isInputLoader: true, isCouponError: false }));
  // Submitting from the keyboard is a way round the button, so it has to be held back as well
  // while a check is running.
  fireEvent(screen.getByTestId('tpCouponInput'), 'submitEditing');
  expect(onApply).not.toHaveBeenCalled();

  await draw(sheet({ isInputLoader: false, isCouponError: true }));
  expect(screen.getByText('This coupon isn’t valid')).toBeOnTheScreen();
  // One letter is enough to ask for the error to be cleared.
  fireEvent.changeText(screen.getByTestId('tpCouponInput'), 'H');
  expect(resetCouponErrorState).toHaveBeenCalled();
});

test('praise comes with press and stars, or not at all', async () => {
  const { dispatch } = await draw(<SocialProofingTabs />);
  // 4.5 is rounded up to 5, a text counts as its number, 0 stays 0, and a missing rating becomes
  // 5. The `null` added below gives no card: five entries, four labels.
  const ratings = [4.5, '3', 0, undefined];
  act(() => void dispatch(saveTpTestimonials([...ratings.map((rating) => ({ ratings: rating })), null])));
  // Testimonials alone aren't enough; the block appears after the press entries have arrived too.
  expect(screen.queryByTestId('tpSocialProofing')).toBeNull();
  act(() => void dispatch(saveTpFeaturedIn([{ headline: 'No brokers', link: 'https://example.com' }])));
  expect(screen.getAllByLabelText(/^Rated/).map(({ props }) => props.accessibilityLabel)).toEqual(
    [5, 3, 0, 5].map((count) => `Rated ${count} out of 5`),
  );
  fireEvent.press(screen.getByText('Featured in'));
  expect(screen.getByText('No brokers')).toBeOnTheScreen();
});

const nudge = (onBuy = jest.fn()) => (
  <SachetNudgeContent discounts={[]} onBuy={onBuy} onPress={jest.fn()} onViewPlan={jest.fn()} />
);

test('trial plans are loaded once', async () => {
  const onBuy = jest.fn();
  const { sent, redux } = await draw(nudge(onBuy));
  fireEvent.press(screen.getByText('₹353 with GST'));
  // The id comes from the answer to the request for trial plans, not from the two plans of `draw`.
  expect(onBuy).toHaveBeenCalledWith(expect.objectContaining({ product_id: 407 }));
  // A second nudge on the same store finds the plans already there, so the count of requests stays
  // at one.
  renderWith({ redux }, nudge());
  await settle();
  expect(sent.filter(({ url }) => url.includes('TRIAL'))).toHaveLength(1);
});

test('without an answer there is no header over nothing', async () => {
  await draw(nudge(), {
    // Fails only the request for trial plans; the others are answered as usual.
    instead: ({ url }) => (url.includes('TRIAL') ? { status: 500, text: '' } : undefined),
  });
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
  expect(screen.queryByRole('header')).toBeNull();
});

test('without additional benefits there is no sheet for them', async () => {
  await draw(<TpAllBenefitsModal additionalBenefits={[]} onClose={jest.fn()} visible />);
  expect(screen.queryByTestId('tpAllBenefitsSheet')).toBeNull();
});

// 2999 + 540 = 3539. In the last case the total stays 2999 beside an add-on of 249, because the
// card shows the sums it is given and doesn't add them up. Folded, it keeps even a given saving to
// itself.
test.each([
  ['folded', { isExpandable: false, totalSaving: 900 }, 'To PayIncluding taxes₹3,539'],
  [
    'open, with no other plan, and nothing added or saved',
    { isExpandable: true },
    'To PayIncluding taxes₹3,539Premium₹2,999Total₹2,999GST+₹540',
  ],
  [
    'open, with all',
    { isExpandable: true, onEditPackage: jest.fn(), addOnName: 'Homes', addOnPrice: 249, totalSaving: 900 },
    'To PayIncluding taxes₹3,539PremiumEdit ›₹2,999HomesRemove+₹249Total₹2,999GST+₹540You are saving ₹900 on this payment',
  ],
])('what is to be paid, %s', (_case, more, text) => {
  render(
    <TpPriceSummaryCard
      finalPriceBeforeGst={2999}
      finalPriceIncludedGst={3539}
      packageName="Premium"
      packagePrice={2999}
      totalApplyingGst={540}
      {...more}
    />,
  );
  expect(screen.root).toHaveTextContent(text);
});
