/*
 * Checks the two pure parts of the tour: the order and wording of the steps, and the place of box
 * and arrow.
 */
import type { TabNode } from '../../shared/ownerTabRefs';
import { getIntroBoxCalculatedMeasure } from './getIntroBoxCalculatedMeasure';
import { getStepsInOrder } from './getStepsInOrder';

test('the tour goes from step to step, and ends where it would come back', () => {
  const step = (next?: string) => ({ title: 'This', subTitle: 'is a tab', next });
  const home = {
    startingPoint: 'home',
    nextCta: 'Next',
    gotItCta: 'Got it',
    skipCta: 'Skip',
    steps: { enquiries: step('package'), home: step('enquiries'), package: step('home') },
  };
  const tab: TabNode = { name: 'leadsTab', viewRef: null };
  // The rejected measurement is passed over, and the tab after it is still found by name.
  const found = [
    { status: 'rejected', reason: 'gone' },
    { status: 'fulfilled', value: tab },
  ] as const;
  // The order follows `next` from the starting point, not the order of the object; 'package' leads
  // back to 'home', which ends it.
  const steps = getStepsInOrder(home, found);
  expect(steps.map(({ key, tabConfig }) => [key, tabConfig])).toEqual([
    ['home', undefined],
    ['enquiries', tab],
    ['package', undefined],
  ]);
  const buttons = (next?: string) => {
    const last = getStepsInOrder({ ...home, steps: { home: step(next) } }, []).at(-1)?.contentInfo;
    return [last?.nextCta, last?.skipCta];
  };
  expect(buttons()).toEqual(['Got it', '']);
  // The wording depends on `next` being filled in, even where no such step exists.
  expect(buttons('elsewhere')).toEqual(['Next', 'Skip']);
  expect(getStepsInOrder({})).toEqual([]);
});

// The screen is 360 wide and the box 288. At 216 the tab's middle is 360 - 252 = 108 from the
// right edge, so the box moves right to 360 - 298 = 62, and the arrow to 216 - 72 + 36 = 180.
test.each([
  [0, 10, 16],
  [144, 10, 160],
  [216, 62, 180],
])('the box stands above a tab at %s', (pageX, boxLeft, arrowLeft) => {
  expect(getIntroBoxCalculatedMeasure({ pageX, width: 72 }, 360, 288)).toEqual({ boxLeft, arrowLeft });
});
