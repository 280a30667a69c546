/*
 * Shows chosen cities as chips and reports changes to the form that owns the list. It keeps no
 * list of its own: removing a chip and choosing a city on the selection screen both hand onChange
 * a function from the old list to the new one.
 */
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { Chip } from '@tavreno/common/ui/choices/Chip';
import { TagChip } from '@tavreno/common/ui/choices/TagChip';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { PROFILE_EDIT_TEXTS } from './PROFILE_EDIT_TEXTS';

interface CityChipsProps {
  cities: readonly CityRecord[];
  /**
   * Takes an updater, not a list. The selection screen holds add while it is open, and a list
   * remembered from then could be out of date.
   */
  onChange: (change: (cities: readonly CityRecord[]) => readonly CityRecord[]) => void;
  isDisabled: boolean;
}

/** The cities in which somebody sells: each can go, and others can join. */
export const CityChips = ({ cities, onChange, isDisabled }: CityChipsProps) => {
  const { navigate } = useSellerNavigation();
  // Takes out a city with the same uuid before adding it at the end, so none stands twice: adding
  // A to A, B gives B, A.
  const add = (city: CityRecord): void =>
    onChange((known) => [...known.filter(({ uuid }) => uuid !== city.uuid), city]);
  // The last city can be removed too. The error then shows, and it is for the owning form to
  // refuse the save.
  return (
    <View style={styles.field}>
      <RoleText kind="note" tone="quiet">
        {PROFILE_EDIT_TEXTS.CITIES}
      </RoleText>
      <View style={styles.chips}>
        {cities.map(({ uuid, name = '' }) => (
          <TagChip
            key={uuid}
            label={name}
            onIconPress={
              isDisabled ? undefined : () => onChange((known) => known.filter((city) => city.uuid !== uuid))
            }
            style={styles.city}
            testID={`city-${name}`}
          />
        ))}
        <Chip
          icon={<Plus color={ROLES.light.accent} size={16} />}
          label={PROFILE_EDIT_TEXTS.ADD_CITY}
          onPress={() => {
            // The chip stays pressable while disabled, so the check has to be made here.
            if (!isDisabled) navigate('GENERAL_CITY_SELECTION', { onSelectCity: add });
          }}
          testID="addCity"
        />
      </View>
      {cities.length === 0 && (
        <RoleText kind="note" tone="danger">
          {PROFILE_EDIT_TEXTS.CITIES_ERROR}
        </RoleText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  field: { rowGap: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  city: { margin: 0, borderRadius: 18 },
});
