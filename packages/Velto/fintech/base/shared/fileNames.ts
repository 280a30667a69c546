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
