/*
 * Turns its children into the pages of a carousel and passes the page in sight on to an indicator
 * through that indicator’s ref. Progress arrives as a fraction and is rounded, so 1.4 still
 * selects page 1 and 1.6 selects page 2.
 */
import { Children, cloneElement, useState, type ReactElement, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Carousel } from '@tavreno/common/ui/lists/Carousel';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import type { PagerDotIndicatorProps, PagerIndicatorHandle } from './PagerDotIndicator';

interface IndicatorViewPagerProps {
  /** A page each. */
  children: ReactNode;
  /** Told of each page that comes into sight. */
  indicator?: ReactElement<PagerDotIndicatorProps>;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side, with a sign of which one is in sight. */
export const IndicatorViewPager = ({
  children,
  indicator,
  width = WINDOW_WIDTH,
  height,
  style,
}: IndicatorViewPagerProps) => {
  // Kept in state and not in a ref object, so that the pager renders again with the handle once
  // the indicator is mounted.
  const [dots, setDots] = useState<PagerIndicatorHandle | null>(null);
  // Empty children such as null or false are dropped here, so a page count given to the indicator
  // must leave them out.
  const pages = Children.toArray(children).map((page, index) => ({ key: String(index), page }));
  return (
    <View style={style}>
      <Carousel
        data={pages}
        height={height}
        onProgressChange={(_none, page) => dots?.onPageSelected({ position: Math.round(page) })}
        renderItem={({ item }) => <>{item.page}</>}
        width={width}
      />
      {indicator && cloneElement(indicator, { ref: setDots })}
    </View>
  );
};
