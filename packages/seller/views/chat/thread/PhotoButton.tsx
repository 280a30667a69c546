/*
 * Lets somebody pick one photo, shows it in PictureViewer and hands it to onSend when the button
 * there is pressed. choose fills photo and opens the viewer; send closes it only if onSend answers
 * true, so after a failed try the same photo is still there to send again.
 */
import { useState } from 'react';
import ImagePlus from 'lucide-react-native/icons/image-plus';
import { StyleSheet } from 'react-native';
import type { PickedPhoto } from '@tavreno/common/platform/photoPicker';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { PictureViewer } from '@tavreno/common/ui/pictureViewer/PictureViewer';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { askForPhotos } from '../../shared/photos/askForPhotos';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';

/** In bytes. */
const MAX_FILE_SIZE = 10 * 1024 * 1024;

const TOASTS = {
  TOO_LARGE: 'This photo is larger than 10 MB. Choose a smaller one.',
  FAILED: 'The photo couldn’t be opened',
};

interface PhotoButtonProps {
  style: object;
  /** Answers whether it has gone out. */
  onSend: (photo: PickedPhoto) => Promise<boolean>;
}

/** Takes or chooses a photo, shows it large, and sends it once its owner says so. */
export const PhotoButton = ({ style, onSend }: PhotoButtonProps) => {
  const dispatch = useSellerDispatch();
  // Kept apart from isShown: closing hides the viewer but leaves the photo, so the viewer stays
  // mounted until another choice replaces its picture.
  const [photo, setPhoto] = useState<PickedPhoto>();
  const [isShown, setShown] = useState(false);
  const [isSending, setSending] = useState(false);

  const choose = async (): Promise<void> => {
    try {
      const [chosen] = await askForPhotos();
      // Nothing chosen ends here without a toast, and an earlier photo stays as it was.
      if (!chosen) return;
      // The comparison is strict: 10485760 bytes pass, 10485761 don't. A photo that doesn't tell
      // its size counts as 0.
      if ((chosen.size ?? 0) > MAX_FILE_SIZE) return void dispatch(showNewToast(TOASTS.TOO_LARGE));
      setPhoto(chosen);
      setShown(true);
    } catch {
      dispatch(showNewToast(TOASTS.FAILED));
    }
  };
  const send = async (chosen: PickedPhoto): Promise<void> => {
    setSending(true);
    // onSend has to report failure by answering false; a rejection would skip the next line and
    // leave the button busy.
    const isSent = await onSend(chosen);
    setSending(false);
    if (isSent) setShown(false);
  };

  return (
    <>
      <PressArea accessibilityLabel="Send a photo" onPress={choose} style={style} testID="addPhoto">
        <ImagePlus color={ROLES.light.quiet} size={22} />
      </PressArea>
      {photo && (
        <PictureViewer
          footer={
            <PrimaryButton
              isBusy={isSending}
              onPress={() => void send(photo)}
              style={styles.send}
              testID="sendPhoto"
              title="Send"
            />
          }
          onClose={() => setShown(false)}
          pictures={[{ source: photo.uri }]}
          visible={isShown}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({ send: { margin: 16 } });
