/*
 * Turns raw answers of the back end into typed values for the state, checking fields one by one.
 * The smaller readers drop empty or unusable rows. readPayer does the larger job: from the profile
 * answer and the current state it derives the insurance eligibility and the widget of the session,
 * and both then shape the cards for paying again. Its order of steps follows from that, and
 * setupEpics turns the result into actions.
 */
import { isInsuranceEnabled } from '@tavreno/common/platform/buildConfig';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { readConfigRow, type ConfigRow } from '@tavreno/common/shared/utilities/parseConfigGroupsData';
import { CyberInsuranceSelectors } from '../../insurance/CyberInsuranceSelectors';
import type { PolicyDates } from '../../insurance/insuranceTypes';
import { CyberInsuranceUtils, RentProtectUtils } from '../../insurance/protectionEligibility';
import { RentProtectSelectors } from '../../insurance/RentProtectSelectors';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { LastOrder } from '../offers/FlashDiscountAction';
import { newWidgetTypes } from '../offers/newWidgetTypes';
import { parseLastTransactionsData } from '../payment/payAgainCards';
import {
  getNewWidgetPolicyExp,
  getPocInsuranceCheckbox,
  getWidgetWeight,
} from '../shared/payrentExperiments';
import { POCSelectors } from '../state/POCSelectors';
import type {
  AmountPill,
  CategoryPriority,
  OrderLimit,
  PocUserProfile,
  SessionWidget,
} from '../state/pocTypes';
import { parseExperimentData, parseNameAndAvatar } from './profileParts';

/**
 * Whatever isn't an array counts as no rows, and empty rows such as null are gone before the
 * callers map over them.
 */
const rowsOf = (value: unknown): AnswerFields[] =>
  Array.isArray(value) ? value.filter((row) => !isEmpty(row)).map(fieldsOf) : [];

/**
 * Lets numbers and strings through unparsed, so a malformed date text comes out as it is.
 * lastOrderOf uses it for the amount too.
 */
const dateOf = (value: unknown): number | string | null =>
  typeof value === 'number' || typeof value === 'string' ? value : null;

const isReadable = (row: ConfigRow): boolean => {
  // The result is discarded; what counts is whether readConfigRow throws, as it does for the
  // broken JSON `{`.
  try {
    readConfigRow(row);
    return true;
  } catch {
    return false;
  }
};

/** One setting that can't be read costs nobody the others. */
export const readConfigRows = (data: unknown): ConfigRow[] =>
  (rowsOf(data) as unknown as ConfigRow[]).filter(isReadable);

/**
 * An id of '5' becomes 5, and a missing one becomes NaN. NaN > 0 is false, so such a limit is
 * dropped together with zero and negative ids.
 */
export const readOrderLimits = (data: unknown): OrderLimit[] =>
  rowsOf(data)
    .map((limit) => ({
      ...limit,
      rentTypeId: Number(limit.rentTypeId),
      rentType: textOf(limit.rentType),
      isLimitExhausted: limit.isLimitExhausted === true,
    }))
    .filter(({ rentTypeId }) => rentTypeId > 0);

/**
 * A pill without a caption or without a positive amount is left out.
 */
export const readAmountPills = (data: unknown): AmountPill[] =>
  rowsOf(data)
    .map((pill) => ({ ...pill, text: textOf(pill.text), amount: numberOf(pill.amount) }))
    .filter(({ text, amount }) => text !== '' && amount > 0);

/**
 * 0 and NaN both end as undefined: '2' gives 2, while null and 'abc' give undefined.
 */
const idOf = (value: unknown): number | undefined => Number(value) || undefined;

/**
 * A missing colour has to be undefined rather than empty text, because fetchCategoryPriority falls
 * back to the option's own colour with `??`.
 */
export const readCategoryPriority = (data: unknown): CategoryPriority => {
  // The spread comes first, so the checked fields replace their raw versions and the remaining
  // ones pass through.
  const priority = fieldsOf(data);
  return {
    ...priority,
    isEligibleForAutoCategorization: priority.isEligibleForAutoCategorization === true,
    isMaxMonthlyLimitExhausted: priority.isMaxMonthlyLimitExhausted === true,
    nextEligibleCategoryOrder: idOf(priority.nextEligibleCategoryOrder),
    discountText: textOf(priority.discountText),
    tagColor: textOf(priority.tagColor) || undefined,
  };
};

export const readCategoryStatus = (data: unknown) => {
  const status = fieldsOf(data);
  return { ...status, nextEligibleCategoryOrder: idOf(status.nextEligibleCategoryOrder) };
};

/**
 * Undefined says that the answer held no list, which the eligibility checks can tell from an empty
 * list.
 */
const policiesOf = (value: unknown): PolicyDates[] | undefined =>
  Array.isArray(value)
    ? rowsOf(value).map(({ policyStartDate, policyEndDate }) => ({
        policyStartDate: dateOf(policyStartDate),
        policyEndDate: dateOf(policyEndDate),
      }))
    : undefined;

/**
 * Takes the first card as the latest payment, so it relies on their order. No cards give
 * undefined, while a card without a usable time or amount still counts as an order.
 */
const lastOrderOf = ([latest]: readonly AnswerFields[]): LastOrder | undefined =>
  latest && {
    time: dateOf(fieldsOf(latest.paymentResponse).successfulAt) ?? '',
    amount: dateOf(latest.amount) ?? 0,
  };

/** Beside an earlier payment stands the cyber insurance, not the protection of the rent. */
const isCyberShown = (widget: SessionWidget, isUsuallyShown: boolean, state: SuiteState): boolean =>
  getNewWidgetPolicyExp(state) && widget !== 1 ? widget === 3 : isUsuallyShown;

/** Who pays here: what they have paid, and what can be offered to them. */
export interface Payer {
  profile: PocUserProfile;
  nameAndAvatar: ReturnType<typeof parseNameAndAvatar>;
  lastOrder?: LastOrder;
  sessionWidget: SessionWidget;
  isRentProtectEligible: boolean;
  isCyberInsuranceEligible: boolean;
  /** An offered insurance is ticked from the start. */
  isInsuranceTicked: boolean;
}

/**
 * Expects a state that already holds the policy status when the widget experiment is on;
 * fetchProfile therefore reads the state anew after its wait.
 */
export const readPayer = (data: unknown, state: SuiteState): Payer => {
  const answer = fieldsOf(data);
  const { rentProtectDetails, cyberInsuranceDetails, insuranceDetails } = answer;
  const cards = rowsOf(answer.payAgainCards);
  // An answer without `newUser` counts as a returning payer.
  const isReturningUser = !answer.newUser;

  // When the build has insurance switched off, nobody is eligible, whatever the policies say. An
  // undefined verdict becomes false.
  const isEligible = (check: (policies?: PolicyDates[]) => boolean | undefined, policies: unknown): boolean =>
    isInsuranceEnabled() && check(policiesOf(policies)) === true;
  const isRentProtectEligible = isEligible(RentProtectUtils.checkRentProtectEligibility, rentProtectDetails);
  const isCyberInsuranceEligible = isEligible(
    CyberInsuranceUtils.checkCyberInsuranceEligibility,
    cyberInsuranceDetails,
  );
  // Ticked when the checkbox experiment is off, or when at least one of the three lists has a row.
  // With the experiment on and three empty lists it is false.
  const isInsuranceTicked =
    !getPocInsuranceCheckbox(state) ||
    [rentProtectDetails, insuranceDetails, cyberInsuranceDetails].some((policies) => rowsOf(policies).length);

  // Drawn once and used both for the cards and for the returned `sessionWidget`, so the two agree.
  const sessionWidget = newWidgetTypes(
    POCSelectors.getCurrPolicyStatus(state),
    isReturningUser,
    getWidgetWeight(state),
  );
  // This verdict counts without the widget experiment, or when the widget is 1. With the
  // experiment on, isCyberShown lets 3 show the cyber insurance and the other values, such as -1,
  // hide it.
  const isCyberUsuallyShown = CyberInsuranceSelectors.checkCyberInsuranceActiveToBeShown(state, {
    fromEpic: true,
    isCyberInsuranceEligible,
    isRentProtectEligibile: isRentProtectEligible,
  });
  const { orderParsedData = [], isAnyOrderInPayoutSuccessState } = parseLastTransactionsData({
    data: cards,
    isRentProtectEligibile: isRentProtectEligible,
    isRentProtectFlowAbTest: RentProtectSelectors.getIsRentProtectFlow(state),
    isCyberInsuranceEligible,
    isCyberToBeSelectedShown: isCyberShown(sessionWidget, isCyberUsuallyShown, state),
    isInsuranceCheckbox: isInsuranceTicked,
  });

  // The raw answer goes in first, so the parsed cards, limits and discounts take the place of the
  // fields with the same names.
  return {
    profile: {
      ...answer,
      experimentDetails: parseExperimentData(answer),
      isReturningUser,
      payAgainCards: orderParsedData,
      isAnyOrderInPayoutSuccessState,
      userOrderLimits: readOrderLimits(answer.userOrderLimits),
      nextMonthDiscount: numberOf(answer.nextMonthDiscount),
      nextMonthOffUsed: answer.nextMonthOffUsed === true,
    },
    nameAndAvatar: parseNameAndAvatar(answer),
    lastOrder: lastOrderOf(cards),
    sessionWidget,
    isRentProtectEligible,
    isCyberInsuranceEligible,
    isInsuranceTicked,
  };
};
