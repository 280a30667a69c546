import type { Label } from '@tavreno/common/frame/analytics/createTracker';

export interface HomeLoanSuccessParams {
  /** What analytics is told of the flow that ends here. */
  trackingLabels?: () => Label;
}

export interface LendingRoutes {
  /** A person asks banks for a home loan … */
  HOME_LOAN_LANDING_SCREEN: undefined;
  /** … and has done so. */
  HOME_LOANS_SUCCESS_SCREEN: HomeLoanSuccessParams | undefined;
}
