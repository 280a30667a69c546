/*
 * Turns three actions into network requests and the answers into actions for the store: the rent
 * protection, the cyber insurance and the plans. Both protections pass through readProtection,
 * which checks the price and picks the fields before a success action is made. The plans are read
 * out of grouped configuration rows, and their request builds its headers from the state where the
 * other two send the default ones. The requests share no state here and don't wait for one
 * another.
 */
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { parseConfigGroupsData } from '@tavreno/common/shared/utilities/parseConfigGroupsData';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { readConfigRows } from '../payrent/setup/setupAnswers';
import { getConfigApiUrlGroup } from '../payrent/setup/setupUrls';
import { headersWithAuthToken } from '../shared/headersWithAuthToken';
import { suiteRequest } from '../shared/state/suiteRequest';
import { CyberInsuranceAction } from './CyberInsuranceAction';
import { InsuranceActions } from './InsuranceActions';
import { PLANS_GROUP } from './insurancePlans';
import { cyberInsuranceUrl, rentProtectUrl } from './insuranceUrls';
import type { InsuranceConfig } from './insuranceTypes';
import { RentProtectActions } from './RentProtectActions';

const { somethingWentWrongError } = otherServicesStrings;

/**
 * An empty value becomes undefined, so that a later `?? null` or `?? {}` decides what the store
 * holds for it. Without this an empty record would pass for a filled one.
 */
const recordOrNone = (value: unknown): InsuranceConfig | undefined =>
  isEmpty(value) ? undefined : fieldsOf(value);

/** Throws when the answer has no price: then nothing can be offered. */
const readProtection = (answer: unknown) => {
  const { policyConfig, policyConfigV2, paymentPage, paymentPageV2, ...more } = fieldsOf(
    fieldsOf(answer).data,
  );
  // Zero is a valid price and passes, while -1 or a missing number throws. The check matters
  // because getProtectionPrice takes null alone for an unknown price.
  const monthlyPrice = numberIn(more.monthlyPrice);
  if (monthlyPrice === undefined || monthlyPrice < 0) throw new Error('The protection has no price');
  return {
    policyConfig: recordOrNone(policyConfig),
    policyConfigV2: recordOrNone(policyConfigV2),
    monthlyPrice,
    paymentPage: recordOrNone(paymentPage),
    paymentPageV2: recordOrNone(paymentPageV2),
    claimSteps: recordOrNone(more.claimSteps),
    basketFlowConfig: recordOrNone(more.basketFlowConfig),
  };
};

const fetchRentProtection = suiteRequest({
  on: RentProtectActions.fetchRentProtectDetails,
  overlap: 'latest',
  public: true,
  request: (_action, _state, { ajax }) => ajax.get(rentProtectUrl(), defaultHeaders),
  done: (answer) => RentProtectActions.setRentProtectDetails(readProtection(answer)),
  failed: (error) => RentProtectActions.fetchRentProtectDetailsFailure(error),
});

const fetchCyberInsurance = suiteRequest({
  on: CyberInsuranceAction.fetchCyberInsurance,
  overlap: 'latest',
  public: true,
  request: (_action, _state, { ajax }) => ajax.get(cyberInsuranceUrl(), defaultHeaders),
  done: (answer) => {
    const { policyConfig, monthlyPrice, paymentPage, paymentPageV2, claimSteps } = readProtection(answer);
    // This action carries null where the rent protection leaves undefined, and an empty record for
    // missing claim steps. The second policy configuration and the basket flow are left out.
    return CyberInsuranceAction.setCyberInsurance({
      policyConfig: policyConfig ?? null,
      monthlyPrice,
      paymentPage: paymentPage ?? null,
      paymentPageV2: paymentPageV2 ?? null,
      claimSteps: claimSteps ?? {},
    });
  },
});

/** What the plans cover, for who needs it before paying rent has loaded its settings. Whoever waits tells a failure. */
const fetchPlans = suiteRequest({
  on: InsuranceActions.fetchInsuranceConfigData,
  public: true,
  request: (_action, state, { ajax }) =>
    ajax.get<{ data?: unknown } | null>(getConfigApiUrlGroup(PLANS_GROUP), headersWithAuthToken(state)),
  answer: () => undefined,
  done: (answer) => {
    // Parsing gives one entry per group name, of which just the plans are wanted.
    const plans = parseConfigGroupsData(readConfigRows(answer?.data))[PLANS_GROUP];
    // Empty plans send no save action, so this answer doesn't overwrite plans that are already
    // stored.
    return isEmpty(plans) ? undefined : InsuranceActions.saveInsuranceConfigData(plans);
  },
  failed: (_error, { payload }) => (payload.reject ? undefined : showNewToast(somethingWentWrongError)),
});

export const protectionEpics = [fetchRentProtection, fetchCyberInsurance, fetchPlans];
