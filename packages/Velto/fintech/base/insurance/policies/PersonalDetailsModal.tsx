/*
 * Shows the insured person's details inside a policy's sheet, with a button that leads to the edit
 * screen. Only the order id goes along, and that screen looks the policy up again.
 */
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { isPolicyExpired } from '../isPolicyExpired';
import { insuredPerson } from './insuredPerson';
import type { QuickLinkProps } from './quickLink';

/** Who is insured. */
export const PersonalDetailsModal = ({ data: { selectedItem }, onPressClose }: QuickLinkProps) => {
  const navigation = useSuiteNavigation();
  const { line } = useRoles();
  const { order } = selectedItem;
  const { name, email } = insuredPerson(order);
  // Rows without a value are dropped, so an order with no e-mail address shows just the name and
  // policy number. The labels serve as keys below and have to stay distinct.
  const rows = [
    ['Name', name],
    ['E-mail', email],
    ['Policy number', textOf(order.policyNumber)],
  ].filter(([, value]) => value !== '');
  // The route is handed to the closing of the sheet instead of being opened directly, so that it
  // begins once the sheet is gone. An expired policy has no button for this.
  const edit = (): void =>
    onPressClose(() => navigation.navigate('EDIT_PERSONAL_DETAILS', { orderId: order.orderId }));
  return (
    <View>
      {rows.map(([label, value]) => (
        <View key={label} style={[styles.row, { borderColor: line }]}>
          <RoleText tone="quiet">{label}</RoleText>
          <RoleText style={styles.value}>{value}</RoleText>
        </View>
      ))}
      {!isPolicyExpired(selectedItem) && (
        <PrimaryButton onPress={edit} style={styles.edit} testID="editPersonalDetails" title="Edit details" />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
  },
  value: { flex: 1, textAlign: 'right' },
  edit: { marginTop: 24 },
});
