import { HIGHLIGHTED_TABS, OWNER_FLOW_EVENTS, ownerTabRefs, setOwnerTabRefs } from './ownerTabRefs';

const { EVENT_VIEW_REF_UPDATE } = OWNER_FLOW_EVENTS;
const register = (names: readonly string[]) => names.forEach((name) => setOwnerTabRefs(null, name));

test('who waits for the owner’s tabs hears once that all are there, however late', () => {
  const early = jest.fn();
  const late = jest.fn();
  ownerTabRefs.setListener(EVENT_VIEW_REF_UPDATE, early);
  register(HIGHLIGHTED_TABS.slice(0, 3));
  expect(early).not.toHaveBeenCalled();
  register(HIGHLIGHTED_TABS);
  register(HIGHLIGHTED_TABS);
  expect(early).toHaveBeenCalledTimes(1);

  const stop = ownerTabRefs.setListener(EVENT_VIEW_REF_UPDATE, late);
  jest.advanceTimersByTime(800);
  expect(late).toHaveBeenCalledTimes(1);
  stop();
  jest.advanceTimersByTime(800);
  register(HIGHLIGHTED_TABS);
  expect(late).toHaveBeenCalledTimes(1);
});

test('the tour gets the tabs that it names', async () => {
  register(HIGHLIGHTED_TABS);
  const found = await ownerTabRefs.resolveNodesLayoutMeasure(['leadsTab', 'elsewhere']);
  expect(found).toEqual([{ status: 'fulfilled', value: { name: 'leadsTab', viewRef: null } }]);
  ownerTabRefs.clearTabRefs();
  expect(await ownerTabRefs.resolveNodesLayoutMeasure(['leadsTab'])).toEqual([]);
});
