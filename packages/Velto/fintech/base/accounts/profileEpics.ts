import { createProfileEpics } from '@tavreno/common/domain/accounts/createProfileEpics';
import { createTeamRequest } from '@tavreno/common/domain/accounts/createTeamRequest';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SuiteState } from '../shared/state/SuiteState';
import { accountOptions } from './accountOptions';

/** The profile of who is logged in, and their team. */
export const profileEpics: readonly AppEpic<SuiteState>[] = [
  ...createProfileEpics(accountOptions),
  createTeamRequest(accountOptions),
];
