/*
 * Joins the counts in the store to the summary cards, one for each pairing of service and kind of
 * listing that is exported here. The residential and the commercial summary each read their own
 * meta, turn it into counts and a title, and pass these to ListingsSummary, which puts the rent
 * agreement picture below the card.
 */
import { View } from 'react-native';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { ListingsMeta } from '../../shared/home';
import { AbTestingSelectors } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getCommercialListingsMeta, getResidentialListingsMeta } from '../counts/countSelectors';
import type { ListingService } from '../listingKeys';
import {
  getCommercialListingCounts,
  getCommericalSummaryTitle,
  getListingCounts,
  getListingSummaryTitle,
} from './listingSummaries';
import { ListingsSummaryCard } from './ListingsSummaryCard';
import { hasRentAgreementHook, RentAgreementHook } from './RentAgreementHook';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;

/**
 * isOverlapped is left out since ListingsSummary works it out itself.
 */
type SummaryProps = Omit<Parameters<typeof ListingsSummaryCard>[0], 'isOverlapped'>;

const ListingsSummary = (props: SummaryProps) => {
  const sellerListingPageHook = useSellerSelector(AbTestingSelectors.getSellerListingPageHook);
  // The same object answers whether the card must leave room and whether the picture is drawn, so
  // the two can't disagree.
  const hook = { service: props.service, sellerListingPageHook };
  return (
    <View>
      <ListingsSummaryCard {...props} isOverlapped={hasRentAgreementHook(hook)} />
      <RentAgreementHook {...hook} />
    </View>
  );
};

/**
 * Keeps "not counted yet" apart from "counted, and none". Empty meta gives undefined, for which
 * the card shows a placeholder or a retry; counts that are all 0 would make it invite to post a
 * listing.
 */
const counted = <Counts,>(
  service: ListingService,
  meta: ListingsMeta,
  count: (service: ListingService, meta: ListingsMeta) => Counts,
): Counts | undefined => (isEmpty(meta) ? undefined : count(service, meta));

const ResidentialListingsSummary = ({ service }: { service: ListingService }) => {
  const meta = useSellerSelector(getResidentialListingsMeta);
  return (
    <ListingsSummary
      counts={counted(service, meta, getListingCounts)}
      service={service}
      title={getListingSummaryTitle(service)}
    />
  );
};

const CommercialListingsSummary = ({ service }: { service: ListingService }) => {
  const meta = useSellerSelector(getCommercialListingsMeta);
  return (
    <ListingsSummary
      counts={counted(service, meta, getCommercialListingCounts)}
      isCommercial
      service={service}
      title={getCommericalSummaryTitle(service)}
    />
  );
};

/**
 * These take no props, so whoever renders them needn't know about services or meta.
 */
export const BuyListingsSummary = () => <ResidentialListingsSummary service={SERVICE_BUY} />;
export const RentListingsSummary = () => <ResidentialListingsSummary service={SERVICE_RENT} />;
export const PgListingsSummary = () => <ResidentialListingsSummary service={SERVICE_PG} />;
export const CommercialBuyListingsSummary = () => <CommercialListingsSummary service={SERVICE_BUY} />;
export const CommercialRentListingsSummary = () => <CommercialListingsSummary service={SERVICE_RENT} />;
