import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

/** Why the back end refuses a request, in its words, if it says so. */
export const refusalOf = (error: unknown): string =>
  textOf(fieldsOf(fieldsOf(fieldsOf(error).response).error).msg).trim();
