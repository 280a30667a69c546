import {
  getEmail,
  getLoginAuthToken,
  getUserName,
  getUserUuid,
} from '@tavreno/common/domain/accounts/UserSelectors';
import { reportNonFatalError } from '@tavreno/common/frame/reports/nonFatalReports';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { SuiteState } from '../../shared/state/SuiteState';
import { supportStrings } from '../supportStrings';
import { constants } from './constants';
import { getSupportChatInstance } from './getSupportChatInstance';

/** Opens the talk with a person of our support. False when it can't: for a guest, say, who has to log in first. */
export const openSupportChat = (state: SuiteState): boolean => {
  try {
    const chat = getSupportChatInstance({
      userUuid: getUserUuid(state),
      loginAuthToken: getLoginAuthToken(state),
      displayName: getUserName(state),
      userEmail: getEmail(state),
    });
    chat?.openLink(constants.NUGGET_CHAT_LINK);
    return chat !== undefined;
  } catch (error) {
    reportNonFatalError({ errorMsg: payRentStrings.NUGGET_SDK_ERROR + String(error), level: 'error' });
    return false;
  }
};

/** The same for who is logged in. They hear when it can't be opened. */
export const talkToPerson =
  () =>
  (dispatch: Dispatch<SuiteState>, getState: () => SuiteState): void => {
    if (!openSupportChat(getState())) dispatch(showNewToast(supportStrings.personFailed));
  };
