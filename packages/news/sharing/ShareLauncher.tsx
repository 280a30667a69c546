/*
 * Gives any trigger component the steps of sharing: open the sheet, report a share that went
 * through, and show a toast on failure.
 */
import type { ComponentType } from 'react';
import { useDispatch } from 'react-redux';
import { share } from '@tavreno/common/platform/share';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';

export interface ShareTriggerProps {
  onPress: () => void;
}

interface ShareLauncherProps {
  /** What is pressed. */
  ChildComponent: ComponentType<ShareTriggerProps>;
  shareURL: string;
  shareTitle: string;
  message: string;
  /** Called once the link was shared. */
  sendGAEvent: () => void;
}

/** Opens the phone's share sheet with a link. */
export const ShareLauncher = ({
  ChildComponent,
  shareURL,
  shareTitle,
  message,
  sendGAEvent,
}: ShareLauncherProps) => {
  const dispatch = useDispatch();
  const launch = async (): Promise<void> => {
    try {
      // A falsy result leads to neither event nor toast. Whatever throws in here reaches the
      // toast, sendGAEvent included.
      if (await share({ title: shareTitle, message, url: shareURL })) sendGAEvent();
    } catch {
      dispatch(showNewToast('This couldn’t be shared. Please try again.'));
    }
  };
  // launch catches what share throws, so its promise is dropped to fit an onPress that returns
  // nothing.
  return <ChildComponent onPress={() => void launch()} />;
};
