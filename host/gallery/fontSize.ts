import { StyleSheet, Text, TextInput } from 'react-native';
import type { TextProps, TextStyle } from 'react-native';

/** What a phone's own setting multiplies every text with. */
export const FONT_SIZES = [1, 1.3, 2] as const;

interface Drawn {
  render: (props: TextProps, ref: unknown) => unknown;
}

let fontSize = 1;

const enlarge = ({ allowFontScaling = true, maxFontSizeMultiplier, style }: TextProps): TextStyle => {
  const by = allowFontScaling ? Math.min(fontSize, maxFontSizeMultiplier || Infinity) : 1;
  const { fontSize: size, lineHeight } = StyleSheet.flatten(style) ?? {};
  return { ...(size && { fontSize: size * by }), ...(lineHeight && { lineHeight: lineHeight * by }) };
};

// A browser doesn't know the setting, so its texts are taught to follow it the way a phone's do.
for (const component of [Text, TextInput] as unknown as Drawn[]) {
  const { render } = component;
  component.render = (props, ref) =>
    render(fontSize === 1 ? props : { ...props, style: [props.style, enlarge(props)] }, ref);
}

/** Holds for what is drawn from then on. */
export const setFontSize = (next: number): void => {
  fontSize = next;
};
