/** Words of the home-loan programme that events and the sellers’ web site share with the app. */
export const MORTGAGE_CONSTANTS = {
  MORTGAGE_DASHBOARD: 'mortgage_dashboard',
  WELCOME_TO_MORTGAGE_DASHBOARD: 'Welcome to your home loan dashboard',
  HOW_IT_WORKS: 'How it works',
  MORTGAGE_HOOK_TITLE: 'Earn with home loans',
  MORTGAGE_HOOK_TEXT: 'Bring us customers who need a home loan, and earn a commission on each',
  PARTNER_HELP: 'Help',
  VIEW_ALL_FAQS: 'View all FAQs',
  VIEW_FEWER_FAQS: 'View fewer FAQs',
  DOWNLOAD_AGREEMENT: 'Download signed agreement',
  PARTNER_BANK_ACCOUNT: 'Bank account',
  RENEWAL_AWAITED_TITLE: 'No new customers for now',
  RENEWAL_AWAITED_TEXT:
    'Your broker’s agreement has to be renewed first. You can add customers again once that is done.',
  NO_SUBBROKERS_TITLE: 'Nobody to assign yet',
  NO_SUBBROKERS_TEXT: 'Add sub-brokers to your team first. Then they can help you here.',

  // Its pages on the site.
  MORTGAGE_MY_EARNINGS: 'mortgage_my_earnings',
  MORTGAGE_LIST_CUSTOMERS: 'mortgage_list_customers',
  MORTGAGE_RENEW_AGREEMENT_FLOW: 'mortgage_renew_agreement_flow',
  MORTGAGE_ADD_CUSTOMER: 'mortgage_add_customer',
  MORTGAGE_BANK_DETAILS: 'mortgage_bank_details',
  MORTGAGE_JOIN: 'mortgage_join',
} as const;
