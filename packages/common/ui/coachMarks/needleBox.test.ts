/*
 * Checks that a needle box leaves room for its needle, stays inside the window and touches its
 * control, for controls from the window's start to near its end.
 */
import { windowMetrics } from '../theme/metrics';
import { createIntroSvgBoxStyle } from './createIntroSvgBoxStyle';
import { getContextMenuConfig, mh, mw, NEEDLE_HEIGHT } from './needleBoxGeometry';

test('the text keeps clear of the needle on any side', () => {
  const inside = (position?: 'top' | 'right') =>
    createIntroSvgBoxStyle({ svgWidth: 200, svgHeight: 80, position }).contentStyle;
  expect(inside('top')).toMatchObject({ top: NEEDLE_HEIGHT, width: 200, height: 80 - NEEDLE_HEIGHT });
  expect(inside('right')).toMatchObject({ right: NEEDLE_HEIGHT, width: 200 - NEEDLE_HEIGHT, height: 80 });
  expect(inside()).toMatchObject({ left: NEEDLE_HEIGHT });
});

test.each([0, 0.5, 0.97])('the box stays in the window and points at a control at %p of it', (part) => {
  const { width, height } = windowMetrics();
  const control = { x: part * width, y: part * height, width: 10, height: 10 };
  // NaN fails the comparisons below, so an empty answer can't pass.
  const { left = NaN, top = NaN, needleX = NaN, position } = getContextMenuConfig(control);
  expect(left).toBeGreaterThan(0);
  expect(left + mw).toBeLessThan(width);
  expect(top + (position === 'top' ? 0 : mh)).toBe(control.y + (position === 'top' ? 10 : 0));
  // At part 0 the box starts at 12 and the needle stays 18 from the box's side: 12 + 18 = 30, just
  // the bound.
  expect(Math.abs(left + needleX - control.x)).toBeLessThanOrEqual(30);
});
