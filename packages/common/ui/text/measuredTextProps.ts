import type { BaseTextProps } from './BaseText';

/** The last line of a text, and how many lines it has. */
export interface LastLine {
  readonly width: number;
  readonly height: number;
  readonly noLines: number;
}

export interface MeasuredTextProps extends Omit<BaseTextProps, 'callback' | 'onLayout' | 'onTextLayout'> {
  onLastLine(line: LastLine): void;
}
