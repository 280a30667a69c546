/*
 * Draws the back of a playing card: one picture stretched over a box of fixed size, whose rounded
 * border clips the corners. It takes no props and keeps no state, so copies look alike.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { CARD_HEIGHT, CARD_WIDTH } from '../cardPlaces';
import { GAME_IMAGES } from '../GAME_IMAGES';

/** A card from behind. */
export const UnrevealedCard = () => (
  <View style={styles.card}>
    <KitImage resizeMode="stretch" source={GAME_IMAGES.cardBack} style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    borderWidth: 1,
    borderColor: VELTO_COLORS.dark_slate_blue,
    borderRadius: 16,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
});
