import { createCampaignContentEpic } from '@tavreno/common/domain/campaigns/createCampaignContentEpic';
import { pocHook } from '@tavreno/common/domain/campaigns/pocCardHook';
import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import { localSignOut } from '@tavreno/common/frame/start/localSignOut';
import { createAbTesting } from '@tavreno/common/frame/state/abTesting';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { newsEpics } from './content/newsEpics';
import { newsReducer } from './content/newsReducer';
import { PocHookSelectors } from './content/PocHookSelectors';
import { NEWS_CONSTANTS } from './NEWS_CONSTANTS';
import { NewsApiUrls } from './NewsApiUrls';

interface NewsConfig {
  sentryErrorTracking: boolean;
  /** The public address of the news, for shared links. */
  newsBaseUrl: string;
}

const fetchCampaigns = createCampaignContentEpic({
  url: NewsApiUrls.getStoriesContentV2,
  getHooksData: PocHookSelectors.getHooksData,
});

export const newsStore = createBundleStore({
  slices: {
    abTesting: {
      reducer: createAbTesting<NewsConfig>({
        sentryErrorTracking: true,
        newsBaseUrl: NEWS_CONSTANTS.NEWS_BASE_URL,
      }),
      onSignOut: 'keep',
    },
    news: { reducer: newsReducer, onSignOut: 'keep' },
    pocHook,
  },
  epics: [newsEpics, fetchCampaigns, createToastEpics({ drawsToasts: false }), localSignOut],
  stored: { key: `root:${BUNDLE_KEYS.NEWS}`, version: 1, only: ['abTesting'] },
});

export const newsPersistor = newsStore.persistor;
