import { localSignOut } from '@tavreno/common/frame/start/localSignOut';
import { createAbTesting } from '@tavreno/common/frame/state/abTesting';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { calculatorReducer } from './offers/bankOffers';
import { getBankEmiData } from './offers/getBankEmiData';

export const calcStore = createBundleStore({
  slices: {
    abTesting: { reducer: createAbTesting({ sentryErrorTracking: true }), onSignOut: 'keep' },
    calculatorReducer: { reducer: calculatorReducer, onSignOut: 'keep' },
  },
  epics: [getBankEmiData, createToastEpics({ drawsToasts: false }), localSignOut],
});

export const calcPersistor = calcStore.persistor;
