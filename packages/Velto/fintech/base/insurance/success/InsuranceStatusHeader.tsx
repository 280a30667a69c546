/*
 * Shows one of three states of the last order: done, in progress, or still waiting for its
 * payment. Two selectors decide it, and done wins over the other. Title, explanation and icon all
 * follow from them, so the header keeps no state of its own.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import LoaderCircle from 'lucide-react-native/icons/loader-circle';
import { StyleSheet, View } from 'react-native';
import { getPaymentOfOrder } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { RotatingStatusIcon } from '../../payrent/outcome/RotatingStatusIcon';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { protectionPayments } from '../checkout/protectionPayment';
import { InsuranceSelectors } from '../InsuranceSelectors';
import { insuranceOrderTexts as texts } from '../orders/insuranceOrderTexts';

/** Whether the protection that was bought last stands yet. */
export const InsuranceStatusHeader = () => {
  const isDone = useSuiteSelector(InsuranceSelectors.getInsuranceSuccessState);
  // An open payment that is still found for this order means that the payment isn't confirmed. The
  // negation turns finding none into a confirmation.
  const isConfirmed = useSuiteSelector(
    (state) => !getPaymentOfOrder(state, protectionPayments.kind, state.insurance.orderId?.orderId),
  );
  // This pair counts only until the order is done. With an open payment and isDone false, the
  // header reads confirmingPayment above waitingForBank; once isDone is true, the title is
  // replaced and the explanation goes.
  const [title, explanation] = isConfirmed
    ? [texts.PROCESSING_YOUR_INSURANCE, texts.STAY_CALM]
    : [texts.confirmingPayment, texts.waitingForBank];
  const { success, page, text } = useRoles();
  return (
    <View accessibilityLiveRegion="polite" style={styles.header} testID="insuranceStatus">
      <View style={styles.words}>
        <RoleText kind="title">{isDone ? texts.TRANSACTION_SUCCESSFULL : title}</RoleText>
        {!isDone && <RoleText tone="quiet">{explanation}</RoleText>}
      </View>
      <RotatingStatusIcon
        icon={
          isDone ? (
            <CircleCheck color={page} fill={success} size={20} />
          ) : (
            <LoaderCircle color={text} size={20} />
          )
        }
        isRotating={!isDone}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, gap: 4 },
});
