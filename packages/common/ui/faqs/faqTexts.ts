import type { FaqItem } from './FaqItem';

export const faqTexts = ({ qus, question, ans, answer }: FaqItem): { question: string; answer: string } => ({
  question: qus || question || '',
  answer: ans || answer || '',
});

const placesOf = (text: string, words: string): string[] => {
  const [inText, wanted] = [text.toLowerCase(), words.toLowerCase()];
  const found: string[] = [];
  if (!wanted) return found;
  for (let at = inText.indexOf(wanted); at >= 0; at = inText.indexOf(wanted, at + wanted.length))
    found.push(text.slice(at, at + wanted.length));
  return found;
};

/** The words as they stand in the text: "Refund" and "refund" for a search for "refund". */
export const foundIn = (text: string, words: string): readonly string[] => [
  ...new Set(placesOf(text, words)),
];

/** The questions in which the words stand, or in their answers. */
export const searchFaqs = (faqs: readonly FaqItem[], words: string): readonly FaqItem[] =>
  words
    ? faqs.filter((faq) => Object.values(faqTexts(faq)).some((text) => placesOf(text, words).length))
    : faqs;
