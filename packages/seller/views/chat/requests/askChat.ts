import { catchError, from, mergeMap, tap, throwError, type Observable } from 'rxjs';
import type { Headers } from '@tavreno/common/frame/network/commonHeaders';
import { toHttpError } from '@tavreno/common/platform/httpRequest';
import { renewSession } from '../service/chatConnection';
import { startChatRun, type ChatRun } from '../service/startChatRun';

interface InChat {
  chat: { data: { token?: string; userId?: string } };
}

type Send<Body> = (headers: Headers) => Observable<{ response: Body }>;

/** Measures a request. */
export const measureCall = <Body>(
  run: ChatRun,
  call: Observable<{ response: Body }>,
): Observable<{ response: Body }> => {
  const measured = startChatRun(run);
  return call.pipe(tap({ next: measured.succeed, error: measured.fail }));
};

/** Asks the chat as whoever is logged in there. When their session has died, once more with a new one. */
export const askChat = <Body>(
  run: ChatRun,
  { chat: { data } }: InChat,
  send: Send<Body>,
): Observable<{ response: Body }> => {
  const sendWith = (token = '') => send({ 'QB-Token': token });
  const call = sendWith(data.token).pipe(
    catchError((thrown: unknown) => {
      const error = toHttpError(thrown, '');
      if (error.status !== 401) return throwError(() => error);
      return from(renewSession(data.userId)).pipe(
        // Without a new session the first answer counts.
        catchError(() => throwError(() => error)),
        mergeMap(sendWith),
      );
    }),
  );
  return measureCall(run, call);
};
