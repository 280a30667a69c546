/*
 * Collects the name and email of a new person and has the account created with the phone and code
 * already in the store. The fields hold the text being typed; create reads it through refs, checks
 * it, saves it to the store and then dispatches the request, with onValidate going along as the
 * callback. A failure unlocks the form, and a refused code also leads back to an earlier step.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { SubBrokerManagementSelectors } from './subBrokerManagement';
import { createSubBroker, setSubBrokerData } from './teamActions';

const { ADD_TO_TEAM, EMAIL_MISSING, NAME_LENGTH_ERROR, SUB_BROKER_EMAIL, SUB_BROKER_NAME } = SELLER_CONSTANTS;

/** The number has no account yet: it gets one. */
export const NewSubBrokerStep = ({ onValidate }: { onValidate: (step: number) => void }) => {
  const dispatch = useSellerDispatch();
  const details = useSellerSelector(SubBrokerManagementSelectors.getSubBrokerDetails);
  const [isBusy, setBusy] = useState(false);
  const nameField = useRef<FieldControl>(null);
  const emailField = useRef<FieldControl>(null);

  const create = (): void => {
    // The refs are null until the fields are mounted. A missing field gives undefined, which
    // doesn't count as a failed check and becomes '' below.
    const fields = [nameField.current, emailField.current];
    // All of them are marked, not only the first.
    if (isBusy || fields.map((field) => field?.checkValidation()).includes(false)) return;
    const [name = '', email = ''] = fields.map((field) => field?.value.trim());
    Keyboard.dismiss();
    // Locks both fields and the button, and makes create ignore a second submit. In this component
    // only onFailed lifts it.
    setBusy(true);
    // Should the code be wrong, nobody types this again.
    dispatch(setSubBrokerData({ data: { name, email } }));
    dispatch(
      createSubBroker({
        body: { phone: details.phone ?? '', otp: details.otp ?? '', name, email },
        callback: onValidate,
        onFailed: (isCodeRefused) => {
          setBusy(false);
          // The code can't be changed on this step, so the broker goes back to step 2. The name
          // and email saved above fill the fields when this step is mounted again.
          if (isCodeRefused) onValidate(2);
        },
      }),
    );
  };

  return (
    <View style={styles.step}>
      <FormInput
        ref={nameField}
        editable={!isBusy}
        errorText={NAME_LENGTH_ERROR}
        placeholder={SUB_BROKER_NAME}
        resourceId="subBrokerName"
        type="name"
        value={details.name ?? ''}
      />
      <FormInput
        ref={emailField}
        autoCapitalize="none"
        editable={!isBusy}
        errorText={EMAIL_MISSING}
        onSubmitEditing={create}
        placeholder={SUB_BROKER_EMAIL}
        resourceId="subBrokerEmail"
        type="mail"
        value={details.email ?? ''}
      />
      <PrimaryButton isBusy={isBusy} onPress={create} testID="createSubBroker" title={ADD_TO_TEAM} />
    </View>
  );
};

const styles = StyleSheet.create({ step: { rowGap: 16, padding: 16 } });
