import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SuiteState } from '../shared/state/SuiteState';
import { setuEpics } from './bills/setuEpics';
import { documentEpics } from './documents/documentEpics';
import { offersEpics } from './offers/offersEpics';
import { exitOfferEpics } from './exit/exitOfferEpics';
import { surveyEpics } from './exit/surveyEpics';
import { payAgainEpics } from './home/payAgainEpics';
import { pspEpics } from './outcome/pspEpics';
import { panKycEpics } from './pan/panEpics';
import { payeeEpics } from './payment/payeeEpics';
import { paymentEpics } from './payment/paymentEpics';
import { payoutEpics } from './payment/payoutEpics';
import { rentPaymentEpics } from './payment/rentPaymentEpics';
import { zeroPayoutEpics } from './payouts/zeroPayoutEpics';
import { faqEpics } from './profile/faqEpics';
import { consentEpics } from './setup/consentEpics';
import { profileEpics } from './navigator/profileEpics';
import { setupEpics } from './setup/setupEpics';
import { supportEpics } from './support/supportEpics';

/** All epics of paying rent, in the order in which an action reaches them. */
export const payRentEpics: readonly AppEpic<SuiteState>[] = [
  ...zeroPayoutEpics,
  ...supportEpics,
  ...offersEpics,
  ...setupEpics,
  ...profileEpics,
  ...payeeEpics,
  ...paymentEpics,
  ...payoutEpics,
  ...rentPaymentEpics,
  ...pspEpics,
  ...faqEpics,
  ...panKycEpics,
  ...documentEpics,
  ...payAgainEpics,
  ...setuEpics,
  ...exitOfferEpics,
  ...surveyEpics,
  ...consentEpics,
];
