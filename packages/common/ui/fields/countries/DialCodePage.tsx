/*
 * Puts the country picker into a sliding modal window. One look colours both the page and the
 * picker, so the strip above the list matches it. The same goBack answers the window's own request
 * to close and the picker's choice or cross.
 */
import { use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ModalWindow } from '../../sheets/ModalWindow';
import type { CountryCodePickerProps } from './CountryCodePicker';
import { CountryCodePicker } from './CountryCodePicker';
import { PICKER_LOOKS } from './pickerLook';

interface DialCodePageProps extends CountryCodePickerProps {
  isOpen: boolean;
  /**
   * Laid on last, so it can replace even the top padding.
   */
  style?: StyleProp<ViewStyle>;
}

/** The list of dial codes on a page of its own. */
export const DialCodePage = ({ isOpen, style, look = PICKER_LOOKS.light, ...picker }: DialCodePageProps) => {
  // Reading the context itself allows for a missing provider: null gives 0 and so a padding of 20.
  // An inset of 47 gives 47.
  const top = Math.max(20, use(SafeAreaInsetsContext)?.top ?? 0);
  return (
    <ModalWindow
      accessibilityLabel="Country codes"
      animationType="slide"
      onClose={picker.goBack}
      visible={isOpen}
    >
      <View style={[styles.page, look.styles.page, { paddingTop: top }, style]}>
        <CountryCodePicker {...picker} look={look} />
      </View>
    </ModalWindow>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
