export interface KycRoutes {
  /** The page of the service that verifies. Its address has come. */
  SELLER_E_KYC: undefined;
}
