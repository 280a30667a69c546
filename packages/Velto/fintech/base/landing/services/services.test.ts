/*
 * Checks the box widths, the padding of the last grid row, the limit for the spotlight indicator,
 * and the choice between a service's own screen and its web page.
 */
import { Linking } from 'react-native';
import { SERVICE_OPENERS } from '../../openers';
import { checkIndicatorExist } from '../spotlights/spotlightGeometry';
import { formatGridData, getGridBoxWidth } from './grid';
import { onVeltoServiceClick } from './onVeltoServiceClick';

// Fixes the width at 360 so that the expected numbers do not depend on the test device; the rest
// of the module stays real.
jest.mock('@tavreno/common/ui/theme/dimensions', () => ({
  ...jest.requireActual<object>('@tavreno/common/ui/theme/dimensions'),
  SCREEN_WIDTH: 360,
  getWindowWith: () => 360,
}));

test('boxes share a screen of 360, and three spotlights are too many for it', () => {
  // (360 - 48 - 60) / 4 = 63 and (360 - 48 - 24) / 3 = 96.
  expect([getGridBoxWidth(), getGridBoxWidth(3, 12, 48)]).toEqual([63, 96]);
  expect([2, 3].map(checkIndicatorExist)).toEqual([false, true]);
});

// Blanks are numbered by their column in the last row: 5 items in 4 columns leave 1 over, so they
// run from 1 to 3.
test.each([
  [5, 4, ['blank-1', 'blank-2', 'blank-3']],
  [7, 3, ['blank-1', 'blank-2']],
  [8, 4, []],
  [0, 4, []],
])('%d items in %d columns', (count, columns, blanks) => {
  const items = Array.from({ length: count }, (_, id) => ({ id }));
  expect(formatGridData(items, columns)).toEqual([...items, ...blanks.map((key) => ({ key, empty: true }))]);
});

const site = 'https://www.tavreno.example';

test('a service opens its own screen, or else its web page', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const open = jest.fn();
  SERVICE_OPENERS.set(13, open);
  // The id is a string while the opener is stored under a number, which covers the conversion in
  // onVeltoServiceClick.
  onVeltoServiceClick('13', `${site}/home-loans`, { source: 'here' });
  onVeltoServiceClick(4, `${site}/movers`);
  onVeltoServiceClick(4);
  onVeltoServiceClick(4, 'javascript:alert(1)');
  // The map is shared by the module, so the entry is removed before the expectations, which could
  // throw.
  SERVICE_OPENERS.delete(13);
  expect(open.mock.calls).toEqual([[{ source: 'here' }]]);
  expect(openURL.mock.calls).toEqual([[`${site}/movers`]]);
});
