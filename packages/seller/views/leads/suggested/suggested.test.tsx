/*
 * Checks the bonus leads from the picking rules up to the screens. The picking cases call
 * pickSuggestions directly on a fixed set of rows. The others start a store with the leads epics,
 * render the section, the page or the answers against it, and replace the reply to the suggestions
 * request where a case needs an empty or failed one.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { sellerSlices } from '../../slices';
import { saveSuggestedLead } from '../leadActions';
import { leadsEpics } from '../leadsEpics';
import { BonusLeadsFaqScreen } from './BonusLeadsFaqScreen';
import { BonusLeadsScreen } from './BonusLeadsScreen';
import { pickSuggestions } from './pickSuggestions';
import type { SuggestedLead } from './SuggestedLead';
import { SuggestedLeadsSection } from './SuggestedLeadsSection';

/**
 * A row that passes the completeness check as it stands: a rent lead for listing 42, with every
 * field a case may want to spoil open to override.
 */
const row = (id: number, more: Partial<SuggestedLead> = {}): SuggestedLead => ({
  lead_id: id,
  service_object_id: '42',
  service: 'Leads::Rent',
  buyer_profile_uuid: `b${id}`,
  buyer_name: `Buyer ${id}`,
  seller_uuid: 's',
  ...more,
});
/**
 * Row 3 belongs to the other service and row 4 to another listing, whose id is a number and not
 * text. Row 5 has no buyer name, so it is neither picked nor counted among the others.
 */
const ROWS = [
  row(1),
  row(2),
  row(3, { service: 'Leads::Resale' }),
  row(4, { service_object_id: 43 }),
  row(5, { buyer_name: '' }),
];

// The last number is how many complete rows of the listing are for the other service. For 'buy'
// and listing 43 only row 4 is left; it is a rent lead, so nobody is picked and the count is 1.
// With { 9: true } no earlier lead is found, so the first suited row comes alone.
test.each<[string, Parameters<typeof pickSuggestions>[1], Record<string, true>, number[], number]>([
  ['all of a service', { service: 'rent' }, {}, [1, 2, 4], 1],
  ['those of a listing', { service: 'rent', propertyId: 42 }, {}, [1, 2], 1],
  ['who was offered before', { service: 'rent', propertyId: '42' }, { 2: true }, [2], 1],
  ['a new one when nobody of them is left', { service: 'rent', propertyId: 42 }, { 9: true }, [1], 1],
  ['nobody', { service: 'buy', propertyId: 43 }, {}, [], 1],
])('%s', (_what, wanted, shown, ids, others) => {
  const found = pickSuggestions(ROWS, wanted, shown);
  expect([found.picked.map(({ lead_id: id }) => id), found.others]).toEqual([ids, others]);
});

/**
 * A case returns undefined from instead for the requests it doesn't want to replace.
 */
const start = (instead?: (request: SentRequest) => Answer | undefined) =>
  startStore({ slices: sellerSlices, epics: leadsEpics, person: 'farah-siddiqui', instead });

test('a seller looks through the bonus leads above their own, and finds them on a page', async () => {
  const store = await start();
  const page = renderWith(store, () => (
    <SuggestedLeadsSection chatLeadsCount={2} onOpenChatLeads={() => {}} service="rent" />
  ));
  await settle();
  expect(screen.getByTestId('openChatLeads')).toBeTruthy();
  fireEvent.press(screen.getByTestId('openSuggestions'));
  // Compared with the store and not with a fixed number, so the test holds however many leads the
  // kit answers with.
  const count = screen.getAllByTestId('suggestedLead').length;
  expect(count).toBe(store.getState().leads.suggestedLeads.rent?.data.length);
  page.unmount();
  renderWith(store, BonusLeadsScreen, { service: 'rent' });
  await settle();
  expect(screen.getAllByText(/^Say Hi$/).length).toBeGreaterThan(0);
});

test('when they can’t be had the section says so beside chat leads, and nothing without', async () => {
  // The 500 leads to the failed branch of the epic, which saves an empty list marked with
  // hasFailed.
  const store = await start(({ url }) => (url.includes('suggested') ? { status: 500, body: {} } : undefined));
  store.dispatch(saveSuggestedLead({ serviceName: 'rent', data: [] }));
  const show = async (chatLeadsCount: number) => {
    const page = renderWith(store, () => (
      <SuggestedLeadsSection chatLeadsCount={chatLeadsCount} onOpenChatLeads={() => {}} service="rent" />
    ));
    await settle();
    const isTold = screen.queryByTestId('noSuggestions') !== null;
    page.unmount();
    return isTold;
  };
  expect([await show(2), await show(0)]).toEqual([true, false]);
});

// The flag says whether the empty list is a real answer: true expects the notice that there are
// none, false expects "Try again" in its place.
test.each<[string, Answer, boolean]>([
  ['nobody to offer', { body: [] }, true],
  ['no answer', { status: 500 }, false],
  ['an answer that is none', { body: { error: true } }, false],
])('the page of bonus leads tells, with %s, whether that is known', async (_what, answer, isKnown) => {
  const store = await start(({ url }) => (url.includes('suggested') ? answer : undefined));
  renderWith(store, BonusLeadsScreen, { service: 'rent' });
  await settle();
  expect(screen.queryByTestId('noBonusLeads') !== null).toBe(isKnown);
  expect(screen.queryByText('Try again') === null).toBe(isKnown);
});

// The sample leads are there in both cases; only the links depend on there being bonus leads.
test.each([
  ['with bonus leads', 2],
  ['without any', 0],
])('%s the answers lead on to them, or don’t', async (_what, links) => {
  const store = await start(({ url }) =>
    links === 0 && url.includes('suggested-leads') ? { body: [] } : undefined,
  );
  renderWith(store, BonusLeadsFaqScreen, { service: 'rent' });
  await settle();
  expect(screen.getAllByTestId('sampleLead')).toHaveLength(3);
  expect(screen.queryAllByRole('link')).toHaveLength(links);
});
