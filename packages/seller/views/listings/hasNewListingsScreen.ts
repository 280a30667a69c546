import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { getShowNewListingsScreen } from '../shared/remoteSwitches';
import type { PartialSellerState as State } from '../shared/state/SellerState';
import { UserSelectors } from '../shared/UserSelectors';

/** Brokers may have all their listings in one list, everyone else has one for each service. */
export const hasNewListingsScreen = (state: State): boolean =>
  isBroker(UserSelectors.getUserType(state)) && getShowNewListingsScreen(state);
