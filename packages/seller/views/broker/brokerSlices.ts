import { brokerHome } from './alliance/brokerHome';
import { brokerOwnerSubscription } from './brokerOwnerSubscription';
import { mortgageUser } from './mortgageUser';

export const brokerSlices = { brokerHome, brokerOwnerSubscription, mortgageUser };
