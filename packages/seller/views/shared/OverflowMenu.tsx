/*
 * Shows a button and, while open, a window anchored to it that holds the caller's rows in a scroll
 * view. Whether it is open is kept here. `close` goes to the window as `onClose` and to the rows
 * through the `CloseMenu` context, so both can end it. The window is mounted only while open, so
 * state inside the rows starts afresh each time.
 */
import { useRef, useState, type ReactNode } from 'react';
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import { ScrollView, StyleSheet, type View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { AnchoredWindow } from './AnchoredWindow';
import { CloseMenu } from './CloseMenu';

interface OverflowMenuProps {
  /** `MenuItem` rows, with a `MenuDivider` between their groups. */
  children: ReactNode;
  label?: string;
  color?: string;
  /**
   * Runs on the press that opens the menu, and not when `insteadOfOpening` takes that press.
   */
  onOpen?: () => void;
  /** There is nothing to choose: a press does this. */
  insteadOfOpening?: () => void;
  testID?: string;
}

/** Three dots, and behind them what has no room on the screen. */
export const OverflowMenu = ({
  children,
  label = 'More options',
  color = ROLES.light.text,
  onOpen,
  insteadOfOpening,
  testID,
}: OverflowMenuProps) => {
  // Shared by the button and the window, which gets the ref itself as its anchor.
  const button = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const close = (): void => setOpen(false);
  const open = (): void => {
    setOpen(true);
    onOpen?.();
  };
  return (
    <>
      <PressArea
        ref={button}
        accessibilityLabel={label}
        accessibilityState={{ expanded: isOpen }}
        onPress={insteadOfOpening ?? open}
        style={styles.button}
        testID={testID}
      >
        <EllipsisVertical color={color} size={22} />
      </PressArea>
      {isOpen && (
        <AnchoredWindow accessibilityRole="menu" anchor={button} onClose={close}>
          <ScrollView bounces={false}>
            <CloseMenu value={close}>{children}</CloseMenu>
          </ScrollView>
        </AnchoredWindow>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
