import { useEffect, useRef, useState, type ReactNode, type RefObject } from 'react';
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { isInLowerHalf, type Frame } from '@tavreno/common/ui/coachMarks/introBoxGeometry';
import { measure } from '@tavreno/common/ui/coachMarks/measure';
import { CloseArea } from '@tavreno/common/ui/sheets/CloseArea';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { windowMetrics } from '@tavreno/common/ui/theme/metrics';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { CloseMenu } from './CloseMenu';

interface OverflowMenuProps {
  /** `MenuItem` rows, with a `MenuDivider` between their groups. */
  children: ReactNode;
  label?: string;
  color?: string;
  testID?: string;
}

interface MenuWindowProps {
  button: RefObject<View | null>;
  onClose: () => void;
  children: ReactNode;
}

const GAP = 8;

/** From the button into the larger part of the window. */
const placeBy = (button: Frame) => {
  const { width, height } = windowMetrics();
  const [end, foot] = [button.x + button.width, button.y + button.height];
  return {
    ...(end > width / 2 ? { right: Math.max(GAP, width - end) } : { left: Math.max(GAP, button.x) }),
    ...(isInLowerHalf(button, { width, height })
      ? { bottom: height - button.y, maxHeight: button.y - GAP }
      : { top: foot, maxHeight: height - foot - GAP }),
  };
};

const MenuWindow = ({ button, onClose, children }: MenuWindowProps) => {
  const [frame, setFrame] = useState<Frame>();
  useEffect(() => {
    if (button.current) void measure(button.current).then(setFrame);
  }, [button]);
  return (
    <ModalWindow animationType="fade" onClose={onClose} statusBarTranslucent transparent>
      <CloseArea onPress={onClose} />
      {frame && (
        <View accessibilityRole="menu" style={[styles.menu, placeBy(frame)]}>
          <ScrollView bounces={false}>
            <CloseMenu value={onClose}>{children}</CloseMenu>
          </ScrollView>
        </View>
      )}
    </ModalWindow>
  );
};

/** Three dots, and behind them what has no room on the screen. */
export const OverflowMenu = ({
  children,
  label = 'More options',
  color = ROLES.light.text,
  testID,
}: OverflowMenuProps) => {
  const button = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <PressArea
        ref={button}
        accessibilityLabel={label}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(true)}
        style={styles.button}
        testID={testID}
      >
        <EllipsisVertical color={color} size={22} />
      </PressArea>
      {isOpen && (
        <MenuWindow button={button} onClose={() => setOpen(false)}>
          {children}
        </MenuWindow>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  menu: {
    position: 'absolute',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: ROLES.light.card,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.2)',
  },
});
