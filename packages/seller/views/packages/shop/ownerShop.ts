import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../../shared/state/SellerState';

/** Under which of them a package is sold. */
export type PlanService = 'SELL' | 'RENT' | 'PG';

export interface PlanChoice {
  readonly service: PlanService;
  readonly isCommercial: boolean;
  /** The key of the package. */
  readonly packageType: string;
}

interface OwnerShopState {
  /** What a guest has chosen before they logged in. */
  afterLoginPackageData: PlanChoice | null;
  /** What a link has promised them. */
  afterLoginCouponCode: string;
  /** When somebody who wanted to leave was last shown the packages to try. */
  trialShownAt: number | null;
}

export const keepPlanForLogin = createAction<PlanChoice | null>('OWNER_SHOP/KEEP_PLAN_FOR_LOGIN');
export const keepCouponForLogin = createAction<string>('OWNER_SHOP/KEEP_COUPON_FOR_LOGIN');
export const noteTrialShown = createAction<number>('OWNER_SHOP/NOTE_TRIAL_SHOWN');

const start: OwnerShopState = { afterLoginPackageData: null, afterLoginCouponCode: '', trialShownAt: null };

/** What the page with an owner’s packages remembers from one visit to the next. */
export const ownerShop: Slice<OwnerShopState> = {
  reducer: createImmutableReducer<OwnerShopState>(start, (on) => {
    on(keepPlanForLogin, (state, afterLoginPackageData) => ({ ...state, afterLoginPackageData }));
    on(keepCouponForLogin, (state, afterLoginCouponCode) => ({ ...state, afterLoginCouponCode }));
    on(noteTrialShown, (state, trialShownAt) => ({ ...state, trialShownAt }));
  }),
  stored: { key: 'ownerShop', only: ['trialShownAt'] },
  onSignOut: 'clear',
};

export const getAfterLoginPackageData = (state: State): PlanChoice | null =>
  state?.ownerShop?.afterLoginPackageData ?? null;
export const getAfterLoginCouponCode = (state: State): string => state?.ownerShop?.afterLoginCouponCode ?? '';
export const getTrialShownAt = (state: State): number | null => state?.ownerShop?.trialShownAt ?? null;
