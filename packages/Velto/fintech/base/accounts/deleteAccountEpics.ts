import { createDeletionEpics } from '@tavreno/common/domain/accounts/createDeletionEpics';
import type { SuiteState } from '../shared/state/SuiteState';
import { DeleteAccountActions } from './deleteAccountActions';

export const deleteAccountEpics = createDeletionEpics<SuiteState>(DeleteAccountActions);
