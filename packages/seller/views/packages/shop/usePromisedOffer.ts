import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { getPromisedOffer } from '../offers/getOwnerOffers';
import { fetchUserGenericDiscount, setSelectedOffer } from '../offers/offerActions';
import type { ShopWay } from './shopRoutes';

/**
 * The page’s prices reckon with the discount that a link has promised, as the order will. Answers whether that is still on
 * its way.
 */
export const usePromisedOffer = ({ hasDeepLinkCoupon = false, couponCode }: ShopWay): boolean => {
  const dispatch = useSellerDispatch();
  const isLoggedIn = Boolean(useSellerSelector(UserSelectors.getLoginAuthToken));
  const promised = useSellerSelector((state) =>
    getPromisedOffer(state, { hasDeeplinkDiscount: hasDeepLinkCoupon, deepLinkCouponCode: couponCode }),
  );
  const [isAsked, setAsked] = useState(hasDeepLinkCoupon);
  const ask = useEffectEvent((): void => {
    if (!hasDeepLinkCoupon) return;
    // Without an answer there is no such offer.
    const end = (): void => setAsked(false);
    createPromiseDispatch(fetchUserGenericDiscount, dispatch).then(end, end);
  });
  useEffect(() => ask(), []);
  // Whoever comes back begins without an offer: that is done before this.
  useFocusEffect(
    useCallback(() => {
      if (promised) dispatch(setSelectedOffer(promised));
    }, [dispatch, promised]),
  );
  return isAsked && isLoggedIn && !promised;
};
