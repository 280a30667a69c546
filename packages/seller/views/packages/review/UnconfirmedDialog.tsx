/*
 * Asks the payer to wait while nobody knows how a payment ended, and lets them ask again. A check
 * goes through `checkOwnerPayment`; a clear answer leaves through `onEnd`, an unclear one stays
 * here as a note. Paying once more is offered only while `getMayRetry` allows it for this order.
 */
import Clock from 'lucide-react-native/icons/clock';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { OrderEnd, OrderWish } from '../order/OwnerOrder';
import { checkOwnerPayment, getMayRetry } from '../order/verifyOwnerPayment';
import { paymentStatusConstant } from '../paymentStatusConstant';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';
import { ReviewDialog } from './ReviewDialog';

interface UnconfirmedDialogProps {
  wish: OrderWish;
  onClose: () => void;
  onRetryClick: () => void;
  /** Somebody knows now. */
  onEnd: (end: OrderEnd) => void;
}

/** The money may be on its way. Who was told that they have paid isn’t asked to do it again. */
export const UnconfirmedDialog = ({ wish, onClose, onRetryClick, onEnd }: UnconfirmedDialogProps) => {
  // The store itself is needed, because `checkOwnerPayment` takes it and not a selected value.
  const store = useStore<SellerState>();
  // Selected from the state, so the retry button can come or go while the dialog is open.
  const mayRetry = useSellerSelector((state) => getMayRetry(state, wish));
  // 'none' before the first check, 'asked' while one is running, 'unanswered' after one that
  // brought nothing new. A further check goes back to 'asked', which hides the note until the
  // answer is there.
  const [question, setQuestion] = useState<'none' | 'asked' | 'unanswered'>('none');

  // 'asked' is set before the wait, so retrying is disabled while an answer may still come. After
  // a clear end the state stays 'asked', since the parent is expected to replace the dialog in
  // `onEnd`.
  const check = async (): Promise<void> => {
    setQuestion('asked');
    const end = await checkOwnerPayment(store, wish);
    if (end === 'unconfirmed') setQuestion('unanswered');
    else onEnd(end);
  };

  return (
    <ReviewDialog
      icon={<Clock color={ROLES.light.quiet} size={74} />}
      onClose={onClose}
      text={REVIEW_TEXTS.UNCONFIRMED_TEXT}
      title={REVIEW_TEXTS.UNCONFIRMED_TITLE}
    >
      {question === 'unanswered' && (
        <RoleText accessibilityLiveRegion="polite" kind="note" style={styles.note} tone="quiet">
          {REVIEW_TEXTS.NOTHING_NEW}
        </RoleText>
      )}
      <PrimaryButton
        isBusy={question === 'asked'}
        onPress={() => void check()}
        testID="checkPayment"
        title={REVIEW_TEXTS.CHECK_AGAIN}
      />
      {mayRetry && (
        <ActionButton
          containerStyle={styles.second}
          disabled={question === 'asked'}
          onPress={onRetryClick}
          testID="retryPayment"
          title={paymentStatusConstant.RETRY_PAYMENT}
          titleColor={ROLES.light.accent}
          titleStyle={TEXT_STYLES.button}
        />
      )}
    </ReviewDialog>
  );
};

const styles = StyleSheet.create({
  note: { textAlign: 'center' },
  second: { height: 48, backgroundColor: 'transparent' },
});
