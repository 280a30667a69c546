import { getProfileDetails, type ProfileDetails } from '@tavreno/common/domain/accounts/UserSelectors';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSellerState as State } from '../../shared/state/SellerState';

/** What a seller has told of their work. */
export const getFirm = (state: State): ProfileDetails => getProfileDetails(state) ?? EMPTY_STATE.OBJECT;
