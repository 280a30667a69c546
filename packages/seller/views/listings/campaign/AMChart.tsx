import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line, Polyline, Text as SvgText } from 'react-native-svg';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { namedDays } from '../insights/insightGraph';
import { AM_CONSTANTS } from './AM_CONSTANTS';
import { AMChartLegend } from './AMChartLegend';
import { AMChartPoint } from './AMChartPoint';
import type { CampaignDay } from './campaignActions';
import {
  getAxesData,
  getLegendTotalCount,
  getMaxClickCount,
  getMaxImpressionCount,
  getMaxLeadCount,
  type CampaignAxis,
} from './campaignFigures';

const { CLICKS_COUNT, IMPRESSIONS_COUNT, LEADS_COUNT, PRESS_A_DAY } = AM_CONSTANTS;

const HEIGHT = 280;
const TOP = 12;
const BOTTOM = HEIGHT - 28;
/** Each axis on the right has its numbers behind it: the last one needs no more room than the first. */
const BEYOND = 55;
const PARTS = [0, 0.2, 0.4, 0.6, 0.8, 1] as const;
/** Of the name of a day. */
const NAME_WIDTH = 44;
/** Where the lines begin and end, and how far they keep from the axes. */
const LEFT = 40;
const RIGHT = 135 - BEYOND;
const INSET = 6;

const heightOf = (part: number): number => BOTTOM - part * (BOTTOM - TOP);

const counted = (count: number, one: string): string => `${count} ${one}${count === 1 ? '' : 's'}`;
const textOfDay = (day: CampaignDay): string =>
  [
    day.eventsDate,
    counted(day.impressionsCount, 'impression'),
    counted(day.clicksCount, 'click'),
    counted(day.leadsCount, 'lead'),
  ].join(' · ');

/** Its line with the numbers, and what it lays across the chart. */
const Axis = ({ axis, x, end }: { axis: CampaignAxis; x: number; end: number }) => {
  const isLeft = axis.side === 'left';
  return [
    <Line key="axis" stroke={axis.color} x1={x} x2={x} y1={TOP} y2={BOTTOM} />,
    ...PARTS.flatMap((part) => {
      const y = heightOf(part);
      return [
        axis.hasGrid && (
          <Line
            key={`grid${part}`}
            stroke={ROLES.light.quiet}
            strokeDasharray="2,4"
            strokeOpacity={0.5}
            x1={x}
            x2={end}
            y1={y}
            y2={y}
          />
        ),
        <Line key={`tick${part}`} stroke={axis.color} x1={x} x2={x + (isLeft ? -4 : 4)} y1={y} y2={y} />,
        <SvgText
          key={part}
          {...text}
          fill={axis.color}
          textAnchor={isLeft ? 'end' : 'start'}
          x={x + (isLeft ? -6 : 6)}
          y={y + 3}
        >
          {axis.tickFormat(part)}
        </SvgText>,
      ];
    }),
  ];
};

interface PlotProps {
  data: readonly CampaignDay[];
  /** Those of the series that are shown. */
  axes: readonly CampaignAxis[];
  width: number;
  /** The place of the day that was pressed. */
  asked: number | undefined;
  onAsk: (day: number) => void;
}

const Plot = ({ data, axes, width, asked, onAsk }: PlotProps) => {
  const [start, end] = [LEFT, width - RIGHT];
  const step = (end - start - 2 * INSET) / Math.max(1, data.length - 1);
  const xOf = (day: number): number => start + INSET + day * step;
  const placeOf = ({ side, offset }: CampaignAxis): number =>
    side === 'left' ? offset : width + BEYOND - offset;
  return (
    <View style={styles.plot} testID="amPlot">
      <Svg aria-hidden height={HEIGHT} width={width}>
        {axes.map((axis) => (
          <Axis key={axis.key} axis={axis} end={end} x={placeOf(axis)} />
        ))}
        {namedDays(data.length, Math.floor((end - start) / NAME_WIDTH)).map((day) => (
          <SvgText
            key={day}
            {...text}
            fill={ROLES.light.quiet}
            textAnchor="middle"
            x={xOf(day)}
            y={HEIGHT - 8}
          >
            {data[day]?.eventsDate}
          </SvgText>
        ))}
        {axes.map(({ key, color, max }) => {
          const spots = data.map((day, place) => ({ x: xOf(place), y: heightOf(day[key] / max) }));
          return [
            <Polyline
              key={key}
              fill="none"
              points={spots.map(({ x, y }) => `${x},${y}`).join(' ')}
              stroke={color}
              strokeLinejoin="round"
              strokeWidth={1.5}
            />,
            spots.map(({ x, y }, place) => (
              <AMChartPoint
                key={`${key}${place}`}
                active={place === asked}
                isTooltipVisible={asked !== undefined}
                style={{ stroke: color }}
                x={x}
                y={y}
              />
            )),
          ];
        })}
      </Svg>
      {data.map((day, place) => (
        <PressArea
          key={`${place}_${day.eventsDate}`}
          accessibilityLabel={textOfDay(day)}
          onPress={() => onAsk(place)}
          style={[styles.day, { left: xOf(place) - step / 2, width: step }]}
          testID={`amDay_${place}`}
        />
      ))}
    </View>
  );
};

/** How often the advertisements were seen and pressed, and who asked, day by day. Each line has an axis of its own. */
export const AMChart = ({ data }: { data: readonly CampaignDay[] }) => {
  const [width, setWidth] = useState(0);
  const [hidden, setHidden] = useState<readonly string[]>([]);
  const [asked, setAsked] = useState<number>();
  const toggle = (key: string) => (): void =>
    setHidden(hidden.includes(key) ? hidden.filter((one) => one !== key) : [...hidden, key]);
  const axes = getAxesData(getMaxImpressionCount(data), getMaxClickCount(data), getMaxLeadCount(data));
  const day = asked === undefined ? undefined : data[asked];
  return (
    <View style={styles.chart} testID="amChart">
      <AMChartLegend
        isClicksPlotVisible={!hidden.includes(CLICKS_COUNT)}
        isImpressionsPlotVisible={!hidden.includes(IMPRESSIONS_COUNT)}
        isLeadsPlotVisible={!hidden.includes(LEADS_COUNT)}
        toggleClicksVisibility={toggle(CLICKS_COUNT)}
        toggleImpressionsVisibility={toggle(IMPRESSIONS_COUNT)}
        toggleLeadsVisibility={toggle(LEADS_COUNT)}
        totalCount={getLegendTotalCount(data)}
      />
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.wide}>
        {width > 0 && (
          <Plot
            asked={asked}
            axes={axes.filter(({ key }) => !hidden.includes(key))}
            data={data}
            onAsk={setAsked}
            width={width}
          />
        )}
      </View>
      <RoleText
        accessibilityLiveRegion="polite"
        kind="note"
        style={styles.tooltip}
        testID="amTooltip"
        tone={day ? 'text' : 'quiet'}
      >
        {day ? textOfDay(day) : PRESS_A_DAY}
      </RoleText>
    </View>
  );
};

const text = { fontFamily: FONTS.appFont, fontSize: 10 } as const;

const styles = StyleSheet.create({
  chart: { height: 370, rowGap: 8 },
  // Its outer numbers stand near the edges of the card.
  wide: { height: HEIGHT, marginHorizontal: -12 },
  plot: { height: HEIGHT },
  day: { position: 'absolute', top: 0, height: HEIGHT },
  tooltip: { textAlign: 'center' },
});
