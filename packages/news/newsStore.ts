/*
 * Builds the store of the news from its slices and epics, adds the toast epics with drawing turned
 * off, and names abTesting as the one slice to be stored.
 */
import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { newsEpics } from './content/newsEpics';
import { newsSlices } from './newsSlices';

export const newsStore = createBundleStore({
  module: 'NEWS',
  slices: newsSlices,
  epics: [...newsEpics, createToastEpics({ drawsToasts: false })],
  stored: { key: `root:${BUNDLE_KEYS.NEWS}`, version: 1, only: ['abTesting'] },
});

export const newsPersistor = newsStore.persistor;
