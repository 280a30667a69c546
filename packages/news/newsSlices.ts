/*
 * Puts together the parts of the news store, each with its reducer and what becomes of it on
 * sign-out. The type of the whole state is derived from the same interface, so a part added there
 * also shows up in the state.
 */
import { pocHook, type PocHookState } from '@tavreno/common/domain/campaigns/pocCardHook';
import { createAbTesting } from '@tavreno/common/frame/state/abTesting';
import type { Slice, StateOf } from '@tavreno/common/frame/state/createBundleStore';
import type { PagedLists } from '@tavreno/common/frame/network/createPagedList';
import { newsListing } from './content/newsListing';
import { newsReducer, type NewsState } from './content/newsReducer';
import type { Post, Term } from './content/newsSite';
import { NEWS_CONSTANTS } from './NEWS_CONSTANTS';

interface NewsConfig {
  sentryErrorTracking: boolean;
  /** The public address of the news, for shared links. */
  newsBaseUrl: string;
}

/**
 * The keys are the names under which the state is read, as in getState().news, so renaming one
 * reaches its readers.
 */
interface NewsSlices {
  abTesting: Slice<NewsConfig>;
  news: Slice<NewsState>;
  /** The articles of each topic that was opened. */
  newsListing: Slice<PagedLists<Post, Term>>;
  /**
   * Comes complete from the common code, with its own reducer and sign-out rule.
   */
  pocHook: Slice<PocHookState>;
}

/**
 * Configuration, news and listings are marked to be kept when the user signs out.
 */
export const newsSlices: NewsSlices = {
  abTesting: {
    reducer: createAbTesting<NewsConfig>({
      sentryErrorTracking: true,
      newsBaseUrl: NEWS_CONSTANTS.NEWS_BASE_URL,
    }),
    onSignOut: 'keep',
  },
  news: { reducer: newsReducer, onSignOut: 'keep' },
  newsListing: { reducer: newsListing.reducer, onSignOut: 'keep' },
  pocHook,
};

/** What the news' store holds. */
export type NewsRootState = StateOf<NewsSlices>;
