import Search from 'lucide-react-native/icons/search';
import X from 'lucide-react-native/icons/x';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { InputBox } from '@tavreno/common/ui/fields/parts/InputBox';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { supportStrings } from '../supportStrings';

interface FaqSearchBoxProps {
  value: string;
  onChangeText: (text: string) => void;
}

export const FaqSearchBox = ({ value, onChangeText }: FaqSearchBoxProps) => {
  const { inset, text, quiet } = useRoles();
  return (
    <View style={[styles.box, { backgroundColor: inset }]}>
      <Search color={quiet} size={18} />
      <InputBox
        errorId={useId()}
        name={otherServicesStrings.yourQuery}
        onChangeText={onChangeText}
        placeholder={otherServicesStrings.yourQuery}
        placeholderTextColor={quiet}
        returnKeyType="search"
        style={[styles.input, { color: text }]}
        testID="supportSearch"
        value={value}
      />
      {value !== '' && (
        <PressArea
          accessibilityLabel={supportStrings.clearSearch}
          hitSlop={12}
          onPress={() => onChangeText('')}
          testID="supportSearchClear"
        >
          <X color={quiet} size={18} />
        </PressArea>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    height: 48,
    paddingHorizontal: 14,
    borderRadius: 12,
  },
  input: { ...TEXT_STYLES.body, flex: 1, minWidth: 0, height: 48, padding: 0 },
});
