import { firstValueFrom } from 'rxjs';
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { httpRequest, toHttpError } from '@tavreno/common/platform/httpRequest';
import type { NuggetAuthDelegate, SupportChatAuth } from '@tavreno/common/platform/nuggetTypes';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { retryAsync } from '@tavreno/common/shared/utilities/retryAsync';

export const fetchNuggetToken = (): string => rentPayUrl('v1/support-chat/token');

export interface ChatAuthInfo {
  uid: string;
  platform: string;
  displayName: string;
  email: string;
  clientId: number;
}

const ATTEMPTS = 3;
const PAUSE = 100;
const REFUSED: SupportChatAuth = { accessToken: '', httpCode: 500 };

const send = (body: ChatAuthInfo, loginToken: string) =>
  firstValueFrom(
    // Not by the network layer: the chat's door takes none of our common headers.
    httpRequest({
      url: fetchNuggetToken(),
      method: 'POST',
      headers: { 'content-type': 'application/json', 'tavreno-auth-token': loginToken },
      body,
    }),
  );

/** Rejects with what was answered. */
const attempt = async (info: ChatAuthInfo, loginToken: string): Promise<SupportChatAuth> => {
  const { status, response } = await send(info, loginToken).catch((thrown: unknown) => {
    const failure: SupportChatAuth = { accessToken: '', httpCode: toHttpError(thrown, '').status || 500 };
    throw failure;
  });
  const answer = {
    accessToken: textOf(fieldsOf(fieldsOf(fieldsOf(response).data).accessToken).token),
    httpCode: status,
  };
  if (!answer.accessToken) throw answer;
  return answer;
};

/** Tells the chat who the person is. What it knows of them can't be read from it: an outside SDK holds it. */
export class SupportChatAuthDelegate implements NuggetAuthDelegate {
  readonly getAuthInfo: () => Promise<SupportChatAuth>;
  readonly refreshAuthInfo: () => Promise<SupportChatAuth>;

  /** Once `isWanted` says no, the person has left, and nobody is signed in for them any more. */
  constructor(info: ChatAuthInfo, loginToken: string, isWanted: () => boolean = () => true) {
    this.getAuthInfo = async () => {
      if (!isWanted()) return REFUSED;
      const answer = await retryAsync(() => attempt(info, loginToken), ATTEMPTS, PAUSE).catch(() => REFUSED);
      return isWanted() ? answer : REFUSED;
    };
    this.refreshAuthInfo = this.getAuthInfo;
  }
}
