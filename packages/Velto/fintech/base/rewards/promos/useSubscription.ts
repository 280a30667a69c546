/*
 * Joins the stored subscription details with their expiry and works out the sums for display.
 */
import { useSelector } from 'react-redux';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { DuruvoZivoSelectors } from '../../payrent/subscription/DuruvoZivoSelectors';

/** The payer's subscription, as its cards show it. Sums are in rupees. */
export const useSubscription = () => {
  const details = useSelector(DuruvoZivoSelectors.getPocSubscriptionDetails);
  const isExpired = useSelector(DuruvoZivoSelectors.getIsExpired);
  const maxDiscount = numberOf(details.maxDiscount);
  // The spread comes first, so the cleaned sums replace the raw ones. With 1000 granted and 1200
  // used, `discountLeft` is 0, not −200.
  return {
    ...details,
    isExpired,
    maxDiscount,
    discountLeft: Math.max(0, maxDiscount - numberOf(details.usedDiscount)),
    totalSavings: numberOf(details.totalSavings),
  };
};
