import type { UnknownAction } from 'redux';
import { ReferralV2Actions } from '../../rewards/referral/ReferralV2Actions';
import type { AppliedDiscount } from '../state/pocTypes';
import { FIXED_DISCOUNT, INVITE_CODE_DISCOUNT, MAX_INTEGER } from './discountIds';

/** A discount that the payer can press. */
export interface DiscountItem extends AppliedDiscount {
  readonly title: string;
  readonly isDiscount: true;
  readonly isApplied?: boolean;
  readonly onPress?: () => void;
}

/** The discounts of a fee. The wallet is always among them: applied, or offered at the end. */
export const allDiscounts = (
  appliedDiscounts: readonly AppliedDiscount[],
  isWalletApplied: boolean,
  walletAmount: number,
  onWalletPress: () => void,
  { displayConvFee = false }: { readonly displayConvFee?: boolean } = {},
  onInviteCodePress: () => void,
  isInviteCodeApplied: boolean,
  dispatch: (action: UnknownAction) => unknown,
  onFixedDiscountPress: () => void,
): DiscountItem[] => {
  const itemOf = (discount: AppliedDiscount): DiscountItem => {
    const item = { ...discount, title: discount.displayName ?? '', isDiscount: true } as const;
    switch (discount.id) {
      case INVITE_CODE_DISCOUNT:
        return {
          ...item,
          isApplied: isInviteCodeApplied,
          onPress: () => {
            // From now on the code is the payer's own choice, not the link's.
            dispatch(ReferralV2Actions.setFromReferralDeeplink(false));
            onInviteCodePress();
          },
        };
      case MAX_INTEGER:
        return { ...item, isApplied: isWalletApplied, onPress: onWalletPress };
      case FIXED_DISCOUNT:
        return { ...item, isApplied: true, onPress: onFixedDiscountPress };
      default:
        return item;
    }
  };

  const items = appliedDiscounts.filter(({ id }) => id !== MAX_INTEGER || isWalletApplied).map(itemOf);
  if (isWalletApplied || walletAmount <= 0) return items;
  const title = displayConvFee ? `Wallet Discount(${walletAmount})` : 'Wallet Discount';
  return [
    ...items,
    { id: MAX_INTEGER, amount: 0, title, isDiscount: true, isApplied: false, onPress: onWalletPress },
  ];
};
