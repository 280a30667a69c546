/*
 * Points out the report pill on a card, once the seller has no other hint to read first. The
 * wrapped card gets setPill through a context; when a pill has registered and the screen is
 * focused, its position is measured, and the coachmark is drawn there if it fits.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { windowMetrics } from '@tavreno/common/ui/theme/metrics';
import { getAdProducts } from '../../packages/broker/adProducts';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import type { ReportedCountPillHandle, ReportedIconLayout } from '../cards/ReportedCountPill';
import { ReportedCircleCoachmark } from '../cards/ReportedCircleCoachmark';
import { ReportPillContext } from '../cards/ReportPillContext';
import { ListingSelectors } from '../lists/ListingSelectors';
import { SellerReportsSelectors } from '../reports/sellerReports';
import { getIsBoostHintShown } from './listingsTab';

/** One hint at a time: who is still to read what a boost is reads that first. */
const shouldShowReportHint = (state: SellerState): boolean => {
  if (SellerReportsSelectors.getSellerReports(state).reportedToolTipShown) return false;
  if (!isEmpty(ListingSelectors.getListingForReportModal(state))) return false;
  const { buy, rent } = getAdProducts(state);
  // Owners needn’t wait for the boost hint. Others see this one after the boost hint has been
  // shown, or at once if they have no ad products for buy or rent.
  return UserSelectors.getIsOwner(state) || getIsBoostHintShown(state) || (isEmpty(buy) && isEmpty(rent));
};

/** The circle around it has to fit on the screen. */
const hasRoom = ({ x, y }: ReportedIconLayout): boolean =>
  x !== 0 && y > 130 && y < windowMetrics().height - 260;

/** Stands around the first card with reports, and points them out once. */
export const ReportHint = ({ children }: { children: ReactNode }) => {
  const isWanted = useSellerSelector(shouldShowReportHint);
  const isSeen = useIsFocused();
  // Kept in state and not in a ref, because the effect below has to run again when the pill
  // registers.
  const [pill, setPill] = useState<ReportedCountPillHandle | null>(null);
  const [place, setPlace] = useState<ReportedIconLayout>();
  useEffect(() => {
    // Measuring is asynchronous. If the pill, the focus or the wish changes meanwhile, the cleanup
    // clears this flag and the late layout is dropped instead of overwriting a newer one.
    let isHere = true;
    if (pill && isWanted && isSeen)
      void pill.getReportedIconLayout().then((layout) => isHere && setPlace(layout));
    return () => {
      isHere = false;
    };
  }, [pill, isWanted, isSeen]);
  return (
    <ReportPillContext value={setPill}>
      {children}
      {isWanted && isSeen && place && hasRoom(place) && (
        <ReportedCircleCoachmark infoIconCordinates={place} />
      )}
    </ReportPillContext>
  );
};
