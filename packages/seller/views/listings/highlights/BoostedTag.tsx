/*
 * Draws a small gold label with a round rocket icon over its left end. It takes no props and keeps
 * no state, so whether a listing deserves it is up to the caller.
 */
import Rocket from 'lucide-react-native/icons/rocket';
import { StyleSheet, View } from 'react-native';
import { LinearGradientView } from '@tavreno/common/ui/surfaces/LinearGradientView';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const BROWN = '#6b3d00';

/** On a listing that a mark lifts in the results. */
export const BoostedTag = () => (
  <View style={styles.tag}>
    <LinearGradientView
      colors={['#fff1c9', '#ffd166']}
      end={{ x: 1, y: 0.95 }}
      start={{ x: 0.15, y: 0 }}
      style={styles.pill}
    >
      <BaseText look={styles.text}>{SELLER_CONSTANTS.BOOSTED}</BaseText>
    </LinearGradientView>
    <View style={styles.icon}>
      <Rocket color={COLORS.white} size={12} />
    </View>
  </View>
);

/**
 * The numbers depend on each other. The icon is 22 wide and the label starts at 11, so the icon
 * covers its first 11 points; the padding of 15 leaves 4 between icon and text.
 */
const styles = StyleSheet.create({
  tag: { height: 22, justifyContent: 'center', paddingLeft: 11 },
  pill: { paddingVertical: 2, paddingRight: 8, paddingLeft: 15, borderRadius: 10 },
  icon: {
    position: 'absolute',
    left: 0,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: '#c77700',
  },
  text: { fontFamily: FONTS.appFontMedium, fontSize: 12, lineHeight: 16, color: BROWN },
});
