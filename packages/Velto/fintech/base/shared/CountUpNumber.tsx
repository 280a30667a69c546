import { useEffect, useRef, useState } from 'react';
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';

interface CountUpNumberProps {
  /** Where the first count begins. The next ones go on from what is shown. */
  start?: number;
  end: number;
  /** In milliseconds. */
  time: number;
  prefix?: string;
  /** With Indian digit grouping. */
  formatNumber?: boolean;
  fontFamily?: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

const FRAME = 33;
const slowing = (part: number): number => 1 - (1 - part) ** 3;

/** A number that runs to its new value. To a screen reader it has arrived. */
export const CountUpNumber = ({
  start = 0,
  end,
  time,
  prefix = '',
  formatNumber = true,
  fontFamily,
  style,
  testID,
}: CountUpNumberProps) => {
  const [shown, setShown] = useState(start);
  const reached = useRef(start);

  useEffect(() => {
    const from = reached.current;
    if (from === end) return undefined;
    const since = performance.now();
    const count = (): void => {
      const part = Math.min(1, (performance.now() - since) / time);
      reached.current = part === 1 ? end : Math.round(from + (end - from) * slowing(part));
      setShown(reached.current);
      if (part === 1) clearInterval(counting);
    };
    const counting = setInterval(count, FRAME);
    return () => clearInterval(counting);
  }, [end, time]);

  const write = (value: number): string => `${prefix}${formatNumber ? numberWithCommas(value) : value}`;
  return (
    <Text
      accessibilityLabel={write(end)}
      style={[fontFamily ? { fontFamily } : undefined, style]}
      testID={testID}
    >
      {write(shown)}
    </Text>
  );
};
