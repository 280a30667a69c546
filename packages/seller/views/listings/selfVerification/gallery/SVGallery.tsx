/*
 * Lists the plan's rooms, each with a strip of photos, and leads on to the review. A strip knows
 * only its photos, so the gallery adds the room's index before it passes a choice to onChoose; the
 * strip then changes the step through onUpdate. Required rooms without a photo are marked, but the
 * mark doesn't hold back the review button.
 */
import { useRef } from 'react';
import { StyleSheet, View, type LayoutChangeEvent, type ScrollView } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { SVSelector } from '../selfVerification';
import type { SVPhoto } from '../selfVerificationActions';
import { StepFooter } from '../StepFooter';
import { SV_SCREEN_MAPPER } from '../SV_SCREEN_MAPPER';
import { SV_TEXTS } from '../SV_TEXTS';
import type { SVStepProps } from '../SVStepProps';
import { AddRoom } from './AddRoom';
import { SVPhotoStrip } from './SVPhotoStrip';

interface SVGalleryProps extends SVStepProps {
  /** The step before was about this room: it stays in sight, beneath the one before it. */
  lastRoom: number;
  /** The next step is about this room, and about a photo of it. */
  onChoose: (room: number, photo?: SVPhoto) => void;
}

/** All rooms with their photos. */
export const SVGallery = ({ id, service, uuid, lastRoom, onUpdate, onBack, onChoose }: SVGalleryProps) => {
  const plan = useSellerSelector(SVSelector.getCameraConfig);
  // Handed to Screen, so that the gallery can move a page which it doesn't render itself; it's
  // null until that is mounted.
  const scroller = useRef<ScrollView>(null);
  // A room's height on the page is known only once it's laid out, so the scrolling waits for
  // onLayout. With lastRoom 3 the room at index 2 gets this handler and comes to the top, with
  // room 3 beneath it. For 0 and 1 no room gets it, and the page stays at its top. A later change
  // of that room's layout scrolls again.
  const show = ({ nativeEvent: { layout } }: LayoutChangeEvent): void =>
    scroller.current?.scrollTo({ y: layout.y, animated: false });
  return (
    <Screen
      contentStyle={styles.page}
      footer={
        <StepFooter id={id} service={service}>
          <PrimaryButton
            onPress={() => onUpdate(SV_SCREEN_MAPPER.finalReview)}
            testID="svToReview"
            title={SV_TEXTS.REVIEW}
          />
        </StepFooter>
      }
      onBack={onBack}
      scrollView={scroller}
      testID="svGallery"
      title={SV_TEXTS.GALLERY_TITLE}
    >
      {plan.map(({ name, photos, isRequired }, room) => (
        <View
          key={name}
          onLayout={lastRoom > 1 && room === lastRoom - 1 ? show : undefined}
          style={styles.room}
        >
          <View style={styles.title}>
            <RoleText kind="heading" style={styles.name}>
              {name}
            </RoleText>
            {isRequired && photos.length === 0 && (
              <RoleText kind="note" tone="danger">
                {SV_TEXTS.PHOTO_MISSING}
              </RoleText>
            )}
          </View>
          <SVPhotoStrip
            data={photos}
            id={id}
            name={name}
            onClick={(photo) => onChoose(room, photo)}
            onUpdate={onUpdate}
            uuid={uuid}
          />
        </View>
      ))}
      <AddRoom />
    </Screen>
  );
};

/**
 * The name takes the free width, which pushes the note on a missing photo to the end of the row.
 */
const styles = StyleSheet.create({
  page: { rowGap: 20, paddingTop: 12 },
  room: { rowGap: 10 },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingHorizontal: 16 },
  name: { flex: 1 },
});
