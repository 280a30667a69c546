/*
 * Draws one day of a chart line as a circle: filled and of radius 5 while that day is pressed and
 * the tooltip is visible, otherwise white with a coloured rim and of radius 3.
 */
import { Circle } from 'react-native-svg';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface AMChartPointProps {
  x: number;
  y: number;
  /** `stroke` is the colour of its series. */
  style: { stroke: string };
  /** Its day was pressed. */
  active?: boolean;
  isTooltipVisible: boolean;
}

export const AMChartPoint = ({ x, y, style, active = false, isTooltipVisible }: AMChartPointProps) => {
  const isFilled = active && isTooltipVisible;
  return (
    <Circle
      cx={x}
      cy={y}
      fill={isFilled ? style.stroke : COLORS.white}
      r={isFilled ? 5 : 3}
      stroke={style.stroke}
    />
  );
};
