/*
 * Shows buyers for the listing on show in one of two ways, by whether the listing is paid for. A
 * paid listing goes to the row of its own buyers. An unpaid one gets samples, which are read from
 * the store and asked for while the store has none. Without a chosen listing nothing is drawn.
 */
import { useEffect } from 'react';
import { wholeList } from '@tavreno/common/ui/lists/ShownList';
import { isListingPaidWithMb } from '../../listings/chosen/shownListing';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { enquiriesKey } from '../leadActions';
import { matchingBuyerDashboardLeads } from '../owner/ownerLeadActions';
import { OwnerLeadSelectors } from '../owner/ownerListingLeads';
import { useOwnerListing, type OwnerListing } from '../owner/useOwnerListing';
import { BuyerCard } from './BuyerCard';
import { BuyersRow } from './BuyersRow';
import { openBuyers } from './buyerWays';
import { OwnBuyers } from './OwnBuyers';

const { MATCHING_BUYERS_TITLE } = SELLER_CONSTANTS;

const SampleBuyers = ({ selected }: { selected: OwnerListing }) => {
  const dispatch = useSellerDispatch();
  const samples = useSellerSelector(OwnerLeadSelectors.getMatchingBuyerLeads);
  const hasFailed = useSellerSelector(
    ({ ownerListingLeads }) => ownerListingLeads.requests.samples.status === 'error',
  );
  const {
    asked,
    listing: { id: flatId, serviceKey: serviceType },
  } = selected;
  const isMissing = samples === undefined;
  // Runs on mount and again when the listing changes or its samples go missing. A failure changes
  // none of these, so it isn't asked again in a loop; that is left to the try-again press.
  useEffect(() => {
    if (isMissing) dispatch(matchingBuyerDashboardLeads({ flatId, serviceType }));
  }, [dispatch, isMissing, flatId, serviceType]);
  // Counts only while there are no samples: an earlier error doesn't hide those that are there.
  const stateOfMissing = hasFailed ? 'failed' : 'loading';
  return (
    <BuyersRow
      buyers={wholeList(samples ?? [], isMissing ? stateOfMissing : 'here')}
      onTryAgain={() => dispatch(matchingBuyerDashboardLeads({ flatId, serviceType }))}
      onViewAll={() => dispatch(openBuyers(asked))}
      renderBuyer={(buyer) => <BuyerCard buyer={buyer} isSample selected={selected} />}
      title={MATCHING_BUYERS_TITLE}
    />
  );
};

/** Who would like the listing on show: samples, until its own buyers are paid for. */
export const MatchingBuyersSection = () => {
  const selected = useOwnerListing();
  const isPaid = useSellerSelector(isListingPaidWithMb);
  if (!selected) return null;
  // Another listing has another key, so React mounts a new row instead of carrying over what the
  // old one held.
  const key = enquiriesKey(selected.asked);
  return isPaid ? (
    <OwnBuyers key={key} getTitle={() => MATCHING_BUYERS_TITLE} selected={selected} />
  ) : (
    <SampleBuyers key={key} selected={selected} />
  );
};
