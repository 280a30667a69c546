import { windowMetrics } from '../theme/metrics';

export interface Layout {
  x: number;
  y: number;
  width: number;
  height: number;
}

export type NeedleSide = 'top' | 'bottom' | 'left' | 'right';

/** Where a box stands in the window, and where in the box the needle's point is. */
export interface NeedleBoxPlace {
  left: number;
  top: number;
  needleX: number;
  needleY: number;
  position: NeedleSide;
}

/** The box's width and height, the needle included. */
export const mw = 240;
export const mh = 96;
export const NEEDLE_HEIGHT = 10;
export const CORNER_RADIUS = 8;
const MARGIN = 12;

const within = (value: number, least: number, most: number): number => Math.min(Math.max(value, least), most);

/** Below the control if there is room, else above it, and never beyond the window's sides. */
export const getContextMenuConfig = (
  { x, y, width, height }: Partial<Layout>,
  boxWidth = mw,
): Partial<NeedleBoxPlace> => {
  if (x === undefined || y === undefined || width === undefined || height === undefined) return {};
  const window = windowMetrics();
  const middle = x + width / 2;
  const left = within(middle - boxWidth / 2, MARGIN, window.width - boxWidth - MARGIN);
  const corner = CORNER_RADIUS + NEEDLE_HEIGHT;
  const isBelow = y + height + mh <= window.height;
  return {
    left,
    top: isBelow ? y + height : y - mh,
    needleX: within(middle - left, corner, boxWidth - corner),
    needleY: isBelow ? 0 : mh,
    position: isBelow ? 'top' : 'bottom',
  };
};
