/*
 * Turns the loose parameters of a link into those of the report modal and opens it. The thunk
 * reads the state once, lets readReport choose at most one report, navigates if there is one, and
 * answers whether one was found. That answer does not depend on a navigation being passed.
 */
import { getIsLoggedIn, getProfileUuid, UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import type { Open } from '../../state/planTypes';
import type { PremiumState } from '../../state/PremiumState';
import type { ManagerRoutes } from '../managerRoutes';
import { RM_REPORT_FEEDBACKS } from './RM_REPORT_FEEDBACKS';

type ReportParams = ManagerRoutes['TP_RM_ACTIVITY_REPORT_MODAL'];

export interface ReportNavigation {
  navigate(name: 'TP_RM_ACTIVITY_REPORT_MODAL', params: ReportParams): void;
}

/**
 * Text is lowered first, so 'TRUE' and 'true' read alike; other values go to the checker as they
 * are.
 */
const isOn = (flag: unknown): boolean => boolenChecker(typeof flag === 'string' ? flag.toLowerCase() : flag);

/**
 * Taken from the state alone, so a link cannot put somebody else's contact data into the request.
 */
const getCallBackLead = (state: PremiumState): Open => ({
  paymentDto: { payerDetail: { phone: UserSelectors.getUserPhoneNos(state) } },
  userDto: {
    profileUuid: getProfileUuid(state),
    fullName: UserSelectors.getUserName(state) ?? '',
    email: UserSelectors.getUserEmailId(state) ?? '',
  },
  orderType: orderTypes.TENANT_MONETIZATION,
});

const readReport = (params: Open, state: PremiumState): ReportParams => {
  // A guest has no manager yet, and no number to be called on.
  if (!getIsLoggedIn(state)) return undefined;
  // Trimmed, so an order id of blanks counts as none.
  const orderId = wordOf(params.orderId).trim();
  const owner = textOf(params.Profile_Uuid);
  // A link without an owner passes as one's own, but an order id is a must: id '12' with no owner
  // is accepted, id '12' with another profile's owner is not.
  const isOwn = orderId !== '' && (owner === '' || owner === getProfileUuid(state));
  // Comes first and needs no order, so it wins when a link sets several flags.
  if (isOn(params.TelesalesReconnect))
    return {
      feedbackStatus: RM_REPORT_FEEDBACKS.TELESALES_RECONNECT,
      teleSalesPayload: getCallBackLead(state),
    };
  if (isOwn && isOn(params.propnotrelevant))
    return { feedbackStatus: RM_REPORT_FEEDBACKS.NO_RELEVANT_PROPERTIES_FOUND, orderId };
  if (isOwn && isOn(params.RMnotresponding))
    return { feedbackStatus: RM_REPORT_FEEDBACKS.RM_NOT_RESPONDING, orderId };
  return undefined;
};

/** A link to the plan may fill in a report about it: a buyer finds it in our messages. Answers whether there is one. */
export const checkIsRmReported =
  (params: Open = {}, navigation?: ReportNavigation) =>
  (_dispatch: Dispatch<PremiumState>, getState: () => PremiumState): boolean => {
    const report = readReport(params, getState());
    // Without a navigation nothing opens, yet the answer is still true.
    if (report) navigation?.navigate('TP_RM_ACTIVITY_REPORT_MODAL', report);
    return report !== undefined;
  };
