import { localSignOut } from '@tavreno/common/frame/start/localSignOut';
import { createAbTesting } from '@tavreno/common/frame/state/abTesting';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';

export const calcStore = createBundleStore({
  slices: {
    abTesting: { reducer: createAbTesting({ sentryErrorTracking: true }), onSignOut: 'keep' },
  },
  epics: [localSignOut],
});

export const calcPersistor = calcStore.persistor;
