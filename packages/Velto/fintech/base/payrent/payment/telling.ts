/*
 * Wraps an epic so that whoever waits on an action is rejected with what reasonOf makes of the
 * error, while actions without a reject pass through untouched.
 */
import { map, type Observable } from 'rxjs';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { Waits } from '../state/createWaitingAction';

type Answering = (actions: Observable<FluxAction>, ...rest: never[]) => unknown;

/** The epic, but its callers hear this of a failure, not the error itself. */
export const telling = <Epic extends Answering>(
  reasonOf: (error: HttpError) => unknown,
  epic: Epic,
): Epic => {
  const withReason = (action: FluxAction): FluxAction => {
    const payload = fieldsOf(action.payload);
    const { reject } = payload as Partial<Waits<unknown>>;
    if (!reject) return action;
    // A dropped request keeps its class, so that callers can still recognise it with instanceof,
    // as isFault in runPayment.ts does.
    const tell = (error: unknown): void =>
      reject(error instanceof RequestDropped ? error : reasonOf(error as HttpError));
    return { ...action, payload: { ...payload, reject: tell } };
  };
  return ((actions, ...rest) => epic(actions.pipe(map(withReason)), ...rest)) as Epic;
};
