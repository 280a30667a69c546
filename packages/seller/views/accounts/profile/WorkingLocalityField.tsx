/*
 * Shows a broker's working locality as a row that opens the selection screen. The choice comes
 * back through the `onSelect` callback in the navigation parameters and is dispatched from there,
 * without a save button. The row holds no state of its own: its text is read from the profile in
 * the store, so it changes when the profile does.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { PROFILE_EDIT_TEXTS } from './PROFILE_EDIT_TEXTS';
import { updateWorkingLocality } from './profileEditActions';
import { getSellingCities } from './sellingCities';

const { CHOOSE_LOCALITY, WORKING_LOCALITY } = PROFILE_EDIT_TEXTS;

/**
 * Reads only the first locality in the list. No details, a value that isn't an array and an empty
 * array all leave `first` undefined; when no name comes out, the row shows CHOOSE_LOCALITY in the
 * accent colour.
 */
const getWorkingLocality = (state: SellerState): string => {
  const { working_localities } = UserSelectors.getProfile(state).profile_details ?? {};
  const [first] = Array.isArray(working_localities) ? working_localities : [];
  return textOf(fieldsOf(first).working_locality_name);
};

/** Where a broker works most. Another choice is saved at once. */
export const WorkingLocalityField = () => {
  const dispatch = useSellerDispatch();
  const { navigate } = useSellerNavigation();
  const name = useSellerSelector(getWorkingLocality);
  const cities = useSellerSelector(getSellingCities);
  const choose = (): void =>
    navigate('LOCALITY_SELECTION_SCREEN', {
      // Who works in several cities may work most in any of them.
      apiParams: { polygon_uuid: cities.length === 1 ? cities[0]?.uuid : undefined, full_name: true },
      placeholder: CHOOSE_LOCALITY,
      // The action needs both the uuid and the name, so a choice that lacks either changes
      // nothing. The name is called `chosen` here because `name` is already the one on the row.
      onSelect: ({ uuid, name: chosen }) => {
        if (uuid && chosen)
          dispatch(updateWorkingLocality({ workLocalityUuid: uuid, workLocalityName: chosen }));
      },
    });
  return (
    <PressArea onPress={choose} style={styles.row} testID="workingLocality">
      <View style={styles.words}>
        <RoleText kind="note" tone="quiet">
          {WORKING_LOCALITY}
        </RoleText>
        <RoleText tone={name ? 'text' : 'accent'}>{name || CHOOSE_LOCALITY}</RoleText>
      </View>
      <ChevronRight color={ROLES.light.quiet} size={18} />
    </PressArea>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ROLES.light.line,
  },
  words: { flex: 1, rowGap: 4 },
});
