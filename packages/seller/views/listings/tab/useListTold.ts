/*
 * Reports a list to analytics once its first page is there and the screen is in focus, and reports
 * a count that is unknown or impossible besides. The hook returns nothing and changes nothing on
 * the screen.
 */
import { useEffect, useEffectEvent } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { NonFatalErrors } from '@tavreno/common/frame/reports/nonFatalReports';
import { logNonFatalUIEvent } from '../../shared/nonFatalReports';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { sendViewListingsGaEvent } from '../listingActions';
import type { ListingService } from '../listingKeys';
import type { ListingList } from '../lists/listingLists';
import { NOT_COUNTED } from './tabCounts';

const { COUNT_MISMATCH, TOTAL_COUNT_NOT_DEFINED } = NonFatalErrors;

/** Analytics hear of each list that somebody sees, and of numbers that can’t be right. */
export const useListTold = (service: ListingService, list: ListingList, all: number): void => {
  const dispatch = useSellerDispatch();
  const userType = useSellerSelector(UserSelectors.getUserType);
  // The page number keeps later pages from being told as new views. Leaving the tab and coming
  // back makes this false and then true, which tells it again.
  const isSeen = useIsFocused() && (list.state === 'idle' || list.state === 'complete') && list.page === 2;
  const tell = useEffectEvent(() => {
    dispatch(sendViewListingsGaEvent({ service }));
    const { total = NOT_COUNTED } = list;
    const isUnknown = total === NOT_COUNTED && all === NOT_COUNTED;
    // A list that claims 12 where all statuses together make 10 is wrong. Fewer is normal, since a
    // tag or filter narrows it.
    const isWrong = all !== NOT_COUNTED && total > all;
    if (isUnknown || isWrong)
      logNonFatalUIEvent({
        errorMsg: isUnknown ? TOTAL_COUNT_NOT_DEFINED : COUNT_MISMATCH,
        extras: { service, userType, fileName: 'ServiceListings' },
      });
  });
  // Hangs on the flag alone; the effect event reads the current list and counts without setting
  // off another report.
  useEffect(() => {
    if (isSeen) tell();
  }, [isSeen]);
};
