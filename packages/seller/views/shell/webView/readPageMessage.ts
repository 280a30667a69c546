import { sendEventToBranchIo } from '@tavreno/common/frame/analytics/branchEvents';
import { maskSecrets } from '@tavreno/common/frame/reports/maskSecrets';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

interface PageMessage {
  type: string;
  payload: AnswerFields;
}

/** What a page tells the app. Anything else than a message has no type. */
export const readPageMessage = (text: string): PageMessage => {
  try {
    const { type, payload } = fieldsOf(JSON.parse(text));
    return { type: textOf(type), payload: fieldsOf(payload) };
  } catch {
    return { type: '', payload: {} };
  }
};

/** An event that a page wants to count for attribution. */
export const passOnBranchEvent = ({ eventName, eventData }: AnswerFields): void =>
  sendEventToBranchIo(eventName, maskSecrets(eventData), '0');
