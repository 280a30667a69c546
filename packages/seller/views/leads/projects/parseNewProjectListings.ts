/*
 * Turns the back end's projects into rows for the list, leaving out those without a readable id or
 * with another status than the active one. Whether a row is commercial is told by the caller's
 * filter and not read from the record; it decides the title and isComm.
 */
import { recordsIn, textsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import {
  fieldsOf,
  numberIn,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import type { NewProjectRecord } from '../../listings/propertyMaps/newProjectTexts';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

/** A card of the list, with whatever else the back end tells of its project. */
export interface NewProject extends NewProjectRecord {
  readonly id: number;
  readonly isComm: boolean;
  readonly is_rera_verified?: unknown;
  readonly built_up_area?: unknown;
  readonly street_info?: unknown;
}

/** The seller’s own prices go before those of the project. The back end misspells them. */
const pricesOf = (project: AnswerFields) => {
  // Only the first seller counts, and the prices change hands as a pair: a seller with '1 Cr' and
  // '2 Cr' hides a project's own '90 L' altogether.
  const [seller] = recordsIn(project.sellers_info);
  const [low, high] = seller
    ? [seller.min_fromatted_price, seller.max_fromatted_price]
    : [project.min_formatted_price, project.max_formatted_price];
  return { min_formatted_price: wordOf(low), max_formatted_price: wordOf(high) };
};

const imageOf = ({ thumb_image_url: thumbnail, gallery_images: gallery }: AnswerFields): string =>
  textOf(thumbnail) || (textsIn(gallery)[0] ?? '');

/**
 * A commercial project's own title is passed over for its kinds: ['Office', 'Shop'] gives
 * 'Office,Shop'.
 */
const titleOf = ({ title, property_types: types }: AnswerFields, isComm: boolean): string =>
  isComm ? textsIn(types).join(',') : textOf(title).trim();

/** The live ones among a builder’s projects. */
export const parseNewProjectListings = (
  projects: unknown,
  { isCommercial = false }: { isCommercial?: boolean } = {},
): NewProject[] =>
  recordsOf(projects).flatMap((project) => {
    const id = numberIn(project.id);
    // Compared with undefined, so that an id of 0 isn't taken for a missing one.
    if (id === undefined || project.status !== SELLER_CONSTANTS.LISTING_TYPE_ACTIVE) return [];
    const { locality, city } = fieldsOf(project.polygons_hash);
    // The raw record has to be spread first, so that the cleaned fields win; further down it would
    // bring back an untrimmed name.
    return [
      {
        ...project,
        ...pricesOf(project),
        id,
        name: textOf(project.name).trim(),
        title: titleOf(project, isCommercial),
        formatted_per_sqft_rate: wordOf(project.formatted_per_sqft_rate),
        imageUrl: imageOf(project),
        locality,
        city,
        isComm: isCommercial,
      },
    ];
  });
