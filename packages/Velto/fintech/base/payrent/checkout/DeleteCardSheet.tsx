/*
 * Asks the payer to confirm, then has the saved card deleted through a dispatched action whose
 * promise settles with the request. On success the sheet hides and the caller is told through
 * onDeleted; on failure a toast appears and the sheet hides without that call. Keeping the card
 * just hides the modal.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { SuiteState } from '../../shared/state/SuiteState';
import { hideModal } from '../modal/showPocModal';
import { useHideOwnModal } from '../modal/useHideOwnModal';
import { getCurrentPayment } from '../payment/currentPayment';
import { CheckoutActions } from './CheckoutActions';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';
import type { SavedCard } from './checkoutTypes';

/**
 * The rent type sent when the current payment has no fee, or a fee that names no type.
 */
const HOUSE_RENT = 1;

interface DeleteCardSheetProps {
  item: SavedCard;
  /** Once the sheet is gone; or while another is open, if the payer has gone on meanwhile. */
  onDeleted: (isOtherOpen: boolean) => void;
}

/** Asks before a saved card is deleted. */
export const DeleteCardSheet = ({ item, onDeleted }: DeleteCardSheetProps) => {
  const { dispatch, getState } = useStore<SuiteState>();
  const [isBusy, setBusy] = useState(false);
  const hide = useHideOwnModal();

  const remove = async (): Promise<void> => {
    // Nothing sets this back, as both outcomes end by hiding the sheet. Meanwhile the keep button
    // is disabled, so it can't close the sheet under a running request.
    setBusy(true);
    // Read at the press rather than subscribed to, so the request uses the flow and fee as they
    // stand then.
    const state = getState();
    const { fee } = getCurrentPayment(state, { paymentFlow: CheckoutSelectors.paymentFlow(state) });
    const request = { rentTypeId: fee?.rentTypeId ?? HOUSE_RENT, tokenId: item.id };
    try {
      await createPromiseDispatch(CheckoutActions.postDeleteCard, dispatch, request);
      // Normally onDeleted is handed to hide, to run after the closing. When hide answers false,
      // it is called directly with true, so the caller still learns of the deletion.
      if (!hide(() => onDeleted(false))) onDeleted(true);
    } catch {
      // A rejected request skips onDeleted, so the caller isn't told that a card has gone.
      dispatch(showNewToast(TOAST_MESSAGES.SOMETHING_WENT_WRONG));
      hide();
    }
  };

  // The title names the card by its last four digits, or gets an empty text when they aren't
  // known.
  return (
    <View style={styles.sheet}>
      <RoleText kind="heading">{checkoutStrings.deleteCard(item.card.last4 ?? '')}</RoleText>
      <RoleText tone="quiet">{checkoutStrings.deleteCardNote}</RoleText>
      <PrimaryButton isBusy={isBusy} onPress={() => void remove()} title={checkoutStrings.delete} />
      <PressArea disabled={isBusy} onPress={() => hideModal()} style={styles.keep}>
        <RoleText kind="button" tone="accent">
          {checkoutStrings.keepCard}
        </RoleText>
      </PressArea>
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingHorizontal: 24, paddingBottom: 24 },
  keep: { height: 44, alignItems: 'center', justifyContent: 'center' },
});
