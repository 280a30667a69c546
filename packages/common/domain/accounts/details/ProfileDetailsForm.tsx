/*
 * Shows a person's name, number and address, checks what is typed and hands the changes to
 * `useProfileSaving`. What is typed is compared with what the user record holds, and that decides
 * what is sent and whether Save works. The form closes through `finish`, either when saving
 * reports success, when nothing has to be sent, or when a detail it was opened to mend turns out
 * verified in a new `user`. Errors reach the fields through their refs, not through props.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { UserRecord } from '../../../frame/state/common/userActions';
import { LOGIN_CONSTANTS } from '../../../shared/constants/LOGIN_CONSTANTS';
import { textOf } from '../../../shared/utilities/answerFields';
import { ActionButton } from '../../../ui/buttons/ActionButton';
import { PressArea } from '../../../ui/buttons/PressArea';
import type { FieldControl } from '../../../ui/fields/core/FieldControl';
import { FormInput } from '../../../ui/fields/FormInput';
import { COMMON_ICONS } from '../../../ui/images/COMMON_ICONS';
import { KitImage } from '../../../ui/images/KitImage';
import { Screen } from '../../../ui/screens/Screen';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { TEXT_STYLES } from '../../../ui/theme/roles';
import type { WithUser } from '../LoginOptions';
import { PersonPicture } from '../PersonPicture';
import { PROFILE_ERRORS, type ProfileDetailsParams, type ProfileErrors } from './profileDetailsParams';
import { useProfileSaving } from './useProfileSaving';

interface ProfileDetailsFormProps extends Omit<ProfileDetailsParams, 'errors' | 'onGone'> {
  user: UserRecord;
  /**
   * Messages to show on opening. One that isn't empty also makes the form close by itself once a
   * number or address is verified.
   */
  customErrors?: ProfileErrors;
  /** The address of the person's picture. */
  picture?: string;
  goBack: () => void;
  /** Under the fields: a way to the password, say. */
  children?: ReactNode;
}

/**
 * Holds no state: the form works out `isVerified`, so the tick gives way to the link as soon as a
 * different value is typed.
 */
const Verification = ({ isVerified, onPress }: { isVerified: boolean; onPress: () => void }) =>
  isVerified ? (
    <KitImage accessibilityLabel="Verified" source={COMMON_ICONS.verifiedGreenTick} style={styles.tick} />
  ) : (
    <PressArea hitSlop={12} onPress={onPress} style={styles.verify}>
      <RoleText tone="accent"> Verify Now </RoleText>
    </PressArea>
  );

/**
 * An emptied field is no change: with 'Ann' stored, '' and 'Ann' give false and 'Anna' gives true.
 * So clearing a field never sends an empty value.
 */
const isNew = (typed: string, stored: string): boolean => typed !== '' && typed !== stored;

/** In which a person changes their name, number and address, each verified where it has to be. */
export const ProfileDetailsForm = ({
  user,
  customErrors = {},
  isTpFlow = false,
  picture = textOf(user.profile_picture_url),
  goBack,
  postUpdateCallback,
  postNumberUpdateCallback,
  children,
}: ProfileDetailsFormProps) => {
  // Worked out anew on each render, so it follows the user record.
  const stored = {
    name: textOf(user.name),
    phone: textOf(user.phone_number),
    email: textOf(user.email),
  };
  // Starts from the first record and then changes only by typing. Once a saved value comes back in
  // `user`, the two are equal again and the field no longer counts as edited.
  const [typed, setTyped] = useState(stored);
  const nameField = useRef<FieldControl>(null);
  const phoneField = useRef<FieldControl>(null);
  const emailField = useRef<FieldControl>(null);
  const isMending = Object.values(customErrors).some(Boolean);

  const { getState } = useStore<WithUser>();
  // `finish` can be reached by saving and by a new user record, even for the same change. The ref
  // lets only the first call through, and works at once, without waiting for a render.
  const isOver = useRef(false);
  const finish = (): void => {
    if (isOver.current) return;
    isOver.current = true;
    // Taken from the store at this moment, as `user` is only as fresh as the last render.
    const { data } = getState().common.user;
    goBack();
    // What was typed is laid over the stored data, and an empty field leaves the stored value
    // alone: a stored 'Ann' stays when the name was cleared.
    postUpdateCallback?.({
      data: {
        ...data,
        ...(typed.name && { name: typed.name }),
        ...(typed.email && { email: typed.email }),
        ...(typed.phone && { phone_number: typed.phone }),
      },
    });
    // Gets the stored data as it is, without the typed values laid over it.
    postNumberUpdateCallback?.(data);
  };

  const saving = useProfileSaving({
    profileType: textOf(user.profile_type) || LOGIN_CONSTANTS.TYPE_USER,
    // This error comes from the answer to a request, so the field's own check can't find it.
    onNumberTaken: () => phoneField.current?.showError('This number belongs to another profile'),
    onSaved: finish,
  });

  const showFirstErrors = useEffectEvent(() => {
    // The order counts where two messages share a field: the one on verification is shown last.
    const fields = [
      [PROFILE_ERRORS.NAME, nameField],
      [PROFILE_ERRORS.EMAIL, emailField],
      [PROFILE_ERRORS.EMAIL_VERIFICATION, emailField],
      [PROFILE_ERRORS.PHONE, phoneField],
      [PROFILE_ERRORS.PHONE_VERIFICATION, phoneField],
    ] as const;
    for (const [key, field] of fields) if (customErrors[key]) field.current?.showError(customErrors[key]);
  });
  // Runs once after the first render, when the fields have set their refs. Errors that change
  // later aren't shown by it.
  useEffect(() => showFirstErrors(), []);

  // The record last seen, against which `notice` finds out what has just changed. On the first run
  // both are the same, so nothing counts as newly verified.
  const known = useRef(user);
  const notice = useEffectEvent((now: UserRecord) => {
    const before = known.current;
    known.current = now;
    const isPhoneNew = now.phone_number !== before.phone_number;
    // A verified number replaced by another verified number counts as done, though the flag was
    // true all along. A mere change of name doesn't.
    const isPhoneDone = Boolean(now.phone_verified) && (isPhoneNew || !before.phone_verified);
    const isEmailDone = Boolean(now.email_verified) && !before.email_verified;
    if (isPhoneDone) phoneField.current?.hideError();
    if (isEmailDone) emailField.current?.hideError();
    // One of the two is enough to close the form, and only when it was opened with an error.
    if (isMending && (isPhoneDone || isEmailDone)) finish();
  });
  useEffect(() => notice(user), [user]);

  const isNameNew = isNew(typed.name, stored.name);
  const isEmailNew = isNew(typed.email, stored.email);
  const isPhoneNew = isNew(typed.phone, stored.phone);

  const save = (): void => {
    // An address that is left out is no mistake where nobody asks for one, or none was there.
    const mayLackEmail = isTpFlow || (stored.email === '' && !customErrors[PROFILE_ERRORS.EMAIL]);
    // An empty address is left out of the check only where it may be missing. As soon as something
    // is typed, it has to be valid.
    const fields = [nameField, phoneField, emailField].filter(
      (field) => !(field === emailField && typed.email === '' && mayLackEmail),
    );
    // `map` checks all the fields before `every` looks at the results. Calling the check inside
    // `every` would stop at the first mistake and leave the later fields unchecked.
    const areRight = fields.map((field) => field.current?.checkValidation()).every(Boolean);
    if (!areRight) return;
    // With `isTpFlow` a new address alone isn't sent. It goes along only when the name is new as
    // well.
    const isSent = isNameNew || (isEmailNew && !isTpFlow);
    // So with `isTpFlow` and only an address typed, the form closes at once, and
    // `postUpdateCallback` still gets that address.
    if (!isSent && !isPhoneNew) return finish();
    // Only what has changed is in the object, since spreading `false` adds nothing.
    saving.save({
      ...(isSent && isNameNew && { name: typed.name }),
      ...(isSent && isEmailNew && { email: typed.email }),
      ...(isPhoneNew && { phone: typed.phone }),
    });
  };

  const verifyEmail = (): void => {
    // The typed address is used, whether or not it has been saved.
    if (emailField.current?.checkValidation()) saving.verifyEmail(typed.email);
  };
  const verifyPhone = (): void => {
    // Also serves a stored number that isn't verified yet, so it doesn't ask whether the number is
    // new.
    if (phoneField.current?.checkValidation()) saving.changeNumber(typed.phone);
  };

  // Drives both the colour and the state of the Save button, so an unchanged form can't be saved
  // by pressing it.
  const isEdited = isNameNew || isEmailNew || isPhoneNew;
  return (
    <Screen
      footer={
        <View style={styles.footer}>
          <ActionButton
            activityIndicatorColor={COLORS.white}
            backgroundColor={isEdited ? COLORS.darkGreen : COLORS.grey}
            containerStyle={styles.save}
            disabled={!isEdited || saving.isBusy}
            isLoader={saving.isBusy}
            onPress={save}
            testID="saveDetails"
            title="Save"
            titleStyle={TEXT_STYLES.button}
          />
          <RoleText kind="note" style={styles.policy} tone="quiet">
            A new number gets a code, a new address a link. You log in with your number.
          </RoleText>
        </View>
      }
      onBack={goBack}
      style={styles.page}
      testID="profileDetails"
      title="Your details"
    >
      <View style={styles.band} />
      <View style={styles.picture}>
        <PersonPicture size={96} source={picture} />
      </View>
      <View style={styles.fields}>
        <FormInput
          ref={nameField}
          autoCapitalize="sentences"
          blurOnSubmit={false}
          editable={!saving.isBusy}
          errorText="Enter a valid name"
          onChangeText={(name) => setTyped((last) => ({ ...last, name }))}
          onSubmitEditing={() => phoneField.current?.focus()}
          placeholder="Name"
          resourceId="detailsName"
          returnKeyType="next"
          type="name"
          value={stored.name}
        />
        <FormInput
          ref={phoneField}
          autoCapitalize="none"
          disableCountryCodeSelection
          editable={!saving.isBusy}
          errorText="Enter a valid phone no."
          extraView={
            <Verification isVerified={Boolean(user.phone_verified) && !isPhoneNew} onPress={verifyPhone} />
          }
          onChangeText={(phone) => setTyped((last) => ({ ...last, phone }))}
          onSubmitEditing={() => emailField.current?.focus()}
          placeholder="Phone"
          resourceId="detailsPhone"
          restrictInfiniteNumber
          type="tel"
          value={stored.phone}
        />
        <FormInput
          ref={emailField}
          autoCapitalize="none"
          editable={!saving.isBusy}
          errorText="Enter a valid email id"
          extraView={
            !isTpFlow && (
              <Verification
                isVerified={Boolean(user.email_verified && stored.email) && !isEmailNew}
                onPress={verifyEmail}
              />
            )
          }
          onChangeText={(email) => setTyped((last) => ({ ...last, email }))}
          placeholder={isTpFlow ? 'Email (Not Mandatory)' : 'Email'}
          resourceId="detailsEmail"
          type="mail"
          value={stored.email}
        />
        {children}
      </View>
    </Screen>
  );
};

/**
 * The numbers of the band and the picture belong together. Of 300 points, 220 lie above the
 * content, so 80 show. The picture starts at 80 + 60 - 110 = 30, and at a size of 96 covers the
 * last 50 points of the band. Changing one margin moves this overlap.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.white },
  band: { height: 300, marginTop: -220, marginBottom: 60, backgroundColor: COLORS.purple },
  picture: { alignSelf: 'center', marginTop: -110 },
  fields: { rowGap: 20, marginTop: 12, marginHorizontal: 16 },
  tick: { width: 20, height: 20 },
  verify: { height: 20 },
  footer: { padding: 16, rowGap: 8, backgroundColor: COLORS.white },
  save: { height: 48, borderRadius: 8 },
  policy: { textAlign: 'center' },
});
