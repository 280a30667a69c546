import { ServiceSelectors } from '@tavreno/common/domain/search/ServiceSelectors';
import { getFlashSaleData } from '@tavreno/common/frame/host/getFlashSaleData';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { isAndroid } from '@tavreno/common/platform/platform';
import { MULTI_VARIANT_EXP } from '@tavreno/common/shared/constants/experiments';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { commonStrings } from '@tavreno/common/shared/strings/commonStrings';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import {
  saveTpHookName,
  setGamificationDiscountAction,
  setGamificationScreenSeenAction,
  showHideNudgeTpTrial,
} from '../../premiumPlanActions';
import type { PremiumState } from '../../state/PremiumState';
import { TpConfigActions } from '../../state/TpConfigActions';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import type { TpV2Params } from '../pageV2Routes';
import { epicActions, storeActions } from '../state/pageV2Actions';
import { TP_V2_PRODUCT_TABS } from '../state/pageV2Constants';
import { hitTpRevampEvents } from '../state/pageV2Events';
import { getPreSelectExp, getRemoteDefaultServiceValuesExp } from '../state/pageV2Experiments';
import type { TpV2InitValues } from '../state/pageV2Types';
import { TP_SCREENS } from '../TP_SCREENS';

type Thunk = (dispatch: Dispatch<PremiumState>, getState: () => PremiumState) => void;

/** Only the blocker holds back somebody who wanted something else. */
const isLandingName = (screenName: string): boolean => screenName !== TP_SCREENS.TP_BLOCKER_V2;

const isPgVisit = ({ isPgService }: TpV2Params, state: PremiumState): boolean =>
  isPgService === undefined
    ? ServiceSelectors.getServiceName(state) === SERVICE_TYPE.PG_LC
    : boolenChecker(isPgService);

/** Whose plans are sold. Those for paying guests have a list of their own. */
const serviceOf = (isPg: boolean, state: PremiumState): string => {
  if (isPg) return SERVICE_TYPE.PG_LC;
  return ServiceSelectors.getServiceName(state) === SERVICE_TYPE.BUY_LC
    ? SERVICE_TYPE.BUY_LC
    : SERVICE_TYPE.RENT_LC;
};

const initValuesOf = (screenName: string, params: TpV2Params, state: PremiumState): TpV2InitValues => {
  const isPg = isPgVisit(params, state);
  const isLanding = !isPg && isLandingName(screenName);
  const service = serviceOf(isPg, state);
  const pkgId = params.pkgId || null;
  const isPackageSpecific = pkgId !== null;
  const tabs = getRemoteDefaultServiceValuesExp(state, isLanding);
  return {
    service,
    paramCoupon: params.coupon ?? '',
    isLanding,
    isTimerStarted: false,
    timerPause: false,
    productsFetching: false,
    selectedTab: isPg || isPackageSpecific ? MULTI_VARIANT_EXP.VARIANT_A : textOf(tabs[service]),
    isPg,
    skipExperiment: boolenChecker(params.skipExperiment),
    coupon: null,
    couponMetaInfo: null,
    selectedItem: -1,
    fromPage: params.fromPage || params.from || '',
    fromScreen: params.fromScreen || params.from_screen || '',
    isAddOnSelected: !isPg,
    fromLead: boolenChecker(params.fromLead),
    pkgId,
    isPackageSpecific,
    flashSaleTime: Number(params.flashSaleTime) || 0,
    flashSale: boolenChecker(params.flashSale),
    isPreSelectMethodsFetching: getPreSelectExp(state),
    isPreSelectExperimentActive: false,
  };
};

const readRecord = (text: string | undefined): AnswerFields => {
  try {
    return fieldsOf(JSON.parse(text || '{}'));
  } catch {
    return {};
  }
};

/** The home that a blocker stands before. */
const homeOf = ({ blockerEventLabelData }: TpV2Params): AnswerFields => {
  const told = readRecord(blockerEventLabelData);
  const { propertyId = '', index = -1, filters = {} } = told;
  return isEmpty(told) ? {} : { propertyId, index, filters };
};

interface Visit {
  /** The page that was opened first. */
  readonly screenName?: string;
  readonly params?: TpV2Params;
  /** Everything is in the store. */
  readonly onSuccess?: () => void;
}

/** A visit begins: nothing of an earlier one counts for it. */
export const runInitTpV2Tasks =
  ({ screenName = '', params = {}, onSuccess }: Visit): Thunk =>
  (dispatch, getState) => {
    const data = initValuesOf(screenName, params, getState());
    const { fromPage, fromScreen, isPackageSpecific, isLanding } = data;
    dispatch(saveTpHookName({ fromPage, fromScreen }));
    hitTpRevampEvents(0, isLanding, {
      hook_name: fromPage,
      package_specific: isPackageSpecific ? commonStrings.YES : commonStrings.NO,
      from_screen: fromScreen,
      ...(isLandingName(screenName) ? {} : homeOf(params)),
    });
    dispatch(setGamificationScreenSeenAction(false));
    dispatch(setGamificationDiscountAction({}));
    dispatch(storeActions.saveTpV2InitValues({ data, onSuccess }));
    // What the host says counts more than a link.
    if (isAndroid()) getFlashSaleData((sale) => void dispatch(storeActions.setTpFlashSaleData(sale)));
    if (boolenChecker(params.openTrialPlansModal)) dispatch(showHideNudgeTpTrial(true));
  };

/** The page stands: now what it shows is fetched. */
export const runInitTPV2PageTasks = (): Thunk => (dispatch, getState) => {
  const { selectedTab, paramCoupon, isPreSelectMethodsFetching } = getState().tpRevampV2;
  dispatch(epicActions.setTpV2SelectedTab({ tab: selectedTab || TP_V2_PRODUCT_TABS[0].key }));
  if (paramCoupon) dispatch(epicActions.applyTpV2Coupon({ coupon: paramCoupon, isOffered: true }));
  if (isPreSelectMethodsFetching) dispatch(epicActions.fetchPreSelectMethods());
  if (isEmpty(TpPlanSelectors.getTpOffersData(getState())))
    dispatch(TpConfigActions.getTpVendorOfferData(undefined));
};
