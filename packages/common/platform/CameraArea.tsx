import { requireNativeComponent, type ViewProps } from 'react-native';
import type { CameraAreaProps } from './cameraTypes';

const NativeCamera = requireNativeComponent<ViewProps>('CameraArea');

/** What the camera on the phone’s back sees. The camera runs for as long as this stands. */
export const CameraArea = ({ name, ...rest }: CameraAreaProps) => (
  <NativeCamera accessibilityLabel={name} {...rest} />
);
