/*
 * Adds three flags of the suite's own to the shared persisted ones: one for the checkout intro and
 * two for coupon tooltips. The shared action types and creators are spread into objects of the
 * same names, so callers reach both sets in one place. The slice is stored, apart from three of
 * its fields, and outlives a sign-out.
 */
import { createAction } from '@reduxjs/toolkit';
import {
  createGlobalPersist,
  GlobalPersistActions as SharedActions,
  GlobalPerstistActionTypes as SharedTypes,
} from '@tavreno/common/domain/shell/globalPersist';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';

const PREFIX = 'GLOBAL_PERSISTOR/';

export const GlobalPerstistActionTypes = {
  ...SharedTypes,
  SET_INTRO_SHOWN: `${PREFIX}SET_INTRO_SHOWN`,
  COUPONS_INTRO_TOOLTIP: `${PREFIX}COUPONS_INTRO_TOOLTIP`,
  APPLY_COUPON_INTRO_TOOLTIP: `${PREFIX}APPLY_COUPON_INTRO_TOOLTIP`,
} as const;

const Types = GlobalPerstistActionTypes;

export const GlobalPersistActions = {
  ...SharedActions,
  setIntroCheckoutShown: createAction<boolean>(Types.SET_INTRO_SHOWN),
  setCouponsIntroTooltipShown: createAction<boolean>(Types.COUPONS_INTRO_TOOLTIP),
  setApplyCouponsIntroTooltipShown: createAction<boolean>(Types.APPLY_COUPON_INTRO_TOOLTIP),
};

/**
 * Both objects use the same keys: the first gives a flag its value at the start, the second names
 * the action that belongs to it.
 */
const reducer = createGlobalPersist(
  { isCheckoutIntroShown: false, isCounponIntoTooltipShown: false, isApplyCouponTooltipShown: false },
  {
    isCheckoutIntroShown: GlobalPersistActions.setIntroCheckoutShown,
    isCounponIntoTooltipShown: GlobalPersistActions.setCouponsIntroTooltipShown,
    isApplyCouponTooltipShown: GlobalPersistActions.setApplyCouponsIntroTooltipShown,
  },
);

export type GlobalPersistState = ReturnType<typeof reducer>;

/** What is shown to a person once: tags on new things, and first hints. */
export const globalPersistReducer: Slice<GlobalPersistState> = {
  reducer,
  stored: {
    key: 'globalPersistReducer',
    except: ['showTavrenoPremiumNewTag', 'isOwnerFirstTime', 'ownerFilterClicked'],
  },
  onSignOut: 'keep',
};
