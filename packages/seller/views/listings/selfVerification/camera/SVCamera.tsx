/*
 * Chooses between the camera screen and a notice that leads to the settings, by whether access is
 * refused. The camera screen is mounted only in the first case, so its own state and hooks start
 * afresh once access is given.
 */
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { SV_TEXTS } from '../SV_TEXTS';
import { SVCameraScreen } from './SVCameraScreen';
import { useCameraAccess } from './useCameraAccess';
import type { ComponentProps } from 'react';

/** The camera, or the way to allow it. */
export const SVCamera = (props: ComponentProps<typeof SVCameraScreen>) => {
  const { isRefused, openSettings } = useCameraAccess();
  if (!isRefused) return <SVCameraScreen {...props} />;
  return (
    <Screen onBack={props.onBack} testID="svCameraRefused" title={SV_TEXTS.TITLE}>
      <Notice
        buttonTitle={SV_TEXTS.OPEN_SETTINGS}
        onPress={openSettings}
        text={SV_TEXTS.CAMERA_REFUSED_TEXT}
        title={SV_TEXTS.CAMERA_REFUSED}
      />
    </Screen>
  );
};
