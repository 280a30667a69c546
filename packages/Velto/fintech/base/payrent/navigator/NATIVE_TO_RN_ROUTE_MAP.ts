import type { SuiteRoutes } from '../../shared/SuiteRoutes';

/** The pages with which the host can open the suite, by the names that it has for them. */
export const NATIVE_TO_RN_ROUTE_MAP: Readonly<Record<string, keyof SuiteRoutes>> = {
  VELTO_LANDING_SCREEN: 'VELTO_LANDING_SCREEN',
  PAY_ON_CREDIT: 'PAY_ON_CREDIT_V2',
  PAY_ON_CREDIT_V2: 'PAY_ON_CREDIT_V2',
  PROFILE_TAB: 'PROFILE_TAB',
  LOGIN_GATEWAY: 'LOGIN_GATEWAY',
  LOGIN_OTP_VIEW: 'LOGIN_OTP_VIEW',
  MTP_SCREEN: 'MTP_SCREEN',
  MY_TRANSACTIONS: 'MY_TRANSACTIONS',
  HOME_LOANS: 'HOME_LOAN_LANDING_SCREEN',
  INSURANCE_PAGE: 'InsuranceLandingPage',
  citySelect: 'citySelect',
  REQUIRMENT_GATHERING_1_SCREEN: 'REQUIRMENT_GATHERING_1_SCREEN',
  TP_NATIVE_ORDER: 'TP_NATIVE_ORDER_SCREEN',
  TAVRENO_PREMIUM: 'TAVRENO_PREMIUM',
  TP_TELESALES_PAGE: 'TP_TELESALES_PAGE',
};
