import { use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { CountryCodePickerProps } from './CountryCodePicker';
import { CountryCodePicker } from './CountryCodePicker';
import { PickerModal } from './PickerModal';
import { PICKER_LOOKS } from './pickerLook';

interface DialCodePageProps extends CountryCodePickerProps {
  isOpen: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The list of dial codes on a page of its own. */
export const DialCodePage = ({ isOpen, style, look = PICKER_LOOKS.light, ...picker }: DialCodePageProps) => {
  const top = Math.max(20, use(SafeAreaInsetsContext)?.top ?? 0);
  return (
    <PickerModal isOpen={isOpen} onClose={picker.goBack}>
      <View style={[styles.page, look.styles.page, { paddingTop: top }, style]}>
        <CountryCodePicker {...picker} look={look} />
      </View>
    </PickerModal>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
