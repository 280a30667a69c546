import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import type { AnimationPlayer } from '@tavreno/common/ui/images/lottieAnimationProps';
import { moderateScale } from '@tavreno/common/ui/theme/wholeScaling';
import { HOME_IMAGES } from './HOME_IMAGES';

/** Who has just come looks at the payments first. In milliseconds. */
const PLAYED_AFTER = 4000;
/** What it takes, and a moment for a slow phone. */
const LENGTH = 2700;

interface RewardsTabAnimationProps {
  /** Told once that it is over, also by a phone that can't play it. */
  setRewardsAnimCb?: (isOver: boolean) => void;
}

/** Draws the eye to the rewards, once. */
export const RewardsTabAnimation = ({ setRewardsAnimCb = EMPTY_STATE.METHOD }: RewardsTabAnimationProps) => {
  const player = useRef<AnimationPlayer>(null);
  const end = useEffectEvent(() => setRewardsAnimCb(true));
  useEffect(() => {
    const begin = setTimeout(() => player.current?.play(), PLAYED_AFTER);
    const giveUp = setTimeout(() => end(), PLAYED_AFTER + LENGTH);
    return () => {
      clearTimeout(begin);
      clearTimeout(giveUp);
    };
  }, []);
  return (
    <LottieAnimation
      ref={player}
      loop={false}
      onAnimationFinish={(isCancelled) => !isCancelled && setRewardsAnimCb(true)}
      resourceId="rewardsTabAnimation"
      source={HOME_IMAGES.rewardsTabAnimation}
      style={styles.animation}
    />
  );
};

const SIZE = moderateScale(50);

const styles = StyleSheet.create({ animation: { width: SIZE, height: SIZE } });
