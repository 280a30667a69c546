/*
 * A dark hint that floats over the lower part of its parent, with a message, a cross to close it
 * and a small pointer on its upper edge.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VERIFY_CHOICES } from '../../shared/LISTING_CONSTANTS';

interface DCCancelHintProps {
  isVisible: boolean;
  /**
   * Called by the cross. The hint keeps no state, so it stays until the caller sets isVisible to
   * false.
   */
  onClose: () => void;
}

/** Says what a missed visit costs, and points at what it speaks of. */
export const DCCancelHint = ({ isVisible, onClose }: DCCancelHintProps) =>
  isVisible ? (
    <View style={styles.hint}>
      <View style={styles.pointer} />
      <BaseText look={styles.text}>{VERIFY_CHOICES.DC_CANCLE_MSG}</BaseText>
      <PressArea accessibilityLabel="Close" hitSlop={12} onPress={onClose}>
        <X color={COLORS.white} size={16} />
      </PressArea>
    </View>
  ) : null;

/**
 * The pointer is a 12 by 12 square turned by 45 degrees. With top at -6 its centre lies on the
 * card's edge, so half of it sticks out as a triangle; it must keep the card's colour to look like
 * one piece.
 */
const styles = StyleSheet.create({
  hint: {
    position: 'absolute',
    right: 16,
    bottom: 70,
    left: 20,
    flexDirection: 'row',
    columnGap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: ROLES.dark.card,
  },
  pointer: {
    position: 'absolute',
    top: -6,
    right: 48,
    width: 12,
    height: 12,
    backgroundColor: ROLES.dark.card,
    transform: [{ rotate: '45deg' }],
  },
  text: { flex: 1, fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 16, color: COLORS.white },
});
