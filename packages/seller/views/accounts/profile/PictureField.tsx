/*
 * Shows the picture of an account and lets its owner replace it. A press on the text asks for
 * permission, which opens the sheet with the sources; a choice there closes the sheet and runs
 * `change`, which picks one photo, uploads it and hands the result to the parent. Nothing is saved
 * to the profile here: the parent receives the photo's local uri with the md5 from the upload, and
 * keeps both. `onBusy` encloses the whole attempt, from before the picker opens until it has ended
 * in whatever way.
 */
import Camera from 'lucide-react-native/icons/camera';
import Images from 'lucide-react-native/icons/images';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PersonPicture } from '@tavreno/common/domain/accounts/PersonPicture';
import { useAttempt } from '@tavreno/common/domain/accounts/useAttempt';
import { PhotoRefused, pickPhotos, type PhotoSource } from '@tavreno/common/platform/photoPicker';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RingLoader } from '@tavreno/common/ui/loaders/RingLoader';
import { requestPermission } from '@tavreno/common/ui/permissions/requestPermission';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { ANDROID_CHANGE_IMAGE_PERMISSIONS, PROFILE_EDIT_TEXTS } from './PROFILE_EDIT_TEXTS';
import { uploadPicture } from './profileEditActions';
import { inSize, type NewPicture } from './profilePictures';

interface PictureFieldProps {
  /** The address of the one that is saved. */
  stored: string;
  /**
   * Takes precedence over `stored` once the parent has put the result of `onChange` here.
   */
  picture: NewPicture | undefined;
  onChange: (picture: NewPicture) => void;
  /** A picture is on its way: what is saved now would be without it. */
  onBusy: (isBusy: boolean) => void;
  onBegin?: () => void;
  /** Some may only see it. */
  isFixed?: boolean;
}

const SOURCES: readonly { from: PhotoSource; title: string; Icon: typeof Camera }[] = [
  { from: 'camera', title: 'Take a photo', Icon: Camera },
  { from: 'gallery', title: 'Choose from your photos', Icon: Images },
];
const SIZE = 96;
const { ADD_IMAGE, CHANGE_IMAGE, IMAGE_PERMISSION_DENY_MESSAGE, PICTURE_FAILED } = PROFILE_EDIT_TEXTS;

/** A picture, and the way to another one from the camera or the gallery. */
export const PictureField = ({
  stored,
  picture,
  onChange,
  onBusy,
  onBegin,
  isFixed = false,
}: PictureFieldProps) => {
  const dispatch = useSellerDispatch();
  const sheet = useSheet();
  // `begin` returns the function that ends the attempt, or nothing, in which case `change` stops
  // before it has told the parent anything.
  const [isSending, begin] = useAttempt();
  const [sent, setSent] = useState<string>();
  // While an upload runs, the photo just picked comes first, then the parent's new picture, then
  // the saved one. `sent` is not cleared afterwards, so without the check of `isSending` a photo
  // whose upload failed would stay on screen.
  const shown = (isSending && sent) || picture?.uri || inSize(stored);

  const askForSource = (): void => {
    onBegin?.();
    // The sheet is opened as a callback of the permission request, not here.
    void requestPermission(sheet.open, ANDROID_CHANGE_IMAGE_PERMISSIONS, IMAGE_PERMISSION_DENY_MESSAGE);
  };

  const change = async (from: PhotoSource): Promise<void> => {
    const end = begin();
    if (!end) return;
    onBusy(true);
    try {
      // Only the first photo counts. An empty result ends the attempt without a toast.
      const [photo] = await pickPhotos(from);
      if (!photo) return end(() => {});
      // Set before the upload, so that the loader lies over the new photo and not the old one.
      setSent(photo.uri);
      // A toast says when it doesn’t arrive.
      const answer = await createPromiseDispatch(uploadPicture, dispatch, { photo }).catch(() => undefined);
      // A failed upload has left `answer` undefined, so `onChange` isn't called and the parent
      // keeps the picture it had.
      end(() => answer && onChange({ uri: photo.uri, md5: answer.md5_hash }));
    } catch (error) {
      const isRefused = error instanceof PhotoRefused;
      end(() => dispatch(showNewToast(isRefused ? IMAGE_PERMISSION_DENY_MESSAGE : PICTURE_FAILED)));
    } finally {
      // Also runs after the early return without a photo; otherwise the parent would stay busy.
      onBusy(false);
    }
  };

  return (
    <View style={styles.field}>
      <View>
        <PersonPicture size={SIZE} source={shown} testID={picture ? 'newPicture' : 'storedPicture'} />
        {isSending && <RingLoader containerStyle={styles.loader} size={40} />}
      </View>
      {!isFixed && (
        <PressArea disabled={isSending} hitSlop={12} onPress={askForSource} testID="changePicture">
          <RoleText tone="accent">{shown ? CHANGE_IMAGE : ADD_IMAGE}</RoleText>
        </PressArea>
      )}
      <Sheet sheet={sheet}>
        <View style={styles.sources}>
          {SOURCES.map(({ from, title, Icon }) => (
            <PressArea
              key={from}
              onPress={() => sheet.close('button', () => void change(from))}
              style={styles.source}
              testID={`picture_${from}`}
            >
              <Icon color={ROLES.light.accent} size={22} />
              <RoleText>{title}</RoleText>
            </PressArea>
          ))}
        </View>
      </Sheet>
    </View>
  );
};

const styles = StyleSheet.create({
  field: { alignItems: 'center', rowGap: 12, marginTop: 8 },
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: '#ffffffa0',
  },
  sources: { paddingHorizontal: 16, paddingBottom: 16 },
  source: { flexDirection: 'row', alignItems: 'center', columnGap: 14, minHeight: 52 },
});
