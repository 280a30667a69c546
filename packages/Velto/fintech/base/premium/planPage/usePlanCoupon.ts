/*
 * Checks a coupon, typed or from a link, and writes the outcome into the page's state through
 * patch. applyCoupon filters the code and lookUp asks the server; either may end in refuse, which
 * treats the two origins differently. A typed coupon is announced at once, while one from a link
 * is announced by an effect when it first counts.
 */
import { useEffect, useEffectEvent } from 'react';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromise } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { setCouponTP } from '../premiumPlanActions';
import { getErrorRespectiveString } from '../requests/getParseProductsData';
import { checkCouponExist, percentOfCoupon, validateCoupon } from '../state/coupons';
import type { OwnState } from './planPageState';

const FAILURE = 'Something went wrong please try again';

/** Looks coupons up. One that is refused leaves the one that counts. */
export const usePlanCoupon = (state: OwnState, patch: (change: Partial<OwnState>) => void) => {
  const dispatch = useSuiteDispatch();

  // A link's visitor has no sheet open, so a toast tells them. Someone who typed the code sees the
  // error in the sheet, which is kept open.
  const refuse = (isFromLink: boolean, rejectedCoupon: OwnState['rejectedCoupon'] = null): void => {
    if (isFromLink) dispatch(showNewToast(getErrorRespectiveString(true, rejectedCoupon)));
    patch(isFromLink ? { paramCoupon: null } : { isCouponError: true, isApplyModal: true, rejectedCoupon });
  };

  const tellOfDiscount = (details: OwnState['couponMetaInfo']): void => {
    const discount = `${percentOfCoupon(details)}${PHRASES.PER_OFF}`;
    dispatch(showNewToast(`Coupon has been successfully applied!\nand you got ${discount}.`));
  };

  // That of a link waits for a price that it lowers.
  const isOfLinkUsed = state.products.length > 0 && state.coupon !== '' && state.coupon === state.paramCoupon;
  // Reads the latest coupon details without making them a dependency, so the toast comes when the
  // coupon starts to count and not at each change of its details.
  const tellOfLink = useEffectEvent(() => tellOfDiscount(state.couponMetaInfo));
  useEffect(() => {
    if (isOfLinkUsed) tellOfLink();
  }, [isOfLinkUsed]);

  const lookUp = async (code: string, isFromLink: boolean): Promise<void> => {
    patch({ isInputLoader: true });
    try {
      const answer = await createPromise<unknown>((resolve, reject) =>
        dispatch(setCouponTP({ couponCode: code, resolve, reject })),
      );
      const { CouponDetails } = fieldsOf(fieldsOf(answer).data);
      const details = Array.isArray(CouponDetails) ? (CouponDetails as unknown[]) : null;
      // The loader still ends after this return, as finally runs in any case.
      if (!checkCouponExist(details)) return refuse(isFromLink, details);
      // A link's code keeps paramCoupon, which marks it as one to be weighed against the
      // countdown. A typed code clears it and so counts regardless.
      patch({
        coupon: code,
        couponMetaInfo: details,
        ...(!isFromLink && { paramCoupon: null, isApplyModal: false, isCouponError: false }),
      });
      if (!isFromLink) tellOfDiscount(details);
    } catch (error) {
      if (isFromLink) patch({ paramCoupon: null });
      // A dropped request is no failure to tell of, so it ends without a toast.
      if (error instanceof RequestDropped) return undefined;
      dispatch(showNewToast(textOf(fieldsOf(fieldsOf(error).response).data) || FAILURE));
    } finally {
      patch({ isInputLoader: false });
    }
    return undefined;
  };

  return {
    applyCoupon: async (typed: string, isFromLink = false): Promise<void> => {
      const code = typed.trim();
      // One lookup at a time: a second submit while the loader runs is ignored.
      if (!code || state.isInputLoader) return;
      if (validateCoupon(code)) await lookUp(code, isFromLink);
      else refuse(isFromLink);
    },
    resetCouponErrorState: () => patch({ isCouponError: false, rejectedCoupon: null }),
    onClearAppliedCoupon: () => patch({ coupon: '', couponMetaInfo: null, paramCoupon: null }),
  };
};
