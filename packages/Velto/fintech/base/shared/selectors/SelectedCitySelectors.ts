/*
 * Reads the chosen city from a state of which any part may be missing; the selectors share one
 * fallback to an empty object.
 */
import type { CityState } from '@tavreno/common/frame/state/common/commonReducers';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { PartialSuiteState as State } from '../state/SuiteState';

const getCurrentSelectedCity = (state: State): CityState => state?.common?.city ?? EMPTY_STATE.OBJECT;

export const SelectedCitySelectors = {
  getCurrentSelectedCity,
  getCurrentSelectedCityName: (state: State) => {
    const { city, name } = getCurrentSelectedCity(state);
    // With `||` an empty `city` gives way to `name` too, and an empty text ends as undefined.
    return city || textOf(name) || undefined;
  },
  getCurrentSelectedCityUUID: (state: State) => getCurrentSelectedCity(state).city_uuid,
  getCurrentSelectedUUID: (state: State) => getCurrentSelectedCity(state).uuid,
};
