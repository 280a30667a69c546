import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { strings } from '../dashboardStrings';
import { CommentBox } from './CommentBox';
import { TpNudgeButton } from './TpNudgeButton';

interface RatingContentProps {
  feedbackOptions: unknown;
  onSubmit: (rating: number, text: string) => void;
  /** Once, when the first number is chosen. */
  onSelect?: (index: number) => void;
}

const NUMBERS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** From how many points on a rating looks so. */
const MOODS = [
  { from: 9, emoji: '😍', colour: '#1f9d74' },
  { from: 7, emoji: '🙂', colour: '#8a9a2b' },
  { from: 5, emoji: '😐', colour: '#c98a1b' },
  { from: 0, emoji: '😞', colour: '#c8443f' },
] as const;

const moodOf = (rating: number) => MOODS.find(({ from }) => rating >= from) ?? MOODS[3];
export const getEmoji = (rating: number): string => moodOf(rating).emoji;
export const ratingBgColor = (rating: number): string => moodOf(rating).colour;

/** Points from 1 to 10, and what could be better. */
export const RatingContent = ({ feedbackOptions, onSubmit, onSelect }: RatingContentProps) => {
  const [rating, setRating] = useState<number>();
  const [text, setText] = useState('');
  const { option_text: prompt, description } = fieldsOf(feedbackOptions);

  const choose = (number: number): void => {
    if (rating === undefined) onSelect?.(1);
    setRating(number);
  };

  return (
    <View style={styles.whole}>
      {rating !== undefined && <BoxedText look={styles.emoji}>{getEmoji(rating)}</BoxedText>}
      <View style={styles.ends}>
        <BaseText look={styles.note}>{strings.NOT_LIKELY}</BaseText>
        <BaseText look={styles.note}>{strings.VERY_LIKELY}</BaseText>
      </View>
      <View accessibilityRole="radiogroup" style={styles.scale}>
        {NUMBERS.map((number) => (
          <PressArea
            key={number}
            accessibilityState={{ checked: number === rating }}
            activeOpacity={0.8}
            onPress={() => choose(number)}
            role="radio"
            style={[
              styles.box,
              number === 1 && styles.start,
              number === NUMBERS.length && styles.end,
              rating !== undefined && number <= rating && { backgroundColor: ratingBgColor(rating) },
            ]}
            testID={`rating${number}`}
          >
            <BoxedText look={styles.number}>{String(number)}</BoxedText>
          </PressArea>
        ))}
      </View>
      {rating === undefined ? (
        <BaseText look={styles.hint}>{strings.TAP_ON_NUMBER}</BaseText>
      ) : (
        <>
          <BaseText look={styles.prompt}>{textOf(prompt) || strings.WHAT_SHOULD_WE_IMPROVE}</BaseText>
          <CommentBox
            accessibilityLabel={textOf(prompt) || strings.WHAT_SHOULD_WE_IMPROVE}
            onChangeText={setText}
            placeholder={textOf(description)}
            value={text}
          />
          <TpNudgeButton
            onPress={() => onSubmit(rating, text)}
            testID="ratingSubmit"
            title={strings.SUBMIT}
          />
        </>
      )}
    </View>
  );
};

const RADIUS = 8;

const styles = StyleSheet.create({
  whole: { gap: 12 },
  emoji: { fontSize: 36, lineHeight: 44, textAlign: 'center' },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  note: { ...SubTitles.s12_400, color: Generic.white60 },
  scale: { flexDirection: 'row', gap: 2 },
  box: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
  start: { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  end: { borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
  number: { ...Titles.t14_500, color: COLORS.white },
  hint: { ...SubTitles.s14_400, color: Generic.white80, textAlign: 'center' },
  prompt: { ...Titles.t14_500, lineHeight: 20, color: COLORS.white },
});
