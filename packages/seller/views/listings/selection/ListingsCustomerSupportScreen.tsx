import { CustomerSupportPage } from '../../shared/CustomerSupportPage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SelectionRoutes } from './selectionRoutes';

/** Who can’t go on with a listing alone talks to our support. */
export const ListingsCustomerSupportScreen = ({
  route: { params },
}: {
  route: { params?: SelectionRoutes['listingsSupport'] };
}) => (
  <CustomerSupportPage
    service={params?.service}
    source={SELLER_CONSTANTS.CUSTOMER_SUPPORT_SOURCE_LISTINGS}
    testID="listingsSupport"
  />
);
