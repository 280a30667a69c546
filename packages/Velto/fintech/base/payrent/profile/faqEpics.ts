/*
 * Fetches the pay-rent questions on request and answers with a success or failure action. An
 * answer without data is treated just like a failed request: a toast, and the failure action that
 * ends the loading.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import { ACTION_FAILURE } from '@tavreno/common/shared/strings/outcomeStrings';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { formatReferralFaqs } from '../../rewards/referral/formatReferralFaqs';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { veltoHooksConfig } from '../../shared/veltoHooksConfig';
import { VeltoFAQActions } from './VeltoFAQActions';

type Answer = { data?: unknown } | null;

const fetchFaqsV2 = (hookId: number): string => rentPayUrl(`v2/faqs/${hookId}`);

/**
 * Gives two actions: the toast tells the payer, the failure action tells the slice.
 */
const notFound = () => [
  showNewToast(ACTION_FAILURE.SOMETHING_WENT_WRONG.MESSAGE),
  VeltoFAQActions.fetchFendlowFaqFailed(),
];

const fetchPocFaq = suiteRequest({
  on: VeltoFAQActions.fetchFendlowFaq,
  public: true,
  request: (_action, _state, { ajax }) =>
    ajax.get<Answer>(fetchFaqsV2(veltoHooksConfig.PAY_RENT), defaultHeaders),
  // The data is keyed by hook id, and only the PAY_RENT entry is formatted. Just the outer object
  // is checked for emptiness: {} fails, but { 9: [] } has a key and so succeeds, even with no
  // questions in it.
  done: (answer) =>
    isEmpty(answer?.data)
      ? notFound()
      : VeltoFAQActions.fetchFendlowFaqSuccess(
          formatReferralFaqs(fieldsOf(answer?.data)[veltoHooksConfig.PAY_RENT]),
        ),
  failed: notFound,
});

export const faqEpics = [fetchPocFaq];
