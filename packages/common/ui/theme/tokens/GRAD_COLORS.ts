/*
 * Builds gradients out of the colour tokens and keeps directions beside them. In the first two
 * tables a theme's code is part of the key: "fuchsia" leads to `fuchsiaGradient` and
 * `fuchsiaCoord`, so renaming a key cuts the theme off from its gradient. Pairs that name one
 * colour twice draw a plain colour through the same gradient code. The theme's other gradient
 * module exports the same two names, so a file that needs both has to rename one on import.
 */
import type { GradientDirection, GradientPair } from '../gradient';
import { Generic, PayRentColors, TpPremiumColors } from './Generic';

/** A theme's own gradient is found under its code followed by "Gradient". */
export const GRAD_COLORS = {
  midnightBlueGradient: [PayRentColors.general, PayRentColors.special],
  fuchsiaGradient: [TpPremiumColors.general, TpPremiumColors.special],
  mediumImpactBgGradient1: [Generic.white20, Generic.transparent],
  mediumImpactBgGradient2: [Generic.white10, Generic.transparent],
  mediumImpactBorderGradient1: [PayRentColors.active, PayRentColors.active],
  mediumImpactBorderGradient2: [TpPremiumColors.active, TpPremiumColors.active],
  mediumImpactBorderGradient3: [Generic.white50, Generic.white50],
  tpProductBgGradient: [Generic.white10, Generic.transparent],
  tpProductBorderGradient: [Generic.white18, Generic.transparent],
  tpProductAddonCardGradient: [Generic.bgMedImpact01, TpPremiumColors.active],
  tpThumbBorderGradient: [Generic.white50, Generic.transparent],
  tpThumbBgGradient: [Generic.white30, Generic.transparent],
} as const satisfies Record<string, GradientPair>;

/** A theme's own direction is found under its code followed by "Coord". */
export const GRAD_COORDS = {
  midnightBlueCoord: {
    start: { x: 0.4609935897435898, y: 1.5104166666666667 },
    end: { x: 0.8424134615384616, y: -3.140791666666667 },
  },
  fuchsiaCoord: {
    start: { x: 0.5279326923076924, y: 0.6770833333333334 },
    end: { x: 0.5289711538461538, y: -0.7083895833333332 },
  },
  mediumImpactCoord: { start: { x: 0.49599999999999994, y: -0.0625 }, end: { x: 0.49599999999999994, y: 1 } },
  verticalCoord: { start: { x: 0, y: 1 }, end: { x: 1, y: 1 } },
} as const satisfies Record<string, GradientDirection>;

/**
 * Kept apart from the pairs above, whose keys can be built from a theme's code.
 */
export const gradientColor = {
  tpBgColors: [TpPremiumColors.highlight, Generic.transparent],
} as const satisfies Record<string, GradientPair>;

/**
 * The end point sets how much of the run is seen. `coord1` is done after 30% of the height and the
 * last colour fills the rest, `coord3` spans the view exactly, and `coord7` ends at 3.41 heights,
 * so only the first 29% or so shows. `coord8` runs upwards, from just below the bottom edge to
 * just above the top.
 */
export const gradientCoords = {
  coord1: { start: { x: 0, y: 0 }, end: { x: 0, y: 0.3 } },
  coord2: { start: { x: 0, y: 0 }, end: { x: 0.8578653846153846, y: 1.4487265625 } },
  coord3: { start: { x: 0.5, y: 0 }, end: { x: 0.5, y: 1 } },
  coord4: { start: { x: 0.496, y: -0.0625 }, end: { x: 0.496, y: 1 } },
  coord5: { start: { x: 0, y: 0 }, end: { x: 1.40024, y: 0.971675 } },
  coord6: { start: { x: 0, y: 0 }, end: { x: 0.227, y: 2 } },
  coord7: { start: { x: 0.5, y: 0 }, end: { x: 0.5, y: 3.4097232142857146 } },
  coord8: { start: { x: 0.5, y: 1.045 }, end: { x: 0.5, y: -0.05357 } },
  coord9: { start: { x: 0, y: 0 }, end: { x: 0.1452, y: 2.0755 } },
} as const satisfies Record<string, GradientDirection>;
