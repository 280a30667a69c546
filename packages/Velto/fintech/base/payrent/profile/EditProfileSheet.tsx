/*
 * Lets a payer edit their name and picture and saves both in one request. The typed name lives in
 * the component, but the picked picture lives in the store, where the row of pictures writes it
 * and the sheet reads it back. On opening, the sheet drops a pick left from before and asks for
 * the pictures. Saving dispatches the update, and the sheet then watches the store's loader and
 * error to learn when it may close.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { PersonPicture } from '@tavreno/common/domain/accounts/PersonPicture';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { usePocSafeAreaInsets } from '../shared/usePocSafeAreaInsets';
import { PocProfileActions } from './PocProfileActions';
import { PocProfileSelectors } from './PocProfileSelectors';

interface EditProfileSheetProps {
  name: string;
  onClose: () => void;
}

/**
 * With the 2 of padding and 2 of border on both sides, a picture takes 48 + 8 = 56, which is also
 * the height of the loading indicator, so the sheet doesn't jump when the pictures arrive.
 */
const AVATAR = 48;

/** The pictures to choose from. */
const Avatars = ({ chosen }: { chosen: string }) => {
  const dispatch = useDispatch();
  const avatars = useSuiteSelector(PocProfileSelectors.getAllAvatarImages);
  const isLoading = useSuiteSelector(PocProfileSelectors.getAllAvatarImagesLoader);
  const error = useSuiteSelector(PocProfileSelectors.getAllAvatarImagesError);
  const load = (): void => {
    dispatch(PocProfileActions.fetchAllAvatarsReq(undefined));
  };

  // Loader and error matter only while there are no pictures. Those already in the store stay on
  // show during a reload and after one that failed.
  if (!avatars.length && isLoading) return <ActivityIndicator color={COLORS.white} style={styles.loading} />;
  if (!avatars.length && error) return <TryAgain onPress={load} text="The pictures didn’t load" />;
  // The picture's own string serves as its key and decides whether it is checked, so the list must
  // not hold the same string twice.
  return (
    <ScrollView
      accessibilityLabel="Pictures"
      contentContainerStyle={styles.avatars}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
    >
      {avatars.map((avatar, index) => (
        <PressArea
          key={avatar}
          accessibilityLabel={`Picture ${index + 1}`}
          accessibilityRole="radio"
          accessibilityState={{ checked: avatar === chosen }}
          onPress={() => dispatch(PocProfileActions.setNewAvatar(avatar))}
          style={[styles.avatar, avatar === chosen && styles.chosen]}
          testID={`avatar${index}`}
        >
          <PersonPicture size={AVATAR} source={avatar} />
        </PressArea>
      ))}
    </ScrollView>
  );
};

/** In which a payer changes their name, and chooses a picture. */
export const EditProfileSheet = ({ name: first, onClose }: EditProfileSheetProps) => {
  const dispatch = useDispatch();
  const field = useRef<FieldControl>(null);
  // The prop gives the starting text once. If it changes while the sheet is open, the typed text
  // stays, but the comparison that enables Save uses the new value.
  const [name, setName] = useState(first);
  // A ref, because remembering the previous loader value must not cause another render.
  const wasSaving = useRef(false);
  const current = useSuiteSelector(PocProfileSelectors.getSelectedAvatarImage);
  // A null pick means that nothing new was chosen, and the saved picture stands in.
  const picture = useSuiteSelector(PocProfileSelectors.getNewAvatarImage) ?? current;
  const isSaving = useSuiteSelector(PocProfileSelectors.getUpdateProfileLoader) ?? false;
  const error = useSuiteSelector(PocProfileSelectors.getUpdateProfileError);

  // Without the reset, a picture picked and then cancelled would still count as chosen the next
  // time the sheet opens.
  useEffect(() => {
    dispatch(PocProfileActions.setNewAvatar(null));
    dispatch(PocProfileActions.fetchAllAvatarsReq(undefined));
  }, [dispatch]);

  // Closes on the change from saving to not saving without an error. On opening, wasSaving is
  // false, so an idle loader closes nothing. After a failure it is false again, so the error's
  // later disappearance doesn't close the sheet either. The error must be in the store by the time
  // the loader falls, or a failed save would look like a success.
  useEffect(() => {
    // A toast has said what went wrong.
    if (wasSaving.current && !isSaving && !error) onClose();
    wasSaving.current = isSaving;
  }, [isSaving, error, onClose]);

  const { bottom } = usePocSafeAreaInsets();
  // Outer spaces don't count as a change: "Ann " typed over "Ann" leaves Save disabled unless
  // another picture is picked.
  const typed = name.trim();
  // The keyboard's submit key calls this too and passes by the button's disabled state, so the
  // check for a running save has to stand here. An unchanged but valid name is sent that way as
  // well.
  const save = (): void => {
    if (isSaving || !field.current?.checkValidation()) return;
    // The avatar is left out when there is no picture at all; otherwise it goes along even if it
    // is the one already saved.
    dispatch(PocProfileActions.updateProfile({ name: typed, ...(picture && { avatar: picture }) }));
  };

  // The bottom inset is added to the sheet's own 24, so an inset of 34 gives 58 and the buttons
  // stay above the system's area.
  return (
    <View style={[styles.sheet, { paddingBottom: 24 + bottom }]} testID="editProfile">
      <View style={styles.picture}>
        <PersonPicture size={62} source={picture} />
      </View>
      <Avatars chosen={picture} />
      <PocTextInputV2
        ref={field}
        autoCapitalize="words"
        editable={!isSaving}
        errorText="Enter a valid name"
        inputStyle={styles.name}
        onChangeText={setName}
        onSubmitEditing={save}
        placeholder="Your name"
        resourceId="editProfileName"
        type="name"
        value={name}
      />
      <View style={styles.buttons}>
        <PressArea disabled={isSaving} onPress={onClose} style={[styles.half, styles.cancel]}>
          <RoleText>Cancel</RoleText>
        </PressArea>
        <View style={styles.half}>
          <PrimaryButton
            disabled={!typed || (typed === first && picture === current)}
            isBusy={isSaving}
            onPress={save}
            testID="editProfileSave"
            title="Save"
          />
        </View>
      </View>
    </View>
  );
};

/**
 * Unchosen pictures carry a transparent border of the same width as the chosen one's, so choosing
 * changes a colour and moves nothing.
 */
const styles = StyleSheet.create({
  sheet: { rowGap: 16, paddingHorizontal: 24 },
  // Half of it stands over the sheet's upper border.
  picture: { alignSelf: 'center', marginTop: -30 },
  loading: { height: AVATAR + 8 },
  avatars: { columnGap: 10 },
  avatar: { padding: 2, borderWidth: 2, borderColor: 'transparent', borderRadius: AVATAR },
  chosen: { borderColor: ROLES.dark.accent },
  name: { fontFamily: FONTS.appFontMedium, fontSize: scale(18) },
  buttons: { flexDirection: 'row', columnGap: 12 },
  half: { flex: 1 },
  cancel: {
    height: 48,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ROLES.dark.line,
  },
});
