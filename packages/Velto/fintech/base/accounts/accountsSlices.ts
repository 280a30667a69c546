import { subBrokers } from '@tavreno/common/domain/accounts/subBrokers';

export const accountsSlices = { subBrokers };
