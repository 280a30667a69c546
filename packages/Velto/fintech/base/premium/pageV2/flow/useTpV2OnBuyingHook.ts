import { useRoute } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { getUser } from '@tavreno/common/domain/accounts/UserSelectors';
import { commonStrings } from '@tavreno/common/shared/strings/commonStrings';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { TpUserDetailsCheck } from '../../../accounts/detailsCheck/TpUserDetailsCheck';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import type { TpProduct } from '../../state/planTypes';
import type { PremiumState } from '../../state/PremiumState';
import { useTpCustomLogic } from '../../state/useTpCustomLogic';
import { resumeTpV2Timer, setTpV2TimerPauseState } from '../state/pageV2Actions';
import { EA, hitTpRevampEvents } from '../state/pageV2Events';
import { detailOf, getDefaultSelectedProduct, tpV2Selectors } from '../state/tpV2Selectors';
import { flowStrings } from './flowStrings';
import { usePremiumV2Flow } from './PremiumV2Context';
import { startTpV2Purchase } from './startTpV2Purchase';
import { TP_V1_TO_V2_REVERSE_MAP } from './TP_V1_TO_V2_REVERSE_MAP';
import { usePageV2Navigation } from './usePageV2Navigation';

interface BuyOptions {
  /** A sheet asks: what follows takes its place. */
  readonly isReplaceCurrentScreen?: boolean;
  /** The add-ons have been seen. */
  readonly disableExperimentCheck?: boolean;
  /** With the UPI app that was chosen beforehand. */
  readonly isPreSelectPayment?: boolean;
  /** Not what is chosen on the page. */
  readonly trial?: TpProduct;
}

/** Until the checkout lies over the page. */
const OPENING = 800;

/** What every buy button of the shop does. */
export const useTpV2OnBuyingHook = () => {
  const navigation = usePageV2Navigation();
  const { name: routeName } = useRoute();
  const dispatch = useSuiteDispatch();
  const store = useStore<PremiumState>();
  const customLogic = useTpCustomLogic();
  const { buyingRef } = usePremiumV2Flow();

  const track = (state: PremiumState, plan: TpProduct, isAfterAddOns: boolean): void => {
    const { fromPage, isLanding, fromScreen } = tpV2Selectors.getTpRevampV2HookName(state);
    hitTpRevampEvents(isAfterAddOns ? 9 : 1, isLanding, {
      ...(!isAfterAddOns && { screen_name: TP_V1_TO_V2_REVERSE_MAP[routeName] ?? routeName }),
      hook_name: fromPage,
      cta_type: EA.BUY_CTA,
      package_name: detailOf(plan).name,
      package_specific: state.tpRevampV2.isPackageSpecific ? commonStrings.YES : commonStrings.NO,
      from_screen: fromScreen,
    });
  };

  const order = async ({ isReplaceCurrentScreen, isPreSelectPayment, trial }: BuyOptions): Promise<void> => {
    const check = new TpUserDetailsCheck({ navigation, dispatch, isTpFlow: true });
    const buyer = await check.checkNamePhoneEmailAndProceed(getUser(store.getState()), customLogic);
    const state = store.getState();
    const mayBuy = tpV2Selectors.getOnBuyCallBack(state);
    const selectedPlan = trial ?? getDefaultSelectedProduct(state);
    try {
      if (!mayBuy || !selectedPlan) throw new Error('There is nothing to buy any more');
      await mayBuy(buyer);
    } catch (error) {
      customLogic.runFallbackLogic();
      throw error;
    }
    if (isReplaceCurrentScreen) navigation.goBack();
    dispatch(
      startTpV2Purchase({
        selectedPlan,
        isPackageSpecific: state.tpRevampV2.isPackageSpecific,
        isPreSelectPayment,
        isTrial: trial !== undefined,
        email: buyer.data.email,
      }),
    );
  };

  return (options: BuyOptions = {}): void => {
    const state = store.getState();
    const plan = options.trial ?? getDefaultSelectedProduct(state);
    if (!plan) {
      dispatch(showNewToast(flowStrings.choosePlan));
      return;
    }
    const hasAddOnsSheet =
      tpV2Selectors.getTpV2ModalAddOnsExp(state) &&
      !isEmpty(tpV2Selectors.getTpV2PromiseBundling(state)) &&
      !options.trial;
    if (hasAddOnsSheet && !options.disableExperimentCheck) {
      if (options.isReplaceCurrentScreen) navigation.replace('TP_ADDONS_SCREEN');
      else navigation.navigate('TP_ADDONS_SCREEN');
      return;
    }
    if (buyingRef.current) return;
    buyingRef.current = true;
    track(state, plan, hasAddOnsSheet);
    const free = (): void => {
      buyingRef.current = false;
    };
    // The price that was pressed on also waits for a login. In the checkout it stands still by itself.
    dispatch(setTpV2TimerPauseState());
    order(options)
      .finally(() => dispatch(resumeTpV2Timer()))
      .then(() => setTimeout(free, OPENING), free);
  };
};
