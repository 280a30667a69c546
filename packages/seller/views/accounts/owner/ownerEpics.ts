import { fieldsOf, numberIn, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { fetchOwnerSupplyConfigData, saveOwnerSupplyConfigData } from '../../shared/configReducer';
import {
  createEventDiscount,
  createEventDiscountSuccess,
  discountFetched,
  fetchOwnerNonLoggedInDiscount,
} from '../../shared/guestDiscount';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getAPIUrl } from '../../shared/sellerHosts';
import { sellerRequest } from '../../shared/state/sellerRequest';

/** Comes as a text, and is none. */
const AMENITIES = 'EligibleAmenitiesConfigV2';

const readValue = (name: string, { value_type: type, value }: AnswerFields): unknown => {
  if (type === 'JSON' || (type === 'TEXT' && name === AMENITIES)) return JSON.parse(textOf(value) || '{}');
  return type === 'TEXT' ? textOf(value) : undefined;
};

/** Each entry under its own name, which begins with a small letter here. Throws when one can’t be read. */
export const parseOwnerConfig = (answer: unknown): AnswerFields => {
  const { data } = fieldsOf(answer);
  const entries = (Array.isArray(data) ? data : []).map(fieldsOf).flatMap((entry) => {
    const name = textOf(fieldsOf(entry.config_mapping).config_name);
    const value = name && readValue(name, entry);
    return value === undefined || !name ? [] : [[name.charAt(0).toLowerCase() + name.slice(1), value]];
  });
  return Object.fromEntries(entries) as AnswerFields;
};

/** Without an answer the owners’ pages stay as they are. */
const ownerSupplyConfigEpic = sellerRequest({
  on: fetchOwnerSupplyConfigData,
  overlap: 'latest',
  public: true,
  request: (_action, _state, { ajax }) =>
    ajax.get(getAPIUrl('supply', 'owner-config'), { 'Content-Type': 'application/json' }),
  done: (answer) => saveOwnerSupplyConfigData(parseOwnerConfig(answer)),
});

const guestDiscountEpic = sellerRequest({
  on: fetchOwnerNonLoggedInDiscount,
  overlap: 'latest',
  public: true,
  request: (_action, _state, { ajax }) => ajax.get(getAPIUrl('subscriptions', 'guest-discount')),
  done: (answer) => {
    const { value, metric, time_left: timeLeft } = fieldsOf(fieldsOf(answer).data);
    return discountFetched({ value: numberIn(value), metric: textOf(metric), timeLeft: numberIn(timeLeft) });
  },
});

const keepDiscountEpic = sellerRequest({
  on: createEventDiscount,
  overlap: 'first',
  request: (_action, state, { ajax }) =>
    ajax.post(getAPIUrl('subscriptions', 'event-discount'), {}, headersWithAuthToken(state)),
  done: () => createEventDiscountSuccess(SELLER_CONSTANTS.SUCCESS_CC),
  failed: () => createEventDiscountSuccess(SELLER_CONSTANTS.FAILED_CC),
});

/** What the owners' pages say before a login, and the discount that goes with it. */
export const ownerEpics = [ownerSupplyConfigEpic, guestDiscountEpic, keepDiscountEpic];
