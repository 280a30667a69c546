import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';

interface PressableFloatingFieldProps {
  /** The field’s name: it stands in the value’s place, and over it once there is one. */
  placeholder: string;
  value?: string;
  error?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Looks like a line to type in. Its value is chosen elsewhere. */
export const PressableFloatingField = ({
  placeholder,
  value = '',
  error = '',
  onPress,
  style,
  testID,
}: PressableFloatingFieldProps) => {
  const { danger, line } = useRoles();
  return (
    <View style={style}>
      <RoleText aria-hidden kind="note" style={!value && styles.hidden} tone="quiet">
        {placeholder}
      </RoleText>
      <PressArea
        accessibilityLabel={value ? `${placeholder}: ${value}` : placeholder}
        onPress={onPress}
        style={[styles.field, { borderBottomColor: error ? danger : line }]}
        testID={testID}
      >
        <RoleText numberOfLines={1} style={styles.value} tone={value ? 'text' : 'quiet'}>
          {value || placeholder}
        </RoleText>
      </PressArea>
      <RoleText
        accessibilityRole={error ? 'alert' : undefined}
        kind="note"
        style={styles.error}
        tone="danger"
      >
        {error}
      </RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  field: { height: 40, justifyContent: 'center', borderBottomWidth: 1 },
  value: { fontSize: 15 },
  error: { minHeight: 16, marginTop: 5 },
});
