/*
 * Builds a pressable title with a pointer that turns half round when expanded.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { COMMON_ICONS } from '../../../ui/images/COMMON_ICONS';
import { KitImage } from '../../../ui/images/KitImage';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';

/**
 * A plain function that keeps no state: the caller owns expanded, flips it in onPress and passes a
 * title to suit. The same flag goes to accessibilityState, so that screen readers learn what the
 * turned pointer shows.
 */
export const renderShowMoreButton = (
  title: string,
  onPress: () => void,
  expanded: boolean,
  marginTop = 20,
) => (
  <PressArea accessibilityState={{ expanded }} onPress={onPress} style={[styles.row, { marginTop }]}>
    <BaseText look={styles.title}>{title}</BaseText>
    <KitImage
      source={COMMON_ICONS.pointerIcon}
      style={[styles.pointer, expanded && { transform: [{ rotate: '180deg' }] }]}
    />
  </PressArea>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, minHeight: 42 },
  title: { fontFamily: FONTS.appFont, fontSize: 16, lineHeight: 20, color: COLORS.purple },
  pointer: { width: 12, height: 12, marginTop: 3, resizeMode: 'contain' },
});
