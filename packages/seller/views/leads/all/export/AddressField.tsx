/*
 * Lets a seller type in an e-mail address and save it. The text is kept in local state, trimmed at
 * each change, and `isValidEmail` decides from it whether the button can be pressed. A press
 * dispatches `updateEmail`; the field itself doesn’t wait for the outcome.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { isValidEmail } from '@tavreno/common/shared/validation/isValidEmail';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { SellerState } from '../../../shared/state/SellerState';
import { UserSelectors } from '../../../shared/UserSelectors';
import { updateEmail } from './emailLeadsActions';
import { EXPORT } from './EXPORT';

/** For who has told no address yet: mails go there from now on. */
export const AddressField = () => {
  // `save` reads the store itself instead of using a selector, so it sends the token and user type
  // of that moment, and the field doesn’t render again whenever the store changes.
  const { dispatch, getState } = useStore<SellerState>();
  const [emailId, setEmail] = useState('');
  const save = (): void => {
    const state = getState();
    // A missing token or user type goes out as an empty text.
    dispatch(
      updateEmail({
        emailId,
        login_auth_token: UserSelectors.getLoginAuthToken(state) ?? '',
        profile_type: UserSelectors.getUserType(state) ?? '',
      }),
    );
  };
  // Worked out from the text on each render, so it needs no state of its own that could lag
  // behind.
  const isValid = isValidEmail(emailId);
  return (
    <View style={styles.section}>
      <RoleText kind="button">{EXPORT.ADDRESS_TITLE}</RoleText>
      <FormInput
        autoCapitalize="none"
        errorText={EXPORT.ADDRESS_ERROR}
        onChangeText={(text) => setEmail(text.trim())}
        placeholder={EXPORT.ADDRESS}
        resourceId="exportAddress"
        type="mail"
      />
      <ActionButton
        containerStyle={styles.button}
        disabled={!isValid}
        onPress={save}
        testID="saveAddress"
        title={EXPORT.SAVE_ADDRESS}
        titleColor={isValid ? ROLES.light.accent : ROLES.light.quiet}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { rowGap: 12 },
  button: {
    height: 44,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
});
