import {
  mainPage,
  SELLER_URLS as SELLER_PAGES,
  sellerPage,
} from '@tavreno/common/domain/accounts/SELLER_URLS';
import { INSIGHTS_BASE_URL } from '@tavreno/common/shared/constants/appLinks';

/** Pages of the web sites, opened in the app. */
export const SELLER_URLS = {
  ...SELLER_PAGES,
  uploadListingResidential: SELLER_PAGES.uploadListingBuy('residential'),
  uploadListingCommercial: SELLER_PAGES.uploadListingBuy('commercial'),
  tavrenoSupport: mainPage('/help-centre'),
  ownerFraudAlertVideo: mainPage('/fraud-alert'),
  tavrenoInsights: INSIGHTS_BASE_URL,
  termAndConditionUrl: SELLER_PAGES.tncUrl,
  privacyPolicyUrl: mainPage('/privacy-policy'),
  /** Of the home-loan programme. */
  mortgageUrls: {
    myEarnings: sellerPage('/mortgage/earnings'),
    myCustomers: sellerPage('/mortgage/customers'),
    addCustomer: sellerPage('/mortgage/customers/new'),
    bankDetails: sellerPage('/mortgage/bank-account'),
    renewAgreement: sellerPage('/mortgage/agreement'),
    join: sellerPage('/mortgage/join'),
  },
};
