/*
 * Shows the rating survey in a bottom sheet that a parent opens through the ref. Opening requests
 * whatever question data the store lacks, clears the last reply, and records when and from which
 * screen the owner was asked. Two question sets take part: one is drawn on the sheet, the other is
 * never shown but gives the ids under which the comment is sent. Submitting hands the reply to the
 * epics together with a callback, and the sheet closes only when that callback reports success.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { phoneOS } from '@tavreno/common/platform/platform';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RatingScale, type RatingBand } from '@tavreno/common/ui/choices/RatingScale';
import { TextBox } from '@tavreno/common/ui/fields/TextBox';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../analytics';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import { Analytics } from '../sellerEvents';
import { useSellerDispatch } from '../state/useSellerDispatch';
import { useSellerSelector } from '../state/useSellerSelector';
import { UserSelectors } from '../UserSelectors';
import {
  fetchSellerNpsData,
  fetchSellerNpsFeedbackOptions,
  setSellerNpsShownTime,
  submitSellerNpsDetails,
} from './npsActions';
import { getNpsSubmitPayload, npsQuestionOf } from './npsQuestion';
import { npsFetchingStates, NPSSellerSelectors } from './npsSeller';
import type { SellerNpsHandle } from './openSellerNpsModal';
import { SURVEY_CONSTANTS } from './SURVEY_CONSTANTS';

const { TITLE_HOME } = SELLER_CONSTANTS;
const { LEAST_LIKELY, MOST_LIKELY, NPS_HINT, NPS_OTHER_TEXT, NPS_PLACEHOLDER, NPS_SUBMIT_TEXT, NPS_THANKS } =
  SURVEY_CONSTANTS;
const { OWNER_PAYMENT } = Analytics.EVENT_CATEGORY;
const { NPS_SEEN, NPS_SUBMIT } = Analytics.EVENT_ACTION;

const band = (from: number, colour: string): RatingBand => ({ from, colour, textColour: COLORS.black2 });
/**
 * Listed from the highest threshold down: 9, then 7, then 1, the lowest rating on the scale.
 */
const BANDS = [band(9, COLORS.brightGreen), band(7, COLORS.paleYellow1), band(1, COLORS.red11)];

/**
 * Stands for no rating yet. The scale begins at 1, so 0 can't be a choice, and the submit button
 * stays disabled while the rating equals it.
 */
const NONE = 0;
const NOTHING = { rating: NONE, comment: '' };

const Scale = ({
  labels,
  ...choice
}: {
  /**
   * One label for each step of the scale. Their number also fills the hint, so ten labels read
   * "from 1 - 10".
   */
  labels: readonly string[];
  rating: number;
  onChoose: (rating: number) => void;
}) => (
  <View style={styles.scale}>
    <View style={styles.ends}>
      <RoleText kind="note" tone="quiet">
        {LEAST_LIKELY}
      </RoleText>
      <RoleText kind="note" tone="quiet">
        {MOST_LIKELY}
      </RoleText>
    </View>
    <View style={styles.line} />
    <RatingScale
      {...choice}
      bands={BANDS}
      colour={COLORS.grey9}
      from={1}
      labels={labels}
      textColour={ROLES.light.text}
    />
    <RoleText kind="note" style={styles.hint} tone="quiet">
      {NPS_HINT(labels.length)}
    </RoleText>
  </View>
);

/** Asks an owner whether they would recommend us. */
export const SellerNpsModal = ({ ref }: { ref?: Ref<SellerNpsHandle> }) => {
  const dispatch = useSellerDispatch();
  const state = useSellerSelector(NPSSellerSelectors.getNPSSeller);
  const listing = useSellerSelector(({ chosenListing }) => chosenListing.chosen);
  const profile = useSellerSelector(UserSelectors.getProfileUuid);
  const [{ rating, comment }, setReply] = useState(NOTHING);
  const [from, setFrom] = useState<string>(TITLE_HOME);
  const sheet = useSheet();
  const question = npsQuestionOf(state.npsData);
  const feedback = npsQuestionOf(state.feedbackOptionsData);

  // Requests only what is missing. A failed fetch leaves an empty object in the store, so the same
  // function serves the first opening and the retry: if the question loaded but the options
  // failed, a retry asks for the options alone.
  const ask = (): void => {
    if (isEmpty(state.npsData)) dispatch(fetchSellerNpsData());
    if (isEmpty(state.feedbackOptionsData)) dispatch(fetchSellerNpsFeedbackOptions());
  };
  const openModal = (screenName: string = TITLE_HOME): void => {
    // Without this, a second call while the sheet is up would wipe a half-written reply and count
    // as another showing.
    if (sheet.isOpen()) return;
    ask();
    setReply(NOTHING);
    setFrom(screenName);
    sheet.open();
    // Stamped here, when the sheet really opens, and not when the opening is scheduled. The gap
    // before the next survey counts from this moment, so an opening that was called off costs the
    // owner nothing.
    dispatch(setSellerNpsShownTime());
    trackEvent(OWNER_PAYMENT, NPS_SEEN, { from: screenName });
  };
  // There is no dependency list, so the handle is renewed with each render. That keeps the
  // emptiness checks in the opening on current store data and not on that of the first render.
  useImperativeHandle(ref, () => ({ openModal }));

  // After a failure the sheet stays open with the rating and comment as they were, so the owner
  // can submit again. The error message comes from the epic.
  const finish = (isSent: boolean): void => {
    if (!isSent) return;
    sheet.close();
    dispatch(showNewToast(NPS_THANKS));
  };
  const submit = (): void => {
    // The button is disabled in this case too. The check also narrows the type for the payload
    // below.
    if (!feedback) return;
    // With no listing chosen both ids are undefined, and the payload then leaves their fields out.
    const { selectedListingId: propertyId, slotId } = listing ?? {};
    // Trimmed for sending only: " Fine " goes out as "Fine", while the text box keeps its spaces.
    const comments = comment.trim();
    const reply = getNpsSubmitPayload({ rating, comment: comments, feedback, propertyId, slotId });
    dispatch(submitSellerNpsDetails({ ...reply, callback: finish }));
    trackEvent(OWNER_PAYMENT, NPS_SUBMIT, {
      rating,
      from,
      platform: phoneOS(),
      tavrenoProfileId: profile,
      comments,
    });
  };

  // Either fetch can fail alone. The question may then be readable and ratable while submitting
  // stays disabled, so the retry is drawn below the content and not in place of it.
  const hasFailed = [state.isFetching, state.isOptionFetching].includes(npsFetchingStates.ERROR);
  return (
    <Sheet
      avoidsKeyboard
      footer={
        <PrimaryButton
          disabled={rating === NONE || !feedback}
          isBusy={state.submitingNpsDetail}
          onPress={submit}
          style={styles.submit}
          testID="submitNps"
          title={NPS_SUBMIT_TEXT}
        />
      }
      sheet={sheet}
    >
      <View style={styles.content} testID="sellerNps">
        {question ? (
          <>
            <View style={styles.question}>
              <RoleText kind="title">{question.question}</RoleText>
              <RoleText kind="note" tone="quiet">
                {question.subtext}
              </RoleText>
            </View>
            <Scale
              labels={question.options.map(({ value }) => value)}
              onChoose={(chosen) => setReply((last) => ({ ...last, rating: chosen }))}
              rating={rating}
            />
            <View style={styles.comment}>
              <RoleText>{NPS_OTHER_TEXT}</RoleText>
              <TextBox
                height={88}
                label={NPS_PLACEHOLDER}
                onChangeText={(text) => setReply((last) => ({ ...last, comment: text }))}
                testID="npsComment"
                value={comment}
              />
            </View>
          </>
        ) : (
          <Stub style={styles.stub}>
            <StubBlock height={28} width="80%" />
            <StubBlock height={40} width="100%" />
            <StubBlock height={88} width="100%" />
          </Stub>
        )}
        {hasFailed && <TryAgain onPress={ask} />}
      </View>
    </Sheet>
  );
};

/**
 * The line's box has no top border, so its two side borders, this high, form the ticks.
 */
const TICK = 6;

const styles = StyleSheet.create({
  content: { rowGap: 20, paddingTop: 8, paddingBottom: 16, paddingHorizontal: 16 },
  question: { rowGap: 4 },
  scale: { rowGap: 6 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  // With a tick at each end.
  line: {
    height: TICK,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: ROLES.light.line,
    marginBottom: 4,
  },
  hint: { textAlign: 'center', marginTop: 4 },
  comment: { rowGap: 8 },
  stub: { rowGap: 20 },
  submit: { marginHorizontal: 16, marginBottom: 16 },
});
