/*
 * Lays out two buttons of equal width in a row, the lighter one first. Each button's props are
 * passed on whole from the caller, which keeps all state, such as what is disabled or busy.
 */
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface PanelButton {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  testID: string;
}

/**
 * Only the main button can show that it is busy. For the other, the styling props stand after the
 * spread and so win over it.
 */
interface PanelButtonsProps {
  /** On the left, and light. */
  other: PanelButton;
  main: PanelButton & { isBusy?: boolean };
}

/** Two ways on, side by side. */
export const PanelButtons = ({ other, main }: PanelButtonsProps) => (
  <View style={styles.row}>
    <View style={styles.half}>
      <ActionButton
        {...other}
        containerStyle={styles.other}
        disabledWithOpacity={other.disabled}
        titleColor={ROLES.light.accent}
      />
    </View>
    <View style={styles.half}>
      <PrimaryButton {...main} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 12 },
  half: { flex: 1 },
  other: { height: 48, borderRadius: 8, backgroundColor: ROLES.light.inset },
});
