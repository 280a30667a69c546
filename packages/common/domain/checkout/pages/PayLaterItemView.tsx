/*
 * Draws one pay-later provider as a pressable row and hands the provider back when pressed. The
 * small icon is preferred, with the full one in its place when there is none.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { COMMON_ICONS } from '../../../ui/images/COMMON_ICONS';
import { KitImage } from '../../../ui/images/KitImage';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import type { SubPaymentMode } from '../variant/checkoutState';

interface PayLaterItemViewProps {
  /**
   * When it is left out, the row draws without a name and a press hands over an empty object, so
   * the handler has to cope with one.
   */
  item?: SubPaymentMode;
  /**
   * It receives the item itself, so one handler can serve all the rows of a list.
   */
  onPress?: (item: SubPaymentMode) => void;
  removeBottomLine?: boolean;
}

/** Somebody who pays now what the payer gives back later. */
export const PayLaterItemView = ({ item = {}, onPress, removeBottomLine = false }: PayLaterItemViewProps) => (
  <PressArea onPress={() => onPress?.(item)} style={[styles.row, !removeBottomLine && styles.line]}>
    <KitImage resizeMode="contain" source={item.smallIcon || item.fullIcon} style={styles.icon} />
    <RoleText style={styles.name}>{item.name ?? ''}</RoleText>
    <KitImage resizeMode="contain" source={COMMON_ICONS.arrowGreyDown} style={styles.arrow} />
  </PressArea>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  line: { borderBottomWidth: 1, borderColor: COLORS.paleGrey14 },
  icon: { width: 32, height: 32 },
  name: { flex: 1 },
  arrow: { width: 16, height: 16 },
});
