import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { TextInputProps } from 'react-native';
import { TextInput } from 'react-native';
import type { InputBoxProps } from './inputBoxProps';

type EndEditingEvent = Parameters<NonNullable<TextInputProps['onEndEditing']>>[0];

/** The dial code stands beside the number, so a browser must not fill it in. */
const inBrowser: Partial<Record<string, TextInputProps['autoComplete']>> = { tel: 'tel-national' };

const elementOf = (input: TextInput | null) => input as unknown as HTMLInputElement | null;

/** The browser's text input: with the names that it knows for errors, and a cursor that stays where the person types. */
export const InputBox = ({
  name,
  error,
  errorId,
  isMandatory,
  autoComplete = 'off',
  cursorColor,
  onBlur,
  onEndEditing,
  onChangeText,
  value,
  style,
  ref,
  ...rest
}: InputBoxProps) => {
  const box = useRef<TextInput>(null);
  const behindCursor = useRef<number>(null);
  useImperativeHandle(ref, () => box.current as TextInput);

  // A shaped text would send the cursor to its end. What stands behind the cursor stays there.
  useLayoutEffect(() => {
    const input = elementOf(box.current);
    if (!input || behindCursor.current === null) return;
    const at = Math.max(0, (value?.length ?? 0) - behindCursor.current);
    behindCursor.current = null;
    if (input.selectionStart !== at) input.setSelectionRange(at, at);
  }, [value]);

  const state = {
    'aria-invalid': Boolean(error),
    'aria-describedby': error ? errorId : undefined,
    'aria-required': isMandatory,
  };
  return (
    <TextInput
      {...state}
      aria-label={name}
      autoCorrect={false}
      {...rest}
      ref={box}
      value={value}
      autoComplete={inBrowser[autoComplete] ?? autoComplete}
      onBlur={(event) => {
        onBlur?.(event);
        // A browser knows no end of editing of its own.
        onEndEditing?.(event as unknown as EndEditingEvent);
      }}
      onChangeText={(text) => {
        const end = elementOf(box.current)?.selectionEnd;
        behindCursor.current = end == null ? null : text.length - end;
        onChangeText?.(text);
      }}
      style={[style, { outlineStyle: 'none', caretColor: cursorColor } as object]}
    />
  );
};
