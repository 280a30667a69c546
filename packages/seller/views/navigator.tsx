/*
 * Mounts the seller app: the screen tables of the single capabilities are joined into one, and a
 * stack is opened on it inside the seller's shell. What the host passes decides the start. A known
 * page name opens that page with the remaining props as its params; otherwise the store picks
 * between home and onboarding. The link receiver stands beside the stack in both cases and gets
 * the seller's own queue starter.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { LinkReceiver } from '@tavreno/common/domain/shell/LinkReceiver';
import { ScreenStack } from '@tavreno/common/domain/shell/ScreenStack';
import { useBundleInfo } from '@tavreno/common/domain/shell/useBundleInfo';
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import { accountsScreens } from './accounts/accountsScreens';
import { ownerScreens } from './accounts/owner/ownerScreens';
import { creditsScreens } from './broker/credits/creditsScreens';
import { mortgageScreens } from './broker/mortgage/dashboard/mortgageScreens';
import { ownerSearchScreens } from './broker/ownerSearch/ownerSearchScreens';
import { pinningScreens } from './broker/pinning/pinningScreens';
import { teamScreens } from './broker/team/teamScreens';
import { chatScreens } from './chat/chatScreens';
import { leadsScreens } from './leads/leadsScreens';
import { listingsScreens } from './listings/listingsScreens';
import { assignScreens } from './packages/assign/assignScreens';
import { brokerShopScreens } from './packages/brokerShop/brokerShopScreens';
import { checkoutScreens } from './packages/checkout/checkoutScreens';
import { finderScreens } from './packages/finder/finderScreens';
import { myPackagesScreens } from './packages/myPackages/myPackagesScreens';
import { photoshootScreens } from './packages/photoshoots/photoshootScreens';
import { blockerScreens } from './packages/plans/blocker/blockerScreens';
import { renewalScreens } from './packages/renewal/renewalScreens';
import { referralScreens } from './packages/home/referral/referralScreens';
import { reviewScreens } from './packages/review/reviewScreens';
import { shopScreens } from './packages/shop/shopScreens';
import { placesScreens } from './shared/places/placesScreens';
import { isReadyToSell } from './shared/sellerProfile';
import type { SellerRoutes } from './shared/SellerRoutes';
import type { SellerState } from './shared/state/SellerState';
import { videoScreens } from './shared/video/videoScreens';
import { startSellerLinkQueue } from './shell/links/startSellerLinkQueue';
import { overlayScreens } from './shell/overlays/overlayScreens';
import { SellerShell } from './shell/SellerShell';
import { shellScreens } from './shell/shellScreens';
import { webViewScreens } from './shell/webView/webViewScreens';
import { fieldsScreens } from './UploadProperty/fields/fieldsScreens';
import { insightsScreens } from './UploadProperty/insights/insightsScreens';
import { locationScreens } from './UploadProperty/place/locationScreens';
import { stepsScreens } from './UploadProperty/steps/stepsScreens';
import { rentUntilSellScreens } from './UploadProperty/rentUntilSell/rentUntilSellScreens';

export interface SellerProps {
  /**
   * Goes unchanged to both the bundle info hook and the link receiver, so both judge by the same
   * flag.
   */
  isDeeplink?: boolean;
  /** The host opens a single page by it, with whatever else it says. */
  initialRouteName?: string;
  /**
   * Whatever else comes is typed as unknown, so a reader has to narrow a value before using it.
   */
  [param: string]: unknown;
}

/** Every screen of the seller app: a capability joins with a line. */
export const sellerScreens: ScreenRows<SellerRoutes> = {
  ...accountsScreens,
  ...assignScreens,
  ...blockerScreens,
  ...brokerShopScreens,
  ...chatScreens,
  ...checkoutScreens,
  ...creditsScreens,
  ...fieldsScreens,
  ...finderScreens,
  ...insightsScreens,
  ...leadsScreens,
  ...listingsScreens,
  ...locationScreens,
  ...mortgageScreens,
  ...myPackagesScreens,
  ...overlayScreens,
  ...ownerScreens,
  ...ownerSearchScreens,
  ...photoshootScreens,
  ...pinningScreens,
  ...placesScreens,
  ...renewalScreens,
  ...rentUntilSellScreens,
  ...referralScreens,
  ...reviewScreens,
  ...shellScreens,
  ...shopScreens,
  ...stepsScreens,
  ...teamScreens,
  ...videoScreens,
  ...webViewScreens,
};

/**
 * Undefined is ruled out first, because the in operator would turn it into the text 'undefined'
 * and look that up. As a type guard it also lets the name be passed on as a route.
 */
const isPage = (name: string | undefined): name is keyof SellerRoutes =>
  name !== undefined && name in sellerScreens;

/**
 * The two named props are taken out, so they don't reach the page: isDeeplink true, a page name
 * and listingId 5 leave params of just listingId 5. With an unknown name those params are dropped.
 */
export const SellerNavigator = ({ isDeeplink, initialRouteName, ...params }: SellerProps) => {
  useBundleInfo(BUNDLE_KEYS.SELLER, isDeeplink);
  const { getState } = useStore<SellerState>();
  // The initializer runs once, and getState doesn't subscribe. A seller who becomes ready during
  // onboarding therefore doesn't change the stack's first route under their feet.
  const [front] = useState<keyof SellerRoutes>(() =>
    isReadyToSell(getState()) ? 'sellerHome' : 'ONBOARDING',
  );
  // Both branches render the same component in the same place without a key, so React updates the
  // stack instead of mounting a new one if the page name changes later.
  return (
    <SellerShell>
      {isPage(initialRouteName) ? (
        <ScreenStack initialParams={params} initialRoute={initialRouteName} rows={sellerScreens} />
      ) : (
        <ScreenStack initialRoute={front} rows={sellerScreens} />
      )}
      <LinkReceiver
        bundle={BUNDLE_KEYS.SELLER}
        isOpenedByLink={isDeeplink}
        startQueue={startSellerLinkQueue}
      />
    </SellerShell>
  );
};
