import { useImperativeHandle, useState, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { FeedbackOptionsList, type FeedbackChoice } from '@tavreno/common/ui/choices/FeedbackOptionsList';
import { DragHandle } from '@tavreno/common/ui/sheets/DragHandle';
import { SheetBackdrop } from '@tavreno/common/ui/sheets/SheetBackdrop';
import { SheetGrip } from '@tavreno/common/ui/sheets/SheetGrip';
import { SheetPanel } from '@tavreno/common/ui/sheets/SheetPanel';
import { SheetWindow } from '@tavreno/common/ui/sheets/SheetWindow';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { getTheme } from '@tavreno/common/ui/theme/THEMES';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { RatingScale } from '../kit/RatingScale';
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
    background: background.primary,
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
  const { bottom } = useDeviceInsets();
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
    <SheetWindow avoidsKeyboard sheet={sheet}>
      <SheetBackdrop onPress={() => sheet.close('outside')} sheet={sheet} style={styles.backdrop} />
      <SheetPanel
        sheet={sheet}
        style={[styles.panel, { maxHeight: 0.9 * getHeight(), backgroundColor: colours.background }]}
      >
        <SheetGrip closeDistance={80} sheet={sheet} style={[styles.band, { backgroundColor: colours.band }]}>
          <DragHandle color={colours.handle} />
          <BaseText accessibilityRole="header" look={[styles.question, { color: colours.text }]}>
            {subject.question}
          </BaseText>
        </SheetGrip>
        <ScrollView
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          style={styles.scroller}
          testID="npsRating"
        >
          <View style={styles.scale}>
            <View style={styles.ends}>
              <BaseText look={[styles.end, { color: colours.note }]}>
                {otherServicesStrings.notAtAll}
              </BaseText>
              <BaseText look={[styles.end, { color: colours.note }]}>
                {otherServicesStrings.ofCourse}
              </BaseText>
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
        </ScrollView>
        <PrimaryButton
          onPress={onSubmit}
          style={[styles.submit, { marginBottom: 24 + bottom }]}
          testID="npsSubmit"
          title={payRentStrings.submit}
        />
      </SheetPanel>
    </SheetWindow>
  );
};

const CORNER = 40;

const styles = StyleSheet.create({
  backdrop: { backgroundColor: VELTO_COLORS.black85 },
  panel: { overflow: 'hidden', borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER },
  band: { paddingBottom: 20, paddingHorizontal: 32 },
  question: { ...Titles.t16_500, fontSize: 17, lineHeight: 22, letterSpacing: 0.2, textAlign: 'center' },
  scroller: { flexGrow: 0 },
  content: { gap: 20, paddingTop: 20 },
  scale: { gap: 8, paddingHorizontal: 16 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  end: { ...SubTitles.s12_400, lineHeight: 16 },
  why: { ...Titles.t14_500, lineHeight: 20, marginBottom: 16, marginHorizontal: 20 },
  submit: { marginTop: 12, marginHorizontal: 24, borderRadius: 10 },
});
