import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { setActivePackageCount, setBoughtPackages } from '../packageActions';
import type { BoughtPackage } from './BoughtPackage';

interface OwnerOrderReviewState {
  boughtPackages: readonly BoughtPackage[];
  activePackageCount: number;
}

/** What an owner has bought, and is about to buy. */
export const ownerOrderReview: Slice<OwnerOrderReviewState> = {
  reducer: createImmutableReducer<OwnerOrderReviewState>(
    { boughtPackages: [], activePackageCount: 0 },
    (on) => {
      on(setBoughtPackages, (state, { boughtPackages }) => ({ ...state, boughtPackages }));
      on(setActivePackageCount, (state, { activePackageCount }) => ({ ...state, activePackageCount }));
    },
  ),
  onSignOut: 'clear',
};

export const OwnerOrderReviewSelectors = {
  getBoughtPackages: (state: State): readonly BoughtPackage[] =>
    state?.ownerOrderReview?.boughtPackages ?? EMPTY_STATE.ARRAY,
  getActivePackageCount: (state: State): number => state?.ownerOrderReview?.activePackageCount ?? 0,
};
