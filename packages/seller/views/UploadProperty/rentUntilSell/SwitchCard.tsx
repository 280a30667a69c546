/*
 * Shows a title and a short explanation beside a switch. It keeps no state: `switchOn` comes from
 * the parent, and a press is passed to `onToggleSwitch`, so the switch moves only once the parent
 * has changed the value.
 */
import { StyleSheet, View } from 'react-native';
import { ToggleSwitch } from '@tavreno/common/ui/choices/ToggleSwitch';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

/**
 * `SWITCH_TITLE` is used twice, as the visible title and as the switch's label, so the two can't
 * drift apart.
 */
const { SWITCH_TITLE, TOGGLE_SUB_MSG } = SELLER_CONSTANTS;

interface SwitchCardProps {
  switchOn: boolean;
  /**
   * Gets the state that is wanted, not the present one; the rent form sets or empties its date by
   * it.
   */
  onToggleSwitch: (switchOn: boolean) => void;
}

/** Whether tenants can move in at once. */
export const SwitchCard = ({ switchOn, onToggleSwitch }: SwitchCardProps) => (
  <View style={styles.card}>
    <View style={styles.texts}>
      <RoleText style={styles.title}>{SWITCH_TITLE}</RoleText>
      <RoleText kind="note" tone="quiet">
        {TOGGLE_SUB_MSG}
      </RoleText>
    </View>
    <ToggleSwitch
      backgroundColorOff={COLORS.grey32}
      backgroundColorOn={COLORS.cream91}
      label={SWITCH_TITLE}
      onPress={onToggleSwitch}
      switchOn={switchOn}
      testID="rentUntilSellSwitch"
    />
  </View>
);

/**
 * The texts may shrink and are capped in width, which leaves room for the switch on a narrow
 * screen. In `title`, the size comes after the font's spread, so 14 wins over a size given there.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    marginTop: scale(24),
    padding: scale(16),
    borderRadius: scale(8),
    backgroundColor: ROLES.light.inset,
  },
  texts: { flexShrink: 1, maxWidth: scale(220) },
  title: { ...FONTS.getFontStyle('500'), maxWidth: scale(200), fontSize: 14 },
});
