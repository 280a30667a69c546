/*
 * Gathers the slices behind the broker views, together with two shared search slices, into one
 * object keyed by name. It adds no logic of its own.
 */
import { recentSearches } from '@tavreno/common/domain/search/recentSearches';
import { textSearchSlice } from '@tavreno/common/domain/search/textSearchState';
import { brokerHome } from './alliance/brokerHome';
import { brokerOwnerSubscription } from './brokerOwnerSubscription';
import { mortgageCore } from './mortgage/mortgageCore';
import { mortgageSubbroker } from './mortgage/mortgageSubbroker';
import { mortgageUser } from './mortgage/mortgageUser';
import { contactedOwners } from './ownerSearch/contactedOwners';
import { ownerHomes } from './ownerSearch/ownerHomes';
import { npPinnings } from './pinning/npPinnings';
import { subBrokerManagement } from './team/subBrokerManagement';

/**
 * Shorthand entries take their key from the import, so renaming an import renames the key;
 * `textSearch` is spelled out because its import has another name.
 */
export const brokerSlices = {
  brokerHome,
  brokerOwnerSubscription,
  ownerHomes,
  contactedOwners,
  textSearch: textSearchSlice,
  recentSearches,
  mortgageCore,
  mortgageSubbroker,
  mortgageUser,
  npPinnings,
  subBrokerManagement,
};
