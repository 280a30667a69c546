/*
 * Lets the name and e-mail address on a policy be changed and saved. The screen finds the policy
 * by the order id of its route and mounts the form only when there is one, so the form can fill
 * its fields from the order on its first render. Saving checks the fields, sends the whole order
 * with the new details, and then either leaves the screen, says that the change was refused, or
 * just frees the form after an error.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { RouteProp } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { InsuranceActions } from '../InsuranceActions';
import { InsuranceSelectors } from '../InsuranceSelectors';
import type { Policy } from '../insuranceTypes';
import { insuredPerson } from './insuredPerson';

/** Who is insured, as the certificate will say it. */
const PersonalDetailsForm = ({ policy: { order } }: { policy: Policy }) => {
  const navigation = useSuiteNavigation();
  const dispatch = useStore().dispatch as unknown as Dispatch;
  // Read from the order on every render, whereas the two fields take it only as their starting
  // value. Should the order change while the form is open, what was typed stays.
  const stored = insuredPerson(order);
  const [name, setName] = useState(stored.name);
  const [email, setEmail] = useState(stored.email);
  const [isSaving, setSaving] = useState(false);
  const [isRefused, setRefused] = useState(false);
  // The refs serve two ends: `save` runs the fields' own checks through them, and submitting the
  // name moves the focus on to the e-mail field.
  const nameField = useRef<FieldControl>(null);
  const emailField = useRef<FieldControl>(null);
  // Spaces around the typed text don't count, so adding one after an unchanged name leaves the
  // button disabled.
  const isEdited = name.trim() !== stored.name || email.trim() !== stored.email;

  const save = (): void => {
    // Older policies know no address, and stand without one.
    const fields = [nameField, ...(email.trim() || stored.email ? [emailField] : [])];
    // All the checks run before the results are judged. Calling `every` directly on the fields
    // would stop at the first wrong one, and the second would not be checked. A field that isn't
    // mounted counts as wrong.
    const areRight = fields.map((field) => field.current?.checkValidation()).every(Boolean);
    if (!areRight || isSaving) return;
    // Set before the request goes out, since the keyboard can submit as well as the button. A
    // second call during saving then stops at the check above, and the fields can't be edited
    // meanwhile.
    setSaving(true);
    const fullName = name.trim();
    // The rest of the order is sent along unchanged. The name goes into both `userName` and
    // `userDto`, and the two have to stay the same. An answer that arrives can still be a refusal,
    // which is why its value is looked at and not just its arrival.
    createPromiseDispatch(InsuranceActions.saveInsuranceUpdatedOrder, dispatch, {
      ...order,
      userName: fullName,
      userDto: { ...order.userDto, fullName, email: email.trim() },
    }).then(
      (isTaken) => {
        setSaving(false);
        setRefused(!isTaken);
        // Who has moved to another screen during the request must not be sent back from there, so
        // only a form that is still in front leaves.
        if (isTaken && navigation.isFocused()) navigation.goBack();
      },
      // A toast has said what went wrong, and what was typed is still there.
      () => setSaving(false),
    );
  };

  return (
    <Screen
      contentStyle={styles.form}
      dark
      footer={
        <PrimaryButton
          disabled={!isEdited}
          isBusy={isSaving}
          onPress={save}
          style={styles.save}
          testID="insuredSave"
          title="Save"
        />
      }
      testID="editPersonalDetails"
      title={otherServicesStrings.personalDetails}
    >
      <RoleText tone="quiet">So the certificate names who is insured.</RoleText>
      <PocTextInputV2
        ref={nameField}
        autoCapitalize="words"
        editable={!isSaving}
        errorText="Enter a valid name"
        onChangeText={setName}
        onSubmitEditing={() => emailField.current?.focus()}
        placeholder="Full name"
        resourceId="insuredName"
        type="name"
        value={name}
      />
      <PocTextInputV2
        ref={emailField}
        autoCapitalize="none"
        editable={!isSaving}
        errorText="Enter a valid email id"
        onChangeText={setEmail}
        onSubmitEditing={save}
        placeholder="E-mail"
        resourceId="insuredEmail"
        type="mail"
        value={email}
      />
      {isRefused && (
        <RoleText accessibilityLiveRegion="polite" tone="danger">
          Your change wasn’t taken. Please check it and try again.
        </RoleText>
      )}
    </Screen>
  );
};

interface EditPersonalDetailsProps {
  route: RouteProp<SuiteRoutes, 'EDIT_PERSONAL_DETAILS'>;
}

export const EditPersonalDetailsScreen = ({ route }: EditPersonalDetailsProps) => {
  // The policy can be missing from the state, for instance when it no longer holds this order. A
  // notice then stands in place of the form.
  const policy = useSuiteSelector(InsuranceSelectors.getPolicy(route.params.orderId));
  if (policy) return <PersonalDetailsForm policy={policy} />;
  return (
    <Screen contentStyle={styles.gone} dark title={otherServicesStrings.personalDetails}>
      <Notice text="Open it again from your policies." title="This policy isn’t here any more" />
    </Screen>
  );
};

const styles = StyleSheet.create({
  form: { gap: 20, paddingHorizontal: 24, paddingTop: 8 },
  save: { marginHorizontal: 24, marginVertical: 12 },
  gone: { justifyContent: 'center' },
});
