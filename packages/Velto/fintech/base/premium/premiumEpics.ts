import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { customCheckoutEpics, customCheckoutTpEpics } from './checkout/tpCheckoutEpics';
import { tpRevampV2Epics } from './pageV2/state/pageV2Epics';
import { buyerEpics } from './requests/buyerEpics';
import { buyerHomesEpics } from './requests/buyerHomesEpics';
import { contactNudgeEpics } from './requests/contactNudgeEpics';
import { dropOffEpics } from './requests/dropOffEpics';
import { gameEpics } from './requests/gameEpics';
import { giftEpics } from './requests/giftEpics';
import { managerEpics } from './requests/managerEpics';
import { orderEpics } from './requests/orderEpics';
import { pageEpics } from './requests/pageEpics';
import { planEpics } from './requests/planEpics';
import { planPaymentEpics } from './requests/planPaymentEpics';
import { ratingEpics } from './requests/ratingEpics';
import { salesEpics } from './requests/salesEpics';
import { upgradeEpics } from './requests/upgradeEpics';
import type { PremiumState } from './state/PremiumState';
import { tpConfigEpics } from './state/tpConfigEpics';

/** The premium plan: from its first page to what its buyers have of it. */
export const premiumEpics: readonly AppEpic<PremiumState>[] = [
  ...tpConfigEpics,
  ...planEpics,
  ...buyerEpics,
  ...managerEpics,
  ...upgradeEpics,
  ...buyerHomesEpics,
  ...giftEpics,
  ...gameEpics,
  ...contactNudgeEpics,
  ...orderEpics,
  ...planPaymentEpics,
  ...dropOffEpics,
  ...ratingEpics,
  ...pageEpics,
  ...salesEpics,
  ...tpRevampV2Epics,
  ...customCheckoutEpics,
  ...customCheckoutTpEpics,
];
