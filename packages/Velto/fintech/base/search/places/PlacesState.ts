import type { StateOf } from '@tavreno/common/frame/state/createBundleStore';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { placesSlices } from './placesSlices';

/** The suite's store, with what this folder brings to it. */
export type PlacesState = SuiteState & StateOf<typeof placesSlices>;
