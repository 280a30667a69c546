import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** What a token says, unproven. Nothing for a text that is none. */
export const parseJwt = (token: string): AnswerFields => {
  try {
    const payload = (token.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/');
    return fieldsOf(JSON.parse(atob(payload)));
  } catch {
    return {};
  }
};
