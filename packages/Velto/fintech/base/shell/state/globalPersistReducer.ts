import { createAction } from '@reduxjs/toolkit';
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

export const GlobalPersistActions = {
  toggleFendlowNewIcon: createAction<boolean>(Types.TOGGLE_FENDLOW_NEW_TAG),
  toggleTavrenoPremiumToolTip: createAction<boolean>(Types.TOGGLE_TAVRENO_PREMIUM_NEW_TAG),
  setIntroCheckoutShown: createAction<boolean>(Types.SET_INTRO_SHOWN),
  setCouponsIntroTooltipShown: createAction<boolean>(Types.COUPONS_INTRO_TOOLTIP),
  setApplyCouponsIntroTooltipShown: createAction<boolean>(Types.APPLY_COUPON_INTRO_TOOLTIP),
  resetReducer: createAction(Types.RESET_STATE),
};

// Sent by the premium plan's owners' list.
const updateOwnerVisibility = createAction<boolean>('UPDATE_OWNER_VISIBILITY');
const updateOwnerBannerClicked = createAction<boolean>('UPDATE_OWNER_BANNER_CLICKED');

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

const FLAGS = {
  showFendlowNewTag: GlobalPersistActions.toggleFendlowNewIcon,
  showTavrenoPremiumNewTag: GlobalPersistActions.toggleTavrenoPremiumToolTip,
  isCheckoutIntroShown: GlobalPersistActions.setIntroCheckoutShown,
  isCounponIntoTooltipShown: GlobalPersistActions.setCouponsIntroTooltipShown,
  isApplyCouponTooltipShown: GlobalPersistActions.setApplyCouponsIntroTooltipShown,
  isOwnerFirstTime: updateOwnerVisibility,
  ownerFilterClicked: updateOwnerBannerClicked,
} satisfies Record<keyof GlobalPersistState, unknown>;

/** What is shown to a person once: tags on new things, and first hints. */
export const globalPersistReducer: Slice<GlobalPersistState> = {
  reducer: createImmutableReducer(initialState, (on) => {
    for (const [name, set] of Object.entries(FLAGS)) on(set, (state, value) => ({ ...state, [name]: value }));
    on(GlobalPersistActions.resetReducer, () => initialState);
  }),
  stored: {
    key: 'globalPersistReducer',
    except: ['showTavrenoPremiumNewTag', 'isOwnerFirstTime', 'ownerFilterClicked'],
  },
  onSignOut: 'keep',
};
