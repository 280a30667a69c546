/*
 * Loads the posts of a term page by page and writes the rows so far into the news state. An epic
 * opens the list with a term and its key; later pages are added to the rows kept under that key.
 */
import { createPagedList } from '@tavreno/common/frame/network/createPagedList';
import { fieldsOf, numberOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { NewsRootState } from '../newsSlices';
import { storeNewsListingData } from './actions';
import { parsePosts, postsUrl, type Post, type Term } from './newsSite';

const PAGE_SIZE = 20;

/**
 * The type is part of the key, so equal slugs of different types stay apart: "tag/featured".
 */
export const listingKeyOf = ({ type, slug }: Term): string => `${type}/${slug}`;

const rowsOf = ({ newsListing: lists }: NewsRootState, key: string): readonly Post[] =>
  lists[key]?.items ?? [];

/** The articles of the topics, a page at a time. */
export const newsListing = createPagedList({
  name: 'NEWS_LISTING',
  idOf: ({ id }: Post) => id,
  select: (state: NewsRootState) => state.newsListing,
  public: true,
  request: (term: Term, page, _state, { ajax }) => ajax.get<unknown>(postsUrl(term, PAGE_SIZE, page)),
  parse: (answer) => {
    const { posts, total } = fieldsOf(answer);
    const items = parsePosts(answer);
    // Counts what was sent, not what is shown: 20 records of which 2 have no title give 18 items,
    // but 20 received.
    return {
      items,
      received: recordsOf(posts).length,
      total: numberOf(total) || undefined,
      // Where nothing can be read any more, the next page won't be better.
      isLast: items.length ? undefined : true,
    };
  },
  done: ({ items }, { key, page }, state) =>
    storeNewsListingData({ data: page === 1 ? items : [...rowsOf(state, key), ...items] }),
  // Opening a listing emptied the shown rows; this puts back those already read and ends the
  // loading state.
  failed: (_error, { key }, state) => storeNewsListingData({ data: rowsOf(state, key) }),
});
