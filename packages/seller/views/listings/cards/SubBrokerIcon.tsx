/*
 * Looks up the sub-broker of a listing in the store by profile id and shows a badge for that
 * person, which reports when it is opened. A listing whose id finds nobody draws nothing.
 */
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { SubBrokerBadge } from '../../shared/SubBrokerBadge';
import type { ListingTarget } from '../actions/ListingAction';

const { SERVICE_BUY, SERVICE_RENT } = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;

/** Who of a broker’s team looks after the listing. */
export const SubBrokerIcon = ({ target: { listing, service } }: { target: ListingTarget }) => {
  // Only the first entry of `user_flats` counts, and a missing one is tolerated.
  const uuid = textOf(listing.user_flats?.[0]?.profile_uuid);
  // Any service but buy reads the rent list, PG included.
  const person = useSellerSelector(
    ({ subBrokers: { listings } }) => listings[service === SERVICE_BUY ? SERVICE_BUY : SERVICE_RENT][uuid],
  );
  return (
    person && (
      <SubBrokerBadge
        onShow={() => trackEvent(EVENT_CATEGORY.LISTINGS, EVENT_ACTION.SUB_BROKER_VIEWED, {})}
        person={person}
      />
    )
  );
};
