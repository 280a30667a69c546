import { useEffect, useEffectEvent, useRef } from 'react';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import type { AnimationPlayer, LottieAnimationProps } from '@tavreno/common/ui/images/lottieAnimationProps';

interface TimedAnimationProps extends Omit<
  LottieAnimationProps,
  'autoPlay' | 'loop' | 'onAnimationFinish' | 'progress' | 'ref'
> {
  /** How long the file plays, in milliseconds. */
  length: number;
  /** It stands still, and goes on from there. */
  isPaused?: boolean;
  onEnd: () => void;
}

/** For the player to load the file. */
const GRACE = 500;

/**
 * Plays an animation once, and says when it is over: at the player's report, or when its time is up. So whoever waits
 * for it goes on, also on a phone that can't play it.
 */
export const TimedAnimation = ({ length, isPaused = false, onEnd, ...rest }: TimedAnimationProps) => {
  const player = useRef<AnimationPlayer>(null);
  const left = useRef(length + GRACE);
  const wasPaused = useRef(false);
  const isOver = useRef(false);

  const finish = (): void => {
    if (isOver.current) return;
    isOver.current = true;
    onEnd();
  };
  const giveUp = useEffectEvent(finish);

  useEffect(() => {
    if (isPaused) {
      wasPaused.current = true;
      player.current?.pause();
      return undefined;
    }
    if (wasPaused.current) player.current?.resume();
    const since = performance.now();
    const timer = setTimeout(() => giveUp(), left.current);
    return () => {
      clearTimeout(timer);
      left.current -= performance.now() - since;
    };
  }, [isPaused]);

  return (
    <LottieAnimation
      {...rest}
      autoPlay
      loop={false}
      // A player that was paused or reset reports too: that is no end.
      onAnimationFinish={(isCancelled) => !isCancelled && finish()}
      ref={player}
    />
  );
};
