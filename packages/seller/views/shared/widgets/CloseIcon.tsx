import X from 'lucide-react-native/icons/x';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface CloseIconProps {
  onClose: () => void;
  /** Of the cross itself. */
  iconStyle?: StyleProp<ViewStyle>;
}

/** Heads a page that is left by a cross, not by an arrow. */
export const CloseIcon = ({ onClose, iconStyle }: CloseIconProps) => (
  <View style={styles.bar}>
    <PressArea
      accessibilityLabel="Close"
      hitSlop={10}
      onPress={onClose}
      style={[styles.icon, iconStyle]}
      testID="closePage"
    >
      <X color={ROLES.light.quiet} size={24} />
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  bar: { minHeight: 52, justifyContent: 'center', alignItems: 'flex-start', paddingHorizontal: 16 },
  icon: { width: 24, height: 24 },
});
