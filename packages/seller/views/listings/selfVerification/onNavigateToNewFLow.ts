/*
 * Opens the photo flow, or says why it stays closed. Without a connection only the optional
 * callback is called. On iOS, camera and position are asked for here, and a refusal brings an
 * alert that leads to the settings; elsewhere `requestPermission` is given the navigation as a
 * callback, with the permissions and the message for a refusal.
 */
import { askForCamera } from '@tavreno/common/platform/camera';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isIos } from '@tavreno/common/platform/platform';
import { askForPosition } from '@tavreno/common/platform/position';
import { showAlert } from '@tavreno/common/platform/showAlert';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { requestPermission } from '@tavreno/common/ui/permissions/requestPermission';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

interface VerifiedListing {
  id?: number | string;
  isWebView?: boolean;
}

const { INTERNET_ERROR_MESSAGE, WEBIVEW_PERMISSION_DENY_MESSAGE } = SELLER_CONSTANTS;

const tellWhatIsMissing = (): void =>
  showAlert('', WEBIVEW_PERMISSION_DENY_MESSAGE, [
    { text: 'Not now' },
    { text: 'Open settings', onPress: () => NewBridgeModule.openSettings() },
  ]);

export const openSVFlowAfterPermissions = async (id: number | string = '', service = ''): Promise<void> => {
  // The questions come one after the other, and the camera is asked for even if the position was
  // refused. Both must be granted to go on.
  const position = await askForPosition();
  const camera = await askForCamera();
  if (position === 'granted' && camera === 'granted')
    getSellerNavigator()?.navigate('SELF_VERIFICATION_FLOW', { id, service });
  else tellWhatIsMissing();
};

/** Opens the flow in which a seller verifies a listing by photos, once camera and position may be used. */
export const onNavigateToNewFLow = (
  isConnected: boolean,
  { id = '', isWebView = false }: VerifiedListing = {},
  service = '',
  showInternetError?: (message: string) => void,
): void => {
  // `void` marks promises that nobody waits for: the caller goes on before any permission is
  // answered.
  if (!isConnected) showInternetError?.(INTERNET_ERROR_MESSAGE);
  else if (isIos()) void openSVFlowAfterPermissions(id, service);
  else
    void requestPermission(
      () => getSellerNavigator()?.navigate('SELF_VERIFICATION_FLOW', { id, service, isWebView }),
      APP_CONSTANTS.ANDROID_WEBIVEW_PERMISSIONS,
      WEBIVEW_PERMISSION_DENY_MESSAGE,
      false,
    );
};
