/*
 * Turns an answer of the back end into cards. parseListResponse keeps the usable records and sends
 * each through parseHit, which lays derived fields over the raw ones; the helpers for tours,
 * sellers, rooms and tags all read the raw record, not the card being built. Two small functions
 * at the end write the ids of a bulk request and the key of an opened home.
 */
import { PROPERTY_TYPE, SERVICE_TYPE } from '../../shared/constants/vocabulary';
import { fieldsOf, textOf, type AnswerFields } from '../../shared/utilities/answerFields';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { productionHost } from '../../shared/utilities/productionHost';
import { parseFullGallery, parseGalleryWithFloorPlans, type GalleryImage } from './galleries';
import {
  configsOf,
  firstConfigOf,
  isProject,
  isProjectOrResale,
  isRent,
  recordsIn,
  textsIn,
  wordOf,
  type Listing,
} from './listingFields';
import { getFormattedPerSqftPrice, getPropPrice } from './listingPrices';
import { ROOM_TYPE_ORDER } from './listingTables';
import { getImageResolution, getPropertyImageUri, tagTextOf } from './listingTexts';

/** A home as a card shows it. The back end's other fields pass through. */
export interface ListingHit {
  /**
   * Lets the raw fields through untyped. The fields named below are the ones parseHit sets itself.
   */
  [field: string]: unknown;
  /**
   * For a project listing this is the id of the project; the listing's own is in projectListingId.
   */
  id: string | number;
  type: string;
  property_category_id: unknown;
  property_price: string;
  coverImageUrl: string;
  gallery_images: GalleryImage[];
  sellers_info: AnswerFields[];
  contact_persons_info: AnswerFields[];
  roomTypes: string[];
  formatted_per_sqft_rate: string;
  property_tags: AnswerFields[];
  isProjectListing: boolean;
  /**
   * Taken from _id whenever the record has one, so its presence alone doesn't mark a project
   * listing.
   */
  projectListingId: string | number | undefined;
  hasVirtualTour: boolean;
  virtualTourUrl: string;
}

export interface ListingPage {
  [field: string]: unknown;
  hits: ListingHit[];
  /**
   * Set here for an answer without homes; otherwise it's whatever the back end sent.
   */
  is_last_page?: boolean;
}

/** The back end's category of paying guests. */
const PG_CATEGORY = 3;

type Id = string | number;
const idOf = (value: unknown): Id | undefined =>
  typeof value === 'number' || typeof value === 'string' ? value : undefined;

export const getVirtualTourUrl = (hit: Listing): string => {
  const project = wordOf(hit.Plimsen_project_name) || wordOf(hit.plimsen_project_name);
  const entry = wordOf(hit.Plimsen_entry_point) || wordOf(hit.plimsen_entry_point);
  // A project's tour needs both the project and the entry point. With one of them missing, the
  // code goes on to the check for flats, which a project can't pass.
  if (project && entry && (isProject(hit) || hit.isProjectListing === true))
    return `${productionHost('virtual-tour')}/openspace/${encodeURIComponent(project)}/${encodeURIComponent(entry)}`;
  // Comes down to rent or resale, since projects are taken out again.
  const isFlat = isRent(hit) || (isProjectOrResale(hit) && !isProject(hit));
  return hit.is_virtual_tour_available === true && isFlat
    ? `${productionHost('listing-preview')}/${encodeURIComponent(wordOf(hit.id))}`
    : '';
};

/** Who sells a builder's flats is an agent, whatever they call themselves. */
export const parseSellerInfoLabelForBuilderProjects = (
  hit: Listing,
): Pick<ListingHit, 'sellers_info' | 'contact_persons_info'> => {
  // One builder's config is enough to relabel the sellers of the whole listing. They're copied, so
  // the raw records keep their labels.
  const isBuilders = configsOf(hit).some((config) => config.is_builder_project === true);
  const people = (list: unknown): AnswerFields[] =>
    recordsIn(list).map((seller) =>
      isBuilders && seller.is_seller === true ? { ...seller, seller_label: 'Agent' } : seller,
    );
  return { sellers_info: people(hit.sellers_info), contact_persons_info: people(hit.contact_persons_info) };
};

const roomTypesOf = (shown: unknown): string[] => {
  const types = Array.isArray(shown)
    ? textsIn(shown)
    : textOf(shown)
        .split(',')
        .map((type) => type.trim());
  // Known types come first in their fixed order and once each, then the others as they were told:
  // 'Private Room, Double Sharing' becomes Double Sharing, Private Room. The test for an empty
  // type matters because splitting an empty text gives one blank entry.
  return [
    ...ROOM_TYPE_ORDER.filter((known) => types.includes(known)),
    ...types.filter((type) => type && !ROOM_TYPE_ORDER.some((known) => known === type)),
  ];
};

const tagsOf = (tags: unknown): AnswerFields[] =>
  (Array.isArray(tags) ? tags : []).flatMap((told) => {
    const tag = tagTextOf(told);
    // Whatever shape a tag came in, it leaves as a record with its text in `tag`. Tags without a
    // text are dropped.
    return tag ? [{ ...fieldsOf(typeof told === 'string' ? {} : told), tag }] : [];
  });

/** A home of an answer, or the details of one. */
export const parseHit = (hit: Listing, resolution: string, isDetailed: boolean): ListingHit => {
  // Details use the resolution that was passed in, a list the one that suits the screen.
  const gallery = isDetailed
    ? parseFullGallery(hit, resolution, true)
    : parseGalleryWithFloorPlans(hit, getImageResolution());
  // A listing without a category of its own borrows that of its first config.
  const category = isEmpty(hit.property_category_id)
    ? firstConfigOf(hit).property_category_id
    : hit.property_category_id;
  const isProjectListing = hit.type === PROPERTY_TYPE.PROJECT_LT;
  const virtualTourUrl = getVirtualTourUrl(hit);
  // The raw record has to be spread first: placed last, it would put the back end's own id, type
  // and tags back over the derived ones.
  return {
    ...hit,
    ...parseSellerInfoLabelForBuilderProjects(hit),
    id: idOf(isProjectListing ? hit.project_id : hit.id) ?? '',
    type: category === PG_CATEGORY ? SERVICE_TYPE.PG_LC : textOf(hit.type),
    property_category_id: category,
    property_price: getPropPrice(hit, { withRupee: false }),
    coverImageUrl: getPropertyImageUri(hit) || (gallery[0]?.src ?? ''),
    gallery_images: gallery,
    roomTypes: hit.property_category_id === PG_CATEGORY ? roomTypesOf(hit.room_types_display) : [],
    formatted_per_sqft_rate: getFormattedPerSqftPrice(hit),
    property_tags: tagsOf(hit.property_tags),
    isProjectListing,
    projectListingId: idOf(hit._id),
    hasVirtualTour: virtualTourUrl !== '',
    virtualTourUrl,
  };
};

/**
 * An answer with homes, ready for their cards. One without any is the last page. A home without an id has no page, and
 * nobody can be asked about it; but the details of one needn't repeat the id that they were asked for by.
 */
export const parseListResponse = (
  response: unknown,
  resolution: string = getImageResolution(),
  isDetailed = false,
): ListingPage => {
  const { hits, ...others } = fieldsOf(response);
  const homes = recordsIn(hits);
  if (!homes.length) return { is_last_page: true, hits: [] };
  const read = homes.map((hit) => parseHit(hit, resolution, isDetailed));
  // Filtered after parsing, because a project listing gets its id from project_id. An id of 0 is
  // kept, only an empty one is dropped.
  return { ...others, hits: read.filter(({ id }) => isDetailed || id !== '') };
};

/** The ids in a request for many homes at once. */
export const constructIdsForBulkDedicated = (
  ids: readonly Id[] | null | undefined,
  suffix = '',
  {
    showNpMultiCard = false,
    allProjetListingIds = {},
  }: { showNpMultiCard?: boolean; allProjetListingIds?: Readonly<Record<string, unknown>> } = {},
): string =>
  (Array.isArray(ids) ? (ids as readonly Id[]) : [])
    .flatMap((id) => {
      // Only the presence of the key counts, so an id stored with false is still a project
      // listing.
      if (!(id in allProjetListingIds)) return `${id}${suffix}`;
      return showNpMultiCard ? String(id) : [];
    })
    .join(',');

/** Where the store keeps what is known of an opened home. */
export const getPropertyKey = (
  type: string,
  id: Id,
  isProjectListing = false,
  projectListingId?: Id | null,
): string => `${type}-${isProjectListing && projectListingId ? projectListingId : id}`;
