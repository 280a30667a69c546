import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';

interface MortgageBottomSheetProps {
  isVisible: boolean;
  /** Told false when the person has closed it. */
  toggleBottomSheet: (isVisible: false) => void;
  children: ReactNode;
  /** Stays in sight below what scrolls. */
  footer?: ReactNode;
  backdropOpacity?: number;
  /** The first is its height. It is higher where its content is, … */
  snapPoints?: readonly number[];
  /** … unless that scrolls. */
  isFixed?: boolean;
  indicatorStyle?: StyleProp<ViewStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  /** It is off the screen, whoever closed it. What follows it begins here. */
  onGone?: () => void;
}

/** A sheet of the home-loan programme. It is open for as long as its owner wants it. */
export const MortgageBottomSheet = ({
  isVisible,
  toggleBottomSheet,
  children,
  footer,
  backdropOpacity = 0.7,
  snapPoints: [height] = [scale(383)],
  isFixed = false,
  indicatorStyle,
  containerStyles,
  onGone,
}: MortgageBottomSheetProps) => {
  const { bottom } = useDeviceInsets();
  const whole = height && height + bottom;
  const sheet = useSheet({
    isOpen: isVisible,
    onClosed: (closer) => {
      if (closer !== 'caller') toggleBottomSheet(false);
      onGone?.();
    },
  });
  return (
    <Sheet
      dark={false}
      dim={backdropOpacity}
      footer={footer && <View style={[styles.content, containerStyles]}>{footer}</View>}
      handleStyle={[styles.indicator, indicatorStyle]}
      {...(isFixed ? { height: whole } : { minHeight: whole })}
      sheet={sheet}
      style={styles.sheet}
    >
      <View style={[styles.content, styles.flex, containerStyles]}>{children}</View>
    </Sheet>
  );
};

const styles = StyleSheet.create({
  flex: { flexGrow: 1 },
  sheet: { borderTopLeftRadius: 36, borderTopRightRadius: 36 },
  content: { paddingHorizontal: 24 },
  indicator: { width: scale(22), height: 4, backgroundColor: VELTO_COLORS.greyish },
});
