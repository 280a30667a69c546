/*
 * Lets the payer add a payee in a sheet that uses the same form state as the page below. Opening
 * sets the current payee aside and empties the form. Adding puts the new payee into the saved list
 * and keeps them in the form; leaving brings the earlier payee back. All of this hangs on one ref,
 * which is filled on opening and emptied on either way out.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getIsPayeeComplete } from '../form/payeeRules';
import { PayeeSection } from '../form/PayeeSection';
import { PocModal, type PocModalHandle } from '../modal/PocModal';
import { EA, EC } from '../shared/payRentEvents';
import { EditFlowActions } from './EditFlowActions';
import { EditFlowSelector } from './EditFlowSelector';
import { editBasketStrings } from './editStrings';
import { bringPayeeBack, emptyPayee, readFilledPayee, type FilledPayee } from './payeeForm';
import { getFormPayee } from './savedPayees';

export interface AddPayeeSheetHandle {
  open: () => void;
}

/** Somebody new to pay. Who leaves without adding them finds the payee of before, as they were. */
export const AddPayeeSheet = ({ ref }: { ref?: Ref<AddPayeeSheetHandle> }) => {
  const { dispatch, getState } = useStore<SuiteState>();
  const modal = useRef<PocModalHandle>(null);
  // Holds the payee of before, and by being filled also tells that the sheet is in use.
  const before = useRef<FilledPayee>(undefined);
  const isComplete = useSuiteSelector(getIsPayeeComplete);

  useImperativeHandle(
    ref,
    () => ({
      open: () => {
        // A second press would otherwise store the emptied form over the payee set aside.
        if (before.current) return;
        Keyboard.dismiss();
        // This has to come before emptyPayee, which clears what is read here.
        before.current = readFilledPayee(getState());
        emptyPayee(dispatch);
        trackEvent(EC.B_FLOW, EA.ADD_PAYEE_CLICK);
        modal.current?.openModal();
      },
    }),
    [dispatch, getState],
  );

  const keep = (): void => {
    const state = getState();
    const others = EditFlowSelector.getSavedBeneficiaryData(state);
    // The new payee goes in front, and the action carries the whole list.
    dispatch(EditFlowActions.saveBeneficiaryList([getFormPayee(state), ...others]));
    // Emptied before the sheet closes: if closing calls leave, it finds nothing to bring back and
    // the new payee stays in the form.
    before.current = undefined;
    Keyboard.dismiss();
    modal.current?.closeModal();
  };
  // Runs when the modal reports that it closed, and does nothing once a payee was added.
  const leave = (): void => {
    if (before.current) bringPayeeBack(dispatch, before.current);
    before.current = undefined;
  };
  return (
    <PocModal ref={modal} onModalClose={leave} useBottomInset>
      <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
        <RoleText kind="heading" style={styles.title}>
          {editBasketStrings.addPayee}
        </RoleText>
        <PayeeSection />
      </ScrollView>
      <View style={styles.button}>
        <PrimaryButton disabled={!isComplete} onPress={keep} title={editBasketStrings.addPayee} />
      </View>
    </PocModal>
  );
};

const styles = StyleSheet.create({
  form: { paddingHorizontal: 24 },
  title: { marginBottom: 16 },
  button: { paddingHorizontal: 24, paddingTop: 8, paddingBottom: 16 },
});
