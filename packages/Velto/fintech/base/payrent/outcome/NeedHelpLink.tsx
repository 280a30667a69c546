/*
 * Draws a small centred link, an icon beside underlined text. It keeps no state and hands the
 * press straight to `onPress`, so the caller decides what help means.
 */
import CircleHelp from 'lucide-react-native/icons/circle-help';
import { StyleSheet } from 'react-native';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';

/** Under the message about a payment that went wrong. */
export const NeedHelpLink = ({ onPress }: { onPress: () => void }) => {
  // The icon needs the colour itself, while the text gets the same role by name through `tone`.
  const { quiet } = useRoles();
  return (
    <PressArea hitSlop={12} onPress={onPress} style={styles.link} testID="paymentErrorNeedHelp">
      <CircleHelp color={quiet} size={14} />
      <RoleText kind="note" style={styles.text} tone="quiet">
        {payRentStrings.needHelp}
      </RoleText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: 6, marginTop: 12 },
  text: { textDecorationLine: 'underline' },
});
