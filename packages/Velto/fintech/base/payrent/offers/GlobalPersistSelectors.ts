/*
 * Reads the persisted flags for hints and tags already shown, through one small factory.
 */
import type { GlobalPersistState } from '../../shell/state/globalPersistReducer';

interface State {
  readonly globalPersistReducer?: Partial<GlobalPersistState>;
}

/**
 * Gives undefined when the slice or the flag is missing, so callers choose their own default, as
 * CouponPill does with false.
 */
const flag =
  (name: keyof GlobalPersistState) =>
  ({ globalPersistReducer }: State): boolean | undefined =>
    globalPersistReducer?.[name];

/** What a person has been shown. */
export const GlobalPersistSelectors = {
  isFendlowNewTagVisible: flag('showFendlowNewTag'),
  isTavrenoPremiumNewTagVisible: flag('showTavrenoPremiumNewTag'),
  isCheckoutIntroShown: flag('isCheckoutIntroShown'),
  isCouponIntroTooltipShown: flag('isCounponIntoTooltipShown'),
  isApplyCouponIntoTooltipShown: flag('isApplyCouponTooltipShown'),
};
