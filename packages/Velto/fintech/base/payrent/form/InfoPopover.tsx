/*
 * Wraps a button and, when it is pressed, shows its children in a box directly beneath it. One
 * piece of state, `place`, holds both the position and whether the box is open: null means closed.
 * Opening measures the button first, so the box appears once the measurement arrives.
 */
import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { CloseArea } from '@tavreno/common/ui/sheets/CloseArea';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

/**
 * Lets a parent open and close the box without a press on the button.
 */
export interface InfoPopoverHandle {
  show: () => void;
  hide: () => void;
}

interface InfoPopoverProps {
  ref?: Ref<InfoPopoverHandle>;
  /** What is pressed to read the rest. */
  button: ReactNode;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A few words about something, right beneath it. */
export const InfoPopover = ({ ref, button, children, style }: InfoPopoverProps) => {
  const anchor = useRef<View>(null);
  const [place, setPlace] = useState<{ top: number; left: number } | null>(null);
  const hide = (): void => setPlace(null);
  // Measured anew at each opening, because the button may have scrolled since. A button at x 16
  // and y 200 with a height of 20 puts the box at left 16 and top 220.
  const show = (): void =>
    anchor.current?.measureInWindow((x, y, _width, height) => setPlace({ top: y + height, left: x }));
  useImperativeHandle(ref, () => ({ show, hide }));
  // `collapsable={false}` keeps Android from flattening the wrapper away, since a view without a
  // native counterpart can't be measured. In the box, `style` comes last, so a caller can override
  // even the measured place.
  return (
    <>
      <View ref={anchor} collapsable={false}>
        <PressArea hitSlop={12} onPress={show}>
          {button}
        </PressArea>
      </View>
      <ModalWindow onClose={hide} transparent visible={place !== null}>
        <CloseArea onPress={hide} />
        <View style={[styles.box, place, style]}>{children}</View>
      </ModalWindow>
    </>
  );
};

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    maxWidth: '90%',
    padding: 3,
    borderRadius: 8,
    backgroundColor: VELTO_COLORS.black37,
  },
});
