import { createDeletionActions } from '@tavreno/common/domain/accounts/createDeletionActions';

export const DeleteAccountActions = createDeletionActions('POC_');
