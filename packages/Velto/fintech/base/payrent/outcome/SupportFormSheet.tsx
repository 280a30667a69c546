/*
 * Shows a form for writing to support about a payment: what the payer read, the phone number of
 * the user, and the letter itself. The transaction goes into the subject of the letter, and the
 * sheet hides once the letter is sent. Taps on buttons get through while the keyboard is open,
 * instead of only closing it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useHideOwnModal } from '../modal/useHideOwnModal';
import { SupportLetter } from '../support/SupportLetter';
import { outcomeStrings } from './outcomeStrings';

interface SupportFormSheetProps {
  /** What the payer read before. Empty when that says nothing about the fault. */
  error: string;
  serviceName?: string;
  /**
   * Follows the error in brackets in the subject; without it the error alone is the subject.
   */
  transactionId?: string;
}

/** A question to our support about a payment that went wrong. */
export const SupportFormSheet = ({ error, serviceName, transactionId }: SupportFormSheetProps) => {
  const hide = useHideOwnModal();
  // Added to the fixed 24 below the content, so an inset of 34 gives 58 and the end of the form
  // stays clear of the screen's edge.
  const { bottom } = useDeviceInsets();
  // An empty number leaves out its whole row.
  const phone = useSuiteSelector(UserSelectors.getUserPhoneNos);
  return (
    <ScrollView
      contentContainerStyle={[styles.sheet, { paddingBottom: 24 + bottom }]}
      keyboardShouldPersistTaps="handled"
      testID="supportForm"
    >
      <RoleText kind="heading">{outcomeStrings.writeToSupport}</RoleText>
      {error !== '' && <RoleText tone="quiet">{error}</RoleText>}
      {phone !== '' && (
        <View style={styles.row}>
          <RoleText tone="quiet">{payRentStrings.phoneNos}</RoleText>
          <RoleText>{phone}</RoleText>
        </View>
      )}
      <SupportLetter
        onSent={hide}
        serviceName={serviceName}
        subject={transactionId ? `${error} (${outcomeStrings.transaction(transactionId)})` : error}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  sheet: { gap: 12, paddingHorizontal: 24 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
