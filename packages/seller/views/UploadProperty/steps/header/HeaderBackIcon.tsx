/*
 * Draws the white back arrow of the form's header as a button 40 by 40 in size; hitSlop adds 8 on
 * each side, so it takes presses on 56 by 56.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

export const HeaderBackIcon = ({ onPress }: { onPress?: () => void }) => (
  <PressArea accessibilityLabel="Back" hitSlop={8} onPress={onPress} style={styles.icon} testID="uploadBack">
    <ArrowLeft color={COLORS.white} size={24} />
  </PressArea>
);

const styles = StyleSheet.create({
  icon: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
