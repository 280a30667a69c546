/*
 * Holds the state of the page that compares plans and hands it, with all its actions, to the
 * children through a context. The state starts from the route's params and the store; begin then
 * loads the coupon, the linked plan and the list, and may set off a purchase. On each render the
 * stored state is turned into own, where the game, the coupon and the countdown have been weighed
 * against each other. Prices, loading and buying all work from own, while changes are written to
 * the stored state.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { useStore } from 'react-redux';
import { ServiceSelectors } from '@tavreno/common/domain/search/ServiceSelectors';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import { trackEvent } from '../../shared/analytics';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { useTryOnline } from '@tavreno/common/frame/network/useTryOnline';
import { countdownOfPlans, getDueStage } from '../countdown/countdownOfPlans';
import { hasWonDiscount } from '../game/hasWonDiscount';
import { isGameDue } from '../game/isGameDue';
import { useGameVisit } from '../game/useGameVisit';
import type { TpModalProps, TpOpenSheets, TpPlanContext, TpPlanPageState } from '../kit/planPageTypes';
import { TpPlanPageContext } from '../kit/useTP';
import { saveTpHookName } from '../premiumPlanActions';
import { bundleVariant } from '../state/addonVocabulary';
import { getGstValueForTp } from '../state/ConfigDataSelectors';
import type { TpAddOn, TpDiscount } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { planPageEvents as events } from './planPageEvents';
import { hasMultipleAddons } from './planPageExperiments';
import type { PlanPageParams } from './planPageRoutes';
import * as Page from './planPageState';
import { usePlanCoupon } from './usePlanCoupon';
import { usePlanList } from './usePlanList';
import { usePlanPurchase } from './usePlanPurchase';

const RENT = 1;
const BUY = 2;

const startOf = (state: PremiumState, params: PlanPageParams): Page.OwnState => {
  // A service other than buying, paying guests included, starts at RENT. A given isPgService param
  // wins over the service of the search, and a coupon of blanks becomes null, so that begin
  // doesn't try to apply it.
  const service = ServiceSelectors.getServiceName(state);
  return {
    ...Page.startState({
      serviceIndex: service === SERVICE_TYPE.BUY_LC ? BUY : RENT,
      isPgService: boolenChecker(params.isPgService ?? service === SERVICE_TYPE.PG_LC),
      skipExperiment: boolenChecker(params.skipExperiment),
      paramCoupon: textOf(params.coupon).trim() || null,
    }),
    isLPExitModal: boolenChecker(params.openTrialPlansModal),
  };
};

interface TPPlanProviderProps {
  params?: PlanPageParams;
  children: ReactNode;
}

/** Holds the page that compares the plans. */
export const TPPlanProvider = ({ params = EMPTY_STATE.OBJECT, children }: TPPlanProviderProps) => {
  const navigation = useSuiteNavigation();
  const dispatch = useSuiteDispatch();
  const store = useStore<PremiumState>();
  // startOf runs for the first render only. Later changes to the params or to the searched service
  // don't reset the page.
  const [kept, change] = useState(() => startOf(store.getState(), params));
  useGameVisit();
  const won = useSuiteSelector(TpPlanSelectors.isGamificationDiscount);
  const hasWon = useSuiteSelector(hasWonDiscount);
  // Merges into the newest state and not into that of the render, so answers that arrive one after
  // another don't undo each other's changes.
  const patch = (part: Partial<Page.OwnState>): void => change((now) => ({ ...now, ...part }));

  const gstPercent = useSuiteSelector(getGstValueForTp);
  const countdown = useSuiteSelector(countdownOfPlans(kept.isPgService).getTpDiscounts);
  const promise = useSuiteSelector(TpPlanSelectors.getTpPromiseBundling);
  // With several add-ons the single bundle is replaced by an empty object, which makes hasAddOn
  // false and keeps it out of the price.
  const promiseData = useSuiteSelector(hasMultipleAddons) ? EMPTY_STATE.OBJECT : promise;
  const benefits = useSuiteSelector(({ tenantMonitization }) => tenantMonitization.additionalBenefits);

  // A discount won in the game stands alone: the countdown's stage is dropped here and the coupon
  // on the next line.
  const stage = hasWon ? undefined : getDueStage(countdown);
  // Only the derived copy loses its coupon. kept still has it, so it counts again if hasWon turns
  // false.
  const own = hasWon ? { ...kept, ...Page.NO_COUPON } : Page.withBestDiscount(kept, stage);
  // Nothing is sold with plans for paying guests.
  const hasAddOn = own.isPromiseAddOn && !own.isPgService && !own.skipExperiment && !isEmpty(promiseData);
  // The values written here are defaults. promiseData is spread after them and replaces those it
  // brings itself.
  const addOns: readonly TpAddOn[] = hasAddOn
    ? [{ type: bundleVariant.CURATED_PROPERTIES_PP, amount: 0, displayAmount: 0, ...promiseData }]
    : [];
  const discounts: readonly TpDiscount[] = hasWon
    ? [{ type: 'TP_GAMIFICATION_DISCOUNT', value: won.discountValue ?? 0, value_metric: 'PERCENT' }]
    : Page.discountsOf(own.couponMetaInfo, stage);
  // The page and usePlanPurchase get this same function, so the price shown and the price bought
  // rest on the same tax, discounts and add-ons.
  const priceOf: TpPlanContext['priceOf'] = (product) =>
    Page.priceOfPlan(product, gstPercent, discounts, addOns);

  const { loadProducts, loadLinkedPlan, loadOtherValidity } = usePlanList(change);
  const tryAgain = (): void => void loadProducts(own, true);
  useTryOnline(own.isContentError, tryAgain);
  const { applyCoupon, ...coupon } = usePlanCoupon(own, patch);
  const { onBuy, onBuyTrial } = usePlanPurchase(own, stage, priceOf, discounts);

  const [isPurchaseDue, setPurchaseDue] = useState(false);
  // After an await, own is still that of the render in which begin was called. Anything later has
  // to go through change, which receives the current state.
  const begin = useEffectEvent(async (): Promise<void> => {
    const { pkgId, initBuyFlow, fromPage, fromScreen } = params;
    dispatch(saveTpHookName({ fromPage, fromScreen }));
    // Started but not awaited yet, so the coupon is checked while the plans load.
    const applied = own.paramCoupon ? applyCoupon(own.paramCoupon, true) : undefined;
    // The linked plan has to come before the list, because its service decides which list is
    // loaded.
    const linked = pkgId ? await loadLinkedPlan(pkgId) : undefined;
    // A linked plan with service_id 2 gives BUY and one with any other id RENT. Without a linked
    // plan the page keeps the service it started with.
    const serviceIndex = Number(linked?.service_id) === BUY ? BUY : linked ? RENT : own.serviceIndex;
    // Waits for the coupon as well, so that a purchase from a link doesn't start before its
    // discount is settled.
    await Promise.all([loadProducts({ ...own, serviceIndex }), applied]);
    if (!pkgId) return;
    change((now) => Page.withLinkedPlan(now, pkgId, linked));
    // Sets a flag instead of calling onBuy, since the onBuy within reach here belongs to an older
    // render and would miss the list, the coupon and the linked plan.
    setPurchaseDue(boolenChecker(initBuyFlow));
  });
  // Plans that are stored already stand before anything is drawn.
  useLayoutEffect(() => void Promise.resolve().then(() => begin()), []);

  // As an effect event it sees the newest own and onBuy, although the effect below depends on
  // isPurchaseDue alone.
  const buyLinkedPlan = useEffectEvent((): void => {
    if (own.isTPSpecificPkg) onBuy();
  });
  // Once the page shows what the plan costs.
  useEffect(() => {
    // The flag is set by begin and not taken back, so later renders don't start the purchase
    // again.
    if (isPurchaseDue) buyLinkedPlan();
  }, [isPurchaseDue]);

  const toggle = (sheet: keyof TpOpenSheets, modalProps: TpModalProps | null = null): void =>
    change((now) => ({ ...now, [sheet]: !now[sheet], modalProps: now[sheet] ? null : modalProps }));

  // A ref and not isLPExitModal, because that sheet can also be opened by a param or by
  // onSachetPlans, which doesn't count as having been asked on leaving.
  const wasAskedToStay = useRef(false);
  const goBack = (): void => {
    // The first press opens the exit sheet. A later one leads to the game if it is due and the
    // plans aren't for paying guests, and otherwise leaves the page.
    if (!wasAskedToStay.current) {
      wasAskedToStay.current = true;
      patch({ isLPExitModal: true });
    } else if (!own.isPgService && isGameDue(store.getState(), discounts))
      navigation.navigate('GAMIFICATION_HOOK_SCREEN', { isLanding: true, isLeaving: true });
    else backPress(navigation);
  };
  useFocusedBack(goBack);

  // Takes the promiseData from above, so children see the empty object whenever the single bundle
  // isn't sold.
  const state: TpPlanPageState = { ...own, promiseData };
  const page: TpPlanContext = {
    state,
    // Unlike React's own setter it takes just the fields to change and keeps the rest.
    setState: (part) => patch(part),
    fromLead: boolenChecker(params.fromLead),
    additionalBenefits: Page.readAdditionalBenefits(benefits),
    timerDiscount: stage,
    discounts,
    priceOf,
    ...coupon,
    onApplyCoupon: (code) => void applyCoupon(code),
    onToggleApplyModal: () => toggle('isApplyModal'),
    onCardClick: (selectedItem) => patch({ selectedItem }),
    onToggleTPPlanModal: (item) => toggle('isDetailModal', { item }),
    // A call without a question passes no props on, which is enough to close the sheet.
    onToggleRMInfoModal: (question) =>
      toggle(
        'isInfoModal',
        question && {
          item: Page.productForBenefit(question, own.products),
          webBenefit: question.webBenefit,
        },
      ),
    onToggleGstModal: (item) => toggle('isGstInfoModal', { item }),
    onToggleFaqModal: () => toggle('isFaqModal'),
    onFaqExpandQuestion: (question) => trackEvent(events.PAGE, events.FAQ_CLICKED, { question }),
    onToggleTpBenefits: () => toggle('isTpBenefitsModal'),
    onTogglePromiseInfoModal: () => toggle('isPromiseInfoModal'),
    // Flips the value from the current state, so two quick presses cancel out.
    onTogglePromiseAddOn: () => change((now) => ({ ...now, isPromiseAddOn: !now.isPromiseAddOn })),
    onTogglePlanValidity: () => loadOtherValidity(own),
    onSachetPlans: () => patch({ isLPExitModal: true }),
    onExitingNudge: () => patch({ isLPExitModal: false }),
    onBuy,
    onBuyTrial,
    onTryAgain: tryAgain,
    onBackArrowClick: goBack,
  };
  return <TpPlanPageContext value={page}>{children}</TpPlanPageContext>;
};
