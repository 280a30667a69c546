import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { FaqItem } from '@tavreno/common/ui/faqs/FaqItem';

/** The back end's questions as the pages show them. One without an answer helps nobody. */
export const formatReferralFaqs = (faqs: unknown): FaqItem[] =>
  (Array.isArray(faqs) ? faqs : [])
    .map(fieldsOf)
    .map(({ id, question, answer }, index) => ({
      id: typeof id === 'number' || typeof id === 'string' ? id : index,
      qus: textOf(question),
      ans: textOf(answer),
    }))
    .filter(({ qus, ans }) => qus !== '' && ans !== '');
