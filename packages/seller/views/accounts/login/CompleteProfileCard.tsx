/*
 * Asks a new seller for the details their account lacks and hands them to the login to be sent.
 * The name is always asked; email and password depend on the account, and the firm's fields on the
 * role. Everything typed is kept in one object, while refs reach into the fields to make them
 * check themselves. Submitting compares the passwords first, then runs the checks of the fields
 * shown, and sends only if all of them pass.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FlipLogin } from '@tavreno/common/domain/accounts/gateway/useFlipLogin';
import { CardLink, VerifyCard } from '@tavreno/common/domain/accounts/gateway/VerifyCard';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { LoginInputBox } from '@tavreno/common/ui/fields/login/LoginInputBox';
import { ToggleSwitch } from '@tavreno/common/ui/choices/ToggleSwitch';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { NewPasswordFields } from '../password/NewPasswordFields';
import { isPasswordRight, NO_PASSWORD } from '../password/passwordRules';
import { hasFirm, profileEditOf, type ToldProfile } from './completeProfile';
import { DateInputBox, type DateInputHandle } from './DateInputBox';

interface CompleteProfileCardProps {
  login: Pick<FlipLogin, 'isBusy' | 'details' | 'sendDetails'>;
  navigateToTnC: () => void;
}

const { NAME_LENGTH_ERROR, OWNER, PASSWORD_MISMATCH, TYPE_BUILDER } = SELLER_CONSTANTS;
/**
 * Holds for owners only, and counts letters after trimming.
 */
const SHORTEST_NAME = 3;
const INTERESTED = 'I’m interested in paid packages';

/** Asks a newcomer who they are. What it takes depends on their role. */
export const CompleteProfileCard = ({ login, navigateToTnC }: CompleteProfileCardProps) => {
  const { isBusy, details, sendDetails } = login;
  const dispatch = useSellerDispatch();
  const data = useSellerSelector(UserSelectors.getUserData);
  const userType = useSellerSelector(UserSelectors.getUserType);
  // Details from Truecaller, used to fill in name and email where the account has none.
  const known = useSellerSelector(({ truecaller }) => truecaller.truecallerDetails);
  // The account may get both before this card goes.
  const [needsEmail] = useState(!textOf(data.email));
  // Only an explicit true asks for a new password; a missing flag doesn't.
  const [needsPassword] = useState(data.is_password_random === true);
  // Later entries win: the account's data goes before Truecaller's, and details kept by the login
  // replace both. A builder starts with an empty name because that field asks for the project's
  // name, not the person's. The object counts on the first render only, so later store changes
  // don't overwrite what was typed.
  const [told, setTold] = useState<ToldProfile>({
    name: userType === TYPE_BUILDER ? '' : textOf(data.name) || known.name,
    email: textOf(data.email) || known.email,
    firmName: '',
    isInterestedInPackages: false,
    passwords: NO_PASSWORD,
    // Whoever comes back from the code for their address finds all as it was.
    ...(details.name !== '' && details),
  });
  // Turns true on the first submit whose passwords match or aren't needed, and stays so; the
  // password fields receive it.
  const [isChecked, setChecked] = useState(false);
  // A ref stays null while its field isn't rendered. That is why submit skips the checks of hidden
  // fields, which would otherwise count as failed.
  const fields = {
    name: useRef<FieldControl>(null),
    firmName: useRef<FieldControl>(null),
    email: useRef<FieldControl>(null),
    since: useRef<DateInputHandle>(null),
  };
  // Builds on the latest state rather than on the rendered one, so two changes in quick succession
  // don't undo each other.
  const tell = (more: Partial<ToldProfile>): void => setTold((before) => ({ ...before, ...more }));
  const ofFirm = hasFirm(userType);

  // The field's own check is enough for other roles. An owner also needs three letters: "Al "
  // trims to two and is refused, "Raj" passes. For an owner the length message is shown even when
  // the field's own check was what failed.
  const checkName = (): boolean => {
    // Runs before the role is looked at, so the field can show its own error for everybody. A
    // missing field counts as wrong.
    const isRight = fields.name.current?.checkValidation() ?? false;
    if (userType !== OWNER || (isRight && told.name.trim().length >= SHORTEST_NAME)) return isRight;
    fields.name.current?.showError(NAME_LENGTH_ERROR);
    return false;
  };

  const submit = (): void => {
    const { password, confirmation } = told.passwords;
    // Two differing passwords end the attempt with a toast, before any field is checked.
    if (needsPassword && password !== confirmation) {
      dispatch(showNewToast(PASSWORD_MISMATCH));
      return;
    }
    // Set before the checks, so it holds even when one of them fails and nothing is sent.
    setChecked(true);
    // Each of them shows what is wrong.
    const checks = [
      checkName(),
      !ofFirm || (fields.firmName.current?.checkValidation() ?? false),
      !ofFirm || (fields.since.current?.checkValidation() ?? false),
      !needsEmail || (fields.email.current?.checkValidation() ?? false),
      !needsPassword || isPasswordRight(told.passwords),
    ];
    // The array has run every check by now. Joined with && they would stop at the first failure,
    // and the seller would find the errors one at a time.
    if (checks.includes(false)) return;
    // Spaces at the ends are dropped from the three texts but not from the passwords, where they
    // may be meant.
    const trimmed = {
      ...told,
      name: told.name.trim(),
      firmName: told.firmName.trim(),
      email: told.email.trim(),
    };
    // The first argument carries an email only if it was asked for here, otherwise an empty text.
    // The profile edit is built from the trimmed details, the role and whether a password is
    // needed.
    sendDetails(
      { ...trimmed, email: needsEmail ? trimmed.email : '' },
      profileEditOf(userType, trimmed, needsPassword),
    );
  };

  // Fields are locked while busy, so what is on screen stays what was sent. Submitting from the
  // password fields takes the same path as the button.
  return (
    <VerifyCard
      buttonTitle="Continue"
      isBusy={isBusy}
      onSubmit={submit}
      options={<CardLink onPress={navigateToTnC} testID="loginTerms" title="Terms and conditions" />}
      testID="completeProfile"
      text="Buyers and tenants see who they deal with."
      title="About you"
    >
      <View style={styles.fields}>
        <LoginInputBox
          ref={fields.name}
          editable={!isBusy}
          errorText="Enter a valid name"
          onChangeText={(name) => tell({ name })}
          placeholder={userType === TYPE_BUILDER ? 'Enter Your Project’s Name' : 'Enter Your Name'}
          resourceId="profileName"
          type="name"
          value={told.name}
        />
        {needsEmail && (
          <LoginInputBox
            ref={fields.email}
            editable={!isBusy}
            errorText="Enter a valid email id"
            onChangeText={(email) => tell({ email })}
            placeholder="Enter Your Email"
            resourceId="profileEmail"
            type="mail"
            value={told.email}
          />
        )}
        {ofFirm && (
          <>
            <LoginInputBox
              ref={fields.firmName}
              editable={!isBusy}
              errorText="Enter a valid name"
              onChangeText={(firmName) => tell({ firmName })}
              placeholder="Enter Your Firm Name"
              resourceId="profileFirm"
              type="name"
              value={told.firmName}
            />
            <DateInputBox
              ref={fields.since}
              editable={!isBusy}
              errorText="Enter a valid date"
              label="In Business Since"
              onChange={(inBusinessSince) => tell({ inBusinessSince })}
              testID="profileSince"
              value={told.inBusinessSince}
            />
            <View style={styles.interest}>
              <RoleText style={styles.interestText}>{INTERESTED}</RoleText>
              <ToggleSwitch
                label={INTERESTED}
                onPress={(isInterestedInPackages) => tell({ isInterestedInPackages })}
                switchOn={told.isInterestedInPackages}
                testID="profileInterest"
              />
            </View>
          </>
        )}
        {needsPassword && (
          <NewPasswordFields
            isBusy={isBusy}
            isChecked={isChecked}
            onChange={(passwords) => tell({ passwords })}
            onSubmit={submit}
            value={told.passwords}
          />
        )}
      </View>
    </VerifyCard>
  );
};

/**
 * The label may shrink, so a long text wraps and leaves the switch its room.
 */
const styles = StyleSheet.create({
  fields: { rowGap: 12, marginBottom: 4 },
  interest: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 12 },
  interestText: { flexShrink: 1 },
});
