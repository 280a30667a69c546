/*
 * Prepares two parts of a project's page: the developer and the brochure. Brochure pages are built
 * once and used twice, alone for zooming and between two extra views for the strip.
 */
import { recordsIn, textsIn, wordOf, type Listing } from '@tavreno/common/domain/listings/listingFields';
import { getImageResolution } from '@tavreno/common/domain/listings/listingTexts';
import { IMAGE_VERSIONS } from '@tavreno/common/shared/constants/layout';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { getImageUrlWithSize } from '@tavreno/common/shared/utilities/imageLinks';

/** Who builds a project. Without a picture a mark stands for them. */
export const developerOf = (project: Listing) => {
  // Only the first developer on record is used; without one the result is null.
  const [developer] = recordsIn(project.developer_information);
  if (!developer) return null;
  return {
    name: textOf(developer.name),
    year: wordOf(developer.year_of_establishment),
    total: wordOf(developer.total_projects),
    description: textOf(developer.description).replaceAll('\r\n', ''),
    devLogo: { uri: getImageUrlWithSize(textOf(developer.profile_picture_url), IMAGE_VERSIONS.THUMB) },
  };
};

interface BrochurePage {
  lowResSrc: string;
  src: string;
  caption: null;
  index: number;
  id: number;
}

/**
 * Pages carry no type, which is how they are told from the two extra views.
 */
type BrochureView = BrochurePage | { type: 'blank_view' } | { type: 'crf'; src: 'crf' };

/** Its pages; and for the strip of them, room before the first and a way to the seller after the last. */
export const brochureOf = (
  project: Listing,
  resolution: string = getImageResolution(),
): { zoomableBrochureImages: BrochurePage[]; brochureImages: BrochureView[] } => {
  // Numbering starts at 1, so it also matches a page's position in the strip, where the blank view
  // takes place 0.
  const pages = textsIn(project.brochure_images).map((url, place) => ({
    lowResSrc: getImageUrlWithSize(url, IMAGE_VERSIONS.P),
    src: getImageUrlWithSize(url, resolution),
    caption: null,
    index: place + 1,
    id: place + 1,
  }));
  // Two pages make a strip of four. No pages make an empty strip, not two lone extra views.
  return {
    zoomableBrochureImages: pages,
    brochureImages: pages.length ? [{ type: 'blank_view' }, ...pages, { type: 'crf', src: 'crf' }] : [],
  };
};
