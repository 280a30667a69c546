/*
 * Asks for confirmation, then deletes a saved card. Confirming takes the rent type of the current
 * payment from the store, sends it with the card's id and waits for the outcome through a promise.
 * Success hides the sheet and passes the caller's follow-up along; failure hides it as well, but
 * shows a toast and leaves the follow-up out. While the request runs, the button that keeps the
 * card is disabled.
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
import { hideModal } from '../payrent/modal/showPocModal';
import { getCurrentPayment } from '../payrent/payment/currentPayment';
import type { SuiteState } from '../shared/state/SuiteState';
import { CheckoutActions } from './CheckoutActions';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';
import type { SavedCard } from './checkoutTypes';

const HOUSE_RENT = 1;

interface DeleteCardSheetProps {
  item: SavedCard;
  /** Once the sheet is gone. */
  onDeleted: () => void;
}

/** Asks before a saved card is deleted. */
export const DeleteCardSheet = ({ item, onDeleted }: DeleteCardSheetProps) => {
  const { dispatch, getState } = useStore<SuiteState>();
  const [isBusy, setBusy] = useState(false);

  const remove = async (): Promise<void> => {
    // Isn't set back afterwards, because both outcomes hide the sheet.
    setBusy(true);
    const state = getState();
    const { fee } = getCurrentPayment(state, { paymentFlow: CheckoutSelectors.paymentFlow(state) });
    // Falls back to 1 when the payment has no fee, or a fee without a rent type. As ?? looks only
    // for null and undefined, a rent type of 0 would be sent as 0.
    const request = { rentTypeId: fee?.rentTypeId ?? HOUSE_RENT, tokenId: item.id };
    try {
      await createPromiseDispatch(CheckoutActions.postDeleteCard, dispatch, request);
      hideModal(onDeleted);
    } catch {
      dispatch(showNewToast(TOAST_MESSAGES.SOMETHING_WENT_WRONG));
      hideModal();
    }
  };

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
