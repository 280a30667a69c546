/*
 * Connects the home loan actions with the back end: it loads questions and cities, asks for bank
 * offers and sends the lead. Each suiteRequest names the action it listens to, builds a request
 * from payload and state, and turns the answer into further actions. The offers carry their
 * question back to the reducer. A sent lead leads to the success screen or, when the person has
 * left the cards, to a toast.
 */
import { StackActions } from '@react-navigation/native';
import { map } from 'rxjs';
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { API_ERROR_MSG } from '@tavreno/common/shared/strings/outcomeStrings';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { hideModal } from '../../shared/modalBox';
import { Refused } from '../../shared/Refused';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { parseBankOffersData } from './bankOffers';
import { HomeLoanActions as Actions } from './HomeLoanActions';
import type { HomeLoanState } from './homeLoan';
import { amountOf } from './homeLoanRules';

const homeLoanUrl = (part: string): string => rentPayUrl(`v1/home-loans/${part}`);

const fetchFaqs = suiteRequest({
  on: Actions.fetchFAQ,
  overlap: 'first',
  public: true,
  request: (_action, state, { ajax }) => ajax.get<unknown>(homeLoanUrl('faqs'), headersWithAuthToken(state)),
  done: (answer) => Actions.saveFAQ(recordsOf(fieldsOf(answer).data)),
});

const fetchCities = suiteRequest({
  on: Actions.fetchCities,
  overlap: 'first',
  public: true,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(homeLoanUrl('cities'), headersWithAuthToken(state)),
  // Keeps the names alone and drops the empty ones, so the state holds a plain list of texts.
  done: (answer) =>
    Actions.saveCities(
      recordsOf(fieldsOf(answer).data)
        .map(({ name }) => textOf(name))
        .filter(Boolean),
    ),
});

const fetchBankOffers = suiteRequest({
  on: Actions.fetchBankOffers,
  overlap: 'latest',
  once: false,
  // The payload is the body already written as JSON, so it must come from complete cards; without
  // a body there is nothing to parse.
  request: ({ payload }, state, { ajax }) =>
    ajax.post<unknown>(homeLoanUrl('offers'), JSON.parse(payload), headersWithAuthToken(state)),
  // Returns the payload as askedWith, which the reducer compares with its current question. Offers
  // without a bank name or a bank_id are left out, as a lead names its banks by id; the check
  // against null lets an id of 0 through.
  done: (answer, { payload }) =>
    Actions.saveBankOffers({
      askedWith: payload,
      offers: parseBankOffersData(recordsOf(fieldsOf(answer).data)).filter(
        ({ bank, bank_id }) => textOf(bank) && bank_id != null,
      ),
    }),
  failed: () => Actions.bankOffersFailed(),
});

/**
 * Unlike the question for offers, the lead also carries the personal details and the chosen banks.
 * The isDataValid flags are taken out, because they concern the form only. Typed texts become
 * numbers: '90,000' is sent as 90000 and an empty existingEmi as 0.
 */
const leadBody = ({ homeLoanStep1, homeLoanStep2, homeLoanStep3, bankOffers }: HomeLoanState) => {
  const { isDataValid: _isLoanValid, ...loan } = homeLoanStep1;
  const { isDataValid: _isPersonValid, age, ...person } = homeLoanStep2;
  const { professionType, currentCompany, monthlyIncome, existingEmi = '' } = homeLoanStep3;
  return {
    ...loan,
    ...person,
    age: Number(age),
    professionType,
    currentCompany,
    monthlyIncome: amountOf(monthlyIncome),
    existingEmi: amountOf(existingEmi) ?? 0,
    bankIds: bankOffers.offers.filter(({ isSelected }) => isSelected).map(({ bank_id }) => bank_id),
  };
};

/** In place of the cards. Who has left them meanwhile is told where they are. */
const showSuccess = (isAwaited: boolean, params: { trackingLabels: () => object }) => {
  const navigator = getSuiteNavigator();
  // A function, not a value, since the route is read twice and may change while the modal closes.
  const isOnCards = (): boolean => navigator?.getCurrentRoute()?.name === 'HOME_LOAN_LANDING_SCREEN';
  // isAwaited is the submitLeads loader, which resetHomeLoans lowers. A visit that was ended
  // meanwhile therefore gets the toast, even if the person has opened the cards again.
  if (!isAwaited || !isOnCards()) return showNewToast(otherServicesStrings.requestForHomeLoanSent);
  // They may be asked just then whether to leave.
  hideModal(() => {
    // Asked again, because the person may have left while the modal was closing; replacing then
    // would remove another screen. replace also keeps the sent cards out of the way back.
    if (isOnCards()) navigator?.dispatch(StackActions.replace('HOME_LOANS_SUCCESS_SCREEN', params));
  });
  return undefined;
};

const submitLead = suiteRequest({
  on: Actions.submitLead,
  overlap: 'first',
  once: true,
  request: (_action, state, { ajax }) =>
    ajax.post<unknown>(homeLoanUrl('leads'), leadBody(state.homeLoan), headersWithAuthToken(state)).pipe(
      map(({ response }) => {
        // A refusal can arrive as a successful answer with error set to true. Throwing turns it
        // into a failure, so that failed handles it and done does not show success.
        if (fieldsOf(response).error === true) throw new Refused(response);
        return { response };
      }),
    ),
  done: (_answer, { payload }, { homeLoan }) => showSuccess(homeLoan.loaders.submitLeads, payload),
  // Lowers the loader first, so that the lead can be sent again. The message lies in reason for a
  // refusal and in response for a failed request; the common text serves when neither has one.
  failed: (error) => [
    Actions.submitLeadFailed(),
    showNewToast(
      textOf(fieldsOf(error instanceof Refused ? error.reason : error.response).message) ||
        API_ERROR_MSG.COMMON_ERROR,
    ),
  ],
});

export const homeLoanEpics = [fetchFaqs, fetchCities, fetchBankOffers, submitLead];
