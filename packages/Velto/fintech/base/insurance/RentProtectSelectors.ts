/*
 * Reads what the screens need to know of the rent protection from three places: its own slice, the
 * configuration group of the rent payment, and the list of policies. Two small factories make the
 * plain selectors, while the decision to show the protection is built up in steps from
 * eligibility, the experiment, the restricted user and the chosen rent type.
 */
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { POCSelectors } from '../payrent/state/POCSelectors';
import { getIsRestrictedUser } from '../shell/restrictedUser/veltoCommonReducer';
import { getRentProtectFlowExp } from './insuranceExperiments';
import type { InsuranceState as State } from './InsuranceState';
import type { RentProtectState } from './rentProtect';

/**
 * Makes a selector for one field of the slice. The result type follows the name, so a misspelled
 * field doesn't compile.
 */
const protection =
  <Name extends keyof RentProtectState>(name: Name) =>
  ({ rentProtect }: State): RentProtectState[Name] =>
    rentProtect[name];

const paymentPageText =
  (name: string) =>
  ({ rentProtect }: State): string =>
    textOf(rentProtect.strings?.[name]);

/**
 * Compared strictly, so a value not yet set counts as not applied.
 */
const getRentProtectApplied = ({ rentProtect }: State): boolean => rentProtect.isRentProtectApplied === true;
const getRentProtectEligible = protection('isRentProtectEligible');

const getIsRentProtectFlow = (state: State): boolean =>
  getRentProtectFlowExp(state) && !getIsRestrictedUser(state);

const getRPEligiblityAndABTest = (state: State): boolean =>
  getRentProtectEligible(state) && getIsRentProtectFlow(state);

/** What is configured for the protection of the rent. */
export const getConfigRentProtectData = (state: State): AnswerFields =>
  POCSelectors.getConfigGroupData(state).RENT_PROTECT ?? EMPTY_STATE.OBJECT;

/**
 * The slice's copy serves when the configuration has null or nothing here; an empty object there
 * still wins.
 */
export const getRenewConfig = (state: State): AnswerFields =>
  fieldsOf(getConfigRentProtectData(state).RENEW_CONFIG ?? state.rentProtect.renewConfig);

export const getdownloadHyperlinkRentProtect = (state: State): AnswerFields =>
  fieldsOf(fieldsOf(fieldsOf(getConfigRentProtectData(state).POLICY_CONFIG_V2).bottomText).downloadHyperlink);

export const RentProtectSelectors = {
  getRentProtectApplied,
  getIsFormRentProtectApplied: getRentProtectApplied,
  getRentProtectPolicyInfo: protection('rentProtectDataV2'),
  getRentProtectCardString: paymentPageText('pastPaymentTitle'),
  getRentProtectTitle: paymentPageText('newPaymentTitle'),
  getRentProtectSubtitle: paymentPageText('newPaymentSubtitle'),
  getRentProtectEligible,
  getIsRentProtectFlow,
  getRPEligiblityAndABTest,
  // Being eligible isn't enough: a rent type has to be chosen in the form as well.
  showRentProtect: (state: State): boolean =>
    getRPEligiblityAndABTest(state) && !isEmpty(POCSelectors.getRentTypeSelectedItem(state)),
  getMonthlyPrice: protection('monthlyPrice'),
  getRPCancelModal: protection('rentProtectCancelModal'),
  gePoliciesData: ({ insurance }: State) => insurance.policies,
  // The shared empty object keeps the result identical between calls, where a fresh literal would
  // look like a change to subscribers.
  getClaimSteps: ({ rentProtect }: State): AnswerFields => rentProtect.claimSteps ?? EMPTY_STATE.OBJECT,
  getPurifyRentProtectConfig: (state: State): AnswerFields =>
    fieldsOf(getConfigRentProtectData(state).purifyRentConfig ?? EMPTY_STATE.OBJECT),
};
