/*
 * Draws one row of the profile list: an icon in a round badge, a title and, unless it is hidden,
 * an arrow. A press hands the whole item back, so one handler in the parent can serve several
 * rows.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { isPocApp } from '@tavreno/common/platform/buildConfig';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';

export interface ProfileRow {
  /**
   * Does more than identify the row: it decides whether the row is shown, picks the icon's colour
   * and ends the testID, as in profileRow_logout.
   */
  key: 'details' | 'acc_setting' | 'logout';
  title: string;
  icon: ComponentType<{ color: string; size: number }>;
  /**
   * Left out, the arrow is shown.
   */
  hideRightArrow?: boolean;
  bottomBorder?: boolean;
}

interface ProfileRowItemProps {
  item: ProfileRow;
  onPress?: (item: ProfileRow) => void;
}

/** A row of the payer's account. The account itself can be ended only in the stand-alone app. */
export const ProfileRowItem = ({ item, onPress = EMPTY_STATE.METHOD }: ProfileRowItemProps) => {
  const { inset, line, quiet, accent } = useRoles();
  const { key, title, icon: Icon, hideRightArrow, bottomBorder } = item;
  // Has to stay below useRoles, since hooks must run in the same order on each render.
  if (key === 'acc_setting' && !isPocApp()) return null;
  return (
    <PressArea
      onPress={() => onPress(item)}
      style={[styles.row, bottomBorder && { borderBottomWidth: 1, borderBottomColor: line }]}
      testID={`profileRow_${key}`}
    >
      <View style={[styles.badge, { backgroundColor: inset }]}>
        <Icon color={key === 'logout' ? quiet : accent} size={14} />
      </View>
      <RoleText style={styles.title}>{title}</RoleText>
      {!hideRightArrow && <ChevronRight color={quiet} size={18} />}
    </PressArea>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 14, paddingVertical: 18 },
  badge: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
});
