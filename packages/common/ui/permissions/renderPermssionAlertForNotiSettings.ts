/*
 * Shows a two-button alert with shared strings and passes each press to the caller's callback. An
 * empty title falls back to the shared one, just as a missing one does.
 */
import { showAlert } from '../../platform/showAlert';
import { PERMISSION_ALERT_MSG } from '../../shared/strings/PERMISSION_ALERT_MSG';

interface Choices {
  allowCb: () => void;
  disallowCb?: () => void;
  title?: string;
}

/** Whoever turned the notifications off is asked once more. */
export const renderPermssionAlertForNotiSettings = ({ allowCb, disallowCb, title }: Choices): void =>
  showAlert(title || PERMISSION_ALERT_MSG.TITLE, PERMISSION_ALERT_MSG.DESCRIPTION, [
    { text: PERMISSION_ALERT_MSG.DONT_ALLOW_BTN, onPress: disallowCb },
    { text: PERMISSION_ALERT_MSG.ALLOW, onPress: allowCb },
  ]);
