/*
 * Shows a sheet in which a buyer either rates their manager or, when `isClaim` is set, asks for a
 * change. Stars, comment, error line and loader live in local state; `send` checks them and
 * dispatches one of two actions as a promise. Success closes the sheet and hands it `thank`, which
 * picks the success modal or a toast. A refusal goes to the error line while the form is mounted,
 * and to a toast once it is gone.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HttpError } from '@tavreno/common/platform/httpRequest';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RatingStar } from '@tavreno/common/ui/dark/StarRating';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { openDashboardModal, type DashboardModalProps } from '../dashboard/dashboardModals';
import { RM_CLAIM_RATE, TOAST_MESSAGES } from '../dashboard/dashboardStrings';
import { CommentBox } from '../dashboard/kit/CommentBox';
import { DashboardSheet, type DashboardSheetContentProps } from '../dashboard/kit/DashboardSheet';
import { ReadOnlySheetInput } from '../dashboard/kit/ReadOnlySheetInput';
import { RmModalTitle } from '../dashboard/kit/RmModalTitle';
import { TpGradientButton } from '../dashboard/kit/TpGradientButton';
import { changeRmRequestAction, saveRMFeedbackAction } from '../premiumPlanActions';
import { refusalOf } from '../requests/refusalOf';

/**
 * The values double as ratings, and the list’s length goes into the spoken label, as in "3 of 5
 * stars". With a rating of 3, stars 1 to 3 are filled but star 3 alone is the checked radio.
 */
const STARS = [1, 2, 3, 4, 5];
const LONGEST_COMMENT = 250;

const Content = ({ args, close }: DashboardSheetContentProps<'RMRateAndClamModal'>) => {
  const { isClaim = false, name, orderId, conciergeId } = args;
  const dispatch = useSuiteDispatch();
  // 0 means no star is chosen yet, which no entry of `STARS` can stand for.
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState('');
  const [fault, setFault] = useState('');
  const [isSending, setSending] = useState(false);
  // Outlives renders without causing one, so code that resumes after the await in `send` can tell
  // whether the form is still mounted.
  const isHere = useRef(true);
  useEffect(() => {
    // Set again here and not just in `useRef`, since React’s Strict Mode runs the cleanup and then
    // the effect once more on mount in development, which would otherwise leave it false.
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const thank = (): void => {
    if (isClaim) dispatch(openDashboardModal('RMSuccessModal', {}));
    else dispatch(showNewToast(TOAST_MESSAGES.FEEDBACK_SUCCESS));
  };

  const send = async (): Promise<void> => {
    if (isSending) return;
    // A comment of nothing but spaces becomes empty, so a claim with one is held back. For a
    // rating the comment may stay empty; there the stars are what must be given.
    const text = comment.trim();
    if (isClaim && !text) return setFault(TOAST_MESSAGES.PLS_EXPLAIN);
    if (!isClaim && !rating) return setFault(TOAST_MESSAGES.PLS_RATE_RM);
    setFault('');
    setSending(true);
    try {
      // Spreading `0 && …` adds nothing, so a claim without stars goes out with no `rating` field
      // at all, not with a 0.
      await createPromiseDispatch(isClaim ? changeRmRequestAction : saveRMFeedbackAction, dispatch, {
        body: { orderId, conciergeId, comment: text, ...(rating && { rating }) },
      });
      // The loader stays on after a success, so the button can’t send again while the sheet
      // closes.
      if (isHere.current) close(thank);
    } catch (error) {
      // Whoever was asked last says how it went.
      if (!(error instanceof HttpError)) return;
      const message = refusalOf(error) || otherServicesStrings.somethingWentWrongError;
      // Local state has nowhere to show once the form is unmounted, so the toast carries the
      // message instead.
      if (isHere.current) setFault(message);
      else dispatch(showNewToast(message));
      // Lets the buyer press again after a refusal; rating and comment are kept.
      setSending(false);
    }
  };

  return (
    <View style={styles.content}>
      <RmModalTitle
        style={styles.heading}
        title={isClaim ? RM_CLAIM_RATE.TELL_US_ABOUT_THE_ISSUE : RM_CLAIM_RATE.RATE_YOUR_RELATIONSHIP_MANAGER}
      />
      <ReadOnlySheetInput placeholder={RM_CLAIM_RATE.RELATIONSHIP_MANAGER_NAME} value={name} />
      <View>
        <BaseText look={styles.label}>{RM_CLAIM_RATE.GIVE_YOUR_RATING}</BaseText>
        <View accessibilityRole="radiogroup" style={styles.stars}>
          {STARS.map((star) => (
            <PressArea
              key={star}
              accessibilityLabel={`${star} of ${STARS.length} stars`}
              accessibilityRole="radio"
              accessibilityState={{ checked: star === rating }}
              onPress={() => setRating(star)}
              style={styles.star}
              testID={`rmStar${star}`}
            >
              <RatingStar filled={star <= rating} />
            </PressArea>
          ))}
        </View>
      </View>
      <CommentBox
        inputWrapperStyle={isClaim ? styles.longComment : styles.comment}
        maxLength={LONGEST_COMMENT}
        onChangeText={setComment}
        placeholder={RM_CLAIM_RATE.WRITE_HERE}
        textLimit={LONGEST_COMMENT}
        title={isClaim ? RM_CLAIM_RATE.WHAT_WENT_WRONG : RM_CLAIM_RATE.GIVE_YOUR_SUGGESTIONS}
        value={comment}
      />
      {fault !== '' && (
        <BaseText accessibilityLiveRegion="polite" look={styles.fault} testID="rmFault">
          {fault}
        </BaseText>
      )}
      <TpGradientButton
        isGradient
        isLoader={isSending}
        onPress={() => void send()}
        style={styles.button}
        testID="rmSubmit"
        title={RM_CLAIM_RATE.SUBMIT_AND_PROCEED}
      />
    </View>
  );
};

/** Rates the manager, or asks for another one. */
export const RMRateAndClamModal = (props: DashboardModalProps) => (
  <DashboardSheet {...props} content={Content} id="RMRateAndClamModal" />
);

const styles = StyleSheet.create({
  content: { gap: 16 },
  heading: { marginBottom: 0 },
  label: { ...SubTitles.s12_400, marginBottom: 4, color: Generic.white80 },
  stars: { flexDirection: 'row', marginLeft: -6 },
  star: { paddingVertical: 6, paddingLeft: 6 },
  comment: { minHeight: 70 },
  longComment: { minHeight: 100 },
  fault: { ...SubTitles.s12_400, lineHeight: 17, color: Generic.warning },
  button: { height: 46 },
});
