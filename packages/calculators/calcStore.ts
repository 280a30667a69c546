/*
 * Builds the calculators' store when it is first imported; all importers share that one instance,
 * with its state and its running epics.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { calcSlices } from './calcSlices';
import { bankOfferEpics } from './offers/bankOfferEpics';

export const calcStore = createBundleStore({
  module: 'CALCULATOR',
  slices: calcSlices,
  epics: [...bankOfferEpics, createToastEpics({ drawsToasts: false })],
});

export const calcPersistor = calcStore.persistor;
