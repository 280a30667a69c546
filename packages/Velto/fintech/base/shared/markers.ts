/** Screens for which the host may have in-app messages. */
export const inAppNotifScreens = {
  COMMON_LENDING_SCREEN: 'COMMON_LENDING_SCREEN',
  PL_HOME_SCREEN: 'PL_HOME_SCREEN',
  HL_HOME_SCREEN: 'HL_HOME_SCREEN',
  POC_HOME_SCREEN: 'POC_HOME_SCREEN',
  POC_LANDING_SCREEN: 'POC_LANDING_SCREEN',
  VELTO_LANDING_SCREEN: 'VELTO_LANDING_SCREEN',
  TRANSACTION_SUCCESS_SCREEN: 'TRANSACTION_SUCCESS_SCREEN',
  MY_TRANSACTIONS_SCREEN: 'MY_TRANSACTIONS_SCREEN',
  POC_REWARDS_SCREEN: 'POC_REWARDS_SCREEN',
  CASHBACK_SCREEN: 'CASHBACK_SCREEN',
  MILESTONE_CHALLENGES_SCREEN: 'MILESTONE_CHALLENGES_SCREEN',
  POC_WALLET_SCREEN: 'POC_WALLET_SCREEN',
  INSURANCE_LANDING_PAGE: 'INSURANCE_LANDING_PAGE',
} as const;

/** Where a trace or a report comes from. Reports are built on the values, so a value never changes. */
export const fileNames = {
  usePOCLandingContext: 'hooks/usePOCLandingContext',
  useRzpCardNumber: 'useRzpCardNumber',
  POCRootWrapper: 'POCRootWrapper',
  RUPaymentOptionsScreen: 'RUPaymentOptionsScreen',
  EditScreen: 'EditScreen',
  FendlowFormDark: 'FendlowFormDark/index',
  PayNew: 'PayNew',
  PaymentCardPurify: 'PaymentCardPurify',
  PocVersionWrapper: 'PocVersionWrapper',
  RUPaymentOptionsPurifyScreen: 'RUPaymentOptionsPurifyScreen',
} as const;

export const MOENGAGE = 'moengage';
