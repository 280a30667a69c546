import { StyleSheet } from 'react-native';
import Info from 'lucide-react-native/icons/info';
import type { SubPaymentMode } from '@tavreno/common/domain/checkout/variant/checkoutState';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface NotEligibleItemProps {
  item: SubPaymentMode;
  onInfoClick: () => void;
  isBorderBottomLine: boolean;
}

/** Somebody who doesn't lend to the payer. A press tells why. */
export const NotEligibleItem = ({
  item: { name = '', smallIcon, fullIcon },
  onInfoClick,
  isBorderBottomLine,
}: NotEligibleItemProps) => (
  <PressArea onPress={onInfoClick} style={[styles.row, isBorderBottomLine && styles.line]}>
    <KitImage resizeMode="contain" source={smallIcon || fullIcon} style={styles.icon} />
    <RoleText style={styles.name} tone="quiet">
      {name}
    </RoleText>
    <Info color={COLORS.grey10} size={18} />
  </PressArea>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    backgroundColor: COLORS.paleGrey12,
  },
  line: { borderBottomWidth: 1, borderColor: COLORS.silver },
  icon: { width: 20, height: 20, opacity: 0.3 },
  name: { flex: 1 },
});
