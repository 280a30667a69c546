/*
 * Keeps whether a broker may take part in the programme. An updateUserEligibility action replaces
 * that flag, and the selectors read the slice with false as the answer while it is absent.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../shared/state/SellerState';
import { MortgageActions } from './MortgageActions';

/**
 * Both flags start as false, so nothing counts as allowed before an answer has come.
 */
interface MortgageUser {
  isUserEligible: boolean;
  /** The programme is new to them. */
  isNewTagVisible: boolean;
}

/** A broker's place in the home-loan programme. */
export const mortgageUser: Slice<MortgageUser> = {
  reducer: createImmutableReducer<MortgageUser>({ isUserEligible: false, isNewTagVisible: false }, (on) => {
    on(MortgageActions.updateUserEligibility, (state, { isUserEligible }) => ({ ...state, isUserEligible }));
  }),
  onSignOut: 'clear',
};

export const MortgageUserSelector = {
  // The state is partial, so the slice may not be there yet. The optional steps turn that into
  // false instead of an error.
  isUserEligibleForMortgage: (state: State): boolean => state?.mortgageUser?.isUserEligible ?? false,
  getIsNewTagVisible: (state: State): boolean => state?.mortgageUser?.isNewTagVisible ?? false,
};
