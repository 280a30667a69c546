/*
 * Translates between the back end's question sets and the survey's own types. One function reads
 * the first question out of a loosely typed set; the other builds the body of a submission from a
 * rating, a comment and the question that was read from the feedback set. Both are pure, so the
 * sheet can call them while rendering.
 */
import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import type { NpsSubmission } from './npsActions';

const { OWNER, SOURCE_NAME } = SELLER_CONSTANTS;
/** As the back end spells it. */
const NPS_TYPE = 'owner subscription purhcase nps';

interface NpsQuestion {
  id: string;
  question: string;
  subtext: string;
  options: readonly { id: string; value: string }[];
}

/** Of a set the first question alone is asked. */
export const npsQuestionOf = (set: AnswerFields): NpsQuestion | undefined => {
  // An empty set, as the store holds before loading or after a failure, gives undefined, and
  // callers take that as not ready.
  const [first] = recordsIn(set.question_list);
  if (!first) return undefined;
  const { question, subtext, question_id: id } = fieldsOf(first.question);
  return {
    id: wordOf(id),
    question: textOf(question),
    subtext: textOf(subtext),
    options: recordsIn(first.options).map((option) => ({
      id: wordOf(option.id),
      value: wordOf(option.value),
    })),
  };
};

interface NpsReply {
  rating: number;
  comment: string;
  /**
   * The question of the feedback set, not the one on the sheet. If its last option has the id
   * "723" and the comment is "Fine", the body carries `{ id: '723', value: 'Fine' }`.
   */
  feedback: NpsQuestion;
  /**
   * Left out of the body only when undefined; a 0 or an empty text would still be sent.
   */
  propertyId?: number | string;
  slotId?: number | string;
}

/** The last option of the feedback question is the one that takes a text. */
export const getNpsSubmitPayload = ({
  rating,
  comment,
  feedback,
  propertyId,
  slotId,
}: NpsReply): NpsSubmission => ({
  nps_data: { rating, type: NPS_TYPE },
  question: { id: feedback.id },
  options: [{ id: feedback.options.at(-1)?.id ?? '', value: comment }],
  service_info: {
    service_type: 'buy',
    listing_profile_type: OWNER,
    ...(propertyId !== undefined && { property_id: propertyId }),
    ...(slotId !== undefined && { slot_id: slotId }),
  },
  source: SOURCE_NAME,
});
