import { brokerOwnerSubscription } from './brokerOwnerSubscription';
import { mortgageUser } from './mortgageUser';

export const brokerSlices = { brokerOwnerSubscription, mortgageUser };
