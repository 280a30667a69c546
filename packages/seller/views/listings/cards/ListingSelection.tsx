/*
 * Shows the control that chooses a listing, a radio button or a checkbox with a text. It holds no
 * state: isChosen decides icon, colour and text, and a press only calls onToggle. The mark changes
 * once the owner passes a new isChosen.
 */
import Circle from 'lucide-react-native/icons/circle';
import CircleDot from 'lucide-react-native/icons/circle-dot';
import Square from 'lucide-react-native/icons/square';
import SquareCheck from 'lucide-react-native/icons/square-check-big';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { PKG_SELECT, PKG_SELECTED } = SELLER_CONSTANTS;

export interface Selection {
  /** One for a package, or as many as are to be deleted. */
  kind: 'radio' | 'checkbox';
  isChosen: boolean;
  onToggle: () => void;
}

/**
 * The order within a pair matters, open first and chosen second: a chosen radio takes
 * ICONS.radio[1], CircleDot.
 */
const ICONS = { radio: [Circle, CircleDot], checkbox: [Square, SquareCheck] } as const;
/**
 * The text while not chosen. A checkbox shows none, but a screen reader still gets PKG_SELECT as
 * its label.
 */
const TEXTS = { radio: PKG_SELECT, checkbox: '' };

/** Chooses a listing among others. */
export const ListingSelection = ({ kind, isChosen, onToggle }: Selection) => {
  const Icon = ICONS[kind][isChosen ? 1 : 0];
  return (
    <PressArea
      accessibilityLabel={PKG_SELECT}
      accessibilityRole={kind}
      accessibilityState={{ checked: isChosen }}
      hitSlop={8}
      onPress={onToggle}
      style={styles.row}
      testID="selectListing"
    >
      <Icon color={isChosen ? ROLES.light.accent : ROLES.light.quiet} size={20} />
      <RoleText style={styles.text} tone={isChosen ? 'accent' : 'quiet'}>
        {isChosen ? PKG_SELECTED : TEXTS[kind]}
      </RoleText>
    </PressArea>
  );
};

/**
 * minHeight 28 and the hitSlop of 8 above and below give at least 44 to press.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', columnGap: 8, minHeight: 28 },
  text: { fontFamily: FONTS.appFontMedium },
});
