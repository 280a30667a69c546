import {
  BRANCH_EVENT_PARAMS,
  FB_EVENT_CONTENT_CATEGORY,
  FB_EVENT_PARAMS,
  sendEventToFb,
} from '@tavreno/common/frame/analytics/adNetworkEvents';
import { sendEventToBranchIo } from '@tavreno/common/frame/analytics/branchEvents';
import { trackEvent } from '../../shared/analytics';
import { getPromiseVariant } from '../state/addonVocabulary';
import { getBranchEventNameForSuccess } from '../state/getBranchEventNameForSuccess';
import { analyticsCategory } from '../state/planConstants';
import type { PremiumState } from '../state/PremiumState';
import { FB_EVENT_CONTENT_TYPE, purchaseEvents as events } from './purchaseEvents';

const { TAVRENO_PREMIUM_SUCCESS } = FB_EVENT_CONTENT_TYPE;
const { VELTO } = FB_EVENT_CONTENT_CATEGORY;

const asText = (value: unknown): string | undefined =>
  typeof value === 'number' || typeof value === 'string' ? String(value) : undefined;

/** Tells everybody who counts sales that a plan was bought. */
export const fireAnalyticsEventsSuccess = (
  { tenantMonitization: { buyingProduct, currentPaymentConfig } }: PremiumState,
  isPromise: boolean,
): void => {
  const { productId, purchaseChannel } = currentPaymentConfig;
  const price = asText(currentPaymentConfig.price);
  const itemId = asText(buyingProduct?.orderId) || asText(productId);
  sendEventToFb(
    events.TRANSACTION_SUCCESS_TP,
    productId ? { itemId: itemId ?? '', price: price ?? '' } : {},
    {
      purchaseChannel,
      [FB_EVENT_PARAMS.CONTENT_TYPE]: TAVRENO_PREMIUM_SUCCESS,
      [FB_EVENT_PARAMS.CONTENT_CATEGORY]: VELTO,
    },
  );
  const label = { purchaseChannel, price, itemId };
  sendEventToBranchIo(
    events.TRANSACTION_SUCCESS_TP,
    {
      ...label,
      [BRANCH_EVENT_PARAMS.CONTENT_TYPE]: TAVRENO_PREMIUM_SUCCESS,
      [BRANCH_EVENT_PARAMS.CONTENT_CATEGORY]: VELTO,
    },
    price || '0',
  );
  if (!isPromise) trackEvent(events.TRANSACTION_SUCCESS, events.TP, label);
};

/** The same for an add-on to a plan that was bought before. */
export const trackAddonSuccess = ({ tenantMonitization, tpGuidedFlow }: PremiumState): void => {
  const { buyingProduct, currentPaymentConfig } = tenantMonitization;
  const label = {
    bundle: getPromiseVariant(buyingProduct),
    screen_name: currentPaymentConfig.screen_name,
    hook_name: tpGuidedFlow.tpHookName,
    fromScreen: tpGuidedFlow.fromScreen,
  };
  const name = getBranchEventNameForSuccess(buyingProduct?.name);
  if (name) sendEventToBranchIo(name, label, asText(buyingProduct?.amount) || '0');
  trackEvent(analyticsCategory.SUCCESS_SCREEN, events.OPENED, label);
};
