import { numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingRecord } from '../ListingRecord';

const { LISTING_SCORE_CARDS, LOW_VISIBILITY_PERCENTAGE, SCORE_LEVELS } = SELLER_CONSTANTS;
const [, WITHOUT_PHOTOS, WITH_PHOTOS] = LOW_VISIBILITY_PERCENTAGE;

/** What can be missing, with the per cent that it brings. Details come one by one: that is the most they bring. */
export const GAINS = [
  ['addPhotos', WITH_PHOTOS - WITHOUT_PHOTOS],
  ['verify', 20],
  ['addDetails', 10],
] as const;
export type ScoreTask = (typeof GAINS)[number][0];
export const SCORE_TASKS = GAINS.map(([task]) => task);

/** Something that an owner can do for their listing. */
export interface ScoreSuggestion {
  readonly key: ScoreTask;
  /** What it brings, in per cent. */
  readonly count: number;
  readonly bottomText: string;
  readonly isVisible: boolean;
}

export const hasPhotos = ({ total_images_count: count }: ListingRecord): boolean => (count ?? 0) > 0;

/** How many of those who might see a listing without a package do, in per cent. */
export const visibilityOf = (listing: ListingRecord): number =>
  hasPhotos(listing) ? WITH_PHOTOS : WITHOUT_PHOTOS;

/** How complete it is, in per cent. Nobody counts that for a commercial one. */
export const completenessOf = ({ flat_completeness_score: score }: ListingRecord): number | undefined =>
  numberIn(score);

/** No more than what is left can be won. `offered`: what its owner can do with it now. */
export const scoreSuggestions = (
  listing: ListingRecord,
  offered: readonly string[],
  score = 0,
): readonly ScoreSuggestion[] =>
  GAINS.map(([key, gain], place) => {
    const count = Math.min(gain, Math.max(0, Math.round(100 - score)));
    const isMissing = key !== 'addPhotos' || !hasPhotos(listing);
    return {
      key,
      count,
      bottomText: LISTING_SCORE_CARDS[place] ?? '',
      isVisible: count > 0 && isMissing && offered.includes(key),
    };
  });

const LEVELS = [
  { upTo: 35, color: VELTO_COLORS.goldenBrown, text: SCORE_LEVELS[0] },
  { upTo: 55, color: ROLES.light.accent, text: SCORE_LEVELS[1] },
  { upTo: Infinity, color: ROLES.light.success, text: SCORE_LEVELS[2] },
] as const;

/** How good a score is, in a word and a colour. */
export const scoreLevelOf = (score: number) => LEVELS.find(({ upTo }) => score <= upTo) ?? LEVELS[2];
