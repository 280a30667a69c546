/*
 * Paints a fixed backdrop: a purple fill, a picture stretched over it and the logo at a set place.
 * It is absolutely placed, so it takes no room and lies behind the siblings that follow it.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { VELTO_IMAGES } from '../shared/VELTO_IMAGES';

/** The suite's colours and name, behind everything. */
export const VeltoLandingBackground = () => (
  <View style={styles.background}>
    <KitImage resizeMode="stretch" source={VELTO_IMAGES.landingBackground} style={styles.picture} />
    <KitImage resizeMode="contain" source={VELTO_IMAGES.veltoLogo} style={styles.logo} />
  </View>
);

const styles = StyleSheet.create({
  background: { ...StyleSheet.absoluteFill, backgroundColor: VELTO_COLORS.purple_62 },
  picture: { width: '100%', height: '100%' },
  logo: { position: 'absolute', top: 52, left: 16, width: 100, height: 65 },
});
