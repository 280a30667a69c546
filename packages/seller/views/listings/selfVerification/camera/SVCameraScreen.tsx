/*
 * Runs the camera step for one room: the shutter calls capture, whose callbacks lead to an
 * accepted photo, a retake prompt, a message that the seller is elsewhere, or a toast. The retake
 * request and isElsewhere decide what lies over the camera, and the back handler undoes them
 * before it leaves. How the phone is held decides the layout, the orientation given to capture and
 * whether the landscape blocker is up. The shutter works only once a position is known and no
 * capture is running.
 */
import X from 'lucide-react-native/icons/x';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { CameraArea } from '@tavreno/common/platform/CameraArea';
import { useIsHeldSideways } from '@tavreno/common/platform/heldSideways';
import { deleteFile } from '@tavreno/common/platform/photoFiles';
import { isIos } from '@tavreno/common/platform/platform';
import type { PositionFailure } from '@tavreno/common/platform/position';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { FocusAwareStatusBar } from '@tavreno/common/ui/headers/FocusAwareStatusBar';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useCapture, type RetakeRequest } from '../capture/useCapture';
import { openVerifyLater } from '../reminder/openVerifyLater';
import { SVReportIssueButton } from '../report/SVReportIssueButton';
import { SVSelector } from '../selfVerification';
import type { SVPhoto, SVRoomEntry } from '../selfVerificationActions';
import { SV_TEXTS } from '../SV_TEXTS';
import type { SVStepProps } from '../SVStepProps';
import { SVLandscapeBlocker } from './SVLandscapeBlocker';
import { SVLocationFailModal } from './SVLocationFailModal';
import { SVRetakePrompt } from './SVRetakePrompt';
import { SVSampleButton } from './SVSampleButton';
import { Turned } from './Turned';
import { usePositionDelay } from './usePositionDelay';

interface SVCameraScreenProps extends SVStepProps {
  /**
   * The name also keys the sample button, so a new room starts with its sample small.
   */
  room: SVRoomEntry;
  /**
   * Changes only the text shown while no position is known. It doesn't disable the shutter by
   * itself.
   */
  positionFailure?: PositionFailure;
  /**
   * Gets the photo along with its file: this screen deletes only files of photos to be retaken.
   */
  onAccept: (photo: SVPhoto) => void;
}

/**
 * The two flags are apart because the shutter is also disabled while the position is missing, and
 * then it shows no spinner.
 */
const Shutter = ({
  isBusy,
  disabled,
  onPress,
}: {
  isBusy: boolean;
  disabled: boolean;
  onPress: () => void;
}) => (
  <PressArea
    accessibilityLabel={SV_TEXTS.TAKE_PHOTO}
    accessibilityState={{ disabled, busy: isBusy }}
    disabled={disabled}
    onPress={onPress}
    style={[styles.disc, disabled && styles.waiting]}
    testID="svShutter"
  >
    <View style={styles.ring}>{isBusy && <ActivityIndicator color={COLORS.black} />}</View>
  </PressArea>
);

/** Takes the photo of a room. The shutter stays in its place, all else turns with the phone. */
export const SVCameraScreen = ({
  id,
  service,
  uuid,
  room,
  positionFailure,
  onUpdate,
  onBack,
  onAccept,
}: SVCameraScreenProps) => {
  const dispatch = useSellerDispatch();
  const { top } = useSafeAreaInsets();
  const isSideways = useIsHeldSideways();
  const startCoordinates = useSellerSelector(SVSelector.getStartCoordinates);
  const currentPosition = useSellerSelector(SVSelector.getCurrentWatchPosition);
  const [isBusy, setBusy] = useState(false);
  // Both the prompt's content and the owner of the rejected file: once it changes, the effect
  // below deletes that file.
  const [retake, setRetake] = useState<RetakeRequest>();
  const [isElsewhere, setElsewhere] = useState(false);
  // Until the first position comes there are no coords, and the shutter stays disabled.
  const knowsPlace = currentPosition.coords !== undefined;
  const isLate = usePositionDelay(knowsPlace);

  // Shared by the capture and the blocker, so that their events tell of the same listing, seller
  // and room. It is a new object at each render.
  const event = { listing_id: id, seller_id: uuid, roomType: room.name };
  const capture = useCapture({
    roomType: room.name,
    orientation: isSideways ? 'LANDSCAPE' : 'PORTRAIT',
    startCoordinates,
    currentPosition,
    eventRecord: event,
    onProcessing: setBusy,
    // Busy ends here, so that the shutter is ready when the prompt is gone.
    onRetake: (request) => {
      setBusy(false);
      setRetake(request);
    },
    // Busy is cleared before the photo is handed on, as the parent may then go to another room or
    // step.
    onAccept: (photo) => {
      setBusy(false);
      onAccept(photo);
    },
    onLocationFail: () => setElsewhere(true),
    onFailure: () => void dispatch(showNewToast(SV_TEXTS.PHOTO_FAILED)),
  });

  // The cleanup keeps the path of its own request, so a newer request can't make it delete the
  // wrong file. The file must last as long as the prompt shows it. A failed deletion is ignored.
  useEffect(() => {
    if (!retake) return undefined;
    // Nobody sees the photo any more, also when the camera closes beneath it.
    return () => void deleteFile(retake.photoData.path).catch(() => {});
  }, [retake]);
  // Clearing the request does it all: the prompt goes, the controls can be read aloud again, and
  // the cleanup deletes the file.
  const takeAgain = (): void => setRetake(undefined);
  // One press undoes one thing: first the retake prompt, then the location message, and only then
  // the step itself. Going back from the location message means trying again, not verifying later.
  useFocusedBack(() => {
    if (retake) takeAgain();
    else if (isElsewhere) setElsewhere(false);
    else onBack();
  });

  // A refusal is told at once, a mere delay only when isLate turns true. Other failures keep the
  // text that the position is being looked for.
  const placeTrouble =
    isLate || positionFailure === 'refused' ? SV_TEXTS.NO_POSITION : SV_TEXTS.FINDING_POSITION;
  // Later siblings lie on top, so the order matters. The blocker comes after the bar and covers
  // the shutter, while the report button comes after the blocker and can still be pressed. Both
  // prompts lie over all controls, which are then hidden from screen readers.
  return (
    <View style={styles.screen} testID="svCamera">
      <FocusAwareStatusBar />
      <CameraArea name={room.name} style={StyleSheet.absoluteFill} />
      <View aria-hidden={retake !== undefined || isElsewhere} style={styles.controls}>
        <DarkLook value>
          <Turned isSideways={isSideways}>
            <PressArea
              accessibilityLabel="Close the camera"
              hitSlop={8}
              onPress={onBack}
              style={[styles.close, !isSideways && { top: top + 16 }]}
              testID="svCloseCamera"
            >
              <X color={COLORS.white} size={24} />
            </PressArea>
            <View style={[styles.tags, isSideways ? styles.atSide : [styles.centred, { top: top + 16 }]]}>
              <View style={styles.tag}>
                <RoleText accessibilityLiveRegion="polite" numberOfLines={1} testID="svRoomTag">
                  {room.name}
                </RoleText>
              </View>
              {!knowsPlace && (
                <View style={styles.tag}>
                  <RoleText accessibilityLiveRegion="polite" kind="note" testID="svPlaceTrouble">
                    {placeTrouble}
                  </RoleText>
                </View>
              )}
            </View>
            <SVSampleButton
              key={room.name}
              sampleKey={room.sampleKey}
              style={isSideways ? styles.sampleSideways : styles.sampleUpright}
            />
          </Turned>
        </DarkLook>
        <View style={styles.bar}>
          <Shutter disabled={!knowsPlace || isBusy} isBusy={isBusy} onPress={() => void capture()} />
        </View>
        <SVLandscapeBlocker eventLabel={event} isVisible={!isSideways} onUpdate={onUpdate} />
        <DarkLook value>
          <Turned isSideways={isSideways}>
            <View style={[styles.report, isSideways ? styles.reportSideways : styles.reportUpright]}>
              <SVReportIssueButton id={id} service={service} />
            </View>
          </Turned>
        </DarkLook>
      </View>
      {retake && <SVRetakePrompt isSideways={isSideways} onRetake={takeAgain} request={retake} />}
      <SVLocationFailModal
        isPotrait={!isSideways}
        isVisible={isElsewhere}
        onClose={() => {
          // Closed here, as openVerifyLater is told only of the listing and can't clear this
          // state.
          setElsewhere(false);
          openVerifyLater({ id, service });
        }}
        onTryAgain={() => setElsewhere(false)}
      />
    </View>
  );
};

/**
 * The bar's height, from which the report button is placed: 118 from the right when sideways, 114
 * from the bottom when upright.
 */
const BAR = 106;

/**
 * The sample's upright offsets, 200 and 112, are plain numbers above the bar's 106: a higher BAR
 * needs them raised too. The box-none on the controls lets presses between them reach the camera.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.pureBlack },
  controls: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  close: {
    position: 'absolute',
    top: 16,
    left: 16,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  tags: { position: 'absolute', rowGap: 8, pointerEvents: 'none' },
  centred: { left: 56, right: 56, alignItems: 'center' },
  atSide: { top: 16, left: 64, alignItems: 'flex-start' },
  tag: {
    maxWidth: 250,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  // Beside the bar, which lies at the right of a phone held sideways.
  report: { position: 'absolute', borderRadius: 20, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  reportSideways: { top: 12, right: BAR + 12 },
  reportUpright: { right: 8, bottom: BAR + 8 },
  sampleSideways: { left: 16, bottom: 16 },
  sampleUpright: { left: 8, bottom: isIos() ? 200 : 112 },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: BAR,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  disc: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: COLORS.white,
  },
  waiting: { opacity: 0.5 },
  ring: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 24,
    borderColor: COLORS.black,
  },
});
