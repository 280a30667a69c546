import type { BaseTextProps } from './BaseText';
import { BaseText } from './BaseText';

/** A text in a box that doesn't grow with it, so the phone's own text size is followed a little only. */
export const BoxedText = (props: BaseTextProps) => <BaseText maxFontSizeMultiplier={1.3} {...props} />;
