import type { StyleProp, TextProps, TextStyle, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { BaseText } from '../text/BaseText';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';

/** The `source` of what the first screens of a new user draw: there a text keeps to one line. */
export const NEW_ONBOARDING = 'fromNewOnBoarding';

export interface TextWrapperProps extends TextProps {
  /** While false, grey bars stand in for the text. */
  isFetched?: boolean;
  /** More than one draws a bar for each line; a single bar is as large as `placeholderStyle` says. */
  placeholderLines?: number;
  placeholderColor?: string;
  placeholderStyle?: StyleProp<ViewStyle>;
  source?: string;
}

const lineOf = (style: StyleProp<TextStyle>): { fontSize?: number; lineHeight?: number } =>
  style && !Array.isArray(style) ? (style as TextStyle) : {};

/** A text that may still be loading. */
export const TextWrapper = ({
  isFetched = true,
  placeholderLines = 1,
  placeholderColor,
  placeholderStyle,
  source,
  numberOfLines = source === NEW_ONBOARDING ? 1 : undefined,
  style,
  children,
  ...rest
}: TextWrapperProps) => {
  const color = placeholderColor || VELTO_COLORS.paleGrey18;

  if (isFetched) {
    return (
      <BaseText {...rest} numberOfLines={numberOfLines} look={null} style={style}>
        {children}
      </BaseText>
    );
  }
  if (placeholderLines <= 1) {
    const bar = { backgroundColor: color, color, borderRadius: 4 };
    return (
      <BaseText {...rest} numberOfLines={numberOfLines} look={null} style={[style, bar, placeholderStyle]} />
    );
  }
  const { fontSize = 12, lineHeight = 14 } = lineOf(style);
  const bar = {
    backgroundColor: color,
    borderRadius: 4,
    height: fontSize,
    marginTop: lineHeight - fontSize,
  };
  return (
    <View>
      {Array.from({ length: placeholderLines }, (_, line) => (
        <View key={line} style={[style, bar, placeholderStyle]} />
      ))}
    </View>
  );
};
