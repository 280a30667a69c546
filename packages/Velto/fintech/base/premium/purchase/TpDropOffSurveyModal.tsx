/*
 * Asks in a sheet why somebody leaves, and sends the answer as an analytics event. The survey
 * comes from a prop or else from the store, and `readSurvey` turns either into a question and
 * options. The chosen option and the typed words are local state, on which both the submit button
 * and the event depend. Submitting tracks the answer and closes the sheet, while the link at the
 * bottom closes it with an action to go on with: `stay.run`, or else buying again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Buttons, Headings, SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { trackEvent } from '../../shared/analytics';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { buyAgain } from './buyAgain';
import { isPriceIssue, isTechnicalIssue, isTypeText, readSurvey, type SurveyOption } from './dropOff';
import { DropOffButton } from './DropOffButton';
import { DropOffFrame } from './DropOffFrame';
import { purchaseEvents } from './purchaseEvents';
import { purchaseStrings as texts } from './purchaseStrings';
import { withTpDropOffModal, type DropOffContentProps } from './withTpDropOffModal';

/**
 * Sorts an option by its text, price first: a text that both tests match counts as 'price', and
 * one that neither matches as 'other'.
 */
const reasonOf = ({ text }: SurveyOption): string => {
  if (isPriceIssue(text)) return 'price';
  return isTechnicalIssue(text) ? 'technical' : 'other';
};

interface AnswerRowProps {
  option: SurveyOption;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * A radio button without state of its own. The parent compares ids to set `isChosen`, so choosing
 * one row clears the one before.
 */
const AnswerRow = ({ option, isChosen, onPress }: AnswerRowProps) => (
  <PressArea aria-checked={isChosen} onPress={onPress} role="radio" style={styles.row}>
    <View style={[styles.box, isChosen && styles.chosen]} />
    <BaseText look={styles.answer}>{option.text}</BaseText>
  </PressArea>
);

/**
 * The two props are independent, and each has its own fallback: the stored feedback options for
 * `survey`, and `buyAgain` for `stay`.
 */
interface SurveyProps {
  /** What a page of plans asks who leaves it. Else it is what was told about the purchase. */
  survey?: unknown;
  /** In place of another try to pay. Begins once the sheet is gone. */
  stay?: { readonly title: string; readonly run: () => void };
}

const Content = ({ closeModal, survey, stay }: SurveyProps & DropOffContentProps) => {
  const dispatch = useSuiteDispatch();
  // Read even if `survey` is given, since a hook can't be conditional. The `??` below turns to it
  // only when `survey` is null or undefined.
  const ofPurchase = useSuiteSelector(({ tenantMonitization }) => tenantMonitization.feedbackOptions?.data);
  const { bottom } = useDeviceInsets();
  const { question, options } = readSurvey(survey ?? ofPurchase);
  // The whole option is kept, not just its id: its type decides about the text field, and its text
  // goes into the event.
  const [chosen, setChosen] = useState<SurveyOption>();
  // Stays when another option is chosen, so the words are back if their option is picked again.
  // Meanwhile `takesText` keeps them out of the event.
  const [words, setWords] = useState('');
  const takesText = chosen !== undefined && isTypeText(chosen.type);
  const send = (): void => {
    // The button is disabled without a choice. This check also tells the compiler that `chosen` is
    // set below.
    if (!chosen) return;
    // Spreading `false` adds no key, so `text` is there only for an option that takes words. Typed
    // as ' too slow ', it goes out as 'too slow'.
    trackEvent(purchaseEvents.DROP_OFF_SURVEY, purchaseEvents.SUBMITTED, {
      option_id: chosen.id,
      option: chosen.text,
      reason: reasonOf(chosen),
      ...(takesText && { text: words.trim() }),
    });
    // No action is passed here, so nothing follows the answer, unlike the link below.
    closeModal();
  };
  // An option that takes words needs more than spaces: '   ' trims to '' and leaves the button
  // disabled. The link hands its action to `closeModal` instead of running it, so that it doesn't
  // begin under the open sheet. An empty question falls back to the standard title, because `||`
  // passes over '' too.
  return (
    <DropOffFrame>
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <BaseText accessibilityRole="header" look={styles.title}>
          {question || texts.surveyTitle}
        </BaseText>
        <BaseText look={styles.text}>
          {/* Of who just leaves a page, an earlier payment may still be open. */}
          {stay ? texts.surveyText : `${texts.nothingPaid} ${texts.surveyText}`}
        </BaseText>
        <View role="radiogroup" style={styles.options}>
          {options.map((option) => (
            <AnswerRow
              key={option.id}
              isChosen={option.id === chosen?.id}
              onPress={() => setChosen(option)}
              option={option}
            />
          ))}
        </View>
        {takesText && (
          <TextInput
            accessibilityLabel={texts.yourWords}
            maxLength={500}
            multiline
            onChangeText={setWords}
            placeholder={texts.yourWords}
            placeholderTextColor={Generic.white60}
            style={styles.field}
            testID="tpSurveyText"
            value={words}
          />
        )}
        <DropOffButton
          disabled={!chosen || (takesText && !words.trim())}
          onPress={send}
          testID="tpSurveySubmit"
          title={texts.submit}
        />
        <PressArea
          onPress={() => closeModal(stay?.run ?? (() => void dispatch(buyAgain())))}
          style={styles.again}
          testID="tpSurveyTryAgain"
        >
          <BaseText look={styles.link}>{stay?.title ?? texts.tryAgain}</BaseText>
        </PressArea>
      </ScrollView>
    </DropOffFrame>
  );
};

/** Asks who left without paying why they did. */
export const TpDropOffSurveyModal = withTpDropOffModal(Content);

/**
 * The box is 16 wide with a radius of 8, half its width, which makes it a circle. `flex: 1` on the
 * answer lets a long text wrap beside it instead of running out of the row.
 */
const styles = StyleSheet.create({
  content: { gap: 12 },
  title: { ...Headings.h18_500, lineHeight: 24, color: COLORS.white, textAlign: 'center' },
  text: { ...SubTitles.s12_400, color: Generic.white80, textAlign: 'center' },
  options: { marginVertical: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 9 },
  box: { width: 16, height: 16, borderWidth: 1, borderRadius: 8, borderColor: COLORS.white },
  chosen: { borderColor: COLORS.red8, backgroundColor: COLORS.red8 },
  answer: { ...SubTitles.s14_400, lineHeight: 18, flex: 1, color: Generic.white80 },
  field: {
    height: 80,
    padding: 12,
    borderRadius: 10,
    fontFamily: FONTS.appFont,
    fontSize: 14,
    color: COLORS.white,
    textAlignVertical: 'top',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  again: { alignSelf: 'center', padding: 8 },
  link: { ...Buttons.b14_400_u, color: Generic.white60 },
});
