import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { distanceTakenAway, placeAfterRelease, restingPlaces } from './sheetPlaces';
import type { SheetState } from './useSheet';

interface SheetGripProps {
  sheet: SheetState;
  /** Let go further down than this, the sheet closes. */
  closeDistance: number;
  /** What counts as the distance when the system takes the gesture away. */
  distanceWhenTaken?: number;
  /** Let go on its way up again, the sheet stays, however far down it is. */
  staysWhenRising?: boolean;
  /** Swings a little when it springs back. */
  bounces?: boolean;
  /** The grip holds the sheet's content: lists in it scroll, and rows of it move sideways. */
  holdsContent?: boolean;
  /** False while the finger has something else to do there. */
  enabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const SPRING = { stiffness: 342, damping: 27.5, mass: 1 };
const SETTLE = { duration: 200 };
/** Lists start to scroll sooner, and what moves sideways is no drag. */
const SLACK = 15;

/** Where the finger takes hold of a sheet. */
export const SheetGrip = ({
  sheet,
  closeDistance,
  distanceWhenTaken = 0,
  staysWhenRising = false,
  bounces = false,
  holdsContent = false,
  enabled = true,
  style,
  children,
}: SheetGripProps) => {
  const { place, close } = sheet;
  const rests = restingPlaces(sheet.snapHeights);
  const taken = useSharedValue(0);
  const touchedAt = useSharedValue(0);
  // The gesture counts from where it is taken for a drag; what decides is how far the finger came.
  const uncounted = useSharedValue(0);

  const drag = usePanGesture({
    enabled,
    activeOffsetY: holdsContent ? SLACK : undefined,
    failOffsetX: holdsContent ? [-SLACK, SLACK] : undefined,
    testID: 'sheetGrip',
    onBegin: ({ absoluteY }) => {
      'worklet';
      touchedAt.set(absoluteY);
    },
    onActivate: ({ absoluteY, translationY }) => {
      'worklet';
      taken.set(place.get());
      uncounted.set(absoluteY - touchedAt.get() - translationY);
    },
    onUpdate: ({ translationY }) => {
      'worklet';
      place.set(Math.max(0, taken.get() + translationY));
    },
    onDeactivate: ({ translationY, velocityY, canceled }) => {
      'worklet';
      const distance = translationY + uncounted.get();
      const moved = canceled ? distanceTakenAway(distance, distanceWhenTaken) : distance;
      if (moved === undefined) return;
      const farthest = staysWhenRising && velocityY < 0 ? Infinity : closeDistance;
      const next = placeAfterRelease(taken.get() + moved, rests, farthest);
      if (next === undefined) scheduleOnRN(close, 'drag');
      else place.set(bounces ? withSpring(next, SPRING) : withTiming(next, SETTLE));
    },
  });

  return (
    <GestureDetector gesture={drag}>
      <View collapsable={false} style={style}>
        {children}
      </View>
    </GestureDetector>
  );
};
