/*
 * Edits a firm's name, logo and cities as a draft beside the stored profile. Save compares the
 * two, refuses an empty name or city list, and sends one edit, with the new logo's notice if there
 * is one. The attempt from useAttempt spans the request, and its end function is called from the
 * callbacks that the edit carries. Success opens a sheet that closes by itself.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { editProfileInfo, notifyImageUpload } from '@tavreno/common/domain/accounts/accountActions';
import { useAttempt } from '@tavreno/common/domain/accounts/useAttempt';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { CityChips } from './CityChips';
import { profileTypeOf } from './personalProfile';
import { PictureField } from './PictureField';
import { PROFILE_EDIT_TEXTS } from './PROFILE_EDIT_TEXTS';
import { ProfileOutcome } from './ProfileOutcome';
import { pictureNotice, type NewPicture } from './profilePictures';
import { areSameCities, getSellingCities, uuidsOf } from './sellingCities';
import { WorkingLocalityField } from './WorkingLocalityField';

/** How long it says that all is saved, in milliseconds. */
const READ_IN = 3000;
const { ERROR_MESSAGE_INVALID_DETAILS, FIRM_NAME, FIRM_NAME_ERROR, PRIVACY } = PROFILE_EDIT_TEXTS;

/** A broker’s firm: its name, its logo, and where it works. */
export const CompanyProfileEdit = () => {
  const dispatch = useSellerDispatch();
  const { firm_logo_url, profile_details } = useSellerSelector(UserSelectors.getProfile);
  const storedCities = useSellerSelector(getSellingCities);
  const profileType = useSellerSelector(profileTypeOf);
  const loginAuthToken = useSellerSelector(UserSelectors.getLoginAuthToken);
  const storedFirm = textOf(profile_details?.firm_name);
  const storedLogo = textOf(firm_logo_url);

  // Stays what it was on the first render, so the input's value prop does not move while somebody
  // types or when the store changes. The typed text lives in firm.
  const [firstFirm] = useState(storedFirm);
  const [firm, setFirm] = useState(storedFirm);
  // The stored list is taken once, at the first render. Later changes in the store do not
  // overwrite the draft, but they do count in isChanged.
  const [cities, setCities] = useState<readonly CityRecord[]>(storedCities);
  // Undefined means that no new logo was chosen, and the stored one is left alone.
  const [logo, setLogo] = useState<NewPicture>();
  const [isLogoOnItsWay, setLogoOnItsWay] = useState(false);
  const [isBusy, begin] = useAttempt();
  const firmField = useRef<FieldControl>(null);
  const saved = useSheet();
  const { close, phase } = saved;
  // Starts the clock as soon as the sheet is in any phase but closed. A change of phase clears the
  // old timer and starts another, and leaving the screen clears it too, so close is not called on
  // a sheet that is gone.
  useEffect(() => {
    if (phase === 'closed') return;
    const timer = setTimeout(close, READ_IN);
    return () => clearTimeout(timer);
  }, [close, phase]);

  // Compares the name as typed, so a space after it already allows a save. What is sent is
  // trimmed.
  const isChanged = firm !== storedFirm || !areSameCities(cities, storedCities) || logo !== undefined;

  const save = (): void => {
    // Only the name has a field that can show its own error here. Missing cities are marked by
    // CityChips, and both cases share the toast below.
    if (!firm.trim()) firmField.current?.showError();
    if (!firm.trim() || cities.length === 0)
      return void dispatch(showNewToast(ERROR_MESSAGE_INVALID_DETAILS));
    // No end function means that no new attempt may begin, so nothing is dispatched and a second
    // press cannot send the edit twice.
    const end = begin();
    if (!end) return;
    const edit = {
      userdata: {
        profiles_attributes: {
          profile_type: profileType,
          profile_details: { firm_name: firm.trim() },
          city_bounding_box_uuids: uuidsOf(cities),
        },
      },
      loginAuthToken,
      // Drops the logo and takes the trimmed name, so that the draft equals the stored profile
      // once the store has it, and Save is disabled again. With the logo kept, isChanged would
      // stay true.
      onStored: () =>
        end(() => {
          setLogo(undefined);
          setFirm(firm.trim());
          saved.open();
        }),
      // Ends the attempt and changes nothing else, so the draft is still there for another try.
      onFailed: () => end(() => {}),
    };
    // With a logo the edit travels inside the picture's notice instead of being dispatched beside
    // it, so there is one action for one save.
    dispatch(
      logo
        ? notifyImageUpload({
            imagePayloadObject: pictureNotice('firm', logo, storedLogo),
            editProfilePayloadObject: edit,
          })
        : editProfileInfo(edit),
    );
  };

  return (
    <Screen
      contentStyle={styles.content}
      footer={
        <View style={styles.footer}>
          <PrimaryButton
            disabled={!isChanged || isLogoOnItsWay}
            isBusy={isBusy}
            onPress={save}
            testID="saveCompany"
            title="Save"
          />
          <RoleText kind="note" style={styles.privacy} tone="quiet">
            {PRIVACY}
          </RoleText>
        </View>
      }
      testID="companyProfileEdit"
      title="Your company"
    >
      <PictureField onBusy={setLogoOnItsWay} onChange={setLogo} picture={logo} stored={storedLogo} />
      <FormInput
        ref={firmField}
        autoCapitalize="words"
        editable={!isBusy}
        errorText={FIRM_NAME_ERROR}
        onChangeText={setFirm}
        placeholder={FIRM_NAME}
        resourceId="firmName"
        type="generic"
        value={firstFirm}
      />
      <CityChips cities={cities} isDisabled={isBusy} onChange={setCities} />
      <WorkingLocalityField />
      <ProfileOutcome sheet={saved} />
    </Screen>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 20, paddingHorizontal: 16 },
  footer: { rowGap: 8, padding: 16 },
  privacy: { textAlign: 'center' },
});
