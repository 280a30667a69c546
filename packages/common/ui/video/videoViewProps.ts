import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoChange {
  state: 'playing' | 'paused' | 'ended';
  /** In seconds. */
  currentTime: number;
}

export interface VideoViewProps {
  /** The web address of a file. */
  url: string;
  onChange?: (change: VideoChange) => void;
  /** It can’t be played, or no further. */
  onFailed?: () => void;
  style?: StyleProp<ViewStyle>;
}
