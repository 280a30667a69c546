import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';

interface FieldErrorProps {
  error?: string;
  style?: StyleProp<TextStyle>;
}

/** Under a field. Its line is always there, so that nothing moves when there is something to say. */
export const FieldError = ({ error = '', style }: FieldErrorProps) => (
  <RoleText
    accessibilityRole={error ? 'alert' : undefined}
    kind="note"
    style={[styles.error, style]}
    tone="danger"
  >
    {error}
  </RoleText>
);

const styles = StyleSheet.create({ error: { minHeight: 16, marginTop: 5 } });
