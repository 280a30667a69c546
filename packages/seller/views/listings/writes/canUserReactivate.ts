import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import type { ListingActivations } from '../verification/verificationActions';

/** What limits how many listings a seller has live. */
export interface ListingLimits {
  userType: string | undefined;
  isPaidSeller: boolean;
  /** Live already. */
  activeCount: number;
  listingCap: number;
  activations: ListingActivations;
  isActivationsFlowOn: boolean;
}

/** Whether a broker who hasn't paid may bring back another listing. */
export const isListingActivationsAvailable = ({
  total_activations: total,
  used_activations: used,
}: ListingActivations): boolean => numberOf(total) - numberOf(used) > 0;

/** Their listings are counted as they are activated, not as they stand. */
export const needsActivations = ({ userType, isPaidSeller, isActivationsFlowOn }: ListingLimits): boolean =>
  isActivationsFlowOn && !isPaidSeller && isBroker(userType);

/** Whether one more listing may go live. */
export const canUserReactivate = (limits: ListingLimits): boolean =>
  needsActivations(limits)
    ? isListingActivationsAvailable(limits.activations)
    : limits.activeCount < limits.listingCap;
