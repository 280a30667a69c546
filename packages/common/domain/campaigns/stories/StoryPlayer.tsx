/*
 * Plays a list of pictures on the whole screen, with a bar for each at the top. The index picks
 * the slide, while the state of its picture and a held finger decide whether the active bar runs.
 * When that bar is full, it moves on through the same function as a tap on the right. Each new
 * slide starts as loading, so slow pictures don't use up their time. The end of the list, the
 * close button and the back button all report the count of slides reached.
 */
import type { ReactNode } from 'react';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { COMMON_ICONS } from '../../../ui/images/COMMON_ICONS';
import { KitImage } from '../../../ui/images/KitImage';
import { BackHandler } from '../../../ui/sheets/BackHandler';
import { useDeviceInsets } from '../../../ui/sheets/useDeviceInsets';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';
import { StoryBar } from './StoryBar';

interface StoryPlayerProps {
  /** The addresses of the pictures, one a slide. */
  slides: readonly string[];
  startAt?: number;
  /** Of a slide, in milliseconds. Not above 0, the slides wait for a tap. */
  duration?: number;
  /** Told how many slides were reached. */
  onClose: (reached: number) => void;
  /** What stands over the lower edge of a slide. */
  renderFoot?: (index: number) => ReactNode;
}

/**
 * Time runs only while a picture is shown. A lost one gets a notice and stays until a tap, since
 * its bar never starts.
 */
type PictureState = 'loading' | 'shown' | 'lost';

/**
 * Pictures on the whole screen, one after the other. A tap at the left or right goes back or on, a held finger stops
 * the time, and after the last one the story is over.
 */
export const StoryPlayer = ({
  slides,
  startAt = 0,
  duration = 5000,
  onClose,
  renderFoot,
}: StoryPlayerProps) => {
  // Counted from 0 and read only when the player mounts: a later change of startAt doesn't move a
  // player that is already there.
  const [index, setIndex] = useState(startAt);
  // A count, not an index. Started at 2 it is 3 at once, although slides 0 and 1 were not shown.
  const [reached, setReached] = useState(startAt + 1);
  const [picture, setPicture] = useState<PictureState>('loading');
  const [isHeld, setHeld] = useState(false);
  const insets = useDeviceInsets();

  const close = (): void => onClose(reached);
  const show = (next: number): void => {
    // Going back from the first slide changes nothing: its picture stays and its time goes on.
    if (next < 0) return;
    // With three slides, a step on from index 2 asks for 3, which doesn't exist, so the player
    // closes instead.
    if (next >= slides.length) return close();
    // Set together with the index, or the next bar would start on the shown state of the slide
    // before. The picture's key changes with the index too, so a new one mounts and reports its
    // own load or error.
    setPicture('loading');
    setIndex(next);
    // Going back doesn't lower the count: from index 3, with 4 reached, a step back to 2 leaves it
    // at 4.
    setReached(Math.max(reached, next + 1));
  };
  // Shared by both tap areas. A bar held at 40% of 5000 ms stays there, and on release it runs for
  // the 3000 ms that are left.
  const hold = { onLongPress: () => setHeld(true), onPressOut: () => setHeld(false) };

  return (
    <View style={styles.screen} testID="storyPlayer">
      <BackHandler onBackPress={close} />
      {picture === 'loading' && <ActivityIndicator color={COLORS.white} style={styles.whole} />}
      {picture === 'lost' && (
        <View style={[styles.whole, styles.middle]}>
          <BaseText look={styles.notice}>This picture didn’t load</BaseText>
        </View>
      )}
      <KitImage
        key={index}
        onError={() => setPicture('lost')}
        onLoad={() => setPicture('shown')}
        resizeMode="cover"
        source={slides[index]?.replaceAll(' ', '%20')}
        style={styles.picture}
      />
      <View style={styles.taps}>
        <PressArea
          {...hold}
          accessibilityLabel="Previous"
          activeOpacity={1}
          onPress={() => show(index - 1)}
          style={styles.tap}
        />
        <View style={styles.between} />
        <PressArea
          {...hold}
          accessibilityLabel="Next"
          activeOpacity={1}
          onPress={() => show(index + 1)}
          style={styles.tap}
        />
      </View>
      <View style={[styles.head, { top: insets.top }]}>
        <View style={styles.bars}>
          {slides.map((url, at) => (
            <StoryBar
              key={`${at} ${url}`}
              duration={duration}
              isActive={at === index}
              isRunning={picture === 'shown' && !isHeld}
              isVisited={at <= index}
              onFinish={() => show(index + 1)}
            />
          ))}
        </View>
        <PressArea accessibilityLabel="Close" hitSlop={8} onPress={close} style={styles.close}>
          <KitImage source={COMMON_ICONS.crossWhite} style={styles.cross} />
        </PressArea>
      </View>
      {renderFoot && <View style={[styles.foot, { bottom: insets.bottom + 28 }]}>{renderFoot(index)}</View>}
    </View>
  );
};

/**
 * The tap areas cover the upper 80% of the screen, which keeps the lower fifth free for the foot.
 * Across, flex 1, 0.5 and 1 make 40, 20 and 40%, and the middle strip does nothing. The head is
 * drawn after them and so lies on top, where its close button gets the press.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.black2 },
  whole: StyleSheet.absoluteFill,
  middle: { alignItems: 'center', justifyContent: 'center' },
  notice: { fontFamily: FONTS.appFont, fontSize: 14, color: COLORS.white },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  taps: { position: 'absolute', top: 0, left: 0, right: 0, height: '80%', flexDirection: 'row' },
  tap: { flex: 1 },
  between: { flex: 0.5 },
  head: {
    position: 'absolute',
    left: 16,
    right: 0,
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
  },
  bars: { flex: 1, flexDirection: 'row', gap: 4 },
  close: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  cross: { width: 16, height: 16 },
  foot: { position: 'absolute', left: 24, right: 24 },
});
