/** Words of the home-loan programme that events and the sellers’ web site share with the app. */
export const MORTGAGE_CONSTANTS = {
  MORTGAGE_DASHBOARD: 'mortgage_dashboard',
  WELCOME_TO_MORTGAGE_DASHBOARD: 'Welcome to your home loan dashboard',
  HOW_IT_WORKS: 'How it works',

  // Its pages on the site.
  MORTGAGE_MY_EARNINGS: 'mortgage_my_earnings',
  MORTGAGE_LIST_CUSTOMERS: 'mortgage_list_customers',
  MORTGAGE_RENEW_AGREEMENT_FLOW: 'mortgage_renew_agreement_flow',
  MORTGAGE_ADD_CUSTOMER: 'mortgage_add_customer',
  MORTGAGE_BANK_DETAILS: 'mortgage_bank_details',
  MORTGAGE_JOIN: 'mortgage_join',
} as const;
