/*
 * Draws a line for searching: a magnifier or the caller's `start`, the input, and a cross that
 * clears it. The caller keeps the text, so typing and the cross both go out through `onChangeText`
 * and show only once they come back as `value`. With `isFull` the input and the cross leave
 * together.
 */
import Search from 'lucide-react-native/icons/search';
import X from 'lucide-react-native/icons/x';
import { useId, type ReactNode, type Ref } from 'react';
import type { TextInput } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '../buttons/PressArea';
import { useRoles } from '../theme/DarkLook';
import { TEXT_STYLES } from '../theme/roles';
import { InputBox } from './parts/InputBox';

interface SearchBoxProps {
  /** What can be looked for. */
  name: string;
  /** Of the empty box, if it isn't the name. */
  placeholder?: string;
  /**
   * Anything but '' brings the cross, even a single blank.
   */
  value: string;
  onChangeText: (text: string) => void;
  /** The keyboard's search key. Without it, the search follows the typing. */
  onSubmit?: () => void;
  onFocus?: () => void;
  /**
   * Read out by a screen reader, since the cross has no text.
   */
  clearLabel?: string;
  /** Takes the magnifier's place. */
  start?: ReactNode;
  /** Nothing more can be typed: only `start` is left. */
  isFull?: boolean;
  autoFocus?: boolean;
  /**
   * Holds no input while `isFull` is set, because none is drawn then.
   */
  ref?: Ref<TextInput>;
  /**
   * The cross gets it with an ending: 'city' gives 'cityClear'.
   */
  testID?: string;
}

/** A line to search in. */
export const SearchBox = ({
  name,
  placeholder = name,
  value,
  onChangeText,
  onSubmit,
  onFocus,
  clearLabel = 'Clear the search',
  start,
  isFull = false,
  autoFocus,
  ref,
  testID,
}: SearchBoxProps) => {
  const { inset, text, quiet } = useRoles();
  // The input asks for the id of an error text, but no error is passed or drawn here.
  const errorId = useId();
  return (
    <View style={[styles.box, { backgroundColor: inset }]}>
      {start ?? <Search color={quiet} size={18} />}
      {!isFull && (
        <InputBox
          allowFontScaling={false}
          autoFocus={autoFocus}
          errorId={errorId}
          name={name}
          onChangeText={onChangeText}
          onFocus={onFocus}
          onSubmitEditing={onSubmit}
          placeholder={placeholder}
          placeholderTextColor={quiet}
          ref={ref}
          returnKeyType="search"
          style={[styles.input, { color: text }]}
          testID={testID}
          value={value}
        />
      )}
      {!isFull && value !== '' && (
        <PressArea
          accessibilityLabel={clearLabel}
          hitSlop={12}
          onPress={() => onChangeText('')}
          testID={testID && `${testID}Clear`}
        >
          <X color={quiet} size={18} />
        </PressArea>
      )}
    </View>
  );
};

/**
 * `minWidth: 0` lets the input shrink beside the icons, so a long text doesn't push the cross out.
 */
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
