import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { firstOf, readLink } from '@tavreno/common/frame/links/readLink';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import {
  showHideNudgeTpPromise,
  showHideNudgeTpTrial,
  updateTMOrderStatus,
} from '../../premium/premiumPlanActions';
import { getTpParams } from '../../shared/linkParams';
import { checkForSkipExperiment } from './linkKinds';
import { linkVisits, type LinkThunk } from './linkVisits';
import { whenOffered } from './openServices';
import { openFront, openOverFront } from './resets';

type Further = Readonly<Record<string, unknown>>;

const FROM_LINK = { fromPage: SOURCES.DEEP_LINKS, fromDeeplink: true };
/** Until the front page stands. */
const NUDGE_MS = 300;

/** Opens a page of the plan. How an earlier purchase ended, and what an earlier link offered, would show there again. */
const openPlan =
  (route: 'TAVRENO_PREMIUM' | 'TM_LANDING_PAGE' | 'TP_TELESALES_PAGE', params: Further): LinkThunk =>
  (dispatch) => {
    dispatch(updateTMOrderStatus({ status: TMstatus.INIT }));
    dispatch(showHideNudgeTpTrial(false));
    openOverFront(route, params);
  };

/** The plans, or the one that the link names. */
export const openPremiumFromLink = (url: string, further?: Further): LinkThunk => {
  const params = getTpParams(url);
  return openPlan(params.pkgId ? 'TM_LANDING_PAGE' : 'TAVRENO_PREMIUM', {
    ...FROM_LINK,
    ...params,
    ...further,
    skipExperiment: checkForSkipExperiment(url),
  });
};

export const handlePremiumExclusivePage = (url: string): LinkThunk =>
  openPlan('TP_TELESALES_PAGE', { ...FROM_LINK, ...getTpParams(url) });

export const handleTavrenoPremium = (params: Further): LinkThunk => openPlan('TAVRENO_PREMIUM', params);

/** Begins with the trial plans. */
export const handleTpSachetDeeplinkUrl = (url: string): LinkThunk =>
  openPremiumFromLink(url, { openTrialPlansModal: true });

export const handleTpBlockerDeeplinkUrl = (url: string): LinkThunk => {
  const { path, query } = readLink(url);
  return handleTavrenoPremium({
    isPgService: path.includes('paying-guests'),
    fromPage: SOURCES.DEEP_LINKS,
    coupon: firstOf(query.couponCode),
    skipExperiment: checkForSkipExperiment(url),
  });
};

/** The front page, and there what else comes with the plan. */
export const handleTpPromiseDeeplinkUrl =
  (url: string): LinkThunk =>
  (dispatch) => {
    openFront();
    const isStillThere = linkVisits.begin();
    setTimeout(() => {
      if (!isStillThere()) return;
      const { coupon } = getTpParams(url);
      const routeParams = { coupon, skipExperiment: checkForSkipExperiment(url) };
      dispatch(whenOffered(() => dispatch(showHideNudgeTpPromise({ visible: true, routeParams }))));
    }, NUDGE_MS);
  };
