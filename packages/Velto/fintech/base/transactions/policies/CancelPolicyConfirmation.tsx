/*
 * Asks once more before a policy is cancelled, and delays the answer so that stray presses do no
 * harm. A confirming press counts only once the question has stood for 500 ms; it then starts a
 * 300 ms timer that calls cancelPolicy. Keeping the policy or unmounting clears that timer. The
 * timer and the time of asking live in refs, because neither changes what is drawn.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { RENT_PROTECT_STRINGS as strings } from '@tavreno/common/shared/strings/insuranceStrings';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { trackEvent } from '../../shared/analytics';
import { OutlinedButton } from '../OutlinedButton';
import { rentProtectExpiryDate } from '../policyStatus';
import { EA, EC } from '../transactionEvents';
import type { TransactionRecord } from '../transactionRecord';

interface CancelPolicyConfirmationProps {
  data: TransactionRecord;
  onClose: () => void;
  cancelPolicy: () => void;
}

/** Presses that follow each other this soon are one. Who changes their mind within it has cancelled nothing. */
const PAUSE = 300;

/** The button that leads here lies where this question's are: a second press on it is no answer. */
const UNREAD = 500;

/** The last question before a policy is cancelled. */
export const CancelPolicyConfirmation = ({ data, onClose, cancelPolicy }: CancelPolicyConfirmationProps) => {
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Starts at Infinity so that a press before the effect has run gives a difference of -Infinity,
  // which is below UNREAD and is ignored.
  const askedAt = useRef(Infinity);
  useEffect(() => {
    askedAt.current = performance.now();
    trackEvent(EC.CANCEL_POLICY, EA.CONFIRMATION_SEEN);
    return () => clearTimeout(waiting.current);
  }, []);
  const confirm = (): void => {
    if (performance.now() - askedAt.current < UNREAD) return;
    // Each accepted press restarts the wait: presses at 600 and 800 ms after mounting give one
    // call, at about 1100 ms.
    clearTimeout(waiting.current);
    waiting.current = setTimeout(cancelPolicy, PAUSE);
  };
  const keep = (): void => {
    // Clearing comes first, so a confirmation pressed less than 300 ms earlier can't go through
    // after the payer chose to keep the policy.
    clearTimeout(waiting.current);
    onClose();
  };
  return (
    <View style={styles.question} testID="cancelPolicyConfirmation">
      <RoleText kind="title" style={styles.centred}>
        {strings.CANCEL_POLICY}?
      </RoleText>
      <RoleText style={styles.centred}>{strings.CANCEL_THIS_POLICY}</RoleText>
      <RoleText style={styles.centred} tone="quiet">
        {`${strings.ONLINE_CANCELATION_VALID} ${rentProtectExpiryDate(data.order.policyStartDate)}`}
      </RoleText>
      <View style={styles.buttons}>
        <OutlinedButton
          onPress={confirm}
          style={styles.button}
          testID="cancelPolicyConfirm"
          title={strings.CANCEL_POLICY}
        />
        <PrimaryButton onPress={keep} style={styles.button} title={strings.DONT_CANCEL} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  question: { gap: 12, paddingHorizontal: 24, paddingBottom: 24 },
  centred: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
  button: { flex: 1, height: 48 },
});
