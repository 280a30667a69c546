/*
 * Shows the photos taken so far, room by room, for a check before they are uploaded. The plan is
 * read from the seller store, and each render derives three things from it: the required rooms
 * without a photo, which a warning names, the rooms with photos, which are drawn, and whether the
 * upload button can be pressed. Nothing is changed here; going back and uploading are left to the
 * callbacks.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Picture } from '@tavreno/common/ui/images/Picture';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { SVSelector } from '../selfVerification';
import type { SVRoomEntry } from '../selfVerificationActions';
import { StepFooter } from '../StepFooter';
import { isPlanComplete } from '../svRoomPlan';
import { SV_TEXTS } from '../SV_TEXTS';
import type { SVStepProps } from '../SVStepProps';

/**
 * The path is both the image source and the React key, so it must occur only once within a room.
 */
const Room = ({ name, photos }: SVRoomEntry) => (
  <View style={styles.room}>
    <View style={styles.title}>
      <RoleText style={styles.name}>{name}</RoleText>
      <RoleText kind="note" tone="quiet">
        {SV_TEXTS.ROOM_PHOTOS(photos.length)}
      </RoleText>
    </View>
    <View style={styles.photos}>
      {photos.map(({ path }) => (
        <Picture key={path} resizeMode="cover" source={{ uri: path }} style={styles.photo} />
      ))}
    </View>
  </View>
);

/** What will be sent. */
export const SVReview = ({
  id,
  service,
  onBack,
  onUpload,
}: Pick<SVStepProps, 'id' | 'service' | 'onBack'> & { onUpload: () => void }) => {
  // Whatever the selector’s name suggests, this is the list of rooms with their photos.
  const plan = useSellerSelector(SVSelector.getCameraConfig);
  // An optional room without photos is neither named here nor drawn below. With a required kitchen
  // at 0 photos, an optional balcony at 0 and a hall at 2, the warning names the kitchen and only
  // the hall is shown.
  const missing = plan.filter(({ isRequired, photos }) => isRequired && photos.length === 0);
  return (
    <Screen
      contentStyle={styles.page}
      footer={
        <StepFooter id={id} service={service}>
          <PrimaryButton
            disabled={!isPlanComplete(plan)}
            onPress={onUpload}
            testID="svUpload"
            title={SV_TEXTS.UPLOAD}
          />
        </StepFooter>
      }
      onBack={onBack}
      testID="svReview"
      title={SV_TEXTS.REVIEW_TITLE}
    >
      {missing.length > 0 && (
        <View style={styles.missing}>
          <CircleAlert color={ROLES.light.danger} size={20} />
          <RoleText style={styles.name} testID="svMissing" tone="danger">
            {SV_TEXTS.STILL_MISSING(missing.map(({ name }) => name).join(', '))}
          </RoleText>
        </View>
      )}
      {plan
        .filter(({ photos }) => photos.length > 0)
        .map((room) => (
          <Room key={room.name} {...room} />
        ))}
    </Screen>
  );
};

/**
 * `name` serves both the room’s title and the warning: its flex takes the width that the photo
 * count or the icon leaves.
 */
const styles = StyleSheet.create({
  page: { rowGap: 20, paddingTop: 12, paddingHorizontal: 16 },
  missing: { flexDirection: 'row', columnGap: 10 },
  room: { rowGap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  name: { flex: 1 },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  photo: { width: 96, height: 72, borderRadius: 8, backgroundColor: ROLES.light.inset },
});
