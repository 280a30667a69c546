/*
 * Asks for a number first and for words after it. Until a number is chosen there is only the scale
 * and a hint; then the emoji, the comment box and the submit button appear. Both answers are kept
 * here and reach the parent only through `onSubmit`, so they are lost when this unmounts. The
 * parent does the sending and reports it back as `isSending`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { getEmoji, RatingScale } from '@tavreno/common/ui/choices/RatingScale';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { strings } from '../dashboardStrings';
import { CommentBox } from './CommentBox';
import { TpGradientButton } from './TpGradientButton';

interface RatingContentProps {
  /**
   * Of unknown shape, so it is read field by field. Without an `option_text`, the prompt falls
   * back to a fixed question.
   */
  feedbackOptions: unknown;
  /**
   * `text` is passed on as typed, untrimmed, and is empty if nothing was written: only the number
   * is required.
   */
  onSubmit: (rating: number, text: string) => void;
  /** Once, when the first number is chosen. */
  onSelect?: (index: number) => void;
  isSending?: boolean;
}

/** Points from 1 to 10, and what could be better. */
export const RatingContent = ({ feedbackOptions, onSubmit, onSelect, isSending }: RatingContentProps) => {
  // `undefined` stands for "not chosen yet" and decides which half is drawn. It never goes back to
  // that, as there is no way to take a number back.
  const [rating, setRating] = useState<number>();
  const [text, setText] = useState('');
  const { option_text: prompt, description } = fieldsOf(feedbackOptions);

  const choose = (number: number): void => {
    // Has to look at `rating` before it is set. Choosing 7 and then 9 calls `onSelect` once, for
    // the 7, and what it gets is the fixed 1, not the number chosen.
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
      <RatingScale from={1} onChoose={choose} rating={rating} />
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
          <TpGradientButton
            isGradient
            isLoader={isSending}
            onPress={() => onSubmit(rating, text)}
            style={styles.button}
            testID="ratingSubmit"
            title={strings.SUBMIT}
          />
        </>
      )}
    </View>
  );
};

/**
 * The emoji's line height is larger than its font size, which leaves room for glyphs taller than
 * letters.
 */
const styles = StyleSheet.create({
  whole: { gap: 12 },
  emoji: { fontSize: 36, lineHeight: 44, color: COLORS.white, textAlign: 'center' },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  note: { ...SubTitles.s12_400, color: Generic.white60 },
  hint: { ...SubTitles.s14_400, color: Generic.white80, textAlign: 'center' },
  prompt: { ...Titles.t14_500, lineHeight: 20, color: COLORS.white },
  button: { height: 46 },
});
