/*
 * Shows the calculators as a row that scrolls sideways, with one card for each entry of the list.
 * The same row is returned bare or laid on a white sheet with a corner picture, as fromVelto
 * decides.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { VELTO_IMAGES } from '../../shared/VELTO_IMAGES';
import { CalculatorCard } from './CalculatorCard';
import { CALCULATORS_LIST } from './CALCULATORS_LIST';

interface CalculatorsDiscoverySectionProps {
  /** The page brings its own white sheet; elsewhere the cards lie on one. */
  fromVelto?: boolean;
  /**
   * Comes after the row's own style, so its values win over the padding and gap there. It doesn't
   * touch the sheet.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export const CalculatorsDiscoverySection = ({
  fromVelto = false,
  contentContainerStyle,
}: CalculatorsDiscoverySectionProps) => {
  const cards = (
    <ScrollView
      contentContainerStyle={[styles.row, contentContainerStyle]}
      horizontal
      showsHorizontalScrollIndicator={false}
    >
      {CALCULATORS_LIST.map((calculator) => (
        <CalculatorCard key={calculator.id} cardData={calculator} />
      ))}
    </ScrollView>
  );
  if (fromVelto) return cards;
  return (
    <View style={styles.sheet}>
      <KitImage source={VELTO_IMAGES.calculatorsCorner} style={styles.corner} />
      {cards}
    </View>
  );
};

/**
 * With a window of 360 and cards 140 wide, two cards, their gaps and the left padding take 24 +
 * 140 + 10 + 140 + 10 = 324. The remaining 36 show the edge of the third, a sign that the row goes
 * on.
 */
const styles = StyleSheet.create({
  // Room for the cards' shadows.
  row: { alignItems: 'center', gap: 10, paddingHorizontal: 24, paddingVertical: 12 },
  sheet: {
    width: WINDOW_WIDTH,
    height: scale(224),
    borderRadius: 40,
    backgroundColor: VELTO_COLORS.white,
    overflow: 'hidden',
  },
  corner: { position: 'absolute', top: 0, left: 0, width: scale(120), height: scale(120) },
});
