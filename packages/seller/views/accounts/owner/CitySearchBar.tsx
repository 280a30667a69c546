/*
 * Lets somebody set the city of a home in two ways that meet in `take`, which stores it for the
 * upload and then tells the parent. A pick in the full-screen list goes through `choose`, which
 * also closes the window and sends an event; a position found by `CityAroundButton` goes through
 * `detect`. The shown city comes from the `city` prop, so the bar changes only once the parent
 * passes the new one. Two local flags cover the open window and the note about detection.
 */
import { useState } from 'react';
import Search from 'lucide-react-native/icons/search';
import { Keyboard, StyleSheet, View } from 'react-native';
import { citiesOf, type CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { useCityLists } from '@tavreno/common/domain/cities/picker/useCityLists';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { CityAroundButton } from '../../shared/places/CityAroundButton';
import { SellerCitySelection } from '../../shared/places/SellerCitySelection';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SlideInAnimation } from '../../shared/SlideInAnimation';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { setPreloginUpload } from '../preLoginActions';
import { citySelectConst } from './preLoginTables';
import { CTAs, sendGAEvents } from './sendGAEvents';

interface CitySearchBarProps {
  service: { name: string };
  city: CityRecord;
  /**
   * Called for picked and detected cities alike, after the city was dispatched to the store.
   */
  onCityItemSelect?: (city: CityRecord) => void;
  source?: string;
  /** It is missing, and has to be there. */
  error?: boolean;
}

/** In which city the home stands: found by the phone’s position, or chosen on a page. */
export const CitySearchBar = ({
  service,
  city,
  onCityItemSelect,
  source = 'prelogin',
  error = false,
}: CitySearchBarProps) => {
  const { line, quiet, danger } = useRoles();
  const dispatch = useSellerDispatch();
  // Guards the automatic position request: with no cities loaded for this service, `asksItself`
  // stays false.
  const hasCities = useSellerSelector(({ citySelect }) => citiesOf(citySelect, service.name).length > 0);
  const [isOpen, setOpen] = useState(false);
  // Tells where the last city set here came from; a pick by hand takes the note away again.
  const [isDetected, setDetected] = useState(false);
  useCityLists(service);

  const take = (taken: CityRecord): void => {
    dispatch(setPreloginUpload({ city: taken }));
    onCityItemSelect?.(taken);
  };
  const choose = (chosen: CityRecord): void => {
    setOpen(false);
    setDetected(false);
    // Sent for a pick by hand alone; `detect` sends no such event from here.
    sendGAEvents({ cta: CTAs.LOGIN_BASIC_CITY, labels: chosen });
    take(chosen);
  };
  const detect = (found: CityRecord): void => {
    setDetected(true);
    take(found);
  };
  const open = (): void => {
    // The keyboard may still be up from another field and could cover the list.
    Keyboard.dismiss();
    setOpen(true);
  };

  // The key on `city.uuid` remounts the position button whenever the city changes, so state it
  // kept for the old one is gone. It asks by itself while cities are loaded and none is named: 40
  // cities and no name give true, 40 cities and a chosen one give false.
  return (
    <View>
      <View style={[styles.bar, { borderColor: error ? danger : line }]}>
        <PressArea onPress={open} style={styles.name} testID="ownerCity">
          <Search color={quiet} size={18} />
          <RoleText numberOfLines={1} style={styles.text} tone={city.name ? 'text' : 'quiet'}>
            {city.name || citySelectConst.SEARCH_CITY}
          </RoleText>
        </PressArea>
        <SlideInAnimation animationDelay={400}>
          <CityAroundButton
            key={city.uuid}
            asksItself={hasCities && !city.name}
            isSmall
            onFound={detect}
            service={service}
            source={source}
          />
        </SlideInAnimation>
      </View>
      {isDetected && (
        <RoleText kind="note" style={styles.note} tone="quiet">
          {SELLER_CONSTANTS.LOC_AUTO_DETECTED}
        </RoleText>
      )}
      {error && (
        <RoleText accessibilityRole="alert" kind="note" style={styles.note} tone="danger">
          {citySelectConst.SEARCH_CITY}
        </RoleText>
      )}
      <ModalWindow animationType="fade" onClose={() => setOpen(false)} visible={isOpen}>
        <Screen onBack={() => setOpen(false)} title={citySelectConst.SEARCH_CITY}>
          <SellerCitySelection city={city} onPick={choose} service={service} />
        </Screen>
      </ModalWindow>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 4,
    overflow: 'hidden',
  },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 10, height: '100%' },
  text: { flex: 1, fontSize: 16 },
  note: { marginTop: 6 },
});
