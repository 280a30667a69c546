/*
 * Lays out one row: a title, whatever the caller sets beside it, and a button that leads to a
 * filter. It holds no state, so the caller counts the set filters, opens the filter on a press and
 * hands in the menu, which is drawn last. A count above 0 shows on the badge and is also spoken in
 * the button's label; at 0 both leave it out.
 */
import type { ReactNode } from 'react';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';

interface FilterHeaderProps {
  title: string;
  /** How many things narrow the list below. */
  count: number;
  onPressFilter: () => void;
  testID: string;
  /** Stands between both. */
  children?: ReactNode;
  /** Behind the filter. */
  menu?: ReactNode;
}

/** A tab’s title, and the way to the filter of the list below. */
export const FilterHeader = ({ title, count, onPressFilter, testID, children, menu }: FilterHeaderProps) => (
  <View style={styles.header}>
    <RoleText kind="heading" style={styles.title}>
      {title}
    </RoleText>
    {children}
    <PressArea
      accessibilityLabel={count ? `Filter, ${count} set` : 'Filter'}
      onPress={onPressFilter}
      style={styles.button}
      testID={testID}
    >
      <SlidersHorizontal color={ROLES.light.text} size={20} />
      {count > 0 && (
        <View style={styles.badge}>
          <BaseText look={styles.count}>{count}</BaseText>
        </View>
      )}
    </PressArea>
    {menu}
  </View>
);

/**
 * The button is as high as the row's least height, 52. At its least width of 16 the badge is a
 * circle, since its radius is half its height; the padding leaves 8 for digits, and a wider count
 * stretches it.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingLeft: 16,
  },
  title: { fontSize: 18, lineHeight: 24 },
  button: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 9,
    right: 9,
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: ROLES.light.success,
  },
  count: { ...TEXT_STYLES.note, fontSize: 10, lineHeight: 14, color: ROLES.light.card },
});
