import { catchError, map, of, switchMap, throwError, type Observable } from 'rxjs';
import {
  standingOf,
  type OpenPayment,
  type Standing,
} from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import type { createPaymentKind } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import type { Ajax } from '@tavreno/common/frame/network/ajax';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import type { SuiteState } from '../../shared/state/SuiteState';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { parsePaymentSignatureData } from './paymentOutcome';
import { orderStatus, verifyPaymentSignatureCashfree, verifyPaymentSignatureRazorpay } from './paymentUrls';

/** Of the list that answers for an order. Nothing, when there is no list. */
const readStatus = (answer: unknown): Standing => {
  const { data } = fieldsOf(answer);
  if (!Array.isArray(data)) return 'unknown';
  return standingOf(fieldsOf(fieldsOf(data[0]).order).status);
};

type Part = keyof ReturnType<typeof parsePaymentSignatureData>;

/**
 * The question of a payment whose verification tells the back end of the money. It is asked as soon as there is a result
 * to verify, and may be how the back end hears of it for the first time.
 */
export const askByVerification = (
  { ask }: ReturnType<typeof createPaymentKind>,
  orderType: string,
  part: Part,
  /** Asked when the services know no such order. */
  askElsewhere?: (payment: OpenPayment, state: SuiteState, ajax: Ajax) => Observable<Standing>,
) =>
  suiteRequest({
    on: ask,
    resumes: false,
    request: ({ payload: { payment } }, state, { ajax }) => {
      const { result, orders } = payment;
      if (!result) {
        const id = orders.find(({ entityType }) => entityType === orderType)?.entityId;
        return ajax
          .get<unknown>(orderStatus(id as number | string, orderType), headersWithAuthToken(state))
          .pipe(
            map(({ response }) => response),
            switchMap((answer) =>
              askElsewhere && isEmpty(fieldsOf(answer).data)
                ? askElsewhere(payment, state, ajax)
                : of(readStatus(answer)),
            ),
            map((response) => ({ response })),
          );
      }
      const url = 'cf_order_id' in result ? verifyPaymentSignatureCashfree : verifyPaymentSignatureRazorpay;
      return ajax.post<unknown>(url(), { ...result }, defaultHeaders).pipe(
        map(({ response }): { response: Standing } => {
          const isPaid = Boolean(parsePaymentSignatureData(fieldsOf(response).data)[part]);
          return { response: isPaid ? 'paid' : 'unpaid' };
        }),
        catchError((error: HttpError) =>
          error.status === 400 ? of({ response: 'over' as const }) : throwError(() => error),
        ),
      );
    },
  });
