import { fieldsOf, type AnswerFields } from '../../../shared/utilities/answerFields';
import { DevMenuSelectors } from '../../developer/devMenu';
import { decryptText } from './aesText';
import { createKey } from './createKey';
import { seal, type SealedBody } from './seal';

/** A tester may have turned the sealing off. */
export type EncryptedPayload = SealedBody | { data: string; key: ''; isDecrypted: true };

const { getDecryptPaymentsApi: isPlain } = DevMenuSelectors;
type State = Parameters<typeof isPlain>[0];

let sessionKey: string | undefined;

/** The key of this run of the app. The services seal their answers with it too. It is kept nowhere else. */
export const getAesKey = (): string => {
  sessionKey ??= createKey();
  return sessionKey;
};

/** What carries money or a payee goes out like this. Only in a bundle that gives its state may a tester read along. */
export const encryptRequestedBody = (body: unknown = {}, state?: State): EncryptedPayload => {
  const text = JSON.stringify(body);
  return isPlain(state) ? { data: text, key: '', isDecrypted: true } : seal(text, getAesKey());
};

/** An answer that can't be opened is an empty one. */
export const decryptResponseData = (text: string, state?: State): AnswerFields => {
  if (isPlain(state)) return fieldsOf(JSON.parse(text));
  try {
    return fieldsOf(JSON.parse(decryptText(text, getAesKey())));
  } catch {
    return {};
  }
};
