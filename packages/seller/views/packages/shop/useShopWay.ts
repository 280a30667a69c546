import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { getAfterLoginCouponCode, keepCouponForLogin } from './ownerShop';
import { readShopParams } from './readShopParams';
import type { ShopRoutes, ShopWay } from './shopRoutes';

/** How the page was opened. What a link has promised to a guest counts where they go on once they are logged in. */
export const useShopWay = (params: ShopRoutes['OWNER_PACKAGE_INFO']): ShopWay => {
  const { dispatch, getState } = useStore<SellerState>();
  const [{ way, isGuest }] = useState(() => {
    const state = getState();
    const given = readShopParams(params);
    // A newer link counts more.
    const kept = given.hasDeepLinkCoupon && given.couponCode ? '' : getAfterLoginCouponCode(state);
    return UserSelectors.getLoginAuthToken(state)
      ? { way: kept ? { ...given, hasDeepLinkCoupon: true, couponCode: kept } : given, isGuest: false }
      : { way: given, isGuest: true };
  });
  const begin = useEffectEvent(() => {
    if (!isGuest) dispatch(keepCouponForLogin(''));
    else if (way.hasDeepLinkCoupon && way.couponCode) dispatch(keepCouponForLogin(way.couponCode));
  });
  useEffect(() => begin(), []);
  return way;
};
