import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../../shared/SELLER_URLS';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';

const SCREEN_NAMES = {
  myEarnings: SELLER_CONSTANTS.MORTGAGE_MY_EARNINGS,
  myCustomers: SELLER_CONSTANTS.MORTGAGE_LIST_CUSTOMERS,
  addCustomer: SELLER_CONSTANTS.MORTGAGE_ADD_CUSTOMER,
  bankDetails: SELLER_CONSTANTS.MORTGAGE_BANK_DETAILS,
} as const;

/** Opens one of the programme’s pages on the sellers’ site. It leads back here when it’s done. */
export const usePartnerPage = () => {
  const { navigate } = useSellerNavigation();
  return (page: keyof typeof SCREEN_NAMES): void =>
    navigate('SELLER_WEBVIEW_SCREEN', {
      url: SELLER_URLS.mortgageUrls[page],
      screenName: SCREEN_NAMES[page],
      isMortgageUser: true,
    });
};
