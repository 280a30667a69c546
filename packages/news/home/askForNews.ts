import type { Dispatch } from 'redux';
import { createFirstAsk } from '@tavreno/common/frame/start/createFirstAsk';
import { fetchLatestPost, fetchMetaData, fetchNewsHPData } from '../content/actions';

/** All that the home page shows of the news site. */
export const loadNews = (dispatch: Dispatch): void => {
  dispatch(fetchNewsHPData({}));
  dispatch(fetchMetaData());
  dispatch(fetchLatestPost({}));
};

export const askForNews = createFirstAsk(loadNews);
