/*
 * Gathers the fixed values of the news screens in one object: tabs with their taxonomies, texts
 * and layout values, along with constants of the common package that are passed on unchanged. `as
 * const` makes it readonly for the compiler and keeps the literal types, from which `NewsTab` is
 * derived.
 */
import { envs } from '@tavreno/common/frame/developer/toggles';
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import {
  CAMPAIGN_TYPES,
  HOOK_TYPES,
  HOOKS_PAGES,
  SERVICES,
} from '@tavreno/common/shared/constants/campaigns';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';

/** What the news screens and their parts share. */
export const NEWS_CONSTANTS = {
  HEADER: 'header',
  NEWS_SLIDER: 'news_slider',
  SPONSORED_ARTICLES: 'sponsored_articles',
  NEWS_FOR_YOU: 'news_for_you',
  NEWS_TABS_MAPPING: {
    latest: { label: 'Latest', order: 0 },
    'property-trends': { label: 'Property trends', order: 1 },
    'home-decor': { label: 'Home decor', order: 2 },
    news: { label: 'Current News', order: 3 },
  },
  /** In the order in which they are shown; the index is only a name. `type` is the taxonomy that `slug` belongs to. */
  NEWS_FOR_YOU_TABS: [
    { index: 0, label: 'Latest', type: '', slug: '' },
    { index: 1, label: 'Property trends', type: 'category', slug: 'property-trends' },
    { index: 3, label: 'Home decor', type: 'tag', slug: 'home-decor' },
    { index: 4, label: 'Current News', type: 'category', slug: 'news' },
  ],
  LATEST_NEWS: 'Latest',
  EMPTY_OBJECT: EMPTY_STATE.OBJECT,
  EMPTY_ARRAY: EMPTY_STATE.ARRAY,
  EDGES: ['right', 'top', 'left'],
  READ_MORE_CHAR_LIMIT: 120,
  READ_STORY: 'Read story',
  NEWS_BASE_URL: buildConfig.NEWS_BASE_URL,
  SERVICES,
  HOOK_TYPES,
  HOOKS_PAGES,
  CAMPAIGN_TYPES,
  envs,
  CYBER: {
    NAVIGATE_TO_INSURANCE: 'navigateToInsurance',
    CYBER_INSURANCE: 'CYBER_INSURANCE',
    CYBER_SAFE: 'cyber_safe',
    TITLE: 'Stay Protected from\nfinancial frauds',
    SUBTITLE: 'Get UPI, Card & Wallet Protection\nwith 1 Lac cover @₹199',
    UPGRADE: 'Upgrade Now',
  },
} as const;

/**
 * A union of the rows of `NEWS_FOR_YOU_TABS`, so it follows when a row is added or changed. As the
 * literals are kept, checking one field narrows the others: where `type` is 'tag', `slug` can only
 * be 'home-decor'.
 */
export type NewsTab = (typeof NEWS_CONSTANTS.NEWS_FOR_YOU_TABS)[number];
