/** The border of a view, as its style gives it. */
export interface Border {
  borderWidth?: number;
  borderTopWidth?: number;
  borderRightWidth?: number;
  borderBottomWidth?: number;
  borderLeftWidth?: number;
  borderRadius?: number;
  borderTopLeftRadius?: number;
  borderTopRightRadius?: number;
  borderBottomRightRadius?: number;
  borderBottomLeftRadius?: number;
}

export interface Size {
  width: number;
  height: number;
}

/**
 * One radius for each axis, since an inner corner between borders of unequal width is a part of an
 * ellipse.
 */
interface Corner {
  x: number;
  y: number;
}

interface Outline {
  left: number;
  top: number;
  right: number;
  bottom: number;
  /** The radii of the corners, clockwise from the top left. */
  corners: readonly [Corner, Corner, Corner, Corner];
}

/**
 * The flags 0 and 1 pick the short arc, drawn clockwise. With a radius of 0 SVG draws a straight
 * line instead, so square corners need no case of their own.
 */
const round = ({ x, y }: Corner, toX: number, toY: number): string => `A${x} ${y} 0 0 1 ${toX} ${toY}`;

/**
 * Goes clockwise from the end of the top left corner. Each straight piece stops where the next arc
 * begins, so the order of the pieces matters.
 */
const outlinePath = ({ left, top, right, bottom, corners }: Outline): string => {
  const [topLeft, topRight, bottomRight, bottomLeft] = corners;
  return [
    `M${left + topLeft.x} ${top}H${right - topRight.x}`,
    round(topRight, right, top + topRight.y),
    `V${bottom - bottomRight.y}`,
    round(bottomRight, right - bottomRight.x, bottom),
    `H${left + bottomLeft.x}`,
    round(bottomLeft, left, bottom - bottomLeft.y),
    `V${top + topLeft.y}`,
    round(topLeft, left + topLeft.x, top),
    'Z',
  ].join('');
};

/** The two outlines of a border: with the rule "evenodd" a path fills just the ring between them. */
export const borderRing = (border: Border, { width, height }: Size): string => {
  const { borderWidth = 0, borderRadius = 0 } = border;
  // Only an undefined side falls back on the general value: `borderTopWidth: 0` stays 0 beside a
  // `borderWidth` of 1.
  const {
    borderTopWidth: top = borderWidth,
    borderRightWidth: right = borderWidth,
    borderBottomWidth: bottom = borderWidth,
    borderLeftWidth: left = borderWidth,
    borderTopLeftRadius: topLeft = borderRadius,
    borderTopRightRadius: topRight = borderRadius,
    borderBottomRightRadius: bottomRight = borderRadius,
    borderBottomLeftRadius: bottomLeft = borderRadius,
  } = border;

  // Radii that don't fit beside each other shrink together.
  const fit = Math.min(
    1,
    width / (topLeft + topRight || 1),
    width / (bottomLeft + bottomRight || 1),
    height / (topLeft + bottomLeft || 1),
    height / (topRight + bottomRight || 1),
  );
  // One factor goes for all corners, so their proportions hold. Radii of 100 in a view of 40 by 20
  // give 40 / 200 = 0.2 and 20 / 200 = 0.1; the smaller one wins, and each radius becomes 10.
  const outer = (radius: number): Corner => ({ x: radius * fit, y: radius * fit });
  // The inner curve shares its centre with the outer one, so each axis loses the width of the
  // border beside it: a radius of 10 between borders of 2 and 4 leaves 8 by 6. Where a border is
  // as wide as the radius or wider, the inner corner is square.
  const inner = (radius: number, besideX: number, besideY: number): Corner => {
    const corner = { x: radius * fit - besideX, y: radius * fit - besideY };
    return corner.x > 0 && corner.y > 0 ? corner : { x: 0, y: 0 };
  };

  const outside = outlinePath({
    left: 0,
    top: 0,
    right: width,
    bottom: height,
    corners: [outer(topLeft), outer(topRight), outer(bottomRight), outer(bottomLeft)],
  });
  // Borders that meet or overlap leave no hole, so the outer outline alone fills the whole view.
  // Going on would give an inner outline with its sides swapped.
  if (left + right >= width || top + bottom >= height) return outside;
  return (
    outside +
    outlinePath({
      left,
      top,
      right: width - right,
      bottom: height - bottom,
      corners: [
        inner(topLeft, left, top),
        inner(topRight, right, top),
        inner(bottomRight, right, bottom),
        inner(bottomLeft, left, bottom),
      ],
    })
  );
};
