/*
 * Plays the training video over the whole screen and reports its start, end and dismissal. The
 * address comes from the store; without one, or after a failure, a notice with a retry takes the
 * player's place. Both the close button and the back gesture end in `close`, which also records in
 * the store that the video was shown.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { FocusAwareStatusBar } from '@tavreno/common/ui/headers/FocusAwareStatusBar';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { VideoView } from '@tavreno/common/ui/video/VideoView';
import type { VideoChange } from '@tavreno/common/ui/video/videoViewProps';
import { trackEvent } from '../analytics';
import { HomeSelectors, setAutoPlayVideoShown } from '../home';
import { Analytics } from '../sellerEvents';
import { useSellerDispatch } from '../state/useSellerDispatch';
import { useSellerSelector } from '../state/useSellerSelector';
import { UserSelectors } from '../UserSelectors';
import { useSellerNavigation } from '../useSellerNavigation';
import { VIDEO_CONSTANTS } from './VIDEO_CONSTANTS';
import type { VideoRoutes } from './videoRoutes';

const { LISTING_TUTORIAL_VID } = Analytics.EVENT_CATEGORY;
const { VIDEO_STARTED, VIDEO_COMPLETED, VIDEO_DISMISSED } = Analytics.EVENT_ACTION;

interface SellerVideoScreenProps {
  route: { params?: VideoRoutes['SELLER_VIDEO_SCREEN'] };
}

/** Shows how to post a property. */
export const SellerVideoScreen = ({ route: { params } }: SellerVideoScreenProps) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const { top } = useSafeAreaInsets();
  const url = useSellerSelector(HomeSelectors.getListingUploadTrainingVideoUrl);
  const seller = useSellerSelector(UserSelectors.getProfileUuid);
  // A ref, since the player's changes needn't draw the screen anew.
  const time = useRef(0);
  const [tries, setTries] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  // Goes with all three events. Opened without parameters, the screen counts as not played by
  // itself.
  const facts = { seller_uuid: seller, auto_play: params?.fromAutoPlay ?? false };

  const start = useEffectEvent(() =>
    trackEvent(LISTING_TUTORIAL_VID, VIDEO_STARTED, { ...facts, timestamp: time.current }),
  );
  // Told as the screen opens, so its timestamp is 0.
  useEffect(() => start(), []);

  const follow = ({ state, currentTime }: VideoChange): void => {
    // Read before the ref is updated below, so the event carries the time of the change before
    // this one.
    if (state === 'ended')
      trackEvent(LISTING_TUTORIAL_VID, VIDEO_COMPLETED, { ...facts, timestamp: time.current });
    time.current = currentTime;
  };
  const close = (): void => {
    // Once the screen is losing its place, a second press would otherwise report another dismissal
    // and leave once more.
    if (!navigation.isFocused()) return;
    trackEvent(LISTING_TUTORIAL_VID, VIDEO_DISMISSED, facts);
    // Set on each way out through here, also when the seller opened the video by hand.
    dispatch(setAutoPlayVideoShown(true));
    leaveScreen(navigation);
  };
  useFocusedBack(close);
  const tryAgain = (): void => {
    setFailed(false);
    // The count is the player's `key`, so a new number mounts a fresh player rather than reviving
    // the failed one. If the address is missing, the notice stays until the store has one.
    setTries(tries + 1);
  };

  return (
    <SafeAreaView style={styles.page} testID="sellerVideo">
      <FocusAwareStatusBar backgroundColor={VELTO_COLORS.pureBlack} barStyle="light-content" />
      {url && !hasFailed ? (
        <VideoView key={tries} onChange={follow} onFailed={() => setFailed(true)} url={url} />
      ) : (
        <View style={styles.failure}>
          <TryAgain isLight onPress={tryAgain} text={VIDEO_CONSTANTS.VIDEO_MISSING} />
        </View>
      )}
      <PressArea
        accessibilityLabel={VIDEO_CONSTANTS.CLOSE_VIDEO}
        hitSlop={8}
        onPress={close}
        style={[styles.close, { top: top + scale(10) }]}
        testID="closeVideo"
      >
        <X color={COLORS.white} size={20} />
      </PressArea>
    </SafeAreaView>
  );
};

/**
 * The close button lies outside the page's flow, so the safe area's padding doesn't move it, and
 * the inset is added to its `top` by hand. With `hitSlop` its 36 take presses over 52.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: VELTO_COLORS.pureBlack },
  failure: { flex: 1, justifyContent: 'center', padding: 24 },
  close: {
    position: 'absolute',
    right: scale(10),
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: '#00000099',
  },
});
