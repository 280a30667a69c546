/*
 * Draws a sample room as an SVG: a fixed shell of walls and floor, with the furniture of the
 * chosen room laid over it. The drawings are built once, when the module loads, and the component
 * picks one by its key. Shell and furniture share one grid of 120 by 90 units, so a single width
 * scales the whole picture.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Line, Path, Rect } from 'react-native-svg';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { SVRoomEntry } from '../selfVerificationActions';

/**
 * Without the empty key, a caller has to rule out an entry that has no sample before it can render
 * a room.
 */
type SampleKey = Exclude<SVRoomEntry['sampleKey'], ''>;

const { accent, card, inset, line, quiet, tint } = ROLES.light;
const WATER = VELTO_COLORS.bluish_purplec8;

/**
 * A full record, so a new key in the entry type fails to compile until it has a drawing here.
 * Shapes are painted in order, and later ones cover earlier ones: the bedroom’s pillows reach from
 * 40 down to 52, and the blanket, painted after them, starts at 50 and hides their lower edge.
 */
const FURNITURE: Readonly<Record<SampleKey, ReactNode>> = {
  livingroom: (
    <>
      <Rect fill={card} height={24} stroke={quiet} width={34} x={16} y={14} />
      <Line stroke={quiet} x1={33} x2={33} y1={14} y2={38} />
      <Rect fill={accent} height={16} rx={4} width={56} x={48} y={44} />
      <Rect fill={accent} height={14} rx={4} width={64} x={44} y={54} />
      <Path d="M14 68H40V72H14Z" fill={quiet} />
    </>
  ),
  kitchen: (
    <>
      <Rect fill={card} height={16} stroke={quiet} width={46} x={10} y={10} />
      <Rect fill={card} height={16} stroke={quiet} width={30} x={80} y={10} />
      <Path d="M60 24L64 8H72L76 24Z" fill={quiet} />
      <Rect fill={accent} height={4} width={104} x={8} y={46} />
      <Rect fill={tint} height={22} stroke={quiet} width={100} x={10} y={50} />
      <Line stroke={quiet} x1={44} x2={44} y1={50} y2={72} />
      <Line stroke={quiet} x1={78} x2={78} y1={50} y2={72} />
      <Circle cx={68} cy={44} fill={quiet} r={3} />
    </>
  ),
  bedroom: (
    <>
      <Rect fill={quiet} height={30} rx={3} width={62} x={29} y={26} />
      <Rect fill={card} height={12} rx={3} width={24} x={34} y={40} />
      <Rect fill={card} height={12} rx={3} width={24} x={62} y={40} />
      <Path d="M28 50H92L100 74H20Z" fill={accent} />
      <Rect fill={tint} height={18} stroke={quiet} width={14} x={8} y={50} />
    </>
  ),
  bathroom: (
    <>
      <Rect fill={card} height={22} rx={4} stroke={quiet} width={22} x={16} y={10} />
      <Path d="M12 42H42L38 52H16Z" fill={accent} />
      <Rect fill={quiet} height={18} width={6} x={24} y={52} />
      <Path d="M56 50H112C112 66 104 72 98 72H70C62 72 56 66 56 50Z" fill={WATER} stroke={quiet} />
      <Path d="M104 50V22H94" fill="none" stroke={quiet} strokeWidth={3} />
    </>
  ),
};

interface SampleRoomProps {
  sampleKey: SampleKey;
  /**
   * The height follows from it in the grid’s ratio of 4 to 3: a width of 160 gives a height of
   * 120.
   */
  width: number;
}

/** A room as it should be seen on its photo: from a corner, with floor and walls. */
export const SampleRoom = ({ sampleKey, width }: SampleRoomProps) => (
  <Svg aria-hidden height={(width * 3) / 4} viewBox="0 0 120 90" width={width}>
    <Rect fill={inset} height={90} width={120} />
    <Path d="M0 90L12 70H108L120 90Z" fill={line} />
    <Path
      d="M0 0L12 4V70L0 90M120 0L108 4V70L120 90M12 70H108"
      fill="none"
      stroke={quiet}
      strokeWidth={0.5}
    />
    {FURNITURE[sampleKey]}
  </Svg>
);
