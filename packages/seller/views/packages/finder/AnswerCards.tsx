/*
 * Draws the answers to the finder's questions as cards of three kinds around one common frame. No
 * card keeps its own selection: a press dispatches to the store, and the selectors bring the new
 * state back to all cards. Single answers are stored by the id of their question, so a new one
 * displaces the old. Multiple choices lie in one list, each with its question's id beside it.
 */
import type { ReactNode } from 'react';
import Square from 'lucide-react-native/icons/square';
import SquareCheck from 'lucide-react-native/icons/square-check';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { parseAnswerListChoice } from '../owner/finderAnswers';
import { FINDER_TEXTS } from './FINDER_TEXTS';
import {
  addSelectedOption,
  removeSelectedOption,
  updateAnswerList,
  type FinderOption,
} from './finderActions';
import { splitHeaderTexts } from './finderSteps';
import { OptionIcon } from './OptionIcon';
import { getAnswerList, getMultipleChoiceList } from './ownerRecommendations';
import { Snapshot } from './Snapshot';

interface CardProps {
  option: FinderOption;
  questionId: number;
  /** Its place among the others. */
  index: number;
}

/**
 * `isOneOfMany` changes only the role that is announced, checkbox instead of radio. What a press
 * does is up to the card that passes `onPress`.
 */
interface FrameProps {
  option: FinderOption;
  isSelected: boolean;
  onPress: () => void;
  isOneOfMany?: boolean;
  children: ReactNode;
}

const Frame = ({ option, isSelected, onPress, isOneOfMany = false, children }: FrameProps) => (
  <PressArea
    accessibilityRole={isOneOfMany ? 'checkbox' : 'radio'}
    accessibilityState={{ checked: isSelected }}
    activeOpacity={0.6}
    onPress={onPress}
    style={[styles.card, isSelected && styles.selected]}
    testID={`finderOption_${option.id}`}
  >
    {children}
  </PressArea>
);

const OptionText = ({ text, isSelected }: { text: string; isSelected: boolean }) => (
  <RoleText style={[styles.text, isSelected && styles.strong]} tone={isSelected ? 'accent' : 'text'}>
    {text}
  </RoleText>
);

/**
 * Shared by both cards of which one answer holds, so that they differ only in their looks.
 */
const useSingleAnswer = (questionId: number, { id }: FinderOption) => {
  const dispatch = useSellerDispatch();
  // A question without an answer gives undefined below, which equals no id, so none of its cards
  // is checked.
  const answers = useSellerSelector(getAnswerList);
  return {
    isSelected: answers[questionId] === id,
    // The picked id is spread last and therefore wins over whatever the parsed answers hold for
    // this question. Picking option 7 of question 3 ends in `3: 7`, beside the other answers that
    // `parseAnswerListChoice` returns.
    choose: (): void =>
      void dispatch(
        updateAnswerList({ ...parseAnswerListChoice(answers, questionId, id), [questionId]: id }),
      ),
  };
};

/** One of several answers, of which one holds. */
export const AnswerCard = ({ option, questionId }: CardProps) => {
  const { isSelected, choose } = useSingleAnswer(questionId, option);
  return (
    <Frame isSelected={isSelected} onPress={choose} option={option}>
      <OptionIcon imgKey={option.imgKey} isSelected={isSelected} />
      <OptionText isSelected={isSelected} text={option.option} />
    </Frame>
  );
};

/** How a listing looks without a package. */
const STANDARD_LOOK = [13, 43];
/**
 * A place counted from zero, so the third card gets the badge. It goes by order and not by id: if
 * the options are sorted differently, the badge moves to another answer.
 */
const BEST = 2;

/** The same, where the answer is how a listing looks. */
export const SnapshotCard = ({ option, questionId, index }: CardProps) => {
  const { isSelected, choose } = useSingleAnswer(questionId, option);
  // Only the first part of the option's text is shown. The default keeps the label a string if the
  // split yields nothing.
  const [label = ''] = splitHeaderTexts(option.option);
  return (
    <Frame isSelected={isSelected} onPress={choose} option={option}>
      <Snapshot isPremium={!STANDARD_LOOK.includes(option.id)} />
      <View style={styles.text}>
        <OptionText isSelected={isSelected} text={label} />
        {index === BEST && (
          <RoleText kind="note" style={styles.badge}>
            {FINDER_TEXTS.EXCLUSIVE}
          </RoleText>
        )}
      </View>
    </Frame>
  );
};

/** One of several answers, of which any number may hold. */
export const OptionCard = ({ option, questionId }: CardProps) => {
  const dispatch = useSellerDispatch();
  const choices = useSellerSelector(getMultipleChoiceList);
  const { id: optionId, imgKey } = option;
  // Compared by the option's id alone, without the question's, so ids have to differ across
  // questions too. This list is also what remains after a deselection, and it is handed over
  // whole.
  const others = choices.filter((choice) => choice.optionId !== optionId);
  // A shorter list means that this option was in it. With 4 and 9 chosen, card 9 finds one other,
  // and 1 < 2 makes it selected; a press then leaves only 4. Card 5 finds two others, isn't
  // selected, and a press adds it.
  const isSelected = others.length < choices.length;
  const Box = isSelected ? SquareCheck : Square;
  return (
    <Frame
      isOneOfMany
      isSelected={isSelected}
      onPress={() =>
        void dispatch(isSelected ? removeSelectedOption(others) : addSelectedOption({ questionId, optionId }))
      }
      option={option}
    >
      <Box color={isSelected ? ROLES.light.accent : ROLES.light.quiet} size={20} />
      <OptionIcon imgKey={imgKey} isSelected={isSelected} />
      <OptionText isSelected={isSelected} text={option.option} />
    </Frame>
  );
};

/**
 * `text` serves both the words and the box around label and badge. Its `flexShrink` lets a long
 * answer wrap inside the row, and the card has only a minimum height so that it can grow with it.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
  selected: { borderColor: ROLES.light.accent, backgroundColor: ROLES.light.tint },
  text: { flexShrink: 1, alignItems: 'flex-start', rowGap: 6 },
  strong: { fontFamily: FONTS.appFontMedium },
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: COLORS.purple,
    color: COLORS.white,
  },
});
