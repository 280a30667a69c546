/*
 * Draws the buttons that float at the top of a page: back on the left, and on the right a reload
 * button and a menu, each present only when the caller supplies it. `ListingDetailScrollView`
 * keeps the bar in place and darkens the ground behind it as the photos move away.
 */
import type { ReactNode } from 'react';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { StyleSheet, View } from 'react-native';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { HEADER_HEIGHT } from './ListingDetailScrollView';

interface ListingDetailHeaderBarProps {
  /** What is shown couldn’t be renewed: this tries again. */
  onPressReSync?: () => void;
  /** The menu. */
  children?: ReactNode;
}

/** Lies over the photos of a page. */
export const ListingDetailHeaderBar = ({ onPressReSync, children }: ListingDetailHeaderBarProps) => {
  // `leaveScreen` gets the navigation of the screen on which the bar stands.
  const navigation = useSellerNavigation();
  return (
    <View style={styles.bar}>
      <PressArea
        accessibilityLabel="Back"
        onPress={() => leaveScreen(navigation)}
        style={[styles.ground, styles.button]}
        testID="pageBack"
      >
        <ArrowLeft color={COLORS.white} size={22} />
      </PressArea>
      <View style={styles.right}>
        {onPressReSync && (
          <PressArea
            accessibilityLabel="Load again"
            onPress={onPressReSync}
            style={[styles.ground, styles.button]}
            testID="pageReSync"
          >
            <RefreshCw color={COLORS.white} size={20} />
          </PressArea>
        )}
        {children && <View style={styles.ground}>{children}</View>}
      </View>
    </View>
  );
};

/**
 * The bar covers the full width above the photos. With `box-none` it takes no touches itself, only
 * its buttons do, so a drag that starts between them reaches what lies beneath. The height is
 * shared with `ListingDetailScrollView`, which stops the tabs at exactly that distance from the
 * top.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: HEADER_HEIGHT,
    paddingHorizontal: 8,
    pointerEvents: 'box-none',
  },
  right: { flexDirection: 'row', columnGap: 8, pointerEvents: 'box-none' },
  // White on any photo.
  ground: { borderRadius: 22, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
