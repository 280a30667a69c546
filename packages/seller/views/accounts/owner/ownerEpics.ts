/*
 * Declares the three requests behind the owners' pages: the page configuration, the discount of a
 * guest, and the claim of that discount after a login. Each ties an action to a request and turns
 * the answer into further actions. The first two are public, while the claim sends headers made
 * from the state.
 */
import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { fetchOwnerSupplyConfigData, saveOwnerSupplyConfigData } from '../../shared/configReducer';
import { fetchOwnerDiscountAndVouchers } from '../../packages/offers/offerActions';
import {
  createEventDiscount,
  createEventDiscountSuccess,
  discountFetched,
  fetchOwnerNonLoggedInDiscount,
} from '../../shared/guestDiscount';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { parseOwnerConfig } from '../../shared/parseOwnerConfig';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getAPIUrl } from '../../shared/sellerHosts';
import { sellerRequest } from '../../shared/state/sellerRequest';

/** Without an answer the owners’ pages stay as they are. */
const ownerSupplyConfigEpic = sellerRequest({
  on: fetchOwnerSupplyConfigData,
  overlap: 'latest',
  public: true,
  request: (_action, _state, { ajax }) =>
    ajax.get(getAPIUrl('supply', 'owner-config'), { 'Content-Type': 'application/json' }),
  // The answer is parsed before it is stored, so the reducer gets the configuration by name and
  // not as raw entries.
  done: (answer) => saveOwnerSupplyConfigData(parseOwnerConfig(answer)),
});

const guestDiscountEpic = sellerRequest({
  on: fetchOwnerNonLoggedInDiscount,
  overlap: 'latest',
  public: true,
  request: (_action, _state, { ajax }) => ajax.get(getAPIUrl('subscriptions', 'guest-discount')),
  done: (answer) => {
    // The time left is in seconds: settleDiscount multiplies it by 1000 before it compares it with
    // the clock.
    const { value, metric, time_left: timeLeft } = fieldsOf(fieldsOf(answer).data);
    return discountFetched({ value: numberIn(value), metric: textOf(metric), timeLeft: numberIn(timeLeft) });
  },
});

const keepDiscountEpic = sellerRequest({
  on: createEventDiscount,
  overlap: 'first',
  request: (_action, state, { ajax }) =>
    ajax.post(getAPIUrl('subscriptions', 'event-discount'), {}, headersWithAuthToken(state)),
  // It is among their offers from now on.
  done: () => [createEventDiscountSuccess(SELLER_CONSTANTS.SUCCESS_CC), fetchOwnerDiscountAndVouchers()],
  // Success and failure send the same action, and its constant alone tells them apart. The list of
  // offers is fetched again after a success only.
  failed: () => createEventDiscountSuccess(SELLER_CONSTANTS.FAILED_CC),
});

/** What the owners' pages say before a login, and the discount that goes with it. */
export const ownerEpics = [ownerSupplyConfigEpic, guestDiscountEpic, keepDiscountEpic];
