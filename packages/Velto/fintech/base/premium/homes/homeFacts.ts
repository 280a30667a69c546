import { isProject, recordsIn } from '@tavreno/common/domain/listings/listingFields';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { showAuctionViews } from '@tavreno/common/domain/listings/showAuctionViews';
import { getIsXDays } from '@tavreno/common/shared/dates/dateDifferences';
import { fieldsOf, numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { SuiteState } from '../../shared/state/SuiteState';

/** An experiment: how long ago a home was verified decides, and not whether it still is. */
export const getpdpVerifyTag = ({ abTesting }: Pick<SuiteState, 'abTesting'>): boolean =>
  fieldsOf(abTesting).pdpVerifyTag === true;

const TAG_DAYS = 60;
const FRESH_DAYS = 30;

const isVerifiedWithin = (days: number, { verified_at }: ListingHit): boolean => {
  const seconds = numberOf(verified_at);
  return seconds > 0 && getIsXDays(seconds, days);
};

/** What the card of a home says of it, besides its price and its place. */
export const factsOfPlanHome = (home: ListingHit, goesByAge = false) => {
  const [title, name] = [textOf(home.title), textOf(home.name)];
  const isOfProject = isProject(home) || home.isProjectListing;
  const isWholeProject = isOfProject && !home.isProjectListing;
  const developers = recordsIn(home.developer_information);
  const isAuction = showAuctionViews(home.is_auction_flat, home.type);
  const isFresh = home.is_verified === true && isVerifiedWithin(FRESH_DAYS, home);
  const updatedAt = numberOf(home.updated_at);
  const status = textOf(home.status);
  return {
    primary:
      home.isProjectListing && title && name
        ? `${title} in ${name}`
        : isWholeProject
          ? name || title
          : title || name,
    /** What a project consists of. */
    area: isWholeProject && title !== name ? title : '',
    developer: isOfProject && developers.length === 1 ? textOf(developers[0]?.name) : '',
    isAuction,
    isVerified: !isAuction && (goesByAge ? isVerifiedWithin(TAG_DAYS, home) : home.is_verified === true),
    /** Epoch seconds. A project has no age. */
    date: updatedAt && !isOfProject ? (isFresh ? numberOf(home.verified_at) : updatedAt) : undefined,
    isGone: status !== '' && status !== 'ACTIVE',
  };
};
