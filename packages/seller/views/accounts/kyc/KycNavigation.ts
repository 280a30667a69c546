import type { KycRoutes } from './kycRoutes';

/** The pages may stand in the modal box, which lies outside of the navigator: whoever opens them passes it on. */
export interface KycNavigation {
  navigate: (name: keyof KycRoutes) => void;
}
