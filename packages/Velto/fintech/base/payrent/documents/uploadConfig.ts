import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** By the id of the rent type. */
type ByRentType<Entry> = Readonly<Record<number, readonly Entry[] | undefined>>;

export interface AcceptedDocument {
  readonly title: string;
  /** The address of its picture. */
  readonly image: string;
}

/** A question beside the document. */
export interface DocumentField {
  readonly fieldName: string;
  readonly placeholder: string;
  readonly errorMessage: string;
  /** The keyboard. */
  readonly type: string;
  /** What the answer has to look like: a regular expression. */
  readonly validation: string;
}

export interface DocumentTexts extends AnswerFields {
  readonly documents: ByRentType<AcceptedDocument>;
}

export interface DocumentFormConfig extends AnswerFields {
  readonly formFields: ByRentType<DocumentField>;
  readonly supportingDocuments: DocumentTexts;
}

/** One entry may be for several rent types. One that is for none isn't shown. */
const groupByRentType = <Entry>(
  entries: unknown,
  read: (fields: AnswerFields) => Entry,
): ByRentType<Entry> => {
  const groups: Record<number, Entry[]> = {};
  for (const { eligibleRentTypes, ...fields } of Array.isArray(entries) ? entries.map(fieldsOf) : [])
    for (const id of Array.isArray(eligibleRentTypes) ? (eligibleRentTypes as number[]) : [])
      (groups[id] ??= []).push(read(fields));
  return groups;
};

const readDocument = ({ title, image }: AnswerFields): AcceptedDocument => ({
  title: textOf(title),
  image: textOf(image),
});

const readField = (field: AnswerFields): DocumentField => ({
  ...field,
  fieldName: textOf(field.fieldName),
  placeholder: textOf(field.placeholder),
  errorMessage: textOf(field.errorMessage),
  type: textOf(field.type),
  validation: textOf(field.validation),
});

const readTexts = (texts: unknown): DocumentTexts => ({
  ...fieldsOf(texts),
  documents: groupByRentType(fieldsOf(texts).documents, readDocument),
});

export const parseIntroScreenConfig = (config: unknown): DocumentTexts =>
  readTexts(fieldsOf(config).introScreen);

export const parseFormScreenConfig = (config: unknown): DocumentFormConfig => {
  const form = fieldsOf(fieldsOf(config).formScreen);
  return {
    ...form,
    formFields: groupByRentType(form.formFields, readField),
    supportingDocuments: readTexts(form.supportingDocuments),
  };
};
