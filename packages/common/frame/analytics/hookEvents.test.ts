/*
 * Checks the labels that the hook helpers build, and the service and name that attribution gets
 * for an event.
 */
import { getServiceForBranchEvents, gaToBranchConversion } from './branchEvents';
import { createHookEvents } from './hookEvents';

test('a hook event names its experiment only when there is one', () => {
  const track = jest.fn();
  const { gaEventUtility, spotlightEventUtility } = createHookEvents(track, {
    TAVRENO_PREMIUM: 3,
    QUICK_CASH: 45,
    PAY_RENT: 1,
  });
  gaEventUtility('hook', 'clicked', 'rent');
  gaEventUtility('hook', 'clicked', 'rent', 'variantA');
  // 99 is none of the three ids above, so this call tracks nothing and two calls remain.
  spotlightEventUtility(99, 'rent');
  expect(track.mock.calls).toEqual([
    ['tp_new_visibility_hook', 'clicked', { hook_name: 'hook', service: 'rent' }],
    ['tp_new_visibility_hook', 'clicked', { hook_name: 'hook', service: 'rent', experiment: 'variantA' }],
  ]);
});

// The first row gets its service from the category alone; the other two depend on the label, and
// without a service there the answer is undefined.
test.each([
  ['onboarding', {}, 'pay_rent'],
  ['search', {}, undefined],
  ['search', { service: 'buy' }, 'buy'],
])('the attributed service of %s with %p is %p', (category, label, service) => {
  expect(getServiceForBranchEvents(category, label)).toBe(service);
});

test('only some events have another name in attribution', () => {
  // Has no entry in the renaming table and so comes back unchanged.
  expect(gaToBranchConversion('conversion_open_crf')).toBe('conversion_open_crf');
  expect(gaToBranchConversion('impressions_Overview')).toBe('details_page_page_view');
});
