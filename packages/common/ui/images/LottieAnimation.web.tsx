/*
 * Plays the same animations in a browser, with the dotLottie player behind the props of
 * `LottieAnimation`. The player arrives through a callback and is kept in state; from then on the
 * effects pass its events to the caller and move it to `progress`, and the ref's methods steer it.
 */
import type { DotLottie } from '@lottiefiles/dotlottie-react';
import { DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import { useEffect, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { nativeModule } from '../../platform/nativeModule';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import type { LottieAnimationProps } from './lottieAnimationProps';
import { packagedFile } from './packagedFile';

// The player would fetch this from a public server.
setWasmUrl('/dotlottie-player.wasm');

/**
 * A number is the id of a packaged file, whose address has to be looked up.
 */
const addressOf = (source: number | string): string =>
  typeof source === 'string' ? source : packagedFile(source).uri;

/** Whoever sits at the page may want a phone on which nothing plays, and no player ever reports. */
const isSilent = (): boolean => nativeModule('SilentAnimations') !== undefined;

/**
 * Turns a share into a frame: 0.5 of 120 frames is frame 60.
 */
const showProgress = (player: DotLottie, progress: number): void => {
  player.setFrame(progress * player.totalFrames);
};

export const LottieAnimation = ({
  source,
  loop = true,
  speed = 1,
  onAnimationFinish = EMPTY_STATE.METHOD,
  onAnimationLoaded = EMPTY_STATE.METHOD,
  style,
  autoPlay = false,
  resizeMode = 'contain',
  progress = 0,
  resourceId,
  ref,
}: LottieAnimationProps) => {
  // State and not a ref, because the player's arrival must cause a drawing for the effects to
  // attach to it.
  const [player, setPlayer] = useState<DotLottie | null>(null);

  // Without a dependency list the handle is rebuilt at every drawing and so holds the current
  // player. Before there is one, its methods do nothing.
  useImperativeHandle(ref, () => ({
    play: (startFrame, endFrame) => {
      // A segment needs both ends; with one alone the call just plays.
      if (startFrame !== undefined && endFrame !== undefined) player?.setSegment(startFrame, endFrame);
      player?.play();
    },
    reset: () => player?.stop(),
    pause: () => player?.pause(),
    resume: () => player?.play(),
  }));

  useEffect(() => {
    if (!player) return undefined;
    // The number of frames isn't known before loading, so a starting `progress` is applied here.
    const loaded = () => {
      if (!autoPlay && progress) showProgress(player, progress);
      onAnimationLoaded();
    };
    // The flag tells whether playing was cut short: false at the natural end, true after a stop or
    // a pause.
    const completed = () => onAnimationFinish(false);
    const stopped = () => onAnimationFinish(true);
    player.addEventListener('load', loaded);
    player.addEventListener('complete', completed);
    player.addEventListener('stop', stopped);
    player.addEventListener('pause', stopped);
    return () => {
      player.removeEventListener('load', loaded);
      player.removeEventListener('complete', completed);
      player.removeEventListener('stop', stopped);
      player.removeEventListener('pause', stopped);
    };
  }, [player, autoPlay, progress, onAnimationFinish, onAnimationLoaded]);

  // Follows later changes of `progress`, but leaves a playing animation alone.
  useEffect(() => {
    if (player?.isLoaded && !player.isPlaying) showProgress(player, progress);
  }, [player, progress]);

  // The view is drawn even when silent, so layout and test id remain.
  return (
    <View style={style} testID={resourceId}>
      {!isSilent() && (
        <DotLottieReact
          dotLottieRefCallback={setPlayer}
          src={addressOf(source)}
          autoplay={autoPlay}
          loop={loop}
          speed={speed}
          layout={{ fit: resizeMode === 'center' ? 'none' : resizeMode, align: [0.5, 0.5] }}
        />
      )}
    </View>
  );
};
