/*
 * Turns one bought product into a card: rows of facts, the localities it counts in, boxes for its
 * two kinds of videos, and the projects it is for. The record supplies the numbers, while
 * packagesMap, looked up by product id, decides whether there is a button, what it says and
 * whether localities show. PackageFrame adds the title, the renewal and the call request around
 * these rows.
 */
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { preSelectListingTab } from '../../listings/listingActions';
import { HomeSelectors } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import type { BrokerPackageRecord } from '../broker/BrokerPackageRecord';
import { packagesMap } from '../broker/packagesMap';
import { FactRow } from './FactRow';
import { MY_PACKAGES_TEXTS } from './MY_PACKAGES_TEXTS';
import { factsOf, projectsOf } from './packageFacts';
import { PackageFrame } from './PackageFrame';
import { ShortsPackageCap } from './ShortsPackageCap';

const { LISTING_FILTER_ACTIVE, PACKAGE_STATUS_LIVE, SERVICE_BUY, SERVICE_PG, SERVICE_RENT } =
  SELLER_CONSTANTS;
const { COUNTS_IN, DC_VIDEO_SHOOT_SHORTS, IMAGE_BASED_SHORTS, PROJECT } = MY_PACKAGES_TEXTS;

/** Of which a seller has most listings online. */
const getLargestService = (state: SellerState): string => {
  // A count that isn't there yet is taken as 0, so the comparison below never meets undefined.
  const counts = HomeSelectors.getListingsMeta(state);
  const services = [
    { service: SERVICE_BUY, count: counts.listingsBuyActiveCount ?? 0 },
    { service: SERVICE_RENT, count: counts.listingsRentActiveCount ?? 0 },
    { service: SERVICE_PG, count: counts.listingsPgActiveCount ?? 0 },
  ];
  // Only a strictly larger count takes over, so a tie goes to the earlier entry: buy, then rent,
  // then PG. Counts of 2, 5 and 0 give rent; three zeros give buy.
  return services.reduce((most, one) => (one.count > most.count ? one : most)).service;
};

/** A running package is there to be used: its button leads to the listings that it is for. */
const usePromotion = ({ status, productId = 0 }: BrokerPackageRecord) => {
  // Both hooks run before the early return below, as React needs the same hooks in the same order
  // on each render, also when a record stops being live.
  const dispatch = useSellerDispatch();
  const largest = useSellerSelector(getLargestService);
  // A product that the map doesn't know gives an empty object, so showCTA is undefined and the
  // card has no button.
  const { showCTA, CTAtext = '', redirection } = packagesMap[productId] ?? {};
  if (!showCTA || status !== PACKAGE_STATUS_LIVE) return undefined;
  // A redirection of 'mostActive' is settled by the seller's own counts; another value is used as
  // the service itself.
  const service = redirection === 'mostActive' ? largest : redirection;
  return {
    title: CTAtext,
    testID: 'promoteListings',
    onPress: () =>
      void dispatch(preSelectListingTab({ service, listingType: LISTING_FILTER_ACTIVE, showLoader: true })),
  };
};

/** A product of a package that somebody has bought. */
export const PackageCard = ({ record }: { record: BrokerPackageRecord }) => {
  // Empty for users who aren't brokers, and then the project heading is left out as well.
  const projects = projectsOf(record, useSellerSelector(UserSelectors.getUserType));
  const action = usePromotion(record);
  // The product has to allow localities and the record has to name some; otherwise there would be
  // a row with a title and no value.
  const showsLocalities = packagesMap[record.productId ?? 0]?.showLocalities && record.localities !== '';
  return (
    <PackageFrame action={action} record={record} title={record.name}>
      {factsOf(record).map((fact) => (
        <FactRow key={fact.title} {...fact} />
      ))}
      {showsLocalities && <FactRow title={COUNTS_IN} value={record.localities} />}
      {record.dcVideoListingCap > 0 && (
        <ShortsPackageCap
          available={record.dcVideoListingCapAvailable}
          created={record.dcVideoCompletedCount}
          inProgress={record.dcVideoPendingCount}
          title={DC_VIDEO_SHOOT_SHORTS}
          total={record.dcVideoListingCap}
        />
      )}
      {record.imageVideoListingCap > 0 && (
        <ShortsPackageCap
          available={record.imageVideoListingCapAvailable}
          created={record.imageVideoCompletedCount}
          inProgress={record.imageVideoPendingCount}
          title={IMAGE_BASED_SHORTS}
          total={record.imageVideoListingCap}
        />
      )}
      {projects.length > 0 && <RoleText style={FONTS.getFontStyle('500')}>{PROJECT}</RoleText>}
      {projects.map((project, index) => (
        <FactRow key={index} {...project} />
      ))}
    </PackageFrame>
  );
};
