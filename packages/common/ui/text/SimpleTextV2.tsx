import { scale } from '../theme/wholeScaling';
import { createSimpleText } from './SimpleText';

/** The suite's `SimpleText`: every size follows the window's width. */
export const SimpleTextV2 = createSimpleText('SimpleTextV2', {
  textSmallest: [scale(9), scale(11)],
  textSmaller: [scale(10), scale(12)],
  textSmall: [scale(12), scale(16)],
  textRegular: [scale(14), scale(17)],
  textLarge: [scale(16), scale(20)],
  mediumLarge: [scale(18), scale(21)],
  textLarger: [scale(22), scale(27)],
});
