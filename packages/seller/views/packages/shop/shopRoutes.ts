import type { QueryParams } from '@tavreno/common/shared/utilities/queryParams';
import type { OwnerStatusChange } from '../../listings/listingActions';
import type { ListingRecord } from '../../listings/ListingRecord';

/** How an owner has come to the packages, and what for. */
export interface ShopWay {
  /** "sell", "rent" or "pg". */
  serviceType?: string;
  /** The key of a package. */
  packageType?: string;
  isCommercial?: boolean;
  /** Where they come from: some pages are told why they have come. */
  originalSource?: string;
  from?: string;
  /** For events, in place of the page's own. */
  screen?: string;
  hook_name?: string;
  hook_screen?: string;
  /** Nobody turns from homes to commercial listings, or back. */
  blockedToggle?: boolean;
  /** The listing, and its service. */
  item?: Partial<ListingRecord>;
  service?: string;
  /** A listing that goes live with its package. */
  statusUpdateData?: {
    readonly body: OwnerStatusChange;
    readonly listingInfo?: Partial<ListingRecord>;
    readonly showStatusChange?: boolean;
  };
  /** Chosen where the package was recommended. */
  listingId?: readonly (number | string)[];
  isRecommendedFlow?: boolean;
  leadBlockerFLow?: boolean;
  isPaidFlow?: boolean;
  hasDeepLinkCoupon?: boolean;
  couponCode?: string;
  /** Opens with the packages to try. */
  showTrial?: boolean;
}

/** A link says all of it in texts. */
type ShopParams = ShopWay | QueryParams | undefined;

export interface ShopRoutes {
  OWNER_PACKAGE_INFO: ShopParams;
  OWNER_PACKAGE_INFO_SCREEN: ShopParams;
}
