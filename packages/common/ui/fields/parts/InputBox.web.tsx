import { useImperativeHandle, useRef } from 'react';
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
  style,
  ref,
  ...rest
}: InputBoxProps) => {
  const box = useRef<TextInput>(null);
  useImperativeHandle(ref, () => box.current as TextInput);

  const state = {
    'aria-invalid': error !== undefined,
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
      autoComplete={inBrowser[autoComplete] ?? autoComplete}
      onBlur={(event) => {
        onBlur?.(event);
        // A browser knows no end of editing of its own.
        onEndEditing?.(event as unknown as EndEditingEvent);
      }}
      onChangeText={(text) => {
        const input = elementOf(box.current);
        // Absent where a browser knows no cursor, as in a mail address.
        const behindCursor = input?.selectionEnd == null ? null : text.length - input.selectionEnd;
        onChangeText?.(text);
        // By then the shaped text is there, with the cursor at its end. What stood behind the cursor stays there.
        queueMicrotask(() => {
          if (!input || behindCursor === null || input !== document.activeElement) return;
          const at = Math.max(0, input.value.length - behindCursor);
          if (input.selectionStart !== at) input.setSelectionRange(at, at);
        });
      }}
      style={[
        style,
        // One of several lines grows with its text, as on a phone.
        rest.multiline && ({ fieldSizing: 'content' } as object),
        { outlineStyle: 'none', caretColor: cursorColor } as object,
      ]}
    />
  );
};
