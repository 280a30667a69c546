import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { FeedbackOptionsList, type FeedbackChoice } from '@tavreno/common/ui/choices/FeedbackOptionsList';
import { RatingScale } from '@tavreno/common/ui/choices/RatingScale';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { getTheme } from '@tavreno/common/ui/theme/THEMES';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { getFeedbackOptions } from '../state/feedbackOptions';
import { planSubject, rentSubject } from './npsSubjects';
import { reasonsFor } from './ratingReasons';

export interface NpsRatingSheetHandle {
  /** Only once there are options to choose from. */
  openModal: () => void;
}

interface NpsRatingSheetProps {
  ref?: Ref<NpsRatingSheetHandle>;
  /** Asks about the premium plan, not about paying rent. */
  isTP?: boolean;
  dark?: boolean;
  /** Where it is asked. */
  source?: string;
}

const NONE = -1;
const NOTHING: FeedbackChoice = { ids: [], texts: {} };

const getThemesStyle = (dark: boolean) => {
  const { background, heading, inputText, scrollHandler } = getTheme(dark);
  return {
    handle: scrollHandler.primary,
    text: heading.secondary,
    note: inputText.tertiary,
    band: dark ? background.tertiary : 'transparent',
    box: background.tertiary,
  };
};

/** Asks whether somebody would recommend what they have bought. Closing it is an answer too. */
export const NpsRatingSheet = ({ ref, isTP = false, dark = false, source = '' }: NpsRatingSheetProps) => {
  const dispatch = useSuiteDispatch();
  const [options, setOptions] = useState<unknown>();
  const [rating, setRating] = useState(NONE);
  const [choice, setChoice] = useState(NOTHING);
  const subject = isTP ? planSubject : rentSubject;
  const colours = getThemesStyle(dark);
  const reasons = reasonsFor(rating, options);

  const sheet = useSheet({
    onClosed: (closer) => {
      if (closer !== 'caller') dispatch(subject.closed(rating, source));
    },
  });
  const openModal = (): void => {
    const loaded = getFeedbackOptions();
    if (isEmpty(loaded) || sheet.isOpen()) return;
    setOptions(loaded);
    setRating(NONE);
    setChoice(NOTHING);
    sheet.open();
    subject.opened(source);
  };
  useImperativeHandle(ref, () => ({ openModal }));

  const onRatingPress = (next: number): void => {
    // Other reasons can't have been meant.
    if (reasonsFor(next, options).title !== reasons.title) setChoice(NOTHING);
    setRating(next);
  };

  const onSubmit = (): void => {
    if (!sheet.isOpen()) return;
    if (rating === NONE) return void dispatch(showNewToast(otherServicesStrings.pleaseSelectRating));
    sheet.close();
    const text = Object.values(choice.texts).join('\n').trim();
    dispatch(subject.submitted({ rating, ids: choice.ids, text }, source));
  };

  return (
    <Sheet
      avoidsKeyboard
      dark={dark}
      dim={0.85}
      footer={
        <PrimaryButton
          onPress={onSubmit}
          style={styles.submit}
          testID="npsSubmit"
          title={payRentStrings.submit}
        />
      }
      handleStyle={{ backgroundColor: colours.handle }}
      header={
        <BaseText accessibilityRole="header" look={[styles.question, { color: colours.text }]}>
          {subject.question}
        </BaseText>
      }
      headerStyle={[styles.band, { backgroundColor: colours.band }]}
      sheet={sheet}
      style={styles.panel}
    >
      <View style={styles.content} testID="npsRating">
        <View style={styles.scale}>
          <View style={styles.ends}>
            <BaseText look={[styles.end, { color: colours.note }]}>{otherServicesStrings.notAtAll}</BaseText>
            <BaseText look={[styles.end, { color: colours.note }]}>{otherServicesStrings.ofCourse}</BaseText>
          </View>
          <RatingScale
            colour={colours.box}
            from={0}
            onChoose={onRatingPress}
            rating={rating}
            textColour={colours.text}
          />
        </View>
        {rating !== NONE && (
          <View>
            {reasons.title !== '' && (
              <BaseText look={[styles.why, { color: colours.text }]}>{reasons.title}</BaseText>
            )}
            <FeedbackOptionsList
              key={reasons.title}
              dark={dark}
              data={reasons.options}
              onChange={setChoice}
              showCheckbox
            />
          </View>
        )}
      </View>
    </Sheet>
  );
};

const CORNER = 40;

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER },
  band: { paddingBottom: 20, paddingHorizontal: 32 },
  question: { ...Titles.t16_500, fontSize: 17, lineHeight: 22, letterSpacing: 0.2, textAlign: 'center' },
  content: { gap: 20, paddingTop: 20 },
  scale: { gap: 8, paddingHorizontal: 16 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  end: { ...SubTitles.s12_400, lineHeight: 16 },
  why: { ...Titles.t14_500, lineHeight: 20, marginBottom: 16, marginHorizontal: 20 },
  submit: { marginTop: 12, marginHorizontal: 24, marginBottom: 24, borderRadius: 10 },
});
