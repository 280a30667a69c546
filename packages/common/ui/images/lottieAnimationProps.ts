import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What a parent can ask of an animation. */
export interface AnimationPlayer {
  /** From the first frame to the last, or between the given ones. */
  play: (startFrame?: number, endFrame?: number) => void;
  reset: () => void;
  pause: () => void;
  resume: () => void;
}

export interface LottieAnimationProps {
  /** A packaged animation, the name of one that the host app holds, or an address. */
  source: number | string;
  loop?: boolean;
  speed?: number;
  /** Called with true when it was stopped on its way. */
  onAnimationFinish?: (isCancelled: boolean) => void;
  onAnimationLoaded?: () => void;
  style?: StyleProp<ViewStyle>;
  autoPlay?: boolean;
  resizeMode?: 'cover' | 'contain' | 'center';
  /** "SOFTWARE" for animations that fill the screen: some phones draw them blank otherwise. */
  renderMode?: 'AUTOMATIC' | 'HARDWARE' | 'SOFTWARE';
  cacheComposition?: boolean;
  /** Between 0 and 1, while it doesn't play. */
  progress?: number;
  resourceId?: string;
  ref?: Ref<AnimationPlayer>;
}

export const isAddress = (source: number | string): source is string => /^(https?|file):/.test(`${source}`);
