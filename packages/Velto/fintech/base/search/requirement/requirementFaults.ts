/*
 * Works out which required answers the form still lacks and words them for the user. `faultsOf`
 * judges the whole form, `faultsLeft` narrows faults that were marked before, and `missingText`
 * makes one sentence of them.
 */
import { isPlotSearch } from '@tavreno/common/domain/search/filters/filterSets';
import { isTpRequirementFlow, type Requirement } from './requirementFilters';

/** What must be filled, and isn't. */
export interface RequirementFaults {
  localityValidation: boolean;
  bhkValidation: boolean;
  propertyValidation: boolean;
  cityValidation: boolean;
}

export const NO_FAULTS: RequirementFaults = {
  localityValidation: false,
  bhkValidation: false,
  propertyValidation: false,
  cityValidation: false,
};

export const faultsOf = (told: Requirement): RequirementFaults => {
  // A service without an entry asks for nothing beside the place, as PG does with its empty list,
  // so only city and locality can be missing.
  const asksFor = isTpRequirementFlow(told.serviceName)?.mandatory ?? [];
  return {
    cityValidation: !told.city_uuid,
    localityValidation: !told.base?.length,
    propertyValidation: asksFor.includes('property') && !told.property?.length,
    // A plot has no rooms.
    bhkValidation: asksFor.includes('apartment') && !told.apartment?.length && !isPlotSearch(told),
  };
};

/** Of those that were marked. */
export const faultsLeft = (marked: RequirementFaults, told: Requirement): RequirementFaults => {
  // A mark can only be cleared here, never added, so a field that was not marked stays quiet while
  // others are filled.
  const now = faultsOf(told);
  return {
    cityValidation: marked.cityValidation && now.cityValidation,
    localityValidation: marked.localityValidation && now.localityValidation,
    propertyValidation: marked.propertyValidation && now.propertyValidation,
    bhkValidation: marked.bhkValidation && now.bhkValidation,
  };
};

/**
 * The order of these keys is the order of the words in the sentence.
 */
const NAMES: Readonly<Record<keyof RequirementFaults, string>> = {
  cityValidation: 'a city',
  localityValidation: 'a locality',
  propertyValidation: 'a property type',
  bhkValidation: 'a number of rooms',
};

/** "Please choose a city and a locality"; empty when nothing is missing. */
export const missingText = (faults: RequirementFaults): string => {
  const names = (Object.keys(NAMES) as (keyof RequirementFaults)[])
    .filter((name) => faults[name])
    .map((name) => NAMES[name]);
  // Taken off so that the rest can be joined by commas: three names give "a city, a locality and a
  // property type".
  const last = names.pop();
  if (!last) return '';
  return `Please choose ${names.length ? `${names.join(', ')} and ${last}` : last}`;
};
