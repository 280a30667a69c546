import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { VELTO_IMAGES } from '../../shared/VELTO_IMAGES';
import { TRANSACTION_IMAGES } from '../TRANSACTION_IMAGES';

interface TransactionsBackgroundProps {
  /** The payer holds the subscription. */
  pocSubscription: boolean;
  children: ReactNode;
}

/** The suite's night, which a subscriber sees in pink. */
export const TransactionsBackground = ({ pocSubscription, children }: TransactionsBackgroundProps) => (
  <View style={styles.fill}>
    <KitImage resizeMode="cover" source={VELTO_IMAGES.landingBackground} style={styles.picture} />
    <Gradient colors={['#22222266', VELTO_COLORS.black2]} style={StyleSheet.absoluteFill} />
    {pocSubscription && (
      <Gradient colors={[VELTO_COLORS.pink_51, '#22222200']} style={styles.topHalf}>
        <KitImage source={TRANSACTION_IMAGES.plusCorner} style={styles.corner} />
      </Gradient>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: VELTO_COLORS.black2 },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  topHalf: { position: 'absolute', top: 0, left: 0, right: 0, height: '50%', overflow: 'hidden' },
  corner: { position: 'absolute', top: 24, right: -24, width: 140, height: 140, opacity: 0.12 },
});
