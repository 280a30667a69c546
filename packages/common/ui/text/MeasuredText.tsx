import { BaseText, type BaseTextProps } from './BaseText';

/** The last line of a text, and how many lines it has. */
export interface LastLine {
  readonly width: number;
  readonly height: number;
  readonly noLines: number;
}

export interface MeasuredTextProps extends Omit<BaseTextProps, 'callback' | 'onLayout' | 'onTextLayout'> {
  onLastLine(line: LastLine): void;
}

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
