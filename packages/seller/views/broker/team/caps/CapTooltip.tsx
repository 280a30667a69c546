/*
 * Draws a small bubble with a message, a close button and a pointer below it. It keeps no state:
 * onClose has to make the parent stop rendering it.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface CapTooltipProps {
  message: string;
  onClose: () => void;
}

/** Says over a cell what is wrong with it. */
export const CapTooltip = ({ message, onClose }: CapTooltipProps) => (
  <View accessibilityLiveRegion="polite" accessibilityRole="alert" style={styles.bubble} testID="capTooltip">
    <RoleText kind="note" style={styles.text}>
      {message}
    </RoleText>
    <PressArea accessibilityLabel="Close" hitSlop={12} onPress={onClose} testID="closeCapTooltip">
      <X color={ROLES.light.card} size={14} />
    </PressArea>
    <View style={styles.pointer} />
  </View>
);

/**
 * The offsets count from the row the bubble is rendered in. The pointer's centre lies 4 + 82 + 4 =
 * 90 points from the row's right edge, which is the middle of the last column but one, as both sum
 * columns are 60 wide. Changing SUM_WIDTH or the bubble's offsets means working out the pointer
 * again.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    right: 4,
    bottom: 34,
    zIndex: 1,
    width: 150,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 6,
    padding: 8,
    borderRadius: 6,
    backgroundColor: ROLES.light.text,
  },
  text: { flex: 1, color: ROLES.light.card },
  pointer: {
    position: 'absolute',
    right: 82,
    bottom: -4,
    width: 8,
    height: 8,
    transform: [{ rotate: '45deg' }],
    backgroundColor: ROLES.light.text,
  },
});
