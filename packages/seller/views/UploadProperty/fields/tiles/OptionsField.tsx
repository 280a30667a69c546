import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FieldError } from '../../../shared/FieldError';

export interface OptionsFieldProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  error?: string;
  errorStyle?: StyleProp<TextStyle>;
  /** The page moves when there is an error: above what hasn’t been looked at yet, that does no harm. */
  hidesEmptyError?: boolean;
  testID?: string;
}

/** One of several, with a title above them and what is wrong beneath. */
export const OptionsField = ({
  title = '',
  titleStyle,
  style,
  error = '',
  errorStyle,
  hidesEmptyError = false,
  testID,
  children,
}: OptionsFieldProps & { children: ReactNode }) => (
  <View style={style} testID={testID}>
    <RoleText aria-hidden kind="note" style={[styles.title, titleStyle]} tone="quiet">
      {title}
    </RoleText>
    <View accessibilityRole="radiogroup" aria-label={title}>
      {children}
    </View>
    {(error !== '' || !hidesEmptyError) && <FieldError error={error} style={errorStyle} />}
  </View>
);

const styles = StyleSheet.create({ title: { minHeight: 16, marginBottom: 10 } });
