import { CustomerSupportPage } from '../../shared/CustomerSupportPage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { CUSTOMER_SUPPORT_SOURCE_LEADS, UNBLOCK_LEADS_SUBTITLE, UNBLOCK_LEADS_TITLE } = SELLER_CONSTANTS;

/** Says to brokers and builders who makes their blocked leads readable. */
export const UnblockLeadsScreen = () => (
  <CustomerSupportPage
    source={CUSTOMER_SUPPORT_SOURCE_LEADS}
    subtitle={UNBLOCK_LEADS_SUBTITLE}
    testID="unblockLeads"
    title={UNBLOCK_LEADS_TITLE}
  />
);
