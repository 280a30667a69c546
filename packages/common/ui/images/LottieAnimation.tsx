/*
 * Plays an animation with the native Lottie player, after filling in defaults for what the caller
 * leaves out. An address is wrapped as a `uri`; a packaged animation is passed on as it is.
 */
import type { Ref } from 'react';
import LottieView from 'lottie-react-native';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import type { LottieAnimationProps } from './lottieAnimationProps';
import { isAddress } from './lottieAnimationProps';

/**
 * Nothing plays by itself unless `autoPlay` is set; until then the animation rests at `progress`,
 * by default its start.
 */
export const LottieAnimation = ({
  source,
  loop = true,
  speed = 1,
  onAnimationFinish = EMPTY_STATE.METHOD,
  onAnimationLoaded = EMPTY_STATE.METHOD,
  style = EMPTY_STATE.OBJECT,
  autoPlay = false,
  resizeMode = 'contain',
  renderMode = 'AUTOMATIC',
  cacheComposition = true,
  progress = 0,
  resourceId = EMPTY_STATE.STRING,
  ref,
}: LottieAnimationProps) => (
  <LottieView
    ref={ref as Ref<LottieView>}
    source={isAddress(source) ? { uri: source } : source}
    loop={loop}
    speed={speed}
    onAnimationFinish={onAnimationFinish}
    onAnimationLoaded={onAnimationLoaded}
    style={style}
    autoPlay={autoPlay}
    resizeMode={resizeMode}
    renderMode={renderMode}
    cacheComposition={cacheComposition}
    progress={progress}
    testID={resourceId}
  />
);
