import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isTypeText } from '../purchase/dropOff';
import type { Id } from '../state/planTypes';

export interface RatingReasons {
  readonly title: string;
  readonly options: readonly { readonly id: Id; readonly title: string; readonly placeholder?: string }[];
}

/** From here on, somebody is asked what they liked. */
const CONTENT = 7;

const toOption = ({ id, option_text, type, description }: AnswerFields) => ({
  id: id as Id,
  title: textOf(option_text),
  ...(isTypeText(textOf(type)) && { placeholder: textOf(description) }),
});

/** What can be chosen with a rating: the groups go from the best to the worst. A plain list suits every rating. */
export const reasonsFor = (rating: number, feedbackOptions: unknown): RatingReasons => {
  const records = recordsIn(feedbackOptions);
  const groups = records.filter(({ options }) => Array.isArray(options));
  const group = rating >= CONTENT ? groups[0] : groups.at(-1);
  const options = group ? recordsIn(group.options) : records;
  return {
    title: textOf(group?.title),
    options: options.map(toOption).filter(({ id, title }) => (id || id === 0) && title),
  };
};
