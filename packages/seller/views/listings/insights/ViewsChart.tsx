/*
 * Draws daily views as lines over a grid and shows a tooltip for the day that was pressed. Points
 * are turned into spots on one scale shared by both lines, and the lines, the press areas and the
 * tooltip are all placed by those spots. The drawing itself is hidden from screen readers, while
 * the press areas over it carry the labels. The only state is which day of which line was pressed.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Line, Polyline, Text as SvgText } from 'react-native-svg';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { InsightGraphTooltip } from './InsightGraphTooltip';
import { getHighestView, namedDays, partsOfDay, type GraphPoint } from './insightGraph';

interface ViewsChartProps {
  own: readonly GraphPoint[];
  /** The same days of a listing with a package. */
  reference: readonly GraphPoint[];
}
/**
 * Holds an index and a line rather than a spot, so the tooltip moves along when the window's width
 * or the points change.
 */
interface Asked {
  day: number;
  isPaid: boolean;
}
/**
 * Here x and y are a position in the chart, while those inside point are a day and its views.
 */
interface Spot {
  point: GraphPoint;
  x: number;
  y: number;
}

const { VIEW_AFTER_PACKAGE, VIEWS_ON_YOUR_PROPERTY } = SELLER_CONSTANTS;
/**
 * The legend uses these too, so that its colours match the lines.
 */
export const LINE_COLORS = { own: '#5eead4', reference: '#fbbf24' } as const;

const HEIGHT = 240;
/**
 * The labels of the grid stand in the room on the left, those of the days in the room at the
 * bottom.
 */
const ROOM = { top: 16, right: 24, bottom: 32, left: 40 };
/**
 * 240 less 16 and 32 leaves 192 for the lines.
 */
const PLANE = HEIGHT - ROOM.top - ROOM.bottom;
/** Whatever the axis ends at, a fifth of it is a whole number. */
const GRID = [0, 1, 2, 3, 4, 5] as const;

const labelOf = ({ x, y, isPaid }: GraphPoint): string => {
  const { day, month } = partsOfDay(x);
  return `${day} ${month}, ${isPaid ? VIEW_AFTER_PACKAGE : VIEWS_ON_YOUR_PROPERTY}: ${y}`;
};

/** What a finger on a day means: the upper point above the middle between the two, the lower one below. */
const areasOf = (spots: readonly Spot[]) => {
  // The smallest y is the uppermost spot. Sorting makes a copy and keeps two equal spots in their
  // order.
  const sorted = spots.toSorted((a, b) => a.y - b.y);
  // Spots at 60 and 140 share an edge at 100, so the upper area runs from 0 to 100 and the lower
  // one from 100 to 240.
  const edges = sorted.slice(1).map(({ y }, index) => (y + (sorted[index]?.y ?? y)) / 2);
  return sorted.map((spot, index) => {
    // The first area has no edge above it and begins at 0, and the last one reaches down to
    // HEIGHT. A spot without a partner so gets the full height.
    const top = edges[index - 1] ?? 0;
    return { spot, top, height: (edges[index] ?? HEIGHT) - top };
  });
};

/** The daily views as lines. A press on a day tells its numbers. */
export const ViewsChart = ({ own, reference }: ViewsChartProps) => {
  const { width } = useWindowDimensions();
  const [asked, setAsked] = useState<Asked>();
  const highest = getHighestView(own, reference);
  // A width of 364 and 6 days give 300 / 5 = 60 between days. With one day it divides by 1 instead
  // of 0.
  const step = (width - ROOM.left - ROOM.right) / Math.max(1, own.length - 1);
  // y grows downwards: no views lie at 208, half of the highest at 112 and the highest at 16. This
  // needs a highest above 0.
  const heightOf = (views: number): number => ROOM.top + PLANE * (1 - views / highest);
  const spotsOf = (points: readonly GraphPoint[]): Spot[] =>
    points.map((point, index) => ({ point, x: ROOM.left + index * step, y: heightOf(point.y) }));
  // The own one lies over the other.
  const lines = [
    { color: LINE_COLORS.reference, spots: spotsOf(reference) },
    { color: LINE_COLORS.own, spots: spotsOf(own) },
  ];
  // Depends on the order of lines: 0 is the reference, 1 the own. If that line no longer has the
  // day, the result is undefined and the tooltip disappears.
  const shown = asked && lines[asked.isPaid ? 0 : 1]?.spots[asked.day];

  return (
    <View style={styles.chart} testID="viewsChart">
      <Svg aria-hidden height={HEIGHT} width={width}>
        {GRID.map((part) => {
          // With a highest of 50 the lines stand for 0, 10, 20, 30, 40 and 50.
          const views = (highest * part) / 5;
          const y = heightOf(views);
          return [
            <Line
              key={`line${part}`}
              stroke="rgba(255, 255, 255, 0.15)"
              x1={ROOM.left}
              x2={width - ROOM.right}
              y1={y}
              y2={y}
            />,
            <SvgText key={part} {...text} textAnchor="end" x={ROOM.left - 8} y={y + 4}>
              {views}
            </SvgText>,
          ];
        })}
        {namedDays(own.length).map((place) => {
          // The place is an index into the own points, and their days label the axis for both
          // lines.
          const { day, month } = partsOfDay(own[place]?.x ?? '');
          return (
            <SvgText key={place} {...text} textAnchor="middle" x={ROOM.left + place * step} y={HEIGHT - 10}>
              {`${day} ${month}`}
            </SvgText>
          );
        })}
        {lines.map(({ color, spots }) => (
          <Polyline
            key={color}
            fill="none"
            points={spots.map(({ x, y }) => `${x},${y}`).join(' ')}
            stroke={color}
            strokeLinejoin="round"
            strokeWidth={2}
          />
        ))}
        {/* A single day makes no line. */}
        {own.length === 1 &&
          lines.flatMap(({ color, spots }) =>
            spots.map(({ x, y }) => <Circle key={color} cx={x} cy={y} fill={color} r={4} />),
          )}
        {shown && <Circle cx={shown.x} cy={shown.y} fill={COLORS.white} r={5} />}
      </Svg>
      {own.map((day, index) =>
        areasOf(lines.flatMap(({ spots }) => spots[index] ?? [])).map(({ spot, top, height }) => (
          <PressArea
            key={`${day.x} ${spot.point.isPaid}`}
            accessibilityLabel={labelOf(spot.point)}
            onPress={() => setAsked({ day: index, isPaid: spot.point.isPaid })}
            style={[styles.day, { top, height, left: spot.x - step / 2, width: step }]}
          />
        )),
      )}
      {shown && <InsightGraphTooltip datum={shown.point} x={shown.x} y={shown.y} />}
    </View>
  );
};

/**
 * Standing below the component is fine, because it is read only at rendering, when the module has
 * long been run.
 */
const text = { fill: 'rgba(255, 255, 255, 0.8)', fontFamily: FONTS.appFont, fontSize: 10 } as const;

const styles = StyleSheet.create({
  chart: { height: HEIGHT },
  day: { position: 'absolute' },
});
