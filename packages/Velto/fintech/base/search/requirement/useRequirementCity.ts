import { type CityRecord, getCityByUuid } from '@tavreno/common/domain/cities/cityRecords';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useRequirementGath } from './RequirmentGatheringContext';

/** The city of the form. It has a name once the cities are known. */
export const useRequirementCity = (): CityRecord => {
  const { state: form } = useRequirementGath();
  const uuid = form.city_uuid ?? undefined;
  const known = useSuiteSelector(({ requirmentGathering: { selectedCity }, citySelect }) =>
    selectedCity.uuid === uuid && selectedCity.name ? selectedCity : getCityByUuid(citySelect, form, uuid),
  );
  return known ?? { uuid };
};
