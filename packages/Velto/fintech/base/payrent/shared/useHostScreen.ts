import { useEffect } from 'react';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isIos } from '@tavreno/common/platform/platform';
import { hideShowTab } from '@tavreno/common/ui/sheets/hostTabBar';

let open = 0;

const takeHostScreen = (): (() => void) => {
  if (open === 0) NewBridgeModule.disableSwipeBackGesture?.();
  open += 1;
  return () => {
    open -= 1;
    if (open > 0) return;
    NewBridgeModule.enableSwipeBackGesture?.();
    hideShowTab(false);
  };
};

/** On iOS the host's swipe doesn't lead out of these pages, and its tab bar isn't there, until the last is closed. */
export const useHostScreen = (): void => {
  useEffect(() => (isIos() ? takeHostScreen() : undefined), []);

  // At every drawing: another page may have shown it again.
  useEffect(() => {
    if (isIos()) hideShowTab(true);
  });
};
