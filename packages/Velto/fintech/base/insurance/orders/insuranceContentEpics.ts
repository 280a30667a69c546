/*
 * Ties insurance actions to their requests: three load lists for the landing page, one saves who
 * is insured. The three are built by `content` and differ in their action, their URL, how they are
 * saved and where the list lies in the answer. Saving posts the order and, if the answer has data,
 * merges the same fields into the stored policies, so these needn't be fetched again.
 */
import type { ActionCreatorWithoutPayload } from '@reduxjs/toolkit';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, recordsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { InsuranceActions } from '../InsuranceActions';
import { InsuranceSelectors } from '../InsuranceSelectors';
import {
  fetchIlpMediaCoverage,
  fetchIlpTestimonials,
  fetchInsuranceFaqs,
  saveInsurancePersonalDetails,
} from '../insuranceUrls';
import { getUpdatedOrder } from './getUpdatedOrder';

/** The questions about protections, among those of all services. */
const FAQ_GROUP = 51;

/** What the page says beside the plans. Without it the page is still a page, so a failure is an empty list. */
const content = (
  on: ActionCreatorWithoutPayload,
  url: () => string,
  save: (list: readonly AnswerFields[]) => FluxAction,
  listIn: (data: unknown) => unknown = (data) => data,
) =>
  suiteRequest({
    on,
    public: true,
    request: (_action, state, { ajax }) => ajax.get<unknown>(url(), headersWithAuthToken(state)),
    done: (answer) => {
      // What isEmpty finds empty is saved as [] and doesn't go through recordsOf.
      const list = listIn(fieldsOf(answer).data);
      return save(isEmpty(list) ? [] : recordsOf(list));
    },
    // useLoadedList asks whenever its list is empty on mount, so a list that failed is asked for
    // again when its section is next mounted.
    failed: () => save([]),
  });

/**
 * Here the data is an object of groups, so listIn picks the one under 51 before the list is read.
 */
const fetchFaqs = content(
  InsuranceActions.getInsuranceFaqs,
  fetchInsuranceFaqs,
  InsuranceActions.saveInsuranceFaqs,
  (data) => fieldsOf(data)[FAQ_GROUP],
);
const fetchMediaCoverage = content(
  InsuranceActions.getInsuranceMediaCoverage,
  fetchIlpMediaCoverage,
  InsuranceActions.saveInsuranceMediaCoverage,
);
const fetchTestimonials = content(
  InsuranceActions.getInsuranceTestimonials,
  fetchIlpTestimonials,
  InsuranceActions.saveInsuranceTestimonials,
);

/** Who is insured. An answer without data has taken nothing. */
const saveInsuredPerson = suiteRequest({
  on: InsuranceActions.saveInsuranceUpdatedOrder,
  // resolve and reject belong to the caller and not to the order, so they are taken out before it
  // is posted.
  request: ({ payload: { resolve: _resolve, reject: _reject, ...order } }, state, { ajax }) =>
    ajax.post<unknown>(saveInsurancePersonalDetails(), order, headersWithAuthToken(state)),
  answer: (answer) => !isEmpty(fieldsOf(answer).data),
  // Merges what was sent, not what came back, so the two callbacks have to be taken out here as
  // well or they would end up in the store.
  done: (answer, { payload: { resolve: _resolve, reject: _reject, ...order } }, state) =>
    isEmpty(fieldsOf(answer).data)
      ? undefined
      : InsuranceActions.saveInsurancePolicies(
          getUpdatedOrder(InsuranceSelectors.gePoliciesData(state), order),
        ),
  failed: () => showNewToast(otherServicesStrings.somethingWentWrongError),
});

/**
 * An epic added above also has to be put in this list, the only thing exported here.
 */
export const insuranceContentEpics = [fetchFaqs, fetchMediaCoverage, fetchTestimonials, saveInsuredPerson];
