/*
 * Cuts project records down to the fields that a card shows, with one list of fields for trending
 * projects and another for upcoming ones. Trending cards also get the name of their locality, read
 * from the full record.
 */
import { fieldsOf, textOf, type AnswerFields } from '../../shared/utilities/answerFields';

const PRICE = ['price', 'formatted_max_price', 'formatted_min_price', 'price_on_request'];
const TRENDING = [
  'name',
  'id',
  'type',
  'super_type',
  'formatted_per_sqft_rate',
  ...PRICE,
  'address',
  'show_per_sqft_rate',
  'unit_of_area',
];
const UPCOMING = [
  'name',
  'id',
  'type',
  'video_tour',
  'video_tour_data',
  'title',
  ...PRICE,
  'address',
  'inventory_configs',
  'thumb_image_url',
  'gallery_images',
];

/**
 * Anything but an array gives no cards. Otherwise order and length are kept, so a trending card
 * finds its full record at its own index.
 */
const cards = (list: unknown, fields: readonly string[]): AnswerFields[] =>
  (Array.isArray(list) ? list : [])
    .map(fieldsOf)
    .map((project) => Object.fromEntries(fields.map((field) => [field, project[field]])));

const localityOf = (project: unknown): string | null =>
  textOf(fieldsOf(fieldsOf(fieldsOf(project).polygons_hash).locality).display_name) || null;

/** What the cards of projects show that many look at. */
export const parseTrendingProjects = (list: readonly unknown[]): AnswerFields[] =>
  cards(list, TRENDING).map((card, index) => ({ ...card, locality: localityOf(list[index]) }));

/** The same of projects that are not built yet. */
export const parseUpcomingProjectsList = (list: readonly unknown[]): AnswerFields[] => cards(list, UPCOMING);
