import { BaseText } from './BaseText';
import type { MeasuredTextProps } from './measuredTextProps';

/** A text that tells where its last line ends, for what is to stand behind it. */
export const MeasuredText = ({ onLastLine, ...rest }: MeasuredTextProps) => (
  <BaseText
    {...rest}
    onTextLayout={({ nativeEvent: { lines } }) => {
      const { width = 0, height = 0 } = lines.at(-1) ?? {};
      onLastLine({ width, height, noLines: lines.length });
    }}
  />
);
