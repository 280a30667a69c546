/*
 * Shows a row of pictures full screen in a modal window, with a count, a caption and a close
 * button. `PictureViewer` handles the window and its fade, while `Pages` measures the room, lays
 * the pictures out one per page and follows the scrolling. The index found from the scroll offset
 * drives both the count and the caption. The window outlives `visible`: it goes only when the fade
 * out has finished.
 */
import X from 'lucide-react-native/icons/x';
import { useEffect, useState, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { PressArea } from '../buttons/PressArea';
import { StatusBarView } from '../headers/StatusBarView';
import { ModalWindow } from '../sheets/ModalWindow';
import { useDeviceInsets } from '../sheets/useDeviceInsets';
import { RoleText } from '../text/RoleText';
import { COLORS } from '../theme/COLORS';
import { DarkLook } from '../theme/DarkLook';
import { ZoomablePicture } from './ZoomablePicture';

export interface ViewedPicture {
  /** Its address. */
  source: string;
  caption?: string;
}

interface PagesProps {
  pictures: readonly ViewedPicture[];
  /** The place of the one that is shown first. */
  start?: number;
  /** Beneath them. */
  footer?: ReactNode;
  /**
   * Only asks: the viewer stays until the caller turns `visible` to false.
   */
  onClose: () => void;
}

interface PictureViewerProps extends PagesProps {
  visible: boolean;
}

const FADE = { duration: 600 };

const Pages = ({ pictures, start = 0, footer, onClose }: PagesProps) => {
  const { top, bottom } = useDeviceInsets();
  // Holds `start` within the list: of three pictures, 7 gives 2 and -1 gives 0. An empty list
  // would give -1, so `PictureViewer` doesn't draw `Pages` without pictures.
  const first = Math.min(Math.max(0, start), pictures.length - 1);
  // Zero until the first layout. The list waits for a width, because its item offsets and its
  // first scroll position are counted from it.
  const [{ width, height }, setRoom] = useState({ width: 0, height: 0 });
  // Takes `first` only on mounting; a `start` that changes later doesn't reset it.
  const [shown, setShown] = useState(first);
  // Turns the list's scrolling off while a picture is enlarged, so a drag across it doesn't turn
  // the page.
  const [isZoomed, setZoomed] = useState(false);
  // Counts from one: index 0 of three reads "1 of 3". It also names a picture that has no caption.
  const placeOf = (index: number): string => `${index + 1} of ${pictures.length}`;
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.bar}>
        {pictures.length > 1 && (
          <RoleText accessibilityLiveRegion="polite" testID="pictureCount">
            {placeOf(shown)}
          </RoleText>
        )}
        <PressArea
          accessibilityLabel="Close"
          hitSlop={8}
          onPress={onClose}
          style={styles.cross}
          testID="closePictures"
        >
          <X color={COLORS.white} size={24} />
        </PressArea>
      </View>
      <View
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
        style={styles.pictures}
        testID="pictures"
      >
        {width > 0 && (
          <FlatList
            data={pictures}
            getItemLayout={(_data, index) => ({ length: width, offset: width * index, index })}
            horizontal
            initialNumToRender={1}
            initialScrollIndex={first}
            keyExtractor={(_picture, index) => String(index)}
            onScroll={({ nativeEvent }) => {
              // The nearest page counts, so the number turns halfway: at a width of 400, an offset
              // of 620 is 1.55 and gives 2.
              const index = Math.round(nativeEvent.contentOffset.x / width);
              // A list pulled past its ends can report an offset outside the pages: -250 at a
              // width of 400 rounds to -1 and is held at 0.
              setShown(Math.min(pictures.length - 1, Math.max(0, index)));
            }}
            pagingEnabled
            renderItem={({ item, index }) => (
              <View style={{ width, height }}>
                <ZoomablePicture
                  label={item.caption || `Picture ${placeOf(index)}`}
                  onZoom={setZoomed}
                  source={item.source}
                />
              </View>
            )}
            scrollEnabled={!isZoomed}
            scrollEventThrottle={32}
            showsHorizontalScrollIndicator={false}
            // One on either side is fetched ahead.
            windowSize={3}
          />
        )}
      </View>
      {pictures.some((picture) => picture.caption) && (
        <RoleText style={styles.caption} testID="pictureCaption">
          {pictures[shown]?.caption}
        </RoleText>
      )}
      {footer}
    </View>
  );
};

/** Shows pictures over everything, one at a time and as large as the screen. */
export const PictureViewer = ({ visible, onClose, ...pages }: PictureViewerProps) => {
  // Starts at 0 even when `visible` is true from the beginning, so the first showing fades in too.
  const opacity = useSharedValue(0);
  const [isOnScreen, setOnScreen] = useState(visible);
  // Set while rendering, so the window is up before the effect starts the fade in. The check on
  // `isOnScreen` keeps this from repeating without end.
  if (visible && !isOnScreen) setOnScreen(true);
  useEffect(() => {
    opacity.set(
      withTiming(visible ? 1 : 0, FADE, (finished) => {
        'worklet';
        // Reopening during the 600 ms fade out starts a new animation and ends the old one with
        // `finished` false, so the window isn't taken from under the pictures. The callback runs
        // on the UI thread, so the state change has to be scheduled back to the React Native one.
        if (finished && !visible) scheduleOnRN(setOnScreen, false);
      }),
    );
  }, [visible, opacity]);
  const fades = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <ModalWindow onClose={onClose} statusBarTranslucent transparent visible={isOnScreen}>
      <GestureHandlerRootView style={styles.pictures}>
        <DarkLook value>
          <StatusBarView backgroundColor={COLORS.pureBlack} barStyle="light-content" hidden={false} />
          <Animated.View pointerEvents={visible ? 'auto' : 'none'} style={[styles.pictures, fades]}>
            {pages.pictures.length > 0 && <Pages {...pages} onClose={onClose} />}
          </Animated.View>
        </DarkLook>
      </GestureHandlerRootView>
    </ModalWindow>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.pureBlack },
  bar: { height: 48, alignItems: 'center', justifyContent: 'center' },
  cross: {
    position: 'absolute',
    right: 0,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pictures: { flex: 1 },
  // As high without a text: the pictures don't move when the next one has none.
  caption: { minHeight: 44, paddingVertical: 12, paddingHorizontal: 16, textAlign: 'center' },
});
