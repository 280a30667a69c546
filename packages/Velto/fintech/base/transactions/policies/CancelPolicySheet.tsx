/*
 * Leads the payer through cancelling a policy inside one bottom sheet with two faces. The first
 * offers the reasons and shows the refund; its button merely switches to the confirmation, which
 * calls back into cancelPolicy here. That closes the sheet and dispatches the request with the
 * order id, the refund amount and the chosen reason. The reason and the current face are state of
 * the sheet itself, so they outlast the switch between the faces.
 */
import CreditCard from 'lucide-react-native/icons/credit-card';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import {
  RENT_PROTECT_STRINGS as strings,
  RP_POLICY_CANCEL_OPTIONS,
} from '@tavreno/common/shared/strings/insuranceStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import {
  DraggableBottomSheet,
  type DraggableBottomSheetHandle,
} from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { cancelRentProtect } from '../../premium/premiumPlanActions';
import { trackEvent } from '../../shared/analytics';
import { rentProtectExpiryDate } from '../policyStatus';
import { EA, EC } from '../transactionEvents';
import type { TransactionRecord } from '../transactionRecord';
import { getInsuranceAmountToShow } from '../transactionTexts';
import { CancelPolicyConfirmation } from './CancelPolicyConfirmation';

interface CancelReasonListProps {
  /**
   * One of RP_POLICY_CANCEL_OPTIONS, compared by its text; a string that isn't among them leaves
   * all the rings empty.
   */
  selected: string;
  onSelect: (reason: string) => void;
}

/**
 * Holds no state: a press hands the reason to onSelect, and the mark moves when the parent passes
 * it back as selected. The radio roles and the checked state tell screen readers what the ring and
 * dot show.
 */
const CancelReasonList = ({ selected, onSelect }: CancelReasonListProps) => {
  const { accent, quiet } = useRoles();
  return (
    <View accessibilityLabel={strings.SELECT_REASON} role="radiogroup" style={styles.reasons}>
      {RP_POLICY_CANCEL_OPTIONS.map((reason) => (
        <PressArea
          key={reason}
          accessibilityRole="radio"
          accessibilityState={{ checked: reason === selected }}
          onPress={() => onSelect(reason)}
          style={styles.reason}
        >
          <View style={[styles.ring, { borderColor: reason === selected ? accent : quiet }]}>
            {reason === selected && <View style={[styles.dot, { backgroundColor: accent }]} />}
          </View>
          <RoleText style={styles.words}>{reason}</RoleText>
        </PressArea>
      ))}
    </View>
  );
};

const CancelRefundCard = ({
  data: { order },
  onCancel,
}: {
  data: TransactionRecord;
  /**
   * Cancels nothing yet: the sheet uses it to bring up the confirmation.
   */
  onCancel: () => void;
}) => {
  const { inset, text } = useRoles();
  // Worked out with the same helper and the same two order fields as in cancelPolicy, so the sum
  // shown here and the one sent with the request agree. Change both together.
  const amount = getInsuranceAmountToShow(order.amount, order.totalPremiumAmount);
  return (
    <View style={[styles.refund, { backgroundColor: inset }]}>
      <RoleText tone="quiet">{strings.REFUND_AMOUNT}</RoleText>
      <RoleText kind="title">{getFormattedPrice(amount, true, false)}</RoleText>
      <RoleText tone="quiet">
        {`${strings.ONLINE_CANCELATION} ${rentProtectExpiryDate(order.policyStartDate)}`}
      </RoleText>
      <View style={styles.mode}>
        <CreditCard color={text} size={15} />
        <RoleText>
          <RoleText style={FONTS.getFontStyle('500')}>{strings.CREDIT_CARD}</RoleText>
          {strings.PAYMENT}
        </RoleText>
      </View>
      <PrimaryButton onPress={onCancel} style={styles.cancel} title={strings.CANCEL_GET_REFUND} />
    </View>
  );
};

interface CancelPolicySheetProps {
  data: TransactionRecord;
  /** Once the sheet is gone. */
  onClose: () => void;
  /** Once the policy is cancelled. */
  reloadPage: () => void;
}

/** Why a policy is cancelled, and what comes back. */
export const CancelPolicySheet = ({ data, onClose, reloadPage }: CancelPolicySheetProps) => {
  const dispatch = useDispatch();
  const { card, quiet } = useRoles();
  const sheet = useRef<DraggableBottomSheetHandle>(null);
  // The third option is selected from the start, so there is a reason to send even if the payer
  // picks none. The text itself is stored, and it goes out as the comments of the request.
  const [reason, setReason] = useState<string>(RP_POLICY_CANCEL_OPTIONS[2]);
  // Swaps the content within the same sheet. Turning back to false through the confirmation's
  // onClose shows the list again with the reason still selected, because that is kept here and not
  // in the list.
  const [isConfirming, setConfirming] = useState(false);

  // Runs from the confirmation's timer, 300 ms after the press, so the sheet may have been closed
  // in between; hence the check before anything is tracked or sent. The reason can't change during
  // that wait, as the list isn't drawn while the question is.
  const cancelPolicy = (): void => {
    // The payer has closed it meanwhile.
    if (!sheet.current?.isOpen()) return;
    const { id, amount, totalPremiumAmount } = data.order;
    trackEvent(EC.CANCEL_POLICY, EA.CANCEL_CLICKED);
    // The sheet is told to close before the request is dispatched, so it doesn't stay up for the
    // outcome. The reload is left to the action, which receives reloadPage as renderAgain.
    sheet.current?.closeModal();
    dispatch(
      cancelRentProtect({
        orderId: id,
        amount: getInsuranceAmountToShow(amount, totalPremiumAmount),
        comments: reason,
        renderAgain: reloadPage,
      }),
    );
    trackEvent(EC.CANCEL_POLICY, EA.CANCEL_CONFIRMED);
  };

  return (
    <DraggableBottomSheet
      ref={sheet}
      backgroundColor={card}
      draggerColor={quiet}
      onModalClose={onClose}
      useBottomInset
    >
      {isConfirming ? (
        <CancelPolicyConfirmation
          cancelPolicy={cancelPolicy}
          data={data}
          onClose={() => setConfirming(false)}
        />
      ) : (
        <View style={styles.sheet} testID="cancelPolicySheet">
          <RoleText kind="title">{strings.CANCEL_POLICY}</RoleText>
          <RoleText tone="quiet">{strings.SELECT_REASON}</RoleText>
          <CancelReasonList onSelect={setReason} selected={reason} />
          <CancelRefundCard data={data} onCancel={() => setConfirming(true)} />
        </View>
      )}
    </DraggableBottomSheet>
  );
};

const styles = StyleSheet.create({
  sheet: { gap: 12, paddingHorizontal: 24, paddingBottom: 24 },
  reasons: { marginBottom: 8 },
  reason: { flexDirection: 'row', alignItems: 'center', gap: 15, minHeight: 40 },
  ring: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 9,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  words: { flex: 1 },
  refund: { gap: 6, padding: 16, borderRadius: 12 },
  mode: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  cancel: { marginTop: 8 },
});
