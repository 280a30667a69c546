import type { CityPickerProps } from '@tavreno/common/domain/cities/picker/CityPickerProps';
import { CitySelection } from '@tavreno/common/domain/cities/picker/CitySelection';
import { getNewSerpCitySearch } from '../remoteSwitches';
import { citiesFrom, searchCities } from '../searchCities';
import { useSellerSelector } from '../state/useSellerSelector';

/** The cities in which a property can be, the one around the phone first. */
export const SellerCitySelection = (props: CityPickerProps) => {
  const find = useSellerSelector(getNewSerpCitySearch) ? searchCities : citiesFrom;
  const { ip_based_city: nearby } = useSellerSelector(({ citySelect }) => citySelect);
  return <CitySelection {...props} autoFocus find={find} first={nearby} />;
};
