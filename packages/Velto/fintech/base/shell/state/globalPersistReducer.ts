import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';

const PREFIX = 'GLOBAL_PERSISTOR/';

export const GlobalPerstistActionTypes = {
  TOGGLE_FENDLOW_NEW_TAG: `${PREFIX}TOGGLE_FENDLOW_NEW_TAG`,
  TOGGLE_TAVRENO_PREMIUM_NEW_TAG: `${PREFIX}TOGGLE_TAVRENO_PREMIUM_NEW_TAG`,
  SET_INTRO_SHOWN: `${PREFIX}SET_INTRO_SHOWN`,
  COUPONS_INTRO_TOOLTIP: `${PREFIX}COUPONS_INTRO_TOOLTIP`,
  APPLY_COUPON_INTRO_TOOLTIP: `${PREFIX}APPLY_COUPON_INTRO_TOOLTIP`,
  RESET_STATE: `${PREFIX}RESET_STATE`,
} as const;

const Types = GlobalPerstistActionTypes;

const setting = (type: string) => (payload: boolean) => ({ type, payload });

export const GlobalPersistActions = {
  toggleFendlowNewIcon: setting(Types.TOGGLE_FENDLOW_NEW_TAG),
  toggleTavrenoPremiumToolTip: setting(Types.TOGGLE_TAVRENO_PREMIUM_NEW_TAG),
  setIntroCheckoutShown: setting(Types.SET_INTRO_SHOWN),
  setCouponsIntroTooltipShown: setting(Types.COUPONS_INTRO_TOOLTIP),
  setApplyCouponsIntroTooltipShown: setting(Types.APPLY_COUPON_INTRO_TOOLTIP),
  resetReducer: () => ({ type: Types.RESET_STATE }),
};

const initialState = {
  showFendlowNewTag: true,
  showTavrenoPremiumNewTag: true,
  isOwnerFirstTime: true,
  ownerFilterClicked: false,
  isCheckoutIntroShown: false,
  isCounponIntoTooltipShown: false,
  isApplyCouponTooltipShown: false,
};

export type GlobalPersistState = typeof initialState;

const flag =
  (name: keyof GlobalPersistState) =>
  (state: GlobalPersistState, { payload }: FluxAction<boolean>): GlobalPersistState => ({
    ...state,
    [name]: payload,
  });

/** What is shown to a person once: tags on new things, and first hints. */
export const globalPersistReducer: Slice<GlobalPersistState> = {
  reducer: createImmutableReducer(initialState, {
    [Types.TOGGLE_FENDLOW_NEW_TAG]: flag('showFendlowNewTag'),
    [Types.TOGGLE_TAVRENO_PREMIUM_NEW_TAG]: flag('showTavrenoPremiumNewTag'),
    [Types.SET_INTRO_SHOWN]: flag('isCheckoutIntroShown'),
    [Types.COUPONS_INTRO_TOOLTIP]: flag('isCounponIntoTooltipShown'),
    [Types.APPLY_COUPON_INTRO_TOOLTIP]: flag('isApplyCouponTooltipShown'),
    [Types.RESET_STATE]: () => initialState,
    // Of the premium plan's owners' list.
    UPDATE_OWNER_VISIBILITY: flag('isOwnerFirstTime'),
    UPDATE_OWNER_BANNER_CLICKED: flag('ownerFilterClicked'),
  }),
  stored: {
    key: 'globalPersistReducer',
    except: ['showTavrenoPremiumNewTag', 'isOwnerFirstTime', 'ownerFilterClicked'],
  },
  onSignOut: 'keep',
};
