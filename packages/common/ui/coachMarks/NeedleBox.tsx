/*
 * Draws a rectangle and a triangular needle as one SVG shape, and lays the title and description
 * over it. `width` and `height` cover the needle too, so the rectangle gives up the needle's
 * height on the side where it stands. The text's styles are made from the same numbers, which
 * keeps both in step.
 */
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Svg, { Polygon, Rect } from 'react-native-svg';
import { SimpleText } from '../text/SimpleText';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { createIntroSvgBoxStyle } from './createIntroSvgBoxStyle';
import { CORNER_RADIUS, NEEDLE_HEIGHT, type NeedleSide } from './needleBoxGeometry';

export interface NeedleBoxLook {
  contentStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
}

interface NeedleBoxProps extends NeedleBoxLook {
  width: number;
  height: number;
  /**
   * Counts only for a needle at the top or bottom.
   */
  needleX: number;
  /**
   * Counts only for a needle at the left or right.
   */
  needleY: number;
  position: NeedleSide;
  title: string;
  description: string;
}

const N = NEEDLE_HEIGHT;

/** The needle's point, then the two ends of its foot, which reaches one unit into the box. */
const needleOf = ({ width, height, needleX: x, needleY: y, position }: NeedleBoxProps): string =>
  ({
    top: `${x},0 ${x - N},${N + 1} ${x + N},${N + 1}`,
    bottom: `${x},${height} ${x - N},${height - N - 1} ${x + N},${height - N - 1}`,
    left: `0,${y} ${N + 1},${y - N} ${N + 1},${y + N}`,
    right: `${width},${y} ${width - N - 1},${y - N} ${width - N - 1},${y + N}`,
  })[position];

/** A box of text that points at something. */
export const NeedleBox = (props: NeedleBoxProps) => {
  const { width, height, position, title, description, ...look } = props;
  const styles = createIntroSvgBoxStyle({ svgWidth: width, svgHeight: height, position, ...look });
  // An upright needle shortens the rectangle, a sideways one narrows it. At 'left' the rectangle
  // starts at x = N and is `width - N` wide, so it still ends at `width`; at 'right' it starts at
  // 0 and ends at `width - N`.
  const isUpright = position === 'top' || position === 'bottom';
  return (
    <View style={styles.main}>
      <Svg height={height} width={width}>
        <Rect
          fill={VELTO_COLORS.black0}
          height={isUpright ? height - N : height}
          rx={CORNER_RADIUS}
          width={isUpright ? width : width - N}
          x={position === 'left' ? N : 0}
          y={position === 'top' ? N : 0}
        />
        <Polygon fill={VELTO_COLORS.black0} points={needleOf(props)} />
      </Svg>
      <View style={styles.contentStyle}>
        <SimpleText style={styles.titleStyle} text={title} />
        <SimpleText style={styles.descriptionStyle} text={description} />
      </View>
    </View>
  );
};
