/*
 * Reads the news slice for the screens, and joins request reports with the lists to tell failure
 * from emptiness.
 */
import { NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { NewsRootState } from '../newsSlices';
import type { NewsRequest } from './actions';
import type { NewsState } from './newsReducer';
import { tabKeyOf } from './newsSite';

export const getNews = ({ news }: NewsRootState): NewsState => news;

/**
 * Makes a new selector on each call. A request without a report, or one whose report was reset,
 * reads as NOT_ASKED.
 */
export const getRequest =
  (request: NewsRequest) =>
  ({ news }: NewsRootState): Asked<number> =>
    news.requests[request] ?? NOT_ASKED;

/** Nothing of the home page came: one notice says so for all of it. */
export const hasHomeFailed = ({ news }: NewsRootState): boolean =>
  !news.newsSliderContent.length &&
  !news.newsForYou[tabKeyOf()] &&
  [news.requests.slider, news.requests[`tab ${tabKeyOf()}`]].every((asked) => asked?.status === 'error');
