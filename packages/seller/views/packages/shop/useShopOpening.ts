/*
 * Runs the side effects of opening the packages page: a trace around the first render, a toast for
 * owners who come from certain cards, and the view events. The trace starts while the page first
 * renders and stops in the effect after it, so the two must stay in that order. The hook returns
 * nothing and keeps no state of its own.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  FB_EVENT_NAMES,
  FB_EVENT_PARAMS,
  sendEventToFb,
} from '@tavreno/common/frame/analytics/adNetworkEvents';
import { startTrace, stopTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import { showNewAdvancedToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics, EC } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import type { PlanService } from './ownerShop';
import { SHOP_TEXTS } from './SHOP_TEXTS';
import type { ShopWay } from './shopRoutes';

const { BLOCKED_LEAD_CARD, POTENTIAL_BUYERS_CARD, SERVICE_RENT } = SELLER_CONSTANTS;
const { CONTENT_TYPE, DESCRIPTION } = FB_EVENT_PARAMS;

/** Why an owner has been led here. */
const reasonFor = ({ originalSource, service }: ShopWay, isRent: boolean): string | undefined => {
  // Here the listing's own service picks the wording, while the other card goes by the service the
  // page shows.
  if (originalSource === POTENTIAL_BUYERS_CARD)
    return SHOP_TEXTS.MATCHING_BUYERS_TOAST(service === SERVICE_RENT);
  return originalSource === BLOCKED_LEAD_CARD ? SHOP_TEXTS.MORE_LEADS_TOAST(isRent) : undefined;
};

/** What happens once whenever the page opens. */
export const useShopOpening = (way: ShopWay, service: PlanService): void => {
  const dispatch = useSellerDispatch();
  // A state initialiser runs during the first render, before any effect, so the trace covers the
  // rendering too.
  useState(() => startTrace(TraceKeys.OWNER_PACKAGES_TAB));
  const begin = useEffectEvent(() => {
    const message = reasonFor(way, service === 'RENT');
    if (message) dispatch(showNewAdvancedToast({ message, longTimeToast: true }));
    trackEvent(EC.OWNER_PAYMENT, Analytics.EVENT_ACTION.DISCOVERY_DONE);
    trackEvent(Analytics.EVENT_CATEGORY.OWNER, Analytics.EVENT_ACTION.PACKAGE_VIEWED);
    // A page on 'RENT' is reported as 'rent'.
    const seen = { [CONTENT_TYPE]: service.toLowerCase(), [DESCRIPTION]: 'Owner' };
    sendEventToFb(FB_EVENT_NAMES.VIEW_CONTENT, {}, seen);
    stopTrace(TraceKeys.OWNER_PACKAGES_TAB, { action: 'load' });
  });
  // With no dependencies, a later change of service sends nothing again.
  useEffect(() => begin(), []);
};
