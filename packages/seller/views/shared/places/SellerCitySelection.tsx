import type { CityPickerProps } from '@tavreno/common/domain/cities/picker/CityPickerProps';
import { CitySelection } from '@tavreno/common/domain/cities/picker/CitySelection';
import { getNewSerpCitySearch } from '../remoteSwitches';
import { citiesFrom, searchCities } from '../searchCities';
import { useSellerSelector } from '../state/useSellerSelector';

interface SellerCitySelectionProps extends CityPickerProps {
  /** Finds a city also when its name is mistyped. */
  isForgiving?: boolean;
}

/** The cities in which a property can be, the one around the phone first. */
export const SellerCitySelection = ({ isForgiving = false, ...props }: SellerCitySelectionProps) => {
  const isSwitchedOn = useSellerSelector(getNewSerpCitySearch);
  const find = isForgiving || isSwitchedOn ? searchCities : citiesFrom;
  const { ip_based_city: nearby } = useSellerSelector(({ citySelect }) => citySelect);
  return <CitySelection {...props} autoFocus find={find} first={nearby} />;
};
