/*
 * Pairs a text line for an area with a button that names the unit and opens the unit sheet. The
 * caller owns the area and its error, while the unit is read from the store, so a change of the
 * stored unit shows here without passing through the caller.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { PropertyDetailsSelectors } from '../../state/PropertyDetailsSelectors';
import { unitLabel } from '../../state/uploadPropertyOptions';
import { UnderlinedInput } from './UnderlinedInput';

interface AreaInputProps {
  title: string;
  value: string;
  error: string;
  /**
   * Gets the text just as typed. The numeric keyboard doesn't filter, so a pasted 1,200 arrives
   * with its comma and the caller has to deal with it.
   */
  onChange: (area: string) => void;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** An area, with the unit it is told in. */
export const AreaInput = ({ title, value, error, onChange, style, testID }: AreaInputProps) => {
  const navigation = useSellerNavigation();
  // There is one stored unit id for the whole form, so all area inputs on a screen show the same
  // unit and change together.
  const unit = unitLabel(useSellerSelector(PropertyDetailsSelectors.getSelectedAreaUnitIdPD));
  return (
    <UnderlinedInput
      error={error}
      floatingPlaceholder={title}
      keyboardType="numeric"
      onChangeText={onChange}
      right={
        <PressArea
          accessibilityLabel={`Unit: ${unit}`}
          onPress={() => navigation.navigate('CHOOSE_AREA_UNIT_SCREEN')}
          style={styles.unit}
          testID={`${testID}_unit`}
        >
          <RoleText>{unit}</RoleText>
          <ChevronDown color={ROLES.light.quiet} size={16} />
        </PressArea>
      }
      style={style}
      testID={testID}
      value={value}
    />
  );
};

/**
 * The full height makes the unit pressable over the whole height of its slot, not just over its
 * text.
 */
const styles = StyleSheet.create({
  unit: { flexDirection: 'row', alignItems: 'center', columnGap: 4, height: '100%', paddingLeft: 10 },
});
