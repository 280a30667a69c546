import { CommonActions } from '@react-navigation/native';
import { ServiceSelectors } from '@tavreno/common/domain/search/ServiceSelectors';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { isAndroid } from '@tavreno/common/platform/platform';
import { whenIdle } from '@tavreno/common/platform/whenIdle';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import { updateTMOrderStatus } from '../premiumPlanActions';
import type { PremiumState } from '../state/PremiumState';

interface ShopOptions {
  /** The press was made among the results of a search. */
  fromSerpPage?: boolean;
  isTavrenoZeroActive?: boolean;
  disableFetchSerpListing?: boolean;
  /** Not for paying guests: they have the other shop only. */
  openLandingPage?: boolean;
}

type Thunk<Result> = (dispatch: Dispatch<PremiumState>, getState: () => PremiumState) => Result;

const getSourceForLP = (fromSerpPage: boolean): string => (fromSerpPage ? 'serp' : SOURCES.LANDING_PAGE_OPEN);

/** Leads to where the plan is sold. How an earlier purchase ended is forgotten first, or it would show there again. */
export const navigateToTpBlocker =
  ({
    fromSerpPage = false,
    isTavrenoZeroActive = false,
    disableFetchSerpListing = false,
    openLandingPage = false,
  }: ShopOptions = {}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    await Promise.resolve();
    dispatch(updateTMOrderStatus({ status: TMstatus.INIT }));
    await Promise.resolve();
    const isLanding = openLandingPage && ServiceSelectors.getServiceName(getState()) !== SERVICE_TYPE.PG_LC;
    getSuiteNavigator()?.dispatch(
      CommonActions.navigate(isLanding ? 'TM_LANDING_PAGE' : 'TENANT_PREMIUM_BLOCKER_SCREEN', {
        isTavrenoZeroActive,
        disableFetchSerpListing,
        fromPage: isLanding ? getSourceForLP(fromSerpPage) : SOURCES.LEAD_DROP,
      }),
    );
  };

/** On iOS a sheet that closes takes the next page with it when that comes too soon. */
const AFTER_SHEETS = 1500;

/** For a home that only owners of the plan may see. */
export const openPayPopup =
  (options?: ShopOptions): Thunk<void> =>
  (dispatch) => {
    const open = (): void => void dispatch(navigateToTpBlocker(options));
    if (isAndroid()) open();
    else whenIdle(() => setTimeout(open, AFTER_SHEETS));
  };
