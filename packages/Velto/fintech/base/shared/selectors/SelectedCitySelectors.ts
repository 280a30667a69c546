import type { CityState } from '@tavreno/common/frame/state/common/commonReducers';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSuiteState as State } from '../state/SuiteState';

const getCurrentSelectedCity = (state: State): CityState => state?.common?.city ?? EMPTY_STATE.OBJECT;

export const SelectedCitySelectors = {
  getCurrentSelectedCity,
  getCurrentSelectedCityName: (state: State) => getCurrentSelectedCity(state).city,
  getCurrentSelectedCityUUID: (state: State) => getCurrentSelectedCity(state).city_uuid,
  getCurrentSelectedUUID: (state: State) => getCurrentSelectedCity(state).uuid,
};
