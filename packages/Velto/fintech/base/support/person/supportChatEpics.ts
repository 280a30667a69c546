import { filter, ignoreElements, tap } from 'rxjs';
import { RESET_ALL_REDUCERS, RESET_REDUCER } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { resetNuggetSDKInstance } from './getSupportChatInstance';

/** Whoever began the sign-out, the host too: the chat goes with its person. */
const endChat: AppEpic = (actions) =>
  actions.pipe(
    filter(({ type }) => type === RESET_REDUCER || type === RESET_ALL_REDUCERS),
    tap(resetNuggetSDKInstance),
    ignoreElements(),
  );

export const supportChatEpics = [endChat];
