import { subBrokers } from '@tavreno/common/domain/accounts/subBrokers';
import { whatsAppLogin } from './whatsAppLogin';

export const accountsSlices = { subBrokers, whatsAppLogin };
