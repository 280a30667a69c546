/*
 * Joins the route maps of the seller app's capabilities into one type, and checks while compiling
 * that no screen name is left without a place. `OwnRoutes` intersects the maps, and `JoinedRoutes`
 * turns the result into the exported `SellerRoutes`. `Misplaced` then compares the names in
 * `SellerScreen` with those routes and with the exceptions in `Pageless`. Everything here is a
 * type, so importing from so many folders adds no dependency at run time.
 */
import type { JoinedRoutes } from '@tavreno/common/frame/navigation/ScreenRows';
import type { AccountsRoutes } from '../accounts/accountsRoutes';
import type { OwnerRoutes } from '../accounts/owner/ownerRoutes';
import type { CreditsRoutes } from '../broker/credits/creditsRoutes';
import type { MortgageRoutes } from '../broker/mortgage/dashboard/mortgageRoutes';
import type { OwnerSearchRoutes } from '../broker/ownerSearch/ownerSearchRoutes';
import type { PinningRoutes } from '../broker/pinning/pinningRoutes';
import type { TeamRoutes } from '../broker/team/teamRoutes';
import type { ChatRoutes } from '../chat/chatRoutes';
import type { LeadsRoutes } from '../leads/leadsRoutes';
import type { ListingsRoutes } from '../listings/listingsRoutes';
import type { AssignRoutes } from '../packages/assign/assignRoutes';
import type { BrokerShopRoutes } from '../packages/brokerShop/brokerShopRoutes';
import type { CheckoutRoutes } from '../packages/checkout/checkoutRoutes';
import type { FinderRoutes } from '../packages/finder/finderRoutes';
import type { MyPackagesRoutes } from '../packages/myPackages/myPackagesRoutes';
import type { PhotoshootRoutes } from '../packages/photoshoots/photoshootRoutes';
import type { BlockerRoutes } from '../packages/plans/blocker/blockerRoutes';
import type { RenewalRoutes } from '../packages/renewal/renewalRoutes';
import type { ReferralRoutes } from '../packages/home/referral/referralRoutes';
import type { ReviewRoutes } from '../packages/review/reviewRoutes';
import type { ShopRoutes } from '../packages/shop/shopRoutes';
import type { OverlayRoutes } from '../shell/overlays/overlayRoutes';
import type { ShellRoutes, TabRoutes } from '../shell/shellRoutes';
import type { WebViewRoutes } from '../shell/webView/webViewRoutes';
import type { FieldsRoutes } from '../UploadProperty/fields/fieldsRoutes';
import type { InsightsRoutes } from '../UploadProperty/insights/insightsRoutes';
import type { LocationRoutes } from '../UploadProperty/place/locationRoutes';
import type { StepsRoutes } from '../UploadProperty/steps/stepsRoutes';
import type { RentUntilSellRoutes } from '../UploadProperty/rentUntilSell/rentUntilSellRoutes';
import type { PlacesRoutes } from './places/placesRoutes';
import type { SellerScreen } from './SCREENS';
import type { VideoRoutes } from './video/videoRoutes';

/** A capability joins with a line. */
type OwnRoutes = AccountsRoutes &
  AssignRoutes &
  BlockerRoutes &
  BrokerShopRoutes &
  ChatRoutes &
  CheckoutRoutes &
  CreditsRoutes &
  FieldsRoutes &
  FinderRoutes &
  LeadsRoutes &
  ListingsRoutes &
  LocationRoutes &
  MortgageRoutes &
  MyPackagesRoutes &
  OwnerRoutes &
  OwnerSearchRoutes &
  OverlayRoutes &
  PhotoshootRoutes &
  PinningRoutes &
  RenewalRoutes &
  RentUntilSellRoutes &
  ReferralRoutes &
  ReviewRoutes &
  ShellRoutes &
  ShopRoutes &
  StepsRoutes &
  TeamRoutes &
  VideoRoutes &
  WebViewRoutes &
  InsightsRoutes &
  PlacesRoutes;

/** The seller app's routes, and what each is opened with. */
export type SellerRoutes = JoinedRoutes<OwnRoutes>;

/** Names that lead to no page of the stack: they are within a tab, or older names of it. */
type Pageless =
  | keyof TabRoutes
  | 'buyLead'
  | 'rentLead'
  | 'pgLead'
  | 'LISTINGS_SCREEN'
  | 'OWNER_DASHBOARD'
  | 'PROFILE_PAGE';

/**
 * Accepts nothing but `never`, which makes `Misplaced` a check. `Exclude` takes away the screen
 * names that are routes or stand in `Pageless`. If a name "X" is added to `SellerScreen` alone,
 * "X" is left over, doesn't extend `never`, and the compiler stops at `Misplaced`. Giving it a
 * route or an entry in `Pageless` settles that. The check runs one way only: a name in `Pageless`
 * that `SellerScreen` no longer has goes unnoticed.
 */
type None<Names extends never> = Names;
/** What stands here has no page. */
export type Misplaced = None<Exclude<SellerScreen, keyof SellerRoutes | Pageless>>;
