/*
 * Shows the icon and name of a payment mode, both looked up by its id.
 */
import { createElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import {
  getPaymentModeIcon,
  getPaymentModeMapping,
  paymentModeColors,
} from '../../transactions/paymentModes';
import { policyStrings } from './policyStrings';

/** How something was paid. Nothing while that isn't known. */
export const PaymentModeRow = ({ paymentModeId }: { paymentModeId: number }) => {
  const { text } = useRoles();
  // The names come from the state, so the row fills in by itself once the modes are there.
  const name = useSuiteSelector(
    ({ transactions }) => getPaymentModeMapping(transactions.paymentModes)[paymentModeId],
  );
  if (!name) return <View />;
  // A mode without a colour of its own takes the text colour of the current look, so the icon
  // stays visible on dark and light.
  const color = paymentModeColors[paymentModeId]?.textColor ?? text;
  return (
    <View style={styles.row}>
      {createElement(getPaymentModeIcon(paymentModeId), { color, size: 16 })}
      <RoleText>{name + policyStrings.PAYMENT}</RoleText>
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
