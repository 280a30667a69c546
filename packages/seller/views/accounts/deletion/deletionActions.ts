/*
 * Creates the one set of deletion actions that pages and epics share.
 */
import { createDeletionActions } from '@tavreno/common/domain/accounts/createDeletionActions';

export const DeletionActions = createDeletionActions();
