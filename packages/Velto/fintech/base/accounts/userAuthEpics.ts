import { createFavouritesRequest } from '@tavreno/common/domain/accounts/createFavouritesRequest';
import { createPasswordEpics } from '@tavreno/common/domain/accounts/createPasswordEpics';
import { createPlainLoginEpics } from '@tavreno/common/domain/accounts/createPlainLoginEpics';
import { createTokenCheck } from '@tavreno/common/domain/accounts/createTokenCheck';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SuiteState } from '../shared/state/SuiteState';
import { accountOptions } from './accountOptions';

/** Logging in outside paying rent, by number and country, and what keeps a login good. */
export const userAuthEpics: readonly AppEpic<SuiteState>[] = [
  ...createPlainLoginEpics(accountOptions),
  ...createPasswordEpics(accountOptions),
  createTokenCheck<SuiteState>(accountOptions),
  createFavouritesRequest<SuiteState>(),
];
