/*
 * Shows a menu of options in a modal window, placed against the button that `button` refers to.
 * Once mounted it measures the button, and the resulting frame positions a wrapper of the same
 * size, against which `sideOf` hangs the list. A press on an option goes to `onChoose`, and one
 * outside the list to `onClose`.
 */
import type { RefObject } from 'react';
import { useEffect, useState } from 'react';
import type { View as HostView, ViewStyle } from 'react-native';
import { ScrollView, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import type { Frame } from '../coachMarks/introBoxGeometry';
import { measure } from '../coachMarks/measure';
import { CloseArea } from '../sheets/CloseArea';
import { ModalWindow } from '../sheets/ModalWindow';
import { BaseText } from '../text/BaseText';
import { windowMetrics } from '../theme/metrics';
import type { ButtonStyles, DropDownItem } from './createButtonStyles';
import { PressArea } from './PressArea';

interface OptionWindowProps {
  button: RefObject<HostView | null>;
  styles: ButtonStyles;
  items: readonly DropDownItem[];
  /**
   * Choosing doesn't call `onClose`, so the owner has to take the window away itself.
   */
  onChoose: (item: DropDownItem) => void;
  onClose: () => void;
}

/** Under the button, or over it where there is more room. */
const sideOf = (button: Frame, list: ViewStyle): ViewStyle => {
  const below = windowMetrics().height - button.y - button.height;
  // In a window 800 high, a button at y 600 with height 50 leaves 150 below. A list of 200 doesn't
  // fit there, and 600 above is more, so it opens upwards at its full 200.
  const isBelow = Number(list.height) <= below || below >= button.y;
  const height = Math.min(Number(list.height), isBelow ? below : button.y);
  // The wrapper has the button's own frame, so a `bottom` of the button's height puts the list's
  // lower edge on the button's top edge. The style's `top` has to be cleared for that.
  return isBelow ? { height } : { height, top: undefined, bottom: button.height };
};

/** A drop-down button's options, in a window: in its screen they would lie under whatever comes after the button. */
export const OptionWindow = ({ button, styles, items, onChoose, onClose }: OptionWindowProps) => {
  const [frame, setFrame] = useState<Frame>();
  useEffect(() => {
    if (button.current) void measure(button.current).then(setFrame);
  }, [button]);

  // The frame arrives after the first render, so until then the list is transparent and doesn't
  // flash in the wrong place.
  const place: ViewStyle = frame
    ? { position: 'absolute', left: frame.x, top: frame.y, width: frame.width, height: frame.height }
    : { opacity: 0 };
  return (
    <ModalWindow onClose={onClose} statusBarTranslucent transparent>
      <CloseArea onPress={onClose} />
      <View pointerEvents="box-none" style={place}>
        <Animated.View
          accessibilityRole="menu"
          entering={FadeIn}
          style={[styles.dropDownContainer, frame && sideOf(frame, styles.dropDownContainer)]}
        >
          <ScrollView bounces={false}>
            {items.map((item) => (
              <PressArea
                key={item.id}
                accessibilityRole="menuitem"
                onPress={() => onChoose(item)}
                style={styles.option}
              >
                <BaseText look={null}>{item.label}</BaseText>
              </PressArea>
            ))}
          </ScrollView>
        </Animated.View>
      </View>
    </ModalWindow>
  );
};
