import { subBrokers } from '@tavreno/common/domain/accounts/subBrokers';
import { whatsAppLogin } from '@tavreno/common/domain/accounts/whatsAppLogin';

export const accountsSlices = { subBrokers, whatsAppLogin };
