import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getPromisedOffer } from '../offers/getOwnerOffers';
import { setSelectedOffer } from '../offers/offerActions';
import type { ShopWay } from './shopRoutes';

/** The page’s prices reckon with the discount that a link has promised, as the order will. */
export const usePromisedOffer = ({ hasDeepLinkCoupon, couponCode }: ShopWay): void => {
  const dispatch = useSellerDispatch();
  const promised = useSellerSelector((state) =>
    getPromisedOffer(state, { hasDeeplinkDiscount: hasDeepLinkCoupon, deepLinkCouponCode: couponCode }),
  );
  // Whoever comes back begins without an offer: that is done before this.
  useFocusEffect(
    useCallback(() => {
      if (promised) dispatch(setSelectedOffer(promised));
    }, [dispatch, promised]),
  );
};
