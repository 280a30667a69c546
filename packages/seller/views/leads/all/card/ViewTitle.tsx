/*
 * Draws the heading row of a view that was opened from a lead’s card: one button, which calls
 * `onBack`, and the title beside it. `hasCross` changes the icon, its size, the button’s ground
 * and its side, but not what a press does.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface ViewTitleProps {
  title: string;
  /** Leads back to the lead’s card. */
  onBack: () => void;
  /** A cross at the right, in place of an arrow at the left. */
  hasCross?: boolean;
}

/**
 * The button comes first in the tree in both looks; `row-reverse` alone moves it to the right.
 */
export const ViewTitle = ({ title, onBack, hasCross = false }: ViewTitleProps) => (
  <View style={[styles.row, hasCross && styles.mirrored]}>
    <PressArea
      accessibilityLabel="Back to the lead"
      hitSlop={8}
      onPress={onBack}
      style={[styles.button, hasCross && styles.round]}
      testID="backToLead"
    >
      {hasCross ? (
        <X color={ROLES.light.quiet} size={18} />
      ) : (
        <ArrowLeft color={ROLES.light.quiet} size={22} />
      )}
    </PressArea>
    <RoleText kind="heading" style={styles.title}>
      {title}
    </RoleText>
  </View>
);

/**
 * `round` makes a circle, as 16 is half of the button’s 32.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  mirrored: { flexDirection: 'row-reverse' },
  button: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  round: { borderRadius: 16, backgroundColor: ROLES.light.inset },
  title: { flex: 1 },
});
