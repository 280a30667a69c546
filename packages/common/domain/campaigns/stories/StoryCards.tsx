/*
 * Shows a row of story cards and plays the stories in a modal window. One piece of state, the
 * index of the pressed card, both opens the window and tells the player where to start. The slides
 * are made from the same list in the same order, so the player's index also finds the story whose
 * link the button at its foot opens.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ActionButton } from '../../../ui/buttons/ActionButton';
import { PressArea } from '../../../ui/buttons/PressArea';
import { KitImage } from '../../../ui/images/KitImage';
import { ModalWindow } from '../../../ui/sheets/ModalWindow';
import { COLORS } from '../../../ui/theme/COLORS';
import type { Story } from './StoriesActions';
import { StoryPlayer } from './StoryPlayer';

interface StoryCardsProps {
  stories: readonly Story[];
  onOpen?: (story: Story) => void;
  openLink: (url: string) => void;
  /** Between the row's ends and the edges of its page. */
  margin?: number;
}

/** A card for each story. A press plays them from there, over everything else. */
export const StoryCards = ({ stories, onOpen, openLink, margin = 20 }: StoryCardsProps) => {
  // Undefined means closed. The first card sets 0, so visibility must be a comparison with
  // undefined and not a test for a truthy value.
  const [playedFrom, playFrom] = useState<number>();
  const close = (): void => playFrom(undefined);
  const follow = (url: string): void => {
    // The window goes first, or it would still be open over the page when its owner comes back
    // from the link.
    close();
    openLink(url);
  };
  return (
    <>
      <ScrollView
        contentContainerStyle={[styles.row, { paddingHorizontal: margin }]}
        horizontal
        showsHorizontalScrollIndicator={false}
      >
        {stories.map((story, index) => (
          <PressArea
            key={story.id ?? index}
            accessibilityLabel={story.title}
            activeOpacity={0.8}
            onPress={() => {
              onOpen?.(story);
              playFrom(index);
            }}
          >
            <KitImage cacheImage source={story.contentUrl} style={styles.card} />
          </PressArea>
        ))}
      </ScrollView>
      <ModalWindow
        animationType="fade"
        onClose={close}
        statusBarTranslucent
        visible={playedFrom !== undefined}
      >
        <StoryPlayer
          onClose={close}
          renderFoot={(index) => {
            // The index is the player's current slide, not the card that was pressed, so the
            // button changes as the slides go on. A story without a link gets no button.
            const url = stories[index]?.redirectionUrl;
            return (
              url && (
                <ActionButton
                  backgroundColor={COLORS.white}
                  onPress={() => follow(url)}
                  title="Know more"
                  titleColor={COLORS.purple}
                />
              )
            );
          }}
          slides={stories.map(({ fullScreenUrl }) => fullScreenUrl)}
          startAt={playedFrom}
        />
      </ModalWindow>
    </>
  );
};

const styles = StyleSheet.create({
  row: { gap: 12 },
  card: { width: 120, height: 160, borderRadius: 14, backgroundColor: COLORS.paleGrey },
});
