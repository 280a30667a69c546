/*
 * Holds fixed gradient data in two separate tables, colour pairs and directions, and nothing here
 * ties a pair to the direction with the same number. `as const satisfies` checks the shape of each
 * entry and still keeps the exact keys, so a misspelt name fails to compile. The colours must stay
 * in a form that the theme test accepts as drawable.
 */
import type { GradientDirection, GradientPair } from './gradient';

/** The suite's colour runs. */
export const GRAD_COLORS = {
  color1: ['rgba(255,255,255,1)', 'rgba(255,255,255,0)'],
  color2: ['#F13590', 'rgba(241,53,144, 0)'],
  color3: ['#731241', '#2B114B'],
  color4: ['#5E23DC', 'rgba(94,35,220, 0)'],
  color5: ['#FFA451', '#F43193'],
  color6: ['#2B114B', '#731241'],
  color7: ['rgba(76,18,71, 0.9)', 'rgba(76,18,71, 0)'],
  color8: ['rgba(255, 255, 255, 1)', 'rgba(102,230,196, 0)'],
  color9: ['rgba(5,219,172, 0.3)', 'rgba(102,230,196, 0.2)'],
} as const satisfies Record<string, GradientPair>;

/**
 * With ends outside the view only a slice of the run is seen. Measured down alone, COORD2 goes
 * from -2.9 to 1.975, so the view covers about 59% to 80% of it. COORD10 and COORD11 are one line
 * in opposite directions; change them together.
 */
export const GRAD_COORDS = {
  COORD1: { start: { x: 0.5, y: 0 }, end: { x: 0.13754315789473684, y: 1.332185 } },
  COORD2: { start: { x: 0.9345794392523364, y: -2.9 }, end: { x: 0.7757009345794392, y: 1.975 } },
  COORD3: { start: { x: 0.5, y: -2.3692315789473684 }, end: { x: 0.77775, y: 2.542115789473684 } },
  COORD4: {
    start: { x: 0.9712837837837838, y: -7.604166666666667 },
    end: { x: 1.4155405405405406, y: 2.7395833333333335 },
  },
  COORD5: {
    start: { x: 0.16391926829268294, y: -0.1042289156626506 },
    end: { x: 1.2583731707317074, y: 0.7401927710843373 },
  },
  COORD6: {
    start: { x: -0.048913141025641024, y: 0.23437446808510637 },
    end: { x: 1.0796955128205128, y: 0.5624893617021277 },
  },
  COORD7: { start: { x: 0.5, y: -2.369232142857143 }, end: { x: 1.7866027777777778, y: 1.7228169642857143 } },
  COORD8: { start: { x: 1, y: 1 }, end: { x: 1, y: 0 } },
  COORD9: { start: { x: 0.5, y: -2.36923 }, end: { x: 0.80630278, y: 2.51892 } },
  COORD10: {
    start: { x: 0.6305555555555555, y: 0.7687074829931972 },
    end: { x: 0.6305555555555555, y: 0.13945578231292516 },
  },
  COORD11: {
    start: { x: 0.6305555555555555, y: 0.13945578231292516 },
    end: { x: 0.6305555555555555, y: 0.7687074829931972 },
  },
} as const satisfies Record<string, GradientDirection>;
