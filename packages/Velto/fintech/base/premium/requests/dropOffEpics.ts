/*
 * Decides what a buyer sees after leaving the checkout unpaid. fetchOffer asks for a discount
 * first; a buyer who isn't eligible is passed on to fetchQuestion, which loads the options of a
 * survey. Both carry actionData and from along, so the final status still knows where the buyer
 * came from. Either one ends in the error status if its answer is empty or its request fails.
 * fetchDiscount stands apart from this chain and reports to its caller through a callback.
 */
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { MULTI_VARIANT_EXP } from '@tavreno/common/shared/constants/experiments';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { SelectedCitySelectors } from '../../shared/selectors/SelectedCitySelectors';
import * as Actions from '../premiumPlanActions';
import { filterTheCreateOrderBody } from '../state/filterTheCreateOrderBody';
import type { PremiumState } from '../state/PremiumState';
import { premiumRequest } from './premiumRequest';
import { getTpDropOffDiscountDetailsUrl, getTpFeedbackOptionsUrl, getTpMlDiscountUrl } from './premiumUrls';

/** Without an offer or a question the buyer is told that nothing was paid. */
const notPaid = () => Actions.updateTMOrderStatus({ status: TMstatus.ERROR });

const fetchOffer = premiumRequest({
  on: Actions.getTpDropOffDiscountDetails,
  once: true,
  request: (_action, state, { ajax }) => {
    // No config is saved until a purchase has begun, so the body may be missing; the discount
    // variant in the header then falls back to the default.
    const body = state.tenantMonitization.tpPaymentConfig.body ?? {};
    return ajax.post<unknown>(
      getTpDropOffDiscountDetailsUrl(MULTI_VARIANT_EXP.VARIANT_C),
      filterTheCreateOrderBody(body),
      headersWithAuthToken(state, {
        premium_max_cap_discount_exp: body.maxCapDiscountExp ?? MULTI_VARIANT_EXP.DEFAULT,
      }),
    );
  },
  done: (answer, { payload: { actionData, from = '' } }) => {
    const data = fieldsOf(fieldsOf(answer).data);
    if (isEmpty(data)) return notPaid();
    // The offer is stored before the status changes, so a screen that reacts to the status finds
    // the data there. Only a literal true counts as eligible: 1 or "true" leads to the survey.
    return [
      Actions.setTpDropOffDiscountDetailsSuccess({ data, seenFrom: from }),
      data.userEligible === true
        ? Actions.updateTMOrderStatus({
            ...actionData,
            status: TMstatus.PAYMENT_FAILED_FROM_RAZOR_PAY_SHOW_DISCOUNT,
          })
        : Actions.getTpFeedbackOptions({ actionData, from }),
    ];
  },
  // The error is kept for the offer's own state, while notPaid moves the order on; without the
  // second action the order would keep its earlier status.
  failed: (error) => [Actions.setTpDropOffDiscountDetailsError(error), notPaid()],
});

const fetchQuestion = premiumRequest({
  on: Actions.getTpFeedbackOptions,
  once: true,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(getTpFeedbackOptionsUrl(), headersWithAuthToken(state)),
  done: (answer, { payload: { actionData, from = '' } }) => {
    const { data } = fieldsOf(answer);
    if (isEmpty(data)) return notPaid();
    return [
      Actions.setTpFeedbackOptionsSuccess({ data, seenFrom: from }),
      Actions.updateTMOrderStatus({
        ...actionData,
        status: TMstatus.PAYMENT_FAILED_FROM_RAZOR_PAY_SHOW_SURVEY,
      }),
    ];
  },
  failed: (error) => [Actions.setTpFeedbackOptionsError(error), notPaid()],
});

const fetchDiscount = premiumRequest({
  on: Actions.getTpMlDiscountDetails,
  // Someone signed out gets undefined instead of a request, so the server is asked for a discount
  // only with a user's token.
  request: (_action, state, { ajax }) =>
    getIsLoggedIn(state)
      ? ajax.get<unknown>(
          getTpMlDiscountUrl(SelectedCitySelectors.getCurrentSelectedUUID(state)),
          headersWithAuthToken(state),
        )
      : undefined,
  done: (answer, { payload: { successCallback } }) => {
    const { data } = fieldsOf(answer);
    // Runs before the success action is returned, so the store doesn't hold this discount yet; a
    // callback has to use its argument. It isn't called on failure.
    successCallback?.(data);
    return Actions.setTpMlDiscountDetailsSuccess({ data });
  },
  failed: (error) => Actions.setTpMlDiscountDetailsError(error),
});

/** A second chance for who left without paying, or a question why. */
export const dropOffEpics: readonly AppEpic<PremiumState>[] = [fetchOffer, fetchQuestion, fetchDiscount];
