/*
 * Turns two callback-style permission requests into one promise of a boolean, which is true only
 * if both are granted.
 */
import { ChorvelrModule } from '@tavreno/common/platform/ChorvelrModule';
import { showAlert } from '@tavreno/common/platform/showAlert';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { requestPermission } from '@tavreno/common/ui/permissions/requestPermission';

const { ANDROID_CHORVEL_CARD_PERMISSIONS, CHORVEL_CARD_PERMISSION_DENY_MESSAGE } = APP_CONSTANTS;

const askToDrawOver = (): Promise<boolean> =>
  new Promise((resolve) => {
    ChorvelrModule.askSystemOverlayPermission((isGranted) => {
      // The alert is not waited for: the promise resolves to false while it may still be open.
      if (!isGranted) showAlert('', CHORVEL_CARD_PERMISSION_DENY_MESSAGE, [{ text: 'OK' }]);
      resolve(isGranted);
    });
  });

/** First to see calls, then to draw over them. Who refuses is told what it needs. */
export const askForCallerCard = (): Promise<boolean> =>
  new Promise((resolve) => {
    // Granting resolves with the inner promise, so the outer one waits for the overlay's answer.
    // Refusing resolves to false without asking for the overlay.
    void requestPermission(
      () => resolve(askToDrawOver()),
      ANDROID_CHORVEL_CARD_PERMISSIONS,
      CHORVEL_CARD_PERMISSION_DENY_MESSAGE,
      false,
      () => resolve(false),
    );
  });
