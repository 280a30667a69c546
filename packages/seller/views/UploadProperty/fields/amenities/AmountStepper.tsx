/*
 * Draws a count between a minus and a plus sign. The count belongs to the caller: a press only
 * calls onMinusPress or onPlusPress, and the new number has to come back through the count prop.
 * On each render isMinusEnabled and isPlusEnabled decide from that count which signs can be
 * pressed.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { isMinusEnabled, isPlusEnabled } from '../../state/typedTexts';

interface AmountStepperProps {
  /** What is counted, for a screen reader. */
  name: string;
  isSelected?: boolean;
  count?: number;
  /**
   * Not read here, only passed on to isPlusEnabled, so that function alone decides what a limit of
   * an odd type means.
   */
  limit?: unknown;
  onPlusPress?: () => void;
  onMinusPress?: () => void;
  testID?: string;
}

/**
 * Widens a sign of 25 by 20 to a touch area of 35 by 40.
 */
const HIT = { top: 10, bottom: 10, left: 5, right: 5 };

export const AmountStepper = ({
  name,
  isSelected = false,
  count = 0,
  limit,
  onPlusPress,
  onMinusPress,
  testID,
}: AmountStepperProps) => {
  const tone = isSelected ? 'accent' : 'text';
  // A plain function called while rendering, not a component, so the signs are part of this
  // component's own tree. A testID of amenity_bed gives amenity_bed_- and amenity_bed_+, and
  // without a testID the signs get none.
  const renderSign = (sign: '-' | '+', isActive: boolean, onPress?: () => void) => (
    <PressArea
      accessibilityLabel={`${sign === '+' ? 'More' : 'Fewer'}: ${name}`}
      accessibilityState={{ disabled: !isActive }}
      disabled={!isActive}
      hitSlop={HIT}
      onPress={onPress}
      style={[styles.sign, !isActive && styles.closed]}
      testID={testID && `${testID}_${sign}`}
    >
      <RoleText style={styles.text} tone={tone}>
        {sign}
      </RoleText>
    </PressArea>
  );
  return (
    <View style={styles.row}>
      {renderSign('-', isMinusEnabled(count), onMinusPress)}
      <RoleText accessibilityLabel={`${name}: ${count}`} style={[styles.text, styles.count]} tone={tone}>
        {String(count)}
      </RoleText>
      {renderSign('+', isPlusEnabled(count, limit), onPlusPress)}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  sign: { width: 25, height: 20, alignItems: 'center', justifyContent: 'center' },
  closed: { opacity: 0.3 },
  text: { ...FONTS.getFontStyle('500'), fontSize: 12, lineHeight: 16 },
  count: { minWidth: 20, maxWidth: 40, textAlign: 'center' },
});
