/*
 * Shows the chosen number of rooms as a pressable field that opens another screen to choose it,
 * and draws nothing unless the building has configurations and the "other" option is selected.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { PressableFloatingField } from '../../../shared/PressableFloatingField';
import { SCREENS } from '../../../shared/SCREENS';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { PropertyDetailsSelectors } from '../../state/PropertyDetailsSelectors';

interface BhkDropdownFieldProps {
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** The rooms of a flat that is none of the project’s own kinds. */
export const BhkDropdownField = ({ title, style }: BhkDropdownFieldProps) => {
  const navigation = useSellerNavigation();
  const bhk = useSellerSelector(PropertyDetailsSelectors.getSelectedBhkExcludedProjectConfigPD);
  // The selectors stand above the early return because hooks must run in the same order on each
  // render.
  const isOther = useSellerSelector(PropertyDetailsSelectors.getOtherOptionForBuiltUpAreaSelected);
  const configs = useSellerSelector(PropertyDetailsSelectors.getProjectConfigForSelectedBuilding);
  // Both conditions are needed: with 3 configurations and "other" unselected the field is hidden,
  // and with none it stays hidden even if "other" is set.
  if (!isOther || !configs.length) return null;
  return (
    <PressableFloatingField
      onPress={() => navigation.navigate(SCREENS.CHOOSE_BHK_SCREEN)}
      placeholder={title}
      style={style}
      testID="uploadOtherBhk"
      value={bhk?.label}
    >
      <PressableFloatingField.RightView>
        <View style={styles.arrow}>
          <ChevronDown color={ROLES.light.quiet} size={16} />
        </View>
      </PressableFloatingField.RightView>
    </PressableFloatingField>
  );
};

/**
 * The arrow takes no touches itself, so a press on it reaches the field below.
 */
const styles = StyleSheet.create({
  arrow: { width: 40, height: 40, alignItems: 'flex-end', justifyContent: 'center', pointerEvents: 'none' },
});
