import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getVerificationStatus, isListingVerified } from '../card/verificationTexts';
import type { ListingRecord } from '../ListingRecord';
import { GAINS, hasPhotos, type ScoreTask } from './scoreSuggestions';

const { LISTING_SCORE_CARDS, SCORE_TASKS_TEXTS } = SELLER_CONSTANTS;

/** What makes a listing more visible, done or not. */
export interface OwnerScoreTask {
  readonly key: ScoreTask;
  readonly heading: string;
  readonly subHeading: string;
  /** It is still to be done. */
  readonly isVisible: boolean;
  /** What it brings, in per cent. */
  readonly count: number;
  readonly bottomText: string;
}

/** `offered`: what the owner can do now. What they neither have done nor can do is left out. */
export const ownerScoreTasks = (
  listing: ListingRecord,
  offered: readonly string[],
): readonly OwnerScoreTask[] => {
  const isDone: Readonly<Record<ScoreTask, boolean>> = {
    addPhotos: hasPhotos(listing),
    verify: isListingVerified(getVerificationStatus(listing.verification_status)),
    addDetails: listing.advance_details_present === true,
  };
  return GAINS.flatMap(([key, count], place) => {
    const [heading = '', subHeading = ''] = SCORE_TASKS_TEXTS[place] ?? [];
    const isVisible = !isDone[key];
    if (isVisible && !offered.includes(key)) return [];
    return { key, heading, subHeading, isVisible, count, bottomText: LISTING_SCORE_CARDS[place] ?? '' };
  });
};
