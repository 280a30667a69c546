/*
 * Derives what a project's page says about a new project: the overview rows, the header and the
 * key dates. All three read the same project record but mark missing facts in their own way. The
 * overview drops blank rows through fieldRows, the header mostly holds null, and the dates leave
 * the key out.
 */
import { getAreaUnit } from '@tavreno/common/domain/listings/areaUnits';
import { recordsIn, wordOf, type Listing } from '@tavreno/common/domain/listings/listingFields';
import { getFormattedPerSqftPrice, getRatePerArea } from '@tavreno/common/domain/listings/listingPrices';
import { getStreetInfo } from '@tavreno/common/domain/listings/listingTexts';
import { IMAGE_VERSIONS } from '@tavreno/common/shared/constants/layout';
import { writeTime } from '@tavreno/common/shared/dates/instant';
import { ungrouped } from '@tavreno/common/shared/format/numberWithCommas';
import { numberIn, numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { getImageUrlWithSize } from '@tavreno/common/shared/utilities/imageLinks';
import { fieldRows, type FieldRows } from './fieldRows';
import { PROPERTY_FIELDS as FIELDS } from './PROPERTY_FIELDS';

/**
 * The display type decides which field is read: 'None' hides the row, 'Status' shows the current
 * status, and anything else shows the date.
 */
const possessionOf = (project: Listing): string => {
  const { possession_display_type: type } = project;
  if (type === 'None') return '';
  return wordOf(type === 'Status' ? project.current_status : project.possession_date);
};

/**
 * Either half can stand alone: "4 Buildings - 200 Units", or just "200 Units".
 */
const sizeOf = (project: Listing): string => {
  const [buildings, flats] = [wordOf(project.number_of_buildings), wordOf(project.number_of_flats)];
  return [buildings && `${buildings} Buildings`, flats && `${flats} Units`].filter(Boolean).join(' - ');
};

/**
 * The Set merges equal ends, so 650 and 650 appear as one number and 650 and 900 as "650 - 900".
 * With neither end known the unit is left out too.
 */
const areasOf = (project: Listing): string => {
  const ends = [project.min_selected_area, project.max_selected_area].map(wordOf).filter(Boolean);
  return ends.length ? `${[...new Set(ends)].join(' - ')} ${getAreaUnit(project)}` : '';
};

/** What there is to know of a new project at once. */
export const projectOverviewFields = (project: Listing): FieldRows =>
  fieldRows([
    [FIELDS.CONFIGURATIONS, 'Configurations', wordOf(project.title)],
    [FIELDS.PRICE_RATE, 'Price Rate', !project.is_premium_project && getFormattedPerSqftPrice(project, '/')],
    [FIELDS.POSSESSION_DATE, 'Posession By', possessionOf(project)],
    [FIELDS.PROJECT_AREA, 'Project Area', wordOf(project.formatted_size)],
    [FIELDS.PROJECT_SIZE, 'Project Size', sizeOf(project)],
    [FIELDS.RERA_ID, 'RERA ID', Boolean(project.is_uc_property) && wordOf(project.rera_reg_id)],
    [FIELDS.CARPET_AREA, 'Carpet Area', areasOf(project)],
  ]);

/**
 * Date counts in milliseconds, hence the factor. The year is that of the local time zone.
 */
const yearOf = (seconds: number): number => new Date(seconds * 1000).getFullYear();

/**
 * A premium project has no rate here even if it is flagged to show one.
 */
const rateOf = (project: Listing): number | null => {
  if (project.is_premium_project || !project.show_per_sqft_rate) return null;
  return numberIn(ungrouped(getRatePerArea(project))) ?? null;
};

/** The head of a project’s page. Who has no picture gets the mark that stands for one. */
export const projectHeaderSummary = (project: Listing) => {
  // The developer stands before the seller, so the seller's picture is used only if the developer
  // has none. The slices cope with empty lists.
  const people = [
    ...recordsIn(project.developer_information).slice(0, 1),
    ...recordsIn(project.sellers_info).slice(0, 1),
  ];
  const picture = people.map(({ profile_picture_url: url }) => textOf(url)).find(Boolean);
  const cover = textOf(project.cover_photo_url);
  const size = wordOf(project.formatted_size);
  // An unknown start must stay apart from a number here, as it makes the age null. The age is a
  // difference of calendar years: begun in December 2020, a project counts as 1 in January 2021.
  const begun = numberIn(project.initiation_date_seconds);
  return {
    name: textOf(project.name),
    profilePhotoUrl: getImageUrlWithSize(picture, IMAGE_VERSIONS.THUMB),
    coverPhotoUrl: cover ? getImageUrlWithSize(cover, IMAGE_VERSIONS.MEDIUM) : null,
    address: getStreetInfo(project, textOf(project.type)),
    ageOfProperty: begun === undefined ? null : new Date().getFullYear() - yearOf(begun),
    projectSize: numberIn(Number.parseFloat(ungrouped(size))) ?? null,
    projectSizeWithUnit: size || null,
    sqftRate: rateOf(project),
  };
};

/** When it was begun, how far it is, and when it will be ready: as far as that is known. */
export const projectDates = (
  project: Listing,
): { launchDate?: string; status?: string; completionDate?: string } => {
  // Unlike in the header, a start of zero or less counts as unknown.
  const begun = numberOf(project.initiation_date_seconds);
  const isBuilt = Boolean(project.is_uc_property);
  const [status, ready] = [wordOf(project.current_status), wordOf(project.possession_date)];
  // Spreading false or an empty string adds nothing, so unknown facts leave no key behind. A
  // project under construction gets that status whatever current_status says, and only such a
  // project can have a completion date.
  return {
    ...(begun > 0 && { launchDate: writeTime(begun * 1000, 'MMMM, YYYY') }),
    ...((isBuilt || status) && { status: isBuilt ? 'Under Construction' : status }),
    ...(isBuilt && ready && { completionDate: `Ready to Move by ${ready}` }),
  };
};
