/** A colour run from its first to its last colour. */
export type GradientPair = readonly [string, string];

export interface GradientPoint {
  readonly x: number;
  readonly y: number;
}

/** Fractions of the view's width and height from its top left corner; points may lie outside of it. */
export interface GradientDirection {
  readonly start: GradientPoint;
  readonly end: GradientPoint;
}
