/*
 * Shows the progress of an upload and moves on once it is accepted. The bar and the count come
 * from the planned and the sent photos in the store, the wording from the state of the run and of
 * the connection. A 200 verdict makes an effect call `onUpdate` with the success screen. A run
 * that has ended without one offers `onRetry`.
 */
import CloudAlert from 'lucide-react-native/icons/cloud-alert';
import CloudUpload from 'lucide-react-native/icons/cloud-upload';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { NetInfoSelectors } from '../../../shared/NetInfoSelectors';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { SV_SCREEN_MAPPER } from '../SV_SCREEN_MAPPER';
import { SVProgressSelectors, SVSelector } from '../selfVerification';
import { getTranslation } from '../svTranslation';
import { SV_TEXTS } from '../SV_TEXTS';
import type { SVStepProps } from '../SVStepProps';
import { SVResultView } from './SVResultView';

interface SVUploadProgressProps extends Pick<SVStepProps, 'id' | 'uuid' | 'onUpdate'> {
  /** Sends what didn’t arrive. */
  onRetry: () => void;
}

/**
 * The one verdict that this view acts on. `SVUploadResult` shows the failure view for a 400
 * instead of this one.
 */
const SUCCESS = 200;

/** How many photos are up, and what has kept the others. */
export const SVUploadProgress = ({ onUpdate, onRetry }: SVUploadProgressProps) => {
  const all = useSellerSelector(SVSelector.getTotalSVImagesCount);
  // `withPlan` drops sent photos that are no longer in the plan, which keeps this count in step
  // with `all` when the rooms change.
  const done = useSellerSelector(SVSelector.getImageSuccessData).length;
  const { isRunning, status, message } = useSellerSelector(SVProgressSelectors.getUpload);
  const isOnline = useSellerSelector(NetInfoSelectors.isNetConnected);

  // An effect event sees the latest `onUpdate` without being a dependency. A parent that passes a
  // new function on each render therefore doesn't make the effect run again and report success
  // twice.
  const finish = useEffectEvent(() => onUpdate(SV_SCREEN_MAPPER.success));
  const isAccepted = status === SUCCESS;
  // Also runs on mount, so a 200 that is already in the store moves on at once.
  useEffect(() => {
    if (isAccepted) finish();
  }, [isAccepted]);

  // True for any run that is over without a 200, and also before one has begun, as the resting
  // upload isn't running either.
  const hasStopped = !isRunning && !isAccepted;
  // Doesn't wait for the run to end: the offline text can show while `isRunning` is still true.
  // The button hangs on `hasStopped`, so it comes only when the run is over.
  const isLost = !isOnline && !isAccepted;
  // Also those that nobody has tried to send, as the connection was gone.
  const failures = all - done;
  // Without the check, an empty plan would give 0 / 0, which is NaN, as the width. With 3 of 4
  // photos up this is 0.75, so the bar is 75% wide and reports 75.
  const part = all > 0 ? done / all : 0;
  // The order matters, as being offline hides the other cases. With 3 of 4 up, a running upload
  // says `UPLOADING` and a stopped one `UPLOAD_FAILED`; with 4 of 4 these become `CHECKING` and
  // `UNANSWERED`, since only the verdict is still due. An empty message turns into undefined, so
  // that `SVResultView` leaves the text line out.
  const stateOf = () => {
    if (isLost) return [WifiOff, SV_TEXTS.OFFLINE, SV_TEXTS.OFFLINE_TEXT] as const;
    if (!hasStopped) return [CloudUpload, part < 1 ? SV_TEXTS.UPLOADING : SV_TEXTS.CHECKING] as const;
    const failure = part < 1 ? SV_TEXTS.UPLOAD_FAILED : SV_TEXTS.UNANSWERED;
    return [CloudAlert, failure, message || undefined] as const;
  };
  const [Icon, title, text] = stateOf();
  // The badge needs at least one photo left over, but the button doesn't: with everything up and
  // no verdict, the seller can still try again.
  return (
    <SVResultView
      Icon={Icon}
      testID="svUploadProgress"
      text={text}
      title={title}
      tone={hasStopped || isLost ? 'danger' : 'accent'}
    >
      <View
        accessibilityRole="progressbar"
        aria-valuemax={100}
        aria-valuemin={0}
        aria-valuenow={Math.round(part * 100)}
        accessible
        style={styles.track}
      >
        <View style={[styles.filled, hasStopped && styles.failed, { width: `${part * 100}%` }]} />
      </View>
      <RoleText testID="svUploadCount" tone="quiet">
        {SV_TEXTS.COUNT(done, all)}
      </RoleText>
      {hasStopped && failures > 0 && (
        <View style={styles.failures}>
          <RoleText kind="note" style={styles.badge}>
            {failures}
          </RoleText>
          <RoleText tone="danger">{SV_TEXTS.FAILED_COUNT(failures)}</RoleText>
        </View>
      )}
      {hasStopped && (
        <View style={styles.button}>
          <PrimaryButton
            onPress={onRetry}
            testID="svTryAgain"
            title={getTranslation('english', 'tryAgain')}
          />
        </View>
      )}
    </SVResultView>
  );
};

/**
 * The badge is at least 20 wide with a 20 line height and a radius of 10, so a single digit sits
 * in a circle and a longer number stretches it to a pill.
 */
const styles = StyleSheet.create({
  track: { width: '88%', height: 8, overflow: 'hidden', borderRadius: 4, backgroundColor: ROLES.light.inset },
  filled: { height: 8, borderRadius: 4, backgroundColor: ROLES.light.accent },
  failed: { backgroundColor: ROLES.light.danger },
  failures: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  badge: {
    minWidth: 20,
    paddingHorizontal: 6,
    overflow: 'hidden',
    borderRadius: 10,
    lineHeight: 20,
    textAlign: 'center',
    color: COLORS.white,
    backgroundColor: ROLES.light.danger,
  },
  button: { alignSelf: 'stretch', marginTop: 12 },
});
