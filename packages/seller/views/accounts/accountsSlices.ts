import { subBrokers } from '@tavreno/common/domain/accounts/subBrokers';
import { createPlaceSlices } from '@tavreno/common/domain/places/createPlaceSlices';

/** A broker's team, and the cities to sell in. */
export const accountsSlices = { ...createPlaceSlices(), subBrokers };
