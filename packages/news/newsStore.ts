import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import { localSignOut } from '@tavreno/common/frame/start/localSignOut';
import { createAbTesting } from '@tavreno/common/frame/state/abTesting';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';

export const newsStore = createBundleStore({
  slices: {
    abTesting: {
      reducer: createAbTesting({ sentryErrorTracking: true, newsBaseUrl: '' }),
      onSignOut: 'keep',
    },
  },
  epics: [localSignOut],
  stored: { key: `root:${BUNDLE_KEYS.NEWS}`, version: 1, only: ['abTesting'] },
});

export const newsPersistor = newsStore.persistor;
