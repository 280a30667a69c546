/*
 * Opens the web page for posting a property, once it has gone through the request for permissions.
 * The opening is wrapped in a function and handed to requestPermission together with the
 * permissions and the message for a refusal. The address depends on the service and, for buy and
 * rent, on the category.
 */
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { requestPermission } from '@tavreno/common/ui/permissions/requestPermission';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../shared/SELLER_URLS';
import type { ListingService } from '../listingKeys';

const { COMMERCIAL_LC, RESIDENTIAL_LC, UPLOAD_LISTINGS, WEBVIEW_SOURCE_ADD_LISTING } = SELLER_CONSTANTS;

interface Posting {
  service: ListingService;
  isCommercial: boolean;
  sourceScreen: string;
}

const pageFor = ({ service, isCommercial }: Posting): string => {
  const category = isCommercial ? COMMERCIAL_LC : RESIDENTIAL_LC;
  const { uploadListingBuy, uploadListingRent, uploadListingPg } = SELLER_URLS;
  // Buy and rent build their address from the category, PG has a single one. For a commercial
  // rent, uploadListingRent(COMMERCIAL_LC) is picked.
  return { buy: uploadListingBuy(category), rent: uploadListingRent(category), pg: uploadListingPg }[service];
};

/** Where something is posted as what it is offered: on the sellers’ site. */
export const openPostingPage = (posting: Posting): void => {
  const { service, sourceScreen } = posting;
  // Not called here: requestPermission receives it, and the address is worked out only when it
  // runs.
  const open = (): void =>
    getSellerNavigator()?.navigate('SELLER_WEBVIEW_SCREEN', {
      url: pageFor(posting),
      source: WEBVIEW_SOURCE_ADD_LISTING,
      screenName: `add listing ${service}`,
      title: UPLOAD_LISTINGS,
      gaData: { sourceScreen, cta: `add_listing_${service}` },
    });
  const { ANDROID_WEBIVEW_PERMISSIONS, WEBIVEW_PERMISSION_DENY_MESSAGE } = APP_CONSTANTS;
  void requestPermission(open, ANDROID_WEBIVEW_PERMISSIONS, WEBIVEW_PERMISSION_DENY_MESSAGE);
};
