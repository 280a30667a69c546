/*
 * Draws a one-line button that opens or closes a further part of the screen. Text, arrow and the
 * expanded state for a screen reader all follow from `isAdvanceFilterClicked`. It keeps no state,
 * so a press changes nothing here until the caller passes the new value.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { COMMON_ICONS } from '../../../ui/images/COMMON_ICONS';
import { KitImage } from '../../../ui/images/KitImage';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';

interface RenderFooterProps {
  /** Told the state that was pressed; the caller turns it over. */
  onChange: (isAdvanceFilterClicked: boolean) => void;
  /**
   * Shown while more is open; `expandText` is shown while it isn't.
   */
  collapsText: string;
  expandText: string;
  /** Whether more is shown. */
  isAdvanceFilterClicked: boolean;
  isDark?: boolean;
}

/** Shows more of what lies above it, or less. */
export const RenderFooter = ({
  onChange,
  collapsText,
  expandText,
  isAdvanceFilterClicked,
  isDark = false,
}: RenderFooterProps) => {
  const color = isDark ? COLORS.pureDarkPurple : COLORS.purple;
  // A press while closed calls `onChange(false)`. Once the caller answers with true, `collapsText`
  // and the turned arrow appear.
  return (
    <PressArea
      accessibilityState={{ expanded: isAdvanceFilterClicked }}
      onPress={() => onChange(isAdvanceFilterClicked)}
      style={styles.line}
      testID="advancedFiltersFooter"
    >
      <BaseText look={[styles.text, { color }]}>{isAdvanceFilterClicked ? collapsText : expandText}</BaseText>
      <KitImage
        source={COMMON_ICONS.pointerIcon}
        style={[styles.arrow, isAdvanceFilterClicked && styles.turned]}
        tintColor={color}
      />
    </PressArea>
  );
};

/**
 * `alignSelf` keeps the area to press as wide as its content instead of the whole line.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    height: 42,
    marginTop: 11,
  },
  text: { fontFamily: FONTS.appFontMedium, fontSize: 14, lineHeight: 18 },
  arrow: { width: 12, height: 12, resizeMode: 'contain' },
  turned: { transform: [{ rotate: '180deg' }] },
});
