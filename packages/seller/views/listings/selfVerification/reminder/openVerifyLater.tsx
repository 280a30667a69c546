import { showModal } from '../../../shared/modalBox';
import { leaveFlow } from '../exits/leaveFlow';
import { SVVerifyLater } from './SVVerifyLater';

interface Later {
  id: string;
  service: string;
  isNCFlow?: boolean;
}

/** Offers to do it on another day. Once a reminder is set, the flow closes with the panel. */
export const openVerifyLater = (later: Later): void => {
  let isSet = false;
  showModal({
    renderedComponent: () => <SVVerifyLater {...later} onVerification={() => (isSet = true)} />,
    onModalClose: () => {
      if (isSet) leaveFlow();
    },
  });
};
