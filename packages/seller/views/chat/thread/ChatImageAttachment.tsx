/*
 * Shows a photo from a chat message, for which an address has to be fetched first. The address is
 * kept in the store by attachment id, so a picture that is mounted again can use it without
 * asking. Loading, failure and success each have their own view, and a press on the failed one
 * starts the round again.
 */
import ImageOff from 'lucide-react-native/icons/image-off';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RingLoader } from '@tavreno/common/ui/loaders/RingLoader';
import { PictureViewer } from '@tavreno/common/ui/pictureViewer/PictureViewer';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getPrivateUrlFail, getPrivateUrlSuccess } from '../chatActions';
import { ChatService } from '../service/ChatService';

interface ChatImageAttachmentProps {
  attachmentId: string;
  attachmentType: string | null;
}

const SIZE = 150;

const PrivatePicture = ({ attachmentId }: { attachmentId: string }) => {
  const dispatch = useSellerDispatch();
  const url = useSellerSelector(({ chatAttachment }) => chatAttachment.attachments[attachmentId]?.url);
  const [isFailed, setFailed] = useState(false);
  // Undefined until the first press, so the viewer isn't mounted for photos that nobody opens;
  // after that it stays mounted and only its visibility changes.
  const [isOpen, setOpen] = useState<boolean>();
  // This drives the fetch: it is true while there is neither an address nor a failure, and each
  // change to true makes the effect ask once.
  const isUnknown = !url && !isFailed;

  useEffect(() => {
    if (!isUnknown) return;
    ChatService.getPrivateUrl(attachmentId).then(
      (found) => dispatch(getPrivateUrlSuccess(attachmentId, found)),
      (error: Error) => {
        dispatch(getPrivateUrlFail(error.message));
        // Ends the loader and makes isUnknown false, so there is no further request until the
        // person presses.
        setFailed(true);
      },
    );
  }, [attachmentId, dispatch, isUnknown]);

  // After a failed fetch there is no address, and clearing the failure is enough to ask again.
  // After a picture that didn't load, the old address is still in the store and has to be emptied
  // first, or the same one would be shown again.
  const tryAgain = (): void => {
    if (url) dispatch(getPrivateUrlSuccess(attachmentId, ''));
    setFailed(false);
  };

  // Comes before the check of url, because an address that failed to load is still there.
  if (isFailed)
    return (
      <PressArea key="failed" onPress={tryAgain} style={[styles.picture, styles.place]}>
        <ImageOff color={ROLES.light.quiet} size={28} />
        <RoleText kind="note">Load the photo</RoleText>
      </PressArea>
    );
  if (!url) return <RingLoader containerStyle={[styles.picture, styles.place]} size={30} />;
  return (
    <>
      <PressArea
        key="photo"
        accessibilityLabel="Photo"
        activeOpacity={0.8}
        onPress={() => setOpen(true)}
        testID="chatPhoto"
      >
        {/* Its address holds for a while only. */}
        <KitImage onError={() => setFailed(true)} source={url} style={styles.picture} />
      </PressArea>
      {isOpen !== undefined && (
        <PictureViewer onClose={() => setOpen(false)} pictures={[{ source: url }]} visible={isOpen} />
      )}
    </>
  );
};

/** A photo in a message. Only those who talk there can see it. */
export const ChatImageAttachment = ({ attachmentId, attachmentType }: ChatImageAttachmentProps) =>
  attachmentType === 'image' ? <PrivatePicture attachmentId={attachmentId} /> : null;

const styles = StyleSheet.create({
  picture: { width: SIZE, height: SIZE, borderRadius: 4, backgroundColor: ROLES.light.inset },
  place: { alignItems: 'center', justifyContent: 'center', rowGap: 6 },
});
