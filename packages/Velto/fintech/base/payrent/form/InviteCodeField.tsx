/*
 * Lets an invited payer enter, check and remove an invite code. The code, its error and its
 * progress live in the store; only whether the field was opened by hand is local. The store's
 * state picks one of three views: the applied code with a way to remove it, a single link, or the
 * text field. The button and the keyboard's submit key both go through `apply`, which starts the
 * check.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ReferralSelectors } from '../../rewards/referral/ReferralSelectors';
import { ReferralV2Actions } from '../../rewards/referral/ReferralV2Actions';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { onboardingAmountTestIds } from '../onboarding/onboardingTestIds';
import { FENDLOW_FORM_TEST_IDS } from '../shared/FENDLOW_FORM_TEST_IDS';

interface WordButtonProps {
  text: string;
  onPress: () => void;
  testID?: string;
}

/**
 * A pressable word in the accent tone, used for removing, opening and applying alike.
 */
const WordButton = ({ text, onPress, testID }: WordButtonProps) => (
  <PressArea hitSlop={12} onPress={onPress} testID={testID}>
    <RoleText tone="accent">{text}</RoleText>
  </PressArea>
);

/** For who was invited by a friend. It takes a line until somebody has a code. */
export const InviteCodeField = () => {
  const dispatch = useDispatch();
  // Set by the link and not reset here, so emptying the text doesn't fold an opened field back
  // into the link.
  const [isOpen, setOpen] = useState(false);
  const code = useSuiteSelector(ReferralSelectors.getInviteCodeText) ?? '';
  // Despite the selector's name this is a request status, not a boolean, and it is compared with
  // `reqStatus` below.
  const status = useSuiteSelector(ReferralSelectors.getIsInviteCodeApplied);
  const error = useSuiteSelector(ReferralSelectors.getInviteCodeError);
  const isChecked = useSuiteSelector((state) => state.referral.loaders.inviteCode);
  // The button is hidden when there is no code or a check is running, but the submit key still
  // gets here, so both conditions are tested again. The request is given no code, as the typed
  // text already stands in the store.
  const apply = (): void => {
    if (code && !isChecked) dispatch(ReferralV2Actions.validateInviteCodeReq());
  };

  // Tested first, because an applied code is also a non-empty one and would otherwise fall through
  // to the text field.
  if (status === reqStatus.success)
    return (
      <View style={styles.row}>
        <RoleText style={styles.text} tone="success">{`Invite code ${code} is applied`}</RoleText>
        <WordButton
          onPress={() => dispatch(ReferralV2Actions.removeInviteCode())}
          testID={onboardingAmountTestIds.removeCode}
          text={otherServicesStrings.remove}
        />
      </View>
    );
  // A code that is already in the store skips the link and shows the field at once, so it can be
  // seen and applied.
  if (!isOpen && !code)
    return (
      <View style={styles.row}>
        <WordButton onPress={() => setOpen(true)} text={otherServicesStrings.haveAReferralCode} />
      </View>
    );
  // Only a field opened through the link takes the focus; one that shows because of a stored code
  // doesn't raise the keyboard. Spaces are removed while typing, so "AB 12" is kept as "AB12". A
  // running check outranks an earlier error in `status`, so a new attempt shows as pending.
  return (
    <PocTextInputV2
      autoCapitalize="characters"
      autoFocus={isOpen}
      errorText={error}
      extraView={
        code !== '' && !isChecked ? (
          <WordButton
            onPress={apply}
            testID={onboardingAmountTestIds.applyCode}
            text={otherServicesStrings.apply}
          />
        ) : undefined
      }
      onChangeText={(typed) => dispatch(ReferralV2Actions.updateInviteCodeText(typed.replace(/\s/g, '')))}
      onSubmitEditing={apply}
      placeholder={otherServicesStrings.referralCode}
      resourceId={FENDLOW_FORM_TEST_IDS.REFERRAL_INPUT}
      showCrossIcon={false}
      showRetry={false}
      status={isChecked ? 'pending' : status === reqStatus.error ? 'error' : undefined}
      value={code}
    />
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  text: { flex: 1 },
});
