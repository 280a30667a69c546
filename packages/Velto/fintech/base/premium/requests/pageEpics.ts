import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import * as Actions from '../premiumPlanActions';
import { parseAdvertConfigData } from '../state/parseTpConfig';
import type { TpPaymentAddOn } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { premiumRequest } from './premiumRequest';
import {
  fetchFeaturedIn,
  fetchTestimonials,
  fetchTpFaqs,
  getAdvertTavrenoPremiumConfig,
} from './premiumUrls';

const FAILURE = otherServicesStrings.somethingWentWrongError;
const NO_FAQS = 'The answer has no questions';

/** They come under the name of their group. */
const faqsOf = (answer: unknown): readonly Actions.TpFaq[] => {
  const [faqs] = Object.values(fieldsOf(fieldsOf(answer).data));
  if (isEmpty(faqs)) throw new Error(NO_FAQS);
  return recordsOf(faqs).map((faq) => ({
    ...faq,
    question: textOf(faq.question),
    answer: textOf(faq.answer),
  }));
};

const fetchFaqs = premiumRequest({
  on: Actions.fetchFaqs,
  public: true,
  request: (_action, _state, { ajax }) => ajax.get<unknown>(fetchTpFaqs(), defaultHeaders),
  answer: faqsOf,
  done: (answer) => Actions.storeFaqs({ faqs: faqsOf(answer) }),
  failed: ({ message }) => [
    ...(message === NO_FAQS ? [showNewToast(FAILURE)] : []),
    Actions.storeFaqsError(FAILURE),
  ],
});

/** What others say of the plan. The page stands without it. */
const fetchPraise = (
  on: typeof Actions.getTpTestimonials,
  url: () => string,
  save: typeof Actions.saveTpTestimonials,
) =>
  premiumRequest({
    on,
    public: true,
    request: (_action, state, { ajax }) => ajax.get<unknown>(url(), headersWithAuthToken(state)),
    done: (answer) => {
      const { data } = fieldsOf(answer);
      return save(isEmpty(data) ? {} : data);
    },
  });

const readAddOn = (entry: unknown): TpPaymentAddOn[] => {
  const addOn = fieldsOf(entry);
  const name = textOf(addOn.name);
  const addOnAmount = Number(addOn.addOnAmount);
  const addOnAmountWithGst = Number(addOn.addOnAmountWithGst);
  return name && addOnAmount >= 0 && addOnAmountWithGst >= addOnAmount
    ? [{ ...addOn, name, addOnAmount, addOnAmountWithGst }]
    : [];
};

const SETTLED = 800;

/** What the payment pages offer with a plan. */
const fetchAddOns = premiumRequest({
  on: Actions.fetchAdvertTpConfigData,
  debounce: SETTLED,
  public: true,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(getAdvertTavrenoPremiumConfig(), headersWithAuthToken(state)),
  done: (answer) => {
    const { data } = fieldsOf(answer);
    const config = isEmpty(data) ? {} : parseAdvertConfigData(data);
    if (config.tppaymentpageaddonenabled !== true) return undefined;
    const { addOns } = fieldsOf(config.tppaymentpageaddonconfig);
    return Actions.savePaymentModeAddons(Array.isArray(addOns) ? addOns.flatMap(readAddOn) : []);
  },
});

/** What the plan's pages say beside the plans. */
export const pageEpics: readonly AppEpic<PremiumState>[] = [
  fetchFaqs,
  fetchPraise(Actions.getTpTestimonials, fetchTestimonials, Actions.saveTpTestimonials),
  fetchPraise(Actions.getTpFeaturedIn, fetchFeaturedIn, Actions.saveTpFeaturedIn),
  fetchAddOns,
];
