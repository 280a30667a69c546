import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { PartialSuiteState } from '../../shared/state/SuiteState';
import { supportStrings } from '../supportStrings';

const maintenanceConfigOf = (state: PartialSuiteState) =>
  fieldsOf(state?.appUpdateReducer?.appUpdateConfig?.maintenanceModeConfig);

/** What our people have to say about a maintenance, or what there is to say about any. */
export const getMaintenanceStrings = {
  header: (state: PartialSuiteState): string =>
    textOf(maintenanceConfigOf(state).header) || supportStrings.maintenance,
  subHeader: (state: PartialSuiteState): string =>
    textOf(maintenanceConfigOf(state).subHeader) || supportStrings.maintenanceText,
};
