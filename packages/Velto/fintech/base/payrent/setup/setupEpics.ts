/*
 * Loads what the rent pages need before a payment: settings, categories, messages, and the payer's
 * profile, limits and policies. Each epic comes from suiteRequest: it listens for one action,
 * builds the call in `request` and turns the answer into actions in `done`, which returns
 * undefined when there is nothing to save. Where given, `answer` shapes what a waiting caller gets
 * and `failed` handles an error. The profile depends on another epic: under the widget experiment
 * it waits for the policy status and then reads its own answer with the newer state.
 */
import { forkJoin, map } from 'rxjs';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic, Dispatch } from '@tavreno/common/frame/state/epics';
import { setIsRentPaidInNative } from '@tavreno/common/platform/setIsRentPaidInNative';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { parseConfigGroupsData } from '@tavreno/common/shared/utilities/parseConfigGroupsData';
import { CyberInsuranceAction } from '../../insurance/CyberInsuranceAction';
import { RentProtectActions } from '../../insurance/RentProtectActions';
import { RewardActions } from '../../rewards/RewardActions';
import { RewardsSelectors } from '../../rewards/RewardsSelectors';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { Refused } from '../../shared/Refused';
import { suiteRequest } from '../../shared/state/suiteRequest';
import type { SuiteState } from '../../shared/state/SuiteState';
import { PocConfigActions } from '../../shell/state/PocConfigActions';
import { parseCredTypeOptions, parseRentTypeItem, parseTopServicesData } from '../categories/categoryOptions';
import { FlashDiscountAction } from '../offers/FlashDiscountAction';
import { PocProfileActions } from '../profile/PocProfileActions';
import { getNewWidgetPolicyExp, getPocNuRevampExp } from '../shared/payrentExperiments';
import type { Waits } from '../state/createWaitingAction';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { parseNuLandingPageData } from './configGroups';
import { fetchLastTwoSuccPayments, jackpotUserHasPaidToday, parseTestimonialsData } from './profileParts';
import {
  readAmountPills,
  readCategoryPriority,
  readCategoryStatus,
  readConfigRows,
  readOrderLimits,
  readPayer,
} from './setupAnswers';
import {
  copyMessage,
  fetchAmountPills,
  fetchAutoCategorizationPriority,
  fetchAutoCategorySwitch,
  fetchIsUserNew,
  fetchLastTransactions,
  fetchPaidUsers,
  fetchPOCUserProfile,
  fetchRewardTestimonials,
  fetchUserProfileInParts,
  flashOfferEligible,
  getConfigApiUrlGroup,
  getRentTypeOptions,
  insuranceNewWidget,
} from './setupUrls';

/**
 * The useful part sits under `data`, kept unknown so that the readers have to check it. The body
 * itself may be null, hence the `?.` at its uses.
 */
type Answer = { data?: unknown } | null;

const nothing = (): undefined => undefined;

// What is the same for everybody

const CONFIG_GROUPS = [
  'RENT_PROTECT',
  'RentPayConfig',
  'ReferralConfig',
  'CyberInsurance',
  'Discount',
  'TavrenoProtectConfig',
  'RazorpayConfig',
  'FestivalThemeTemplateConfig',
  'PanVerificationConfig',
  // Not the group above.
  'cyberInsurance',
  'failureMessageMappingConfig',
  'LastTransaction',
  'AppConsentConfig',
].join(',');

const fetchConfigGroups = suiteRequest({
  on: PocConfigActions.fetchConfigGroupsReq,
  public: true,
  // The payload may name its own groups in `config`, joined by commas; otherwise the whole list
  // above is asked for.
  request: ({ payload }, _state, { ajax }) =>
    ajax
      .get<Answer>(getConfigApiUrlGroup(textOf(fieldsOf(payload).config) || CONFIG_GROUPS), defaultHeaders)
      .pipe(
        map(({ response }) => {
          const rows = readConfigRows(response?.data);
          // Without this, an answer with no readable row would be saved as an empty configuration.
          // Throwing inside `map` makes the stream fail, so the failure action is dispatched and a
          // waiting caller is rejected.
          if (!rows.length) throw new Refused();
          return { response: { groups: parseConfigGroupsData(rows), landing: parseNuLandingPageData(rows) } };
        }),
      ),
  // A waiting caller gets the groups alone; the landing page data only goes to the state.
  answer: ({ groups }) => groups,
  done: ({ groups, landing }) => [
    PocConfigActions.fetchConfigGroupsSuccess(groups),
    PocConfigActions.saveNuLandingRevampConfigData(landing),
  ],
  failed: (error) => PocConfigActions.fetchConfigGroupsFailure(error),
});

/** The state itself gives the payer a category when there was none. */
const fetchRentOptions = suiteRequest({
  on: POCActions.fetchRentOptions,
  public: true,
  request: (_action, _state, { ajax }) => ajax.get<Answer>(getRentTypeOptions(), defaultHeaders),
  done: (answer, _action, state) => {
    const options = parseCredTypeOptions(answer?.data);
    // An empty catalogue isn't saved, so options from an earlier answer stay.
    if (!options.length) return undefined;
    // Reads the category held before the options are saved. One that the state picks on saving
    // isn't seen here.
    const selected = parseRentTypeItem(options, POCSelectors.getRentTypeId(state));
    return [
      POCActions.saveFendlowOptions(options),
      ...(getPocNuRevampExp(state)
        ? [POCActions.setTopServices(parseTopServicesData(selected, options))]
        : []),
    ];
  },
});

const fetchInfoMessages = suiteRequest({
  on: POCActions.fetchInfoMessage,
  request: (_action, state, { ajax }) => ajax.get<Answer>(copyMessage(), headersWithAuthToken(state)),
  // The messages are JSON text inside a field: a `value` of '{"a":"Hi"}' with the type 'JSON' is
  // saved as an object with `a`. Any other type saves nothing.
  done: (answer) => {
    const { valueType, value } = fieldsOf(answer?.data);
    return valueType === 'JSON'
      ? POCActions.fetchInfoMessageSuccess(fieldsOf(JSON.parse(textOf(value))))
      : undefined;
  },
  failed: (error) => POCActions.fetchInfoMessageFailure(error),
});

const fetchPaidUserCount = suiteRequest({
  on: POCActions.fetchPaidUser,
  request: (_action, state, { ajax }) => ajax.get<Answer>(fetchPaidUsers(), headersWithAuthToken(state)),
  done: (answer) => {
    // '1200' is saved as 1200. Null becomes 0 and missing data NaN, both falsy, so the count in
    // the state is left as it was.
    const count = Number(answer?.data);
    return count ? POCActions.fetchPaidUserSuccess(count) : undefined;
  },
});

const fetchPills = suiteRequest({
  on: POCActions.fetchAmountPillsData,
  request: (_action, state, { ajax }) => ajax.get<Answer>(fetchAmountPills(), headersWithAuthToken(state)),
  // Empty data leaves earlier pills alone, but an answer whose rows are all unusable replaces them
  // with an empty list.
  done: (answer) =>
    isEmpty(answer?.data) ? undefined : POCActions.saveAmountPillsData(readAmountPills(answer?.data)),
});

const fetchNuRevampTestimonials = suiteRequest({
  on: PocConfigActions.fetchNURevampTestimonials,
  request: (_action, state, { ajax }) =>
    ajax.get<Answer>(fetchRewardTestimonials(1, 'NU_REVAMP'), headersWithAuthToken(state)),
  done: (answer) =>
    isEmpty(answer?.data)
      ? undefined
      : PocConfigActions.saveNuRevampTestimonials(parseTestimonialsData(answer?.data)),
});

// The payer

const stateNow = (dispatch: Dispatch): SuiteState =>
  dispatch((_dispatch, getState) => getState() as SuiteState);

/** Which add-on is drawn for the payer depends on the policies that they hold. */
const policiesFor = (state: SuiteState, dispatch: Dispatch): Promise<unknown> | [undefined] =>
  getNewWidgetPolicyExp(state)
    ? createPromiseDispatch(POCActions.fetchCurrPolicyStatus, dispatch).catch(() => undefined)
    : [undefined];

/**
 * The policy answer isn't taken from forkJoin. It reaches readPayer through the state, which is
 * why stateNow is called after both are in: the `state` argument dates from before the wait and
 * wouldn't have it.
 */
const fetchProfile = suiteRequest({
  on: POCActions.fetchPocUserProfile,
  // Both parts start together, and forkJoin emits when both have completed. Without the
  // experiment, `[undefined]` is a source of one value that completes at once and holds nothing
  // up. With it, a failed policy status is caught in policiesFor, so it can't cost the payer the
  // profile.
  request: (_action, state, { ajax, dispatch }) =>
    forkJoin([
      ajax.get<Answer>(fetchPOCUserProfile(), headersWithAuthToken(state)),
      policiesFor(state, dispatch),
    ]).pipe(
      map(([{ response }]) => ({
        response: isEmpty(response?.data) ? undefined : readPayer(response?.data, stateNow(dispatch)),
      })),
    ),
  // Gives undefined when the profile came back empty, so a waiting caller has to expect that.
  answer: (payer) => payer?.profile,
  done: (payer, _action, state) => {
    // An empty answer is no failed request and doesn't go through `failed`, so the failure action
    // is dispatched from here.
    if (!payer) return POCActions.fetchPOCUserProfileFailure(otherServicesStrings.somethingWentWrongError);
    const { profile, lastOrder } = payer;
    // A consent given before the login can be sent now that the payer is known.
    const consent = POCSelectors.getUserConsentForNonLogin(state);
    // A side effect beside the returned actions, run for each profile that isn't empty.
    setIsRentPaidInNative(profile.isReturningUser);
    // Eligibility and widget stand before the profile, so whoever reacts to its success finds them
    // in the state. The consent is passed on before setIsUserConsentNonLogin resets it; without
    // that reset the next profile would send it again.
    return [
      ...(lastOrder ? [FlashDiscountAction.setLastOrderTime(lastOrder)] : []),
      ...(consent && !isEmpty(consent) ? [POCActions.updateIsUserConsentGiven(consent)] : []),
      CyberInsuranceAction.setIsCyberInsuranceEligible(payer.isCyberInsuranceEligible),
      RentProtectActions.setRentProtectEligibility(payer.isRentProtectEligible),
      POCActions.setCurrSessionWidget(payer.sessionWidget),
      POCActions.fetchPOCUserProfileSuccess(profile),
      POCActions.saveInsuranceCheckBox(payer.isInsuranceTicked),
      POCActions.setIsUserConsentNonLogin(),
      PocProfileActions.setNameAndAvatar(payer.nameAndAvatar),
    ];
  },
  failed: (error) => POCActions.fetchPOCUserProfileFailure(error),
});

const fetchOrderLimits = suiteRequest({
  on: POCActions.fetchOrderLimitsReq,
  // The rows are checked inside the request already, so `done` gets a finished list and never the
  // raw body.
  request: (_action, state, { ajax }) =>
    ajax
      .get<Answer>(fetchUserProfileInParts('order-limits'), headersWithAuthToken(state))
      .pipe(map(({ response }) => ({ response: readOrderLimits(response?.data) }))),
  // When no usable limit is left, the ones in the state stay.
  done: (limits) => (limits.length ? POCActions.fetchOrderLimitsSuccess(limits) : undefined),
});

/** Whoever waits for this only wants to go on. */
const neverFailing =
  (epic: AppEpic<SuiteState>): AppEpic<SuiteState> =>
  (actions, ...rest) => {
    // Swaps `reject` in the payload before the epic sees the action. The epic still goes its usual
    // way on an error, but the waiting promise resolves.
    const withoutFailure = (action: FluxAction): FluxAction => {
      const { resolve, reject } = fieldsOf(action.payload) as Partial<Waits<void>>;
      // An action dispatched without a promise has nobody waiting, so it passes unchanged.
      if (!resolve) return action;
      // A dropped request is the exception and still rejects. Any other error resolves without a
      // value.
      const end = (error: unknown): void => (error instanceof RequestDropped ? reject?.(error) : resolve());
      // Works on a copy, since the action object is shared with whoever else receives it.
      return { ...action, payload: { ...fieldsOf(action.payload), reject: end } };
    };
    return epic(actions.pipe(map(withoutFailure)), ...rest);
  };

/**
 * `nothing` makes success resolve with undefined as well, so callers can't tell it from a failure
 * and must look in the state for the policies.
 */
const fetchPolicyStatus = neverFailing(
  suiteRequest({
    on: POCActions.fetchCurrPolicyStatus,
    request: (_action, state, { ajax }) =>
      ajax.get<Answer>(insuranceNewWidget(), headersWithAuthToken(state)),
    answer: nothing,
    // This action puts the policies where fetchProfile looks for them after its wait. Empty data
    // leaves the earlier status in place.
    done: (answer) =>
      isEmpty(answer?.data) ? undefined : POCActions.fetchCurrPolicyStatusSuccess(fieldsOf(answer?.data)),
  }),
);

/**
 * Serves two purposes: it runs the caller's `cb` once the request has ended, and for the type
 * fetchLastTwoSuccPayments it also notes whether the newest payment was made today.
 */
const fetchSuccessfulPayments = suiteRequest({
  on: POCActions.fetchSuccessfulPayments,
  // One row is enough, as the list comes newest first and only its first entry is read.
  request: (_action, state, { ajax }) =>
    ajax.get<Answer>(fetchLastTransactions({ start: 0, rows: 1 }), headersWithAuthToken(state)),
  done: (answer, { payload }, state) => {
    // Stands before the checks on type and data, so the caller goes on even when the answer is
    // empty and nothing is saved.
    payload?.cb?.(RewardsSelectors.getShowJackpotPopUpRetV2(state));
    if (payload?.type !== fetchLastTwoSuccPayments || !Array.isArray(answer?.data) || !answer.data.length)
      return undefined;
    const { createdAt } = fieldsOf(fieldsOf(answer.data[0]).order);
    // A missing date ends as null, which jackpotUserHasPaidToday takes as not paid today.
    const paidAt = typeof createdAt === 'number' ? createdAt : textOf(createdAt) || null;
    return RewardActions.saveUserHadASuccPaymentToday(jackpotUserHasPaidToday(paidAt));
  },
  // Makes the same call as `done`, so a failed request doesn't hold the caller up.
  failed: (_error, { payload }, state) => payload?.cb?.(RewardsSelectors.getShowJackpotPopUpRetV2(state)),
});

const fetchIsNew = suiteRequest({
  on: POCActions.fetchIsUserNew,
  request: (_action, state, { ajax }) => ajax.get<Answer>(fetchIsUserNew(), headersWithAuthToken(state)),
  // Missing or null data counts as not new.
  done: (answer) => POCActions.fetchIsUserNewSuccess(Boolean(answer?.data)),
});

const fetchFlashDiscountEligible = suiteRequest({
  on: FlashDiscountAction.fetchEligibleForFlashDiscount,
  request: (_action, state, { ajax }) => ajax.get<Answer>(flashOfferEligible(), headersWithAuthToken(state)),
  // Only a literal true makes the payer eligible; a missing answer or a text such as 'true'
  // doesn't.
  done: (answer) => FlashDiscountAction.setEligibleForFlashDiscount(answer?.data === true),
});

// Which category comes next

/** The back end's choice for the payer is marked in the catalogue, and taken unless a payment is running. */
const fetchCategoryPriority = suiteRequest({
  on: POCActions.fetchAutoCategorizationPriority,
  request: (_action, state, { ajax }) =>
    ajax.get<Answer>(fetchAutoCategorizationPriority(), headersWithAuthToken(state)),
  // With options 1, 2 and 3 and a proposal of '2', option 2 is tagged with the discount text, and
  // it is selected if the payer may have it and no payment is running.
  done: (answer, _action, state) => {
    if (isEmpty(answer?.data)) return undefined;
    const priority = readCategoryPriority(answer?.data);
    const options = POCSelectors.getFendlowOptions(state);
    // Makes new objects rather than changing those in the state. The options that aren't proposed
    // get an undefined tag, so one from an earlier proposal doesn't linger.
    const tagged = options.map((option) =>
      option.id === priority.nextEligibleCategoryOrder
        ? { ...option, autoCatTag: priority.discountText, tagColor: priority.tagColor ?? option.tagColor }
        : { ...option, autoCatTag: undefined },
    );
    const chosen = parseRentTypeItem(tagged, priority.nextEligibleCategoryOrder);
    // Both conditions have to hold. Otherwise the tagged catalogue isn't stored either, and the
    // priority alone is saved.
    const isChosen = priority.isEligibleForAutoCategorization && !priority.isMaxMonthlyLimitExhausted;
    // During a running payment the catalogue and the top services still change, but the selection
    // stays, so the category doesn't switch under that payment.
    return [
      ...(isChosen && chosen
        ? [
            POCActions.setAutoCateogrizedCategory(tagged),
            POCActions.setTopServices(parseTopServicesData(chosen, options)),
            ...(POCSelectors.getIsPaymentRunning(state) ? [] : [POCActions.setSelectedPaymentOption(chosen)]),
          ]
        : []),
      POCActions.saveAutoCategorizationPriority(priority),
    ];
  },
});

const fetchCategoryStatus = suiteRequest({
  on: POCActions.fetchCurrCatStatus,
  // Of the payment that is edited now.
  overlap: 'latest',
  // The payload is the id of the category, and it may be missing.
  request: ({ payload }, state, { ajax }) =>
    ajax.get<Answer>(fetchAutoCategorySwitch(payload), headersWithAuthToken(state)),
  done: (answer) =>
    isEmpty(answer?.data) ? undefined : POCActions.fetchCurrCatSuccess(readCategoryStatus(answer?.data)),
});

/** What is asked once or more for the pages of paying rent, before anybody pays. */
export const setupEpics = [
  fetchPaidUserCount,
  fetchConfigGroups,
  fetchRentOptions,
  fetchInfoMessages,
  fetchOrderLimits,
  fetchPolicyStatus,
  fetchProfile,
  fetchPills,
  fetchSuccessfulPayments,
  fetchIsNew,
  fetchNuRevampTestimonials,
  fetchFlashDiscountEligible,
  fetchCategoryPriority,
  fetchCategoryStatus,
];
