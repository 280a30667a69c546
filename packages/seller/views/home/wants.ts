import type { SellerState } from '../shared/state/SellerState';

interface Shown {
  readonly isShown: (state: SellerState) => boolean;
}

/** What can’t tell has its place as well, and says there that it has failed. */
export const wants = (state: SellerState, shown: Shown | undefined): boolean => {
  try {
    return shown?.isShown(state) ?? false;
  } catch {
    return true;
  }
};
