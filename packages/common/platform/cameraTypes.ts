import type { StyleProp, ViewStyle } from 'react-native';

export interface CameraAreaProps {
  /** For screen readers. */
  name: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What names a photo's content. */
export interface PhotoFileData {
  blobId: string;
  size: number;
  type: string;
  name: string;
}
