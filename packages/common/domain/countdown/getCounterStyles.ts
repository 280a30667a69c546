import type { ViewStyle } from 'react-native';
import type { LastLine } from '../../ui/text/measuredTextProps';

interface CounterStyles {
  lineStyle: ViewStyle;
  viewWrapperStytle: ViewStyle;
  counterStyle: ViewStyle;
}

const COUNTER_WIDTH = 43;
/** What the counter needs beside a line. */
const ROOM = 35;
const GAP = 4;

/** Puts the counter at the end of a title's last line, or under it when there is no room. */
export const getCounterStyles = (
  titleLayout?: { readonly width?: number } | null,
  lastLine?: Partial<LastLine> | null,
): CounterStyles => {
  const { width: titleWidth = 0 } = titleLayout ?? {};
  const { width = 0, height = 0, noLines = 0 } = lastLine ?? {};
  if (!titleWidth || !width)
    return { lineStyle: { flexDirection: 'row' }, viewWrapperStytle: {}, counterStyle: { opacity: 0 } };

  const counterStyle: ViewStyle = { width: COUNTER_WIDTH, height: height + 2, opacity: 1 };
  if (height && titleWidth - width >= ROOM)
    return {
      lineStyle: {},
      viewWrapperStytle: { position: 'absolute', top: Math.max(noLines - 1, 0) * height, left: width + GAP },
      counterStyle,
    };
  return {
    lineStyle: { paddingBottom: height },
    viewWrapperStytle: { position: 'absolute', top: Math.max(noLines, 1) * height + 1, left: 0 },
    counterStyle,
  };
};
