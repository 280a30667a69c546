import { getRunningStage, NO_COUNTDOWN } from '@tavreno/common/domain/countdown/countdownState';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSellerState as State, SellerState } from '../../shared/state/SellerState';
import type { FomoDiscount } from '../pricing/fomoDataParsed';
import { isNeedToResetTimer } from '../pricing/packageTexts';
import {
  resetFomoImprovedTimer,
  setFomoDiscountConfig,
  setFomoDiscountData,
  setFomoImprovedTimer,
  type FomoCountdown,
} from './fomoActions';

interface OwnerFomoDiscounts {
  fomo: FomoCountdown;
  /** When it was last shown to its end. */
  resetTimerDate: number | null;
}

const start: OwnerFomoDiscounts = { fomo: { ...NO_COUNTDOWN, discounts: [] }, resetTimerDate: null };

/** The discount that shrinks while an owner hesitates: it comes back a day after it has run out. */
export const ownerFomoDiscounts: Slice<OwnerFomoDiscounts> = {
  reducer: createImmutableReducer<OwnerFomoDiscounts>(start, (on) => {
    on(setFomoDiscountConfig, (state, change) => ({ ...state, fomo: { ...state.fomo, ...change } }));
    on(setFomoDiscountData, (state, { fomoDiscountData }) => ({
      ...state,
      fomo: { ...state.fomo, discounts: fomoDiscountData },
    }));
    on(setFomoImprovedTimer, (state) => ({ ...state, resetTimerDate: Date.now() }));
    on(resetFomoImprovedTimer, () => start);
  }),
  stored: { key: 'ownerFomoDiscounts' },
  onSignOut: 'clear',
};

export const getFomoDataConfig = (state: State): FomoCountdown =>
  state?.ownerFomoDiscounts?.fomo ?? start.fomo;
export const getFomoResetTime = (state: State): number | null =>
  state?.ownerFomoDiscounts?.resetTimerDate ?? null;

/** The stage that lowers prices now. Empty without one. */
export const getActiveFomoDiscountValue = (state: State): Partial<FomoDiscount> =>
  (getRunningStage(getFomoDataConfig(state)) as FomoDiscount | undefined) ?? EMPTY_STATE.OBJECT;

/** Whether it has run out. */
export const isFomoOver = (state: State): boolean => {
  const { isDiscountShown, discountIndex } = getFomoDataConfig(state);
  return isDiscountShown && discountIndex < 0;
};

/** A day after its end it may begin anew. */
export const checkFomoImprovedTimer = (
  dispatch: Dispatch<SellerState>,
  getState: () => SellerState,
): void => {
  if (isNeedToResetTimer(getFomoResetTime(getState()))) dispatch(resetFomoImprovedTimer());
};
