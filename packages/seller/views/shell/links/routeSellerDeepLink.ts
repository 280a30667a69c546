import { readLink } from '@tavreno/common/frame/links/readLink';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { setUTMParams } from '@tavreno/common/frame/links/campaignLinks';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { getUTMParamsFromURL } from '../../shared/campaignLinks';
import { keepLink } from '../../shared/keptLink';
import { setNavFromDeeplink } from '../../shared/navFromDeeplink';
import { openOnboarding } from '../../shared/openOnboarding';
import { overlays } from '../../shared/overlays';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import {
  isSellerCampaignlink,
  isSellerDeeplink,
  isSellerPackageDeeplink,
  modifyIfSVDeeplink,
} from '../../shared/sellerLinks';
import { isReadyToSell } from '../../shared/sellerProfile';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { openSelfVerification } from './linkPages';
import { routeSellerItemLink } from './routeSellerItemLink';
import { routeSellerListingsLink } from './routeSellerListingsLink';
import { routeSellerPageLink } from './routeSellerPageLink';
import { routeSellerServiceLink } from './routeSellerServiceLink';
import type { Opening, SellerLink } from './SellerLink';

type Thunk = (dispatch: Dispatch<SellerState>, getState: () => SellerState) => void;

const routeSelfVerification = ({ link, splitURL }: SellerLink): Opening =>
  splitURL.includes('self-verification') ? openSelfVerification(modifyIfSVDeeplink(link)) : undefined;

/** The first that knows a link has it: a listing of its own goes before the tab in which it lies. */
const GROUPS = [
  routeSelfVerification,
  routeSellerItemLink,
  routeSellerListingsLink,
  routeSellerServiceLink,
  routeSellerPageLink,
];

const openingOf = (link: SellerLink): Opening => {
  for (const route of GROUPS) {
    const opening = route(link);
    if (opening) return opening;
  }
  return undefined;
};

/** Guests see what packages there are. Whoever is logged in has their own, once they have told what they sell. */
const isOpenNow = (link: string, state: SellerState): boolean =>
  isReadyToSell(state) ||
  isSellerCampaignlink(link) ||
  readLink(link).path.startsWith(`/${SELLER_CONSTANTS.USER_LOGIN}`) ||
  (isSellerPackageDeeplink(link) && !UserSelectors.getLoginAuthToken(state));

/** Opens the page that a link to the sellers’ site means. Whoever can’t sell yet finds it open once they can. */
export const routeSellerDeepLink =
  (link: string): Thunk =>
  (dispatch, getState) => {
    if (!isSellerDeeplink(link)) return void openInBrowser(link);
    const { path, rawQuery } = readLink(link);
    const userType = UserSelectors.getUserType(getState());
    const opening = openingOf({ link, splitURL: path.split('/').slice(1), params: rawQuery, userType });
    if (!opening) return;
    const campaign = getUTMParamsFromURL(link);
    if (!isEmpty(campaign)) setUTMParams(campaign);
    if (!isOpenNow(link, getState())) {
      dispatch(keepLink(link));
      return openOnboarding();
    }
    setNavFromDeeplink(true);
    overlays.drop();
    dispatch(opening);
  };
