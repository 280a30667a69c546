/*
 * Shows one question with its options and reports that it was seen. The question’s id decides
 * whether several options may be picked, and with that which card draws them and whether there can
 * be room for an answer in the owner’s own words. That text box reads and writes the store
 * directly.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextBox } from '@tavreno/common/ui/fields/TextBox';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { isMultipleChoice } from '../owner/finderAnswers';
import { AnswerCard, OptionCard, SnapshotCard } from './AnswerCards';
import { FINDER_TEXTS } from './FINDER_TEXTS';
import { setOtherService, type FinderQuestion } from './finderActions';
import { hasSnapshots, keyOfQuestion, splitHeaderTexts } from './finderSteps';
import { HEADER_ICONS, OTHER_OPTION } from './OptionIcon';
import { getMultipleChoiceList, getOtherServiceValue } from './ownerRecommendations';
import { QuestionHeader } from './QuestionHeader';

/** Room for what isn’t among the options, once its owner has said that there is something. */
const OtherAnswer = ({ optionList }: Pick<FinderQuestion, 'optionList'>) => {
  const dispatch = useSellerDispatch();
  // While this is empty the box takes the focus as it appears. With a text already there, as after
  // coming back, it doesn’t.
  const text = useSellerSelector(getOtherServiceValue);
  const choices = useSellerSelector(getMultipleChoiceList);
  const other = optionList.find(({ imgKey }) => imgKey === OTHER_OPTION);
  // The box shows as long as the "other" option is among the choices in the store, and goes when
  // that is unpicked.
  if (!choices.some(({ optionId }) => optionId === other?.id)) return null;
  return (
    <TextBox
      autoFocus={text === ''}
      height={80}
      label={FINDER_TEXTS.OTHER}
      onChangeText={(service) => void dispatch(setOtherService({ service }))}
      testID="finderOther"
      value={text}
    />
  );
};

interface QuestionListProps {
  currentQuestion: FinderQuestion;
  listingId: number | string;
  originalSource: string;
}

/** A question with its answers. */
export const QuestionList = ({ currentQuestion, listingId, originalSource }: QuestionListProps) => {
  const { id: questionId, question, optionList } = currentQuestion;
  const category = `${EC.QUESTIONNAIRE}_${questionId}`;
  // An effect event reads the latest listing and source without being a dependency, so a change of
  // these doesn’t report the question a second time.
  const tell = useEffectEvent((screen: string) => {
    trackEvent(screen, EA.SEEN, {
      screen,
      listing_id: String(listingId),
      original_source: originalSource,
    });
  });
  // Runs again when the question’s id changes, since the same component may stay mounted from one
  // question to the next.
  useEffect(() => tell(category), [category]);

  const texts = splitHeaderTexts(question);
  // Two parts become the small line and the heading. A question that doesn’t split is the heading
  // as a whole, with an empty small line.
  const [subHeading, heading = question] = texts.length > 1 ? texts : ['', question];
  const takesSeveral = isMultipleChoice(questionId);
  // Chosen once for the whole question, so its options don’t mix two kinds of card.
  const SingleCard = hasSnapshots(currentQuestion) ? SnapshotCard : AnswerCard;
  return (
    <>
      <QuestionHeader
        Icon={HEADER_ICONS[keyOfQuestion(currentQuestion)]}
        heading={heading}
        subHeading={subHeading}
      />
      <View accessibilityRole={takesSeveral ? undefined : 'radiogroup'} style={styles.options}>
        {optionList.map((option, index) => {
          const Card = takesSeveral ? OptionCard : SingleCard;
          // The index keeps keys distinct even if two options had the same id.
          return <Card key={`${option.id}_${index}`} index={index} option={option} questionId={questionId} />;
        })}
        {takesSeveral && <OtherAnswer optionList={optionList} />}
      </View>
    </>
  );
};

const styles = StyleSheet.create({ options: { rowGap: 12, paddingHorizontal: 16 } });
