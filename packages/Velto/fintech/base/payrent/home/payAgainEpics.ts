import { map } from 'rxjs';
import {
  decryptResponseData,
  encryptRequestedBody,
} from '@tavreno/common/frame/network/sealing/sealedRequests';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { orderPayload, updateLastTranPayload } from '../payment/payAgainCards';
import { readConvFee } from '../payment/paymentAnswers';
import { convFeeBody } from '../payment/paymentBodies';
import { getConvenienceChargeV9 } from '../payment/paymentUrls';
import { updateLastTransactions } from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import type { PocOrderDetail } from '../state/pocTypes';
import { fetchPayAgainFee } from './payAgainActions';

/** Its card may still hold the subscription of a payment that wasn't made. */
const alone = (order: PocOrderDetail): PocOrderDetail => ({ ...order, isDuruvoZivoApplied: false });

/**
 * What repeating an earlier payment costs now, for its card. Unlike the fee of the payment at hand it is asked for
 * several at a time, and leaves the form and its coupons alone. A card does without it when nobody can tell.
 */
const fetchFee = suiteRequest({
  on: fetchPayAgainFee,
  overlap: 'latest',
  key: ({ payload }) => String(payload.orderId),
  request: ({ payload }, state, { ajax }) => {
    const asked = { ...orderPayload(alone(payload)), paymentFlow: pocPaymentFlows.PAY_AGAIN_CARD };
    const [rent, ...addOns] = convFeeBody(asked, state);
    // Instalments were chosen for a payment that wasn't made: a press on the card forgets them.
    const body = [{ ...rent, emi: undefined }, ...addOns];
    return ajax
      .post<unknown>(getConvenienceChargeV9(), encryptRequestedBody(body, state), headersWithAuthToken(state))
      .pipe(
        map(({ response }) => {
          const sealed = textOf(fieldsOf(fieldsOf(response).data).data);
          return { response: readConvFee(decryptResponseData(sealed, state)) };
        }),
      );
  },
  done: (fee, { payload }) => updateLastTransactions(updateLastTranPayload(fee, alone(payload))),
});

export const payAgainEpics = [fetchFee];
