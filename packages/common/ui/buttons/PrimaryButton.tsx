import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { COLORS } from '../theme/COLORS';
import { useRoles } from '../theme/DarkLook';
import { TEXT_STYLES } from '../theme/roles';
import { ActionButton } from './ActionButton';

interface PrimaryButtonProps {
  title: string;
  onPress: () => void;
  /** Something is missing yet. */
  disabled?: boolean;
  /** What it began still runs: it turns, and takes no second press. */
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What a screen is there for: one of them, at most. */
export const PrimaryButton = ({ disabled = false, isBusy = false, style, ...rest }: PrimaryButtonProps) => {
  const { inset, quiet } = useRoles();
  return (
    <ActionButton
      {...rest}
      activeOpacity={disabled || isBusy ? 1 : undefined}
      activityIndicatorColor={COLORS.white}
      containerStyle={[styles.button, { backgroundColor: disabled ? inset : COLORS.purple }, style]}
      disabled={disabled || isBusy}
      isLoader={isBusy}
      titleColor={disabled ? quiet : COLORS.white}
      titleStyle={TEXT_STYLES.button}
    />
  );
};

const styles = StyleSheet.create({ button: { height: 48, borderRadius: 8 } });
