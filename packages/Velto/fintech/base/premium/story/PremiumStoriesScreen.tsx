/*
 * Shows the configured pictures in a story player and leaves when the player calls back. The
 * pictures and their duration come from the state, and the slide number comes from the player.
 */
import { StyleSheet, View } from 'react-native';
import { StoryPlayer } from '@tavreno/common/domain/campaigns/stories/StoryPlayer';
import { StatusBarView } from '@tavreno/common/ui/headers/StatusBarView';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { getTpStoryConfig } from '../state/ConfigDataSelectors';
import { storyEvents } from './storyEvents';

/** What the plan does for its buyer, in pictures that follow each other. */
export const PremiumStoriesScreen = () => {
  const navigation = useSuiteNavigation();
  const { storyImageUrls, duration } = useSuiteSelector(getTpStoryConfig);
  // Runs when the story ends by itself too, so that end is also tracked as closed. One call sends
  // one event and goes back one screen.
  const close = (slide: number): void => {
    trackEvent(storyEvents.PREMIUM_INFO_STORY, storyEvents.STORY_CLOSED, { slide });
    navigation.goBack();
  };
  return (
    <View style={styles.screen}>
      <StatusBarView backgroundColor={COLORS.violet1d} barStyle="light-content" />
      <StoryPlayer duration={duration} onClose={close} slides={storyImageUrls} />
    </View>
  );
};

/**
 * The same colour as the status bar, so no edge shows between them.
 */
const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.violet1d } });
