import type { BaseTextProps } from '../../text/BaseText';
import { BoxedText } from '../../text/BoxedText';

/** How much of the phone's own text size fits into a field, whose height is fixed. */
export const LARGEST_TEXT = 1.2;

/** A text around the one that is typed. */
export const FieldText = (props: BaseTextProps) => (
  <BoxedText maxFontSizeMultiplier={LARGEST_TEXT} {...props} />
);
