/*
 * Shows a message as a toast with red text and a red border, and asks for the custom toast on iOS
 * only.
 */
import { StyleSheet } from 'react-native';
import { isIos } from '@tavreno/common/platform/platform';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { showNewAdvancedToast } from '@tavreno/common/ui/toasts/toastActions';

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: COLORS.red },
  text: { color: COLORS.red },
});

/** Says why a form can't be worked out. */
export const showFormMessage = (message: string) =>
  showNewAdvancedToast({
    message,
    showCustomToast: isIos(),
    containerStyle: styles.box,
    textStyle: styles.text,
  });
