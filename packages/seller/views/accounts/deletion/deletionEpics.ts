/*
 * Builds the sellers' deletion epics from the actions that the verification page uses.
 */
import { createDeletionEpics } from '@tavreno/common/domain/accounts/createDeletionEpics';
import type { SellerState } from '../../shared/state/SellerState';
import { DeletionActions } from './deletionActions';

export const deletionEpics = createDeletionEpics<SellerState>(DeletionActions);
