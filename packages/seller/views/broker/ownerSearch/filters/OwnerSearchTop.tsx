/*
 * Shows the upper part of the owner filters: the service, the city, the localities and a text
 * search. A change of service is dispatched at once as a new search. City and localities are
 * chosen on screens of their own, which work on the stored search, so the working copy is stored
 * before either of them opens.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { shortName } from '@tavreno/common/domain/places/picker/placeTexts';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { Choice } from '@tavreno/common/ui/choices/Choice';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { PressableFloatingField } from '../../../shared/PressableFloatingField';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { setBrokerOwnerFilterData } from '../../brokerOwnerActions';
import { beginOwnerSearch } from '../../brokerOwnerSubscription';
import { OwnerTextSearch } from '../OwnerTextSearch';
import type { missingPlaces } from '../validateRG';
import { getSearchedCity } from './ownerPlaces';

const { BROKER_OWNER_STRINGS, SERVICE_BUY, SERVICE_RENT } = SELLER_CONSTANTS;
const { CITY_MISSING, LOCALITIES_MISSING } = BROKER_OWNER_STRINGS;
/**
 * These are only the labels on the buttons. They are translated to SERVICE_BUY and SERVICE_RENT
 * when one is chosen, and back for display.
 */
const [BUY, RENT] = ['Buy', 'Rent'] as const;

interface OwnerSearchTopProps {
  filters: FilterParams;
  /** What is shown as missing. */
  validationState: Partial<ReturnType<typeof missingPlaces>>;
}

/** For what and where owners are looked for. */
export const OwnerSearchTop = ({ filters, validationState }: OwnerSearchTopProps) => {
  const { quiet } = useRoles();
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const city = useSellerSelector((state) => getSearchedCity(state, filters));
  const { base = [], city_uuid: cityUuid, serviceName } = filters;
  // Before the broker first tries to open the homes, validationState is empty. Both are then
  // undefined, and neither field shows an error.
  const { cityValidation, localityValidation } = validationState;

  const changeService = (name: string): void => {
    // Beginning a search anew drops the filters on the home, so a tap on the service already
    // chosen must not get that far.
    if (name === serviceName) return;
    // The new search is built from the working copy, so places not yet stored would come along
    // too. Buying in Kondapur with 2 BHK becomes renting in Kondapur with no size chosen. Service
    // and filters go in one action, so the store doesn't hold one without the other.
    dispatch(setBrokerOwnerFilterData({ service: { name }, filterParams: beginOwnerSearch(name, filters) }));
  };
  // The order matters: store first, then navigate. Storing also makes useBrokerOwnerSubs give up
  // its copy for the stored search, which is how a city or locality picked there shows up here on
  // return.
  const choosePlaces = (route: 'OWNER_SEARCH_CITY' | 'OWNER_SEARCH_PLACES'): void => {
    // The pickers change the stored search. What was chosen here so far must be in it.
    dispatch(setBrokerOwnerFilterData({ filterParams: filters }));
    navigation.navigate(route);
  };

  const arrow = (
    <PressableFloatingField.RightView>
      <ChevronRight color={quiet} size={20} />
    </PressableFloatingField.RightView>
  );
  // Without a city the field for localities opens the choice of city, and OwnerCityScreen leads on
  // to the localities after a pick. Any service other than SERVICE_RENT is shown as Buy.
  return (
    <View style={styles.top}>
      <Choice
        label="What your client wants"
        onChange={(option) => changeService(option === RENT ? SERVICE_RENT : SERVICE_BUY)}
        options={[BUY, RENT]}
        testID="ownerSearchService"
        value={serviceName === SERVICE_RENT ? RENT : BUY}
      />
      <View>
        <PressableFloatingField
          error={cityValidation ? CITY_MISSING : ''}
          onPress={() => choosePlaces('OWNER_SEARCH_CITY')}
          placeholder="City"
          testID="ownerSearchCityField"
          value={city?.name}
        >
          {arrow}
        </PressableFloatingField>
        <PressableFloatingField
          error={localityValidation ? LOCALITIES_MISSING : ''}
          onPress={() => choosePlaces(cityUuid ? 'OWNER_SEARCH_PLACES' : 'OWNER_SEARCH_CITY')}
          placeholder="Localities"
          testID="ownerSearchPlacesField"
          value={base.map(shortName).join(', ')}
        >
          {arrow}
        </PressableFloatingField>
      </View>
      <OwnerTextSearch filters={filters} />
    </View>
  );
};

const styles = StyleSheet.create({ top: { rowGap: 12, marginTop: 12, marginHorizontal: 24 } });
