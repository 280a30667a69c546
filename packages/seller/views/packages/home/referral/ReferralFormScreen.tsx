/*
 * Asks for a friend's name and phone number and sends them. The inputs keep their own values,
 * which are read through refs only at a press, while step drives the rest: 'sending' locks the
 * fields and makes the button busy, a failure leads back to 'asking', and 'done' adds the success
 * sheet. Between the press and the sheet stand the check of both fields and the promise that the
 * referOwner action settles.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { OwnerReferralSuccessSheet } from '../../../accounts/owner/OwnerReferralSuccessSheet';
import { ConfigSelectors } from '../../../shared/configReducer';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { REFERRAL_TEXTS } from './REFERRAL_TEXTS';
import { referOwner } from './referOwner';

const { NAME, NAME_ERROR, PHONE, PHONE_ERROR, SEND, TEXT, THANKS, TITLE, WHAT_FOLLOWS } = REFERRAL_TEXTS;

/** An owner recommends the app to a friend. */
export const ReferralFormScreen = () => {
  const dispatch = useSellerDispatch();
  const { successScreen } = useSellerSelector(ConfigSelectors.getOwnerReferralData);
  const nameField = useRef<FieldControl>(null);
  const phoneField = useRef<FieldControl>(null);
  const [step, setStep] = useState<'asking' | 'sending' | 'done'>('asking');

  const send = async (): Promise<void> => {
    // map calls checkValidation on both fields before the results are looked at, where every would
    // stop at the first false. Only false holds the form back; a ref that isn't set yields
    // undefined and doesn't.
    const fields = [nameField.current, phoneField.current];
    // All of them are marked, not only the first.
    if (fields.map((field) => field?.checkValidation()).includes(false)) return;
    // The order of the array decides which value is the name. Spaces around a value are cut off,
    // so ' Ravi ' is sent as 'Ravi'.
    const [name = '', phone = ''] = fields.map((field) => field?.value.trim());
    // Set before the wait, so that the fields can't be edited while their values are on the way.
    setStep('sending');
    try {
      await createPromiseDispatch(referOwner, dispatch, { name, phone });
      setStep('done');
    } catch {
      // The message about the failure comes from the epic. The inputs stay mounted, so what was
      // typed is still there for the next try.
      setStep('asking');
    }
  };

  // In the success sheet the config's fields are spread last and win over the fixed ones: with
  // only a title in successScreen, that title shows above WHAT_FOLLOWS.
  return (
    <Screen contentStyle={styles.page} testID="referralForm" title={TITLE}>
      <RoleText tone="quiet">{TEXT}</RoleText>
      <View style={styles.fields}>
        <FormInput
          ref={nameField}
          editable={step === 'asking'}
          errorText={NAME_ERROR}
          placeholder={NAME}
          resourceId="friendName"
          type="name"
        />
        <FormInput
          ref={phoneField}
          disableCountryCodeSelection
          editable={step === 'asking'}
          errorText={PHONE_ERROR}
          maxlength={10}
          placeholder={PHONE}
          resourceId="friendPhone"
          restrictInfiniteNumber
          type="tel"
        />
      </View>
      <PrimaryButton
        isBusy={step === 'sending'}
        onPress={() => void send()}
        testID="sendReferral"
        title={SEND}
      />
      {step === 'done' && (
        <OwnerReferralSuccessSheet
          successScreen={{ title: THANKS, subTitle: WHAT_FOLLOWS, ...fieldsOf(successScreen) }}
        />
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({ page: { rowGap: 20, padding: 16 }, fields: { rowGap: 16 } });
