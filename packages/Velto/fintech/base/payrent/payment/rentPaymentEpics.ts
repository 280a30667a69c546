import { createPaidEpic } from '@tavreno/common/domain/checkout/openPayments/createPaidEpic';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import type { SuiteState } from '../../shared/state/SuiteState';
import { askByVerification } from './askByVerification';
import { finishRent } from './finishRent';
import { rentPayments } from './rentPayment';

const askAboutRent = askByVerification(rentPayments, orderTypes.TAVRENO_RENT, 'rentData');

const showPaidRent = createPaidEpic<SuiteState>(rentPayments, ({ payment, isQuiet }, store) =>
  finishRent(store, payment, isQuiet),
);

export const rentPaymentEpics = [askAboutRent, showPaidRent];
