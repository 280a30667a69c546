/*
 * Lays the page's content over a dark gradient, with a second gradient and a faint corner picture
 * on the upper half for a subscriber.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { TRANSACTION_IMAGES } from '../TRANSACTION_IMAGES';

interface TransactionsBackgroundProps {
  /** The payer holds the subscription. */
  pocSubscription: boolean;
  /**
   * Comes last inside the view, and is therefore drawn over both gradients.
   */
  children: ReactNode;
}

/** Dark towards the bottom, and pink at the top for a subscriber. */
export const TransactionsBackground = ({ pocSubscription, children }: TransactionsBackgroundProps) => (
  <View style={styles.fill}>
    <Gradient colors={[VELTO_COLORS.darkPurple_3d, VELTO_COLORS.black2]} style={StyleSheet.absoluteFill} />
    {pocSubscription && (
      <Gradient colors={[VELTO_COLORS.pink_51, '#22222200']} style={styles.topHalf}>
        <KitImage source={TRANSACTION_IMAGES.plusCorner} style={styles.corner} />
      </Gradient>
    )}
    {children}
  </View>
);

/**
 * The pink ends in a colour with no opacity, so it melts into the dark one without an edge. The
 * corner picture is pushed 24 points out to the right, and topHalf cuts off what sticks out.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: VELTO_COLORS.black2 },
  topHalf: { position: 'absolute', top: 0, left: 0, right: 0, height: '50%', overflow: 'hidden' },
  corner: { position: 'absolute', top: 24, right: -24, width: 140, height: 140, opacity: 0.12 },
});
