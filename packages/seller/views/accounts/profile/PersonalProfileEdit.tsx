/*
 * Edits what a seller shows of themselves, as a draft beside the stored profile. Text goes into
 * form, the phone into useNewNumber, and a new picture into its own state; changesOf compares them
 * with the store and decides whether Save is enabled. Save then passes the fields' checks, the
 * number's check and the attempt, in this order, before anything is sent. Firms have experience
 * and a description where others have cities. Callbacks in the edit end the attempt and open the
 * outcome sheet.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { editProfileInfo, notifyImageUpload } from '@tavreno/common/domain/accounts/accountActions';
import { Analytics } from '@tavreno/common/domain/accounts/accountEvents';
import { useAttempt } from '@tavreno/common/domain/accounts/useAttempt';
import { whenIdle } from '@tavreno/common/platform/whenIdle';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { hasFirm } from '../login/completeProfile';
import { CityChips } from './CityChips';
import { DescriptionField } from './DescriptionField';
import { NumberField } from './NumberField';
import {
  changesOf,
  getPersonalProfile,
  isDescriptionValid,
  isNameLongEnough,
  personalChanges,
  profileTypeOf,
  shapeExperience,
  type PersonalProfile,
} from './personalProfile';
import { PictureField } from './PictureField';
import { PROFILE_EDIT_TEXTS } from './PROFILE_EDIT_TEXTS';
import { ProfileOutcome } from './ProfileOutcome';
import { pictureNotice, type NewPicture } from './profilePictures';
import type { ProfileRoutes } from './profileRoutes';
import { useNewNumber } from './useNewNumber';

interface PersonalProfileEditProps {
  route: { params?: ProfileRoutes['PersonalProfileEdit'] };
}

const { NAME_LENGTH_ERROR, TYPE_BUILDER } = SELLER_CONSTANTS;
const { EVENT_ACTION: EA, EVENT_CATEGORY: EC, EVENT_LABEL: EL } = Analytics;
const TEXTS = PROFILE_EDIT_TEXTS;

/**
 * A field that is not mounted counts as right: the experience field, for one, is missing for
 * anybody who is not a firm. A wrong field shows its error as a side effect, so calling this is
 * not a mere question.
 */
const isRight = (field: FieldControl | null): boolean => {
  if (!field || field.isValid) return true;
  field.showError();
  return false;
};

/** What buyers and tenants see of a seller. */
export const PersonalProfileEdit = ({ route: { params = {} } }: PersonalProfileEditProps) => {
  const dispatch = useSellerDispatch();
  const stored = useSellerSelector(getPersonalProfile);
  const storedPicture = useSellerSelector(UserSelectors.getUserImageUrl) ?? '';
  const userType = useSellerSelector(UserSelectors.getUserType);
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const profileType = useSellerSelector(profileTypeOf);
  const loginAuthToken = useSellerSelector(UserSelectors.getLoginAuthToken);
  const isFirm = hasFirm(userType);

  // Frozen at the first render. The inputs begin with these values, while stored follows the store
  // and is what the draft is compared with.
  const [first] = useState(stored);
  // Leaves out the phone because useNewNumber owns it. Typed puts the two together again, so the
  // number has one source.
  const [form, setForm] = useState<Omit<PersonalProfile, 'phone'>>(first);
  const number = useNewNumber(stored.phone, profileType);
  const [picture, setPicture] = useState<NewPicture>();
  const [isPictureOnItsWay, setPictureOnItsWay] = useState(false);
  // Tells the outcome sheet which of its two messages to show. It is set when the number is
  // refused and cleared by the next save that is stored.
  const [isNumberTaken, setNumberTaken] = useState(false);
  const [isChecked, setChecked] = useState(false);
  const [isBusy, begin] = useAttempt();
  const outcome = useSheet();
  const nameField = useRef<FieldControl>(null);
  const emailField = useRef<FieldControl>(null);
  const phoneField = useRef<FieldControl>(null);
  const experienceField = useRef<FieldControl>(null);

  const typed = { ...form, phone: number.phone };
  // An unchanged description passes even if it breaks the rule, so an old text does not block the
  // saving of other fields.
  const isDescriptionRight = form.description === stored.description || isDescriptionValid(form.description);
  const changes = changesOf(typed, stored);
  // Merges into the last state and not into the form of this render, so two changes in a row do
  // not undo each other.
  const take = (change: Partial<PersonalProfile>): void => setForm((last) => ({ ...last, ...change }));

  // The draft takes the shaped text, never the raw one. If the input was wrong, the shaped text is
  // also written back into the field, which keeps its own text and would otherwise show something
  // that is not saved.
  const takeExperience = (text: string): void => {
    const { experience, isWrong } = shapeExperience(text);
    take({ experience });
    if (!isWrong) return;
    experienceField.current?.setValue(experience);
    experienceField.current?.showError(TEXTS.EXPERIENCE_ERROR);
  };

  /** What stands against saving. The first field that is wrong comes in sight. */
  const faultOfForm = (): string | undefined => {
    // Lets the description show its error even if it was never left.
    setChecked(true);
    // The filter runs through all four fields without stopping, so all wrong ones show their
    // errors at once. The order is that on the screen, which makes the first entry the topmost.
    const wrong = [nameField, emailField, phoneField, experienceField].filter(
      ({ current }) => !isRight(current),
    );
    // A second check on the name, whose least length depends on whether it is an owner's. The name
    // goes to the front of the list, as it is the topmost field, and may then stand there twice,
    // which does no harm since only the first entry is focused.
    if (!isNameLongEnough(form.name, isOwner)) {
      nameField.current?.showError(NAME_LENGTH_ERROR);
      wrong.unshift(nameField);
    }
    wrong[0]?.current?.focus();
    if (wrong.length > 0 || (isFirm && !isDescriptionRight)) return TEXTS.ERROR_MESSAGE_INVALID_DETAILS;
    // Firms do not see the cities here, so they are not held up by a missing one. Others need at
    // least one.
    return isFirm || form.cities.length > 0 ? undefined : TEXTS.CITIES_ERROR;
  };

  const trackChanges = (): void =>
    trackEvent(EC.EDIT_PROFILE, EA.PROFILE_EDIT_COMPLETED, {
      ...EL.personalActionLabel,
      fields_updated: changes.join(', '),
      ...(picture && { image_action: storedPicture ? 'change_photo' : 'add_photo' }),
    });

  const save = (): void => {
    const fault = faultOfForm();
    if (fault) return void dispatch(showNewToast(fault));
    // Comes after the form's own check, so a badly formed number is reported as such before
    // anybody is asked to verify it.
    if (!number.isKnown) {
      number.markUnverified();
      return void dispatch(showNewToast(TEXTS.VERIFY_TOAST_TEXT));
    }
    // The attempt begins after all checks. Begun earlier, it would need ending on each early
    // return.
    const end = begin();
    if (!end) return;
    // Stands behind the attempt, so a press that was not granted one is not tracked.
    trackChanges();
    const { phone_params } = number;
    const userdata = personalChanges(typed, stored, { isOwner, isFirm, profileType, phone_params });
    const edit = {
      userdata,
      loginAuthToken,
      // Dropping the picture leaves Save to the comparison with the store: once no field differs,
      // it is disabled again.
      onStored: () =>
        end(() => {
          setPicture(undefined);
          setNumberTaken(false);
          outcome.open();
        }),
      onFailed: () => end(() => {}),
    };
    // The caller's onSuccess is passed on only for an owner whose email is among the changes.
    const hearsOfEmail = isOwner && changes.includes('email');
    // Stays undefined without a new picture, and that picks the plain edit below.
    const imagePayloadObject = picture && pictureNotice('person', picture, storedPicture);
    // The payload is built before the wait, so it holds what was on the screen when Save was
    // pressed.
    whenIdle(() =>
      dispatch(
        imagePayloadObject
          ? notifyImageUpload({ imagePayloadObject, editProfilePayloadObject: edit })
          : editProfileInfo({
              ...edit,
              onEmailUpdate: hearsOfEmail ? params.onSuccess : undefined,
              // Opens the same sheet as a success does. The flag makes it tell of the taken
              // number, and markTaken puts the fault at the field.
              onEditNumberError: () => {
                number.markTaken();
                setNumberTaken(true);
                outcome.open();
              },
            }),
      ),
    );
  };

  // Runs when somebody begins to choose a picture. The stored picture decides between changing and
  // adding, as it does in trackChanges.
  const trackPicture = (): void =>
    trackEvent(EC.EDIT_PROFILE, EA.PROFILE_EDIT_STARTED, {
      ...EL.personalActionLabel,
      cta: storedPicture ? 'change_photo' : 'add_photo',
    });

  // Save needs a changed field or a new picture, and waits while a picture is on its way. The
  // description and the cities show the draft itself, unlike the inputs that begin with first. The
  // phone field takes the focus if the screen was opened for a change of password.
  return (
    <Screen
      contentStyle={styles.content}
      footer={
        <View style={styles.footer}>
          <PrimaryButton
            disabled={(changes.length === 0 && !picture) || isPictureOnItsWay}
            isBusy={isBusy}
            onPress={save}
            testID="saveProfile"
            title="Save"
          />
          <RoleText kind="note" style={styles.privacy} tone="quiet">
            {TEXTS.PRIVACY}
          </RoleText>
        </View>
      }
      testID="personalProfileEdit"
      title="Edit profile"
    >
      <PictureField
        isFixed={userType === TYPE_BUILDER}
        onBegin={trackPicture}
        onBusy={setPictureOnItsWay}
        onChange={setPicture}
        picture={picture}
        stored={storedPicture}
      />
      <FormInput
        ref={nameField}
        autoCapitalize="none"
        editable={!isBusy}
        errorText={TEXTS.NAME_ERROR}
        onChangeText={(name) => take({ name })}
        placeholder={TEXTS.NAME_PLACEHOLDER}
        resourceId="profileName"
        showCrossIcon={false}
        type="name"
        value={first.name}
      />
      <FormInput
        ref={emailField}
        autoCapitalize="none"
        editable={!isBusy}
        errorText={TEXTS.EMAIL_ERROR}
        onChangeText={(email) => take({ email })}
        placeholder={TEXTS.EMAIL_PLACEHOLDER}
        resourceId="profileEmail"
        showCrossIcon={false}
        type="mail"
        value={first.email}
      />
      <NumberField
        autoFocus={params.source === LOGIN_CONSTANTS.CHANGE_PASSWORD}
        field={phoneField}
        isBusy={isBusy}
        number={number}
        stored={first.phone}
      />
      {isFirm ? (
        <>
          <FormInput
            ref={experienceField}
            autoCapitalize="none"
            editable={!isBusy}
            errorText={TEXTS.EXPERIENCE_ERROR}
            maxlength={3}
            onChangeText={takeExperience}
            placeholder={TEXTS.EXPERIENCE_IN_YEARS}
            resourceId="profileExperience"
            showCrossIcon={false}
            type="number"
            value={first.experience}
          />
          <DescriptionField
            isBusy={isBusy}
            isChecked={isChecked}
            isRight={isDescriptionRight}
            onChange={(description) => take({ description })}
            value={form.description}
          />
        </>
      ) : (
        <CityChips
          cities={form.cities}
          isDisabled={isBusy}
          onChange={(change) => setForm((last) => ({ ...last, cities: change(last.cities) }))}
        />
      )}
      <ProfileOutcome isNumberTaken={isNumberTaken} sheet={outcome} />
    </Screen>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 20, paddingHorizontal: 16 },
  footer: { rowGap: 8, padding: 16 },
  privacy: { textAlign: 'center' },
});
