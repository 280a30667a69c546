/*
 * Draws a text field whose name doubles as its placeholder: it rests where the text goes and moves
 * up once the field has focus or text. Focus is the one thing kept here. The text comes from the
 * page through `value` and leaves through `onChangeText`, which reaches the input with the other
 * passed-on properties. Focus, `value` and `error` together choose the styles, and a ref gives the
 * page a small handle instead of the input itself.
 */
import { useId, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { View, type TextInput, type TextInputProps, type TextStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { InputBox } from './parts/InputBox';
import { useEase } from './parts/useEase';
import { KitImage, type KitImageSource } from '../images/KitImage';
import { BaseText } from '../text/BaseText';
import {
  createTextInputStyle,
  TEXT_INPUT_THEME,
  type TextInputLook,
  type TextInputTheme,
} from './parts/createTextInputStyle';

/**
 * What a page gets through `ref`: three calls passed on to the native input, without the rest of
 * its methods.
 */
export interface FloatingTextInputHandle {
  focus: () => void;
  blur: () => void;
  isFocused: () => boolean;
}

export interface FloatingTextInputProps
  extends
    Pick<
      TextInputProps,
      | 'autoCapitalize'
      | 'autoComplete'
      | 'autoCorrect'
      | 'autoFocus'
      | 'editable'
      | 'keyboardType'
      | 'maxLength'
      | 'onBlur'
      | 'onChangeText'
      | 'onFocus'
      | 'onSubmitEditing'
      | 'placeholder'
      | 'returnKeyType'
      | 'secureTextEntry'
      | 'submitBehavior'
      | 'testID'
    >,
    Pick<TextInputLook, 'mainViewStyle' | 'inputStyle' | 'placeholderStyle'> {
  /** The field's name: it stands in the text's place, and over it once there is one. */
  floatingPlaceholder: string;
  value: string;
  /**
   * An empty string counts as no error, the same as leaving it out.
   */
  error?: string;
  leftIcon?: KitImageSource;
  /** Beside the text, in the field. */
  left?: ReactNode;
  right?: ReactNode;
  theme?: TextInputTheme;
  /**
   * Replaces both places together, so a caller gives `resting` and `raised` even to move only one
   * of them.
   */
  labelPlaces?: LabelPlaces;
  ref?: Ref<FloatingTextInputHandle>;
}

/** Where the field's name stands: in the text's place, and over it. */
interface LabelPlaces {
  /**
   * Laid over the placeholder's style, so a place without a `fontSize` leaves the size of that
   * style as it is.
   */
  resting: Pick<TextStyle, 'top' | 'fontSize'>;
  raised: Pick<TextStyle, 'top' | 'fontSize'>;
}

/** On its frame, once it is raised. */
const ON_FRAME: LabelPlaces = { resting: { top: 15 }, raised: { top: -9, fontSize: 12 } };

/** A field whose name moves onto its frame. What the page doesn't keep isn't shown. */
export const FloatingTextInput = ({
  floatingPlaceholder,
  placeholder,
  value,
  error = '',
  leftIcon,
  left,
  right,
  theme = TEXT_INPUT_THEME,
  labelPlaces = ON_FRAME,
  mainViewStyle,
  inputStyle,
  placeholderStyle,
  onFocus,
  onBlur,
  ref,
  ...rest
}: FloatingTextInputProps) => {
  // Set by the input's own events, so it also follows a focus that came from `autoFocus` or from
  // the handle.
  const [isFocus, setFocus] = useState(false);
  const input = useRef<TextInput>(null);
  const errorId = useId();
  const ease = useEase();
  // With the value 'a' and no focus the name stays up, or it would lie over the text. With '' and
  // no focus it goes back down.
  const isRaised = isFocus || value !== '';
  const styles = createTextInputStyle({
    styleConfig: { mainViewStyle, inputStyle, placeholderStyle },
    themeStyle: theme,
    isFocus,
    isValueEmpty: value === '',
    isError: error !== '',
  });

  // The handle reads `input.current` at each call, so it needs no dependencies and stays the same
  // object while the field is mounted.
  useImperativeHandle(
    ref,
    () => ({
      focus: () => input.current?.focus(),
      blur: () => input.current?.blur(),
      // While there is no mounted input to ask, the answer is false.
      isFocused: () => input.current?.isFocused() ?? false,
    }),
    [],
  );

  return (
    <View>
      <View style={styles.main}>
        {leftIcon !== undefined && (
          <View style={styles.leftIconView}>
            <KitImage resizeMode="contain" source={leftIcon} style={styles.leftIcon} />
          </View>
        )}
        {left}
        <View style={styles.wrapper}>
          <InputBox
            {...rest}
            ref={input}
            error={error || undefined}
            errorId={errorId}
            maxFontSizeMultiplier={1.2}
            name={floatingPlaceholder}
            onBlur={(event) => {
              // `onBlur` was taken out of `rest`, so the page hears of the blur only through the
              // call that follows.
              setFocus(false);
              onBlur?.(event);
            }}
            onFocus={(event) => {
              // From here on the `placeholder` may show. In an empty field at rest the name stands
              // in that very place, and the two would overlap.
              setFocus(true);
              onFocus?.(event);
            }}
            placeholder={isFocus ? placeholder : undefined}
            style={styles.input}
            value={value}
          />
          <Animated.Text
            aria-hidden
            maxFontSizeMultiplier={1.2}
            numberOfLines={1}
            style={[
              ...styles.placeholder,
              {
                pointerEvents: 'none',
                ...(isRaised ? labelPlaces.raised : labelPlaces.resting),
                ...ease('top', 'fontSize'),
              },
            ]}
          >
            {floatingPlaceholder}
          </Animated.Text>
        </View>
        {right}
      </View>
      <BaseText aria-live="polite" id={errorId} look={styles.error} role={error ? 'alert' : undefined}>
        {error}
      </BaseText>
    </View>
  );
};
