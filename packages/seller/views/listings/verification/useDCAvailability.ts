/*
 * Turns the saved availability answer into one flag and two counts. Only a literal true counts as
 * unlimited, so a missing answer or field reads as limited.
 */
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getDCVerificationData } from './dcVerification';

/** How many visits a seller may still ask for. */
export const useDCAvailability = () => {
  const { dcVerificationInfo: info } = useSellerSelector(getDCVerificationData);
  return {
    isUnlimited: info?.infinite_dc_verified_listing_available === true,
    left: numberOf(info?.total_dc_cap_available),
    allowed: numberOf(info?.total_dc_verified_listing_cap),
  };
};
