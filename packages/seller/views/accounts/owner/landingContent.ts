/*
 * Turns the loosely typed header data of a landing page into plain texts, numbers and lists.
 * Single pieces go through ofPhone and the answerFields helpers, whole sections through itemOf and
 * voiceOf, and landingContentOf puts the result together.
 */
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** A picture with a few words. */
export interface LandingItem {
  imageUrl: string;
  header: string;
  subHeader: string;
}

export interface LandingVoice {
  imageUrl: string;
  name: string;
  city: string;
  text: string;
  rating: number;
}

/** Texts and pictures come for each class of device, or one for all. */
const ofPhone = (value: unknown): string => textOf(value) || textOf(fieldsOf(value).mobile);

/**
 * What is no array counts as an empty list, so callers can map over it without a check.
 */
const listIn = (value: unknown): AnswerFields[] => (Array.isArray(value) ? value.map(fieldsOf) : []);

const itemOf = ({ imageUrl, header, subHeader }: AnswerFields): LandingItem => ({
  imageUrl: ofPhone(imageUrl),
  header: ofPhone(header),
  subHeader: ofPhone(subHeader),
});

/**
 * Name and city are read as plain text alone, without a look at a mobile entry.
 */
const voiceOf = ({ imageUrl, name, city, text, rating }: AnswerFields): LandingVoice => ({
  imageUrl: ofPhone(imageUrl),
  name: textOf(name),
  city: textOf(city),
  text: ofPhone(text),
  rating: numberOf(rating),
});

/** What the back end says on the landing page. */
export const landingContentOf = (headerData: AnswerFields) => {
  const { topSection, bottomSection } = fieldsOf(headerData.listBenefits);
  // A benefit may be a text, an object with a mobile text, or either of these under text. Those
  // that give no text drop out, so the list may get shorter.
  return {
    header: ofPhone(headerData.header),
    benefits: (Array.isArray(headerData.benefits) ? headerData.benefits : [])
      .map((benefit) => ofPhone(benefit) || ofPhone(fieldsOf(benefit).text))
      .filter(Boolean),
    topReason: itemOf(fieldsOf(topSection)),
    reasons: listIn(bottomSection).map(itemOf),
    downloadsInsight: ofPhone(headerData.downloadsInsight),
    testimonials: listIn(headerData.testimonials).map(voiceOf),
  };
};
