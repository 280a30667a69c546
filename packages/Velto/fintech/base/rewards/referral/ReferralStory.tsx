/*
 * Builds two story components from one factory. Each waits out `START`, rendering nothing, then
 * mounts a `TimedAnimation` that gets the pause flag, the length and the callback for the end.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { isIos } from '@tavreno/common/platform/platform';
import { TimedAnimation } from '../../shared/TimedAnimation';
import { REWARDS_IMAGES } from '../REWARDS_IMAGES';

interface StoryProps {
  onAnimationFinish: () => void;
  isPaused: boolean;
}

/** Both files, in milliseconds. */
const LENGTH = 4500;
/** On iOS the page is still sliding in. */
const START = isIos() ? 500 : 0;

/**
 * Called at module level, so each story stays one component type. Made during a render, it would
 * be a new type each time and lose its state.
 */
const createStory = (file: 'referralStory1' | 'referralStory2') => {
  const Story = ({ onAnimationFinish, isPaused }: StoryProps) => {
    const [isStarted, setStarted] = useState(false);
    useEffect(() => {
      // A pause doesn't stop this wait; the animation then mounts already paused.
      const timer = setTimeout(() => setStarted(true), START);
      return () => clearTimeout(timer);
    }, []);
    return isStarted ? (
      <TimedAnimation
        isPaused={isPaused}
        length={LENGTH}
        onEnd={onAnimationFinish}
        resizeMode="cover"
        resourceId={file}
        source={REWARDS_IMAGES[file]}
        style={styles.story}
      />
    ) : null;
  };
  return Story;
};

/** The code goes to a friend. */
export const ReferralStoryOne = createStory('referralStory1');
/** Both save. */
export const ReferralStoryTwo = createStory('referralStory2');

const styles = StyleSheet.create({ story: { width: '100%', height: '100%' } });
