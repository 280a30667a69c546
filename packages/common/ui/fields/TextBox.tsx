/*
 * Draws a text box of several lines with its error below, while the caller keeps the text and
 * hears of changes through `onChangeText`.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '../text/RoleText';
import { useRoles } from '../theme/DarkLook';
import { TEXT_STYLES } from '../theme/roles';
import { InputBox } from './parts/InputBox';

interface TextBoxProps {
  /**
   * Also the placeholder, so it is out of sight once there is text.
   */
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  /** What is wrong with it. */
  error?: string;
  /**
   * Fixed: a longer text scrolls inside and doesn't make the box grow.
   */
  height: number;
  /** It comes when somebody wants to write in it. */
  autoFocus?: boolean;
  testID: string;
}

/** Room for a longer text. */
export const TextBox = ({ label, value, onChangeText, error, height, autoFocus, testID }: TextBoxProps) => {
  const { inset, text, quiet, danger } = useRoles();
  const errorId = useId();
  return (
    <View style={styles.field}>
      <InputBox
        autoFocus={autoFocus}
        error={error}
        errorId={errorId}
        multiline
        name={label}
        onChangeText={onChangeText}
        placeholder={label}
        placeholderTextColor={quiet}
        style={[
          styles.box,
          { height, color: text, backgroundColor: inset, borderColor: error ? danger : inset },
        ]}
        testID={testID}
        value={value}
      />
      {error && (
        <RoleText accessibilityLiveRegion="polite" id={errorId} kind="note" tone="danger">
          {error}
        </RoleText>
      )}
    </View>
  );
};

/**
 * The border is there without an error too, in the background's colour, so an error changes its
 * colour and doesn't shift the text. Android would centre the text vertically without 'top'.
 */
const styles = StyleSheet.create({
  field: { rowGap: 4 },
  box: { ...TEXT_STYLES.body, padding: 14, borderWidth: 1, borderRadius: 10, textAlignVertical: 'top' },
});
