export interface Size {
  width: number;
  height: number;
}

export interface Frame extends Size {
  x: number;
  y: number;
}

/** "+" when the box stands below its target, "-" when above. */
export type IntroBoxDirection = '+' | '-';

export const getDiagonalHeight = (a = 0, b = 0): number => Math.hypot(a, b);

/** Between the box and each side of the window. */
export const SIDE_SPACE = 23;
export const BOX_BORDER_RADIUS = 8;
/** The least that the box keeps off its target while it bobs; the most is the pointer's height. */
export const POINTER_Y_OFFSET = 6;
/** The pointer is the upper half of a square that stands on its corner. */
export const TRIANGLE_SIZE = 20;
export const DIAGONAL_SIZE = getDiagonalHeight(TRIANGLE_SIZE, TRIANGLE_SIZE);
export const POINTER_HEIGHT = DIAGONAL_SIZE / 2;

export const layoutsEqual = (a?: Size, b?: Size): boolean =>
  a === b || (Boolean(a && b) && a?.width === b?.width && a?.height === b?.height);

/** Below the target if there is room, also at the lowest of its bobbing. */
export const getDirection = (target: Frame, window: Size, box: Size): IntroBoxDirection =>
  window.height - (target.y + target.height) > box.height + POINTER_HEIGHT ? '+' : '-';

/** The pointer's left edge for a target at `x`. */
export const getPointerPlace = (x: number, windowWidth: number): number => {
  const first = SIDE_SPACE + BOX_BORDER_RADIUS;
  const last = windowWidth - SIDE_SPACE;
  if (x >= first && x <= last) return x - (first + DIAGONAL_SIZE / 4);
  if (x < first) return first - BOX_BORDER_RADIUS;
  return x > last ? last : 0;
};

export const isInLowerHalf = (target: Frame, window: Size): boolean => target.y > window.height / 2;

interface Layouts {
  targetLayout: Frame;
  windowLayout: Size;
  boxViewLayout: Size;
  /** What the system's bars cover at the top. */
  topInset: number;
}

/** Where the box stands in the window, and the pointer's left edge in the box. */
export const placeIntroBox = ({ targetLayout, windowLayout, boxViewLayout, topInset }: Layouts) => {
  const direction = getDirection(targetLayout, windowLayout, boxViewLayout);
  const boxY =
    direction === '+'
      ? targetLayout.y + targetLayout.height
      : Math.max(targetLayout.y - boxViewLayout.height, topInset + POINTER_HEIGHT);

  // A target at the window's side is pointed at from the nearest place where the box has a straight edge.
  const middle = targetLayout.x + targetLayout.width / 2;
  const first = SIDE_SPACE + BOX_BORDER_RADIUS;
  const last = windowLayout.width - SIDE_SPACE;
  const place = getPointerPlace(Math.min(Math.max(middle, first), last), windowLayout.width);
  const lastInBox = windowLayout.width - 2 * SIDE_SPACE - DIAGONAL_SIZE - BOX_BORDER_RADIUS;
  return { direction, boxY, pointerX: Math.min(Math.max(place, BOX_BORDER_RADIUS), lastInBox) };
};
