import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';

interface ResetButtonProps {
  onPress: () => void;
  testID: string;
}

/** Takes back what was chosen on a page. It stands at the right of a purple header. */
export const ResetButton = ({ onPress, testID }: ResetButtonProps) => (
  <PressArea hitSlop={8} onPress={onPress} style={styles.button} testID={testID}>
    <RoleText style={styles.text}>{SELLER_CONSTANTS.RESET_FILTERS}</RoleText>
  </PressArea>
);

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'flex-end', paddingVertical: 8, paddingRight: 16 },
  text: { color: ROLES.light.card },
});
