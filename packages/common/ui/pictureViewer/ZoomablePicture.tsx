/*
 * Shows one picture that fills its parent and lets fingers enlarge and move it. The gesture
 * callbacks are worklets that write scale and offset to the shared value `view`, and the animated
 * style reads it, so a pinch or drag moves the picture without a React render. React state follows
 * only when a pinch ends or a double tap lands, through `tell`, which also informs the parent.
 * Loading is tracked apart from that, and decides whether a spinner or a retry notice lies over
 * the picture.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { KitImage } from '../images/KitImage';
import { Loading } from '../loaders/Loading';
import { TryAgain } from '../notices/TryAgain';
import { COLORS } from '../theme/COLORS';
import { keepInRoom, WHOLE, zoomAt, type Room } from './zoomedView';

interface ZoomablePictureProps {
  source: string;
  label: string;
  onZoom: (isZoomed: boolean) => void;
}

const DOUBLE_TAP_SCALE = 2.5;

/** All of a picture. Two fingers or a double tap enlarge it, and then one finger moves it. */
export const ZoomablePicture = ({ source, label, onZoom }: ZoomablePictureProps) => {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [tries, setTries] = useState(0);
  // A copy of "scale above 1" in React state, because switching the pan gesture on and changing
  // `touchAction` both need a render.
  const [isZoomed, setZoomed] = useState(false);
  // Until `onLayout` has run both sides are 0, so `keepInRoom` clamps each offset to 0 and the
  // picture can only grow about its middle.
  const room = useSharedValue<Room>({ width: 0, height: 0 });
  const view = useSharedValue(WHOLE);
  // The view as it was when the current gesture began. Pinch scale and pan translation are counted
  // from that moment, so they are applied to this and not to `view`, or they would compound: from
  // scale 2, events of 1.5 and then 1.6 must give 3 and 3.2.
  const begun = useSharedValue(WHOLE);

  const tell = (isLarge: boolean): void => {
    setZoomed(isLarge);
    onZoom(isLarge);
  };

  const pinch = usePinchGesture({
    onActivate: () => {
      'worklet';
      begun.set(view.get());
    },
    onUpdate: ({ scale, focalX, focalY }) => {
      'worklet';
      const from = begun.get();
      view.set(zoomAt(from, from.scale * scale, { x: focalX, y: focalY }, room.get()));
    },
    onDeactivate: () => {
      'worklet';
      // `zoomAt` stops at exactly 1, so a picture pinched all the way back counts as not zoomed.
      // `tell` sets React state and therefore has to be scheduled on the RN thread.
      scheduleOnRN(tell, view.get().scale > 1);
    },
  });
  const move = usePanGesture({
    // A swipe over the whole picture is for the next one.
    enabled: isZoomed,
    maxPointers: 1,
    onActivate: () => {
      'worklet';
      begun.set(view.get());
    },
    onUpdate: ({ translationX, translationY }) => {
      'worklet';
      const { scale, x, y } = begun.get();
      view.set(keepInRoom({ scale, x: x + translationX, y: y + translationY }, room.get()));
    },
  });
  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    onActivate: (touch) => {
      'worklet';
      // Read before the animation starts. From then on `view` passes through values in between, so
      // `tell` gets the outcome from this flag.
      const isLarge = view.get().scale > 1;
      // In a room 300 wide, a tap at x 200 is 50 right of the middle. At 2.5 the offset becomes 50
      // - 50 * 2.5 = -75, well within the limit of 225.
      view.set(
        withTiming(isLarge ? WHOLE : zoomAt(view.get(), DOUBLE_TAP_SCALE, touch, room.get()), {
          duration: 200,
        }),
      );
      scheduleOnRN(tell, !isLarge);
    },
  });
  const gesture = useSimultaneousGestures(pinch, move, doubleTap);

  const enlarged = useAnimatedStyle(() => {
    const { scale, x, y } = view.get();
    // The translation stands before the scale, so offsets count in points of the room and aren't
    // multiplied by the scale, as `zoomAt` and `keepInRoom` assume.
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });

  const tryAgain = (): void => {
    setState('loading');
    // The number is the key of `KitImage`: a new one mounts the image afresh, which loads the same
    // source again.
    setTries((before) => before + 1);
  };

  return (
    <View style={styles.room}>
      <GestureDetector gesture={gesture} touchAction={isZoomed ? 'none' : 'pan-x'}>
        <View
          collapsable={false}
          onLayout={({ nativeEvent: { layout } }) => room.set({ width: layout.width, height: layout.height })}
          style={styles.room}
        >
          <Animated.View style={[styles.room, enlarged]}>
            <KitImage
              key={tries}
              accessibilityLabel={label}
              accessibilityRole="image"
              accessible
              onError={() => setState('failed')}
              onLoad={() => setState('shown')}
              resizeMode="contain"
              source={source}
              style={styles.picture}
            />
          </Animated.View>
        </View>
      </GestureDetector>
      {state === 'loading' && (
        <Loading pointerEvents="none" style={styles.over}>
          <ActivityIndicator color={COLORS.white} size="large" />
        </Loading>
      )}
      {state === 'failed' && (
        <View style={styles.over}>
          <TryAgain isLight onPress={tryAgain} text="This picture didn’t load" />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  room: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  over: { ...StyleSheet.absoluteFill, justifyContent: 'center', padding: 24 },
});
