import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { ListingRecord } from '../listings/ListingRecord';
import { trackEvent } from '../shared/analytics';
import { getSellerNavigator } from '../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import { EA } from '../shared/sellerEvents';
import type { SellerState } from '../shared/state/SellerState';
import type { PackagePrices } from './owner/packagePrices';
import { fetchOwnerPackagePrices } from './packageActions';

const { SERVICE_PG, SERVICE_RENT, SERVICE_SELL, ERROR_MESSAGE } = SELLER_CONSTANTS;
const PG = 3;

interface OrderReviewRoad {
  packagePricesInfo: PackagePrices;
  listingInfo: Partial<ListingRecord> | undefined;
  /** The key of the package. */
  packageType: string;
  /** What the owner came for: some discounts hold there alone. */
  source: string;
  dispatch: Dispatch<SellerState>;
  /** Without one, the caller has told of the press. */
  category?: string;
  screen?: string;
  hookName?: string;
  hookScreen?: string;
  label?: Readonly<Record<string, unknown>>;
}

const serviceOf = ({ property_category_id: category, user_flats: flats }: Partial<ListingRecord>): string => {
  if (Number(category) === PG) return SERVICE_PG;
  return flats?.[0]?.is_rent ? SERVICE_RENT : SERVICE_SELL;
};

/** Whether a listing can have a package. Until the prices have come, nobody knows. */
export const isSoldFor = (
  { results }: PackagePrices,
  listing: Partial<ListingRecord>,
  packageType: string,
): boolean => isEmpty(results) || Boolean(results?.[serviceOf(listing).toUpperCase()]?.[packageType]);

/** Leads an owner to the order of a package for their listing. */
export const goToOrderReviewScreen = ({
  packagePricesInfo,
  listingInfo,
  packageType,
  source,
  dispatch,
  category = '',
  screen = '',
  hookName = '',
  hookScreen = '',
  label = {},
}: OrderReviewRoad): void => {
  if (!listingInfo || isEmpty(listingInfo) || isEmpty(packagePricesInfo.results)) {
    dispatch(showNewToast(ERROR_MESSAGE));
    // The next press may find them.
    if (isEmpty(packagePricesInfo.results)) dispatch(fetchOwnerPackagePrices());
    return;
  }
  if (category) trackEvent(category, EA.CLICK, label);
  getSellerNavigator()?.navigate('ORDER_REVIEW_SCREEN', {
    service: serviceOf(listingInfo),
    item: listingInfo,
    isCommercial: String(listingInfo.property_category_id) === PROPERTY_CATEGORY_TYPES.COMMERCIAL.id,
    packageType,
    originalSource: source,
    from: screen,
    screen,
    hook_name: hookName,
    hook_screen: hookScreen,
  });
};
