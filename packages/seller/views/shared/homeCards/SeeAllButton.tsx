/*
 * Draws a round arrow button with a label below it, meant as the last item of a row. The count of
 * items before it only chooses the wording; where a press leads is up to the caller.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { BUTTON_LABELS } from '@tavreno/common/ui/buttons/BUTTON_LABELS';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';

interface SeeAllButtonProps {
  onPress: () => void;
  /** How many things it follows. */
  dataLength?: number;
  /**
   * Matters only when dataLength is 2.
   */
  isTwoItemsInOneColumn?: boolean;
  /**
   * Goes to the whole pressable area, and buttonStyle only to the white circle inside it.
   */
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  /**
   * Colours the label alone; the arrow keeps its quiet colour.
   */
  textColor?: string;
}

/** Ends a row of which there is more elsewhere. */
export const SeeAllButton = ({
  onPress,
  dataLength = 0,
  isTwoItemsInOneColumn = false,
  containerStyle,
  buttonStyle,
  textColor = ROLES.light.accent,
}: SeeAllButtonProps) => {
  // One item gives VIEW_MORE, and so do two stacked in one column. Two side by side give SEE_ALL,
  // as does the default count of 0.
  const isOneColumn = dataLength === 1 || (isTwoItemsInOneColumn && dataLength === 2);
  return (
    <PressArea
      debounceTime={500}
      hitSlop={20}
      onPress={onPress}
      style={[styles.container, containerStyle]}
      testID="seeAll"
    >
      <View style={[styles.button, buttonStyle]}>
        <ArrowRight color={ROLES.light.quiet} size={24} />
      </View>
      <RoleText style={[styles.text, { color: textColor }]}>
        {isOneColumn ? BUTTON_LABELS.VIEW_MORE : BUTTON_LABELS.SEE_ALL}
      </RoleText>
    </PressArea>
  );
};

/**
 * The radius of 24 is half of 48 and makes a circle. A buttonStyle that changes the size must
 * change the radius too.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center', rowGap: 8 },
  button: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: COLORS.white,
    boxShadow: '0 2px 6px #00000029',
  },
  text: { ...FONTS.getFontStyle('500'), fontSize: scale(12), lineHeight: scale(20) },
});
