/*
 * Runs the leads epics and seller slices in a test store whose answers are made up from each
 * request's query string. A test sends actions, waits for send, then reads the result through
 * selectors and looks into sent for the requests that went out. So one test covers the whole way
 * from action through request and parser to state. The answers differ by query, which means that a
 * wrong parameter shows up as a wrong value in state.
 */
import { startStore, type Answer } from 'test-kit';
import { initSubBrokersData } from '@tavreno/common/domain/accounts/subBrokers';
import { getFilters } from '../../listings/filters/filters';
import { HomeSelectors } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import { LeadCountSelectors } from '../counts/leadCounts';
import {
  fetchCountDateRange,
  fetchLeadCounts,
  fetchLeadsFilters,
  fetchLeadsFiltersRevamp,
  fetchLeadStatusMasterList,
  getCountLeadsWithFilters,
} from '../leadActions';
import { leadsEpics } from '../leadsEpics';
import { LEADS } from '../LEADS';
import { LeadOptionSelectors } from './leadOptions';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;

/**
 * Each test hands in a function from query to answer, and what it returns is wrapped in body.data.
 * A test that returns its own data field therefore has that one nested inside.
 */
const start = (answer: (query: URLSearchParams) => object) =>
  startStore({
    slices: sellerSlices,
    epics: leadsEpics,
    person: 'farah-siddiqui',
    // The query is what stands behind the question mark. A url without one gives empty parameters,
    // so get returns null and has returns false.
    instead: ({ url }): Answer => ({ body: { data: answer(new URLSearchParams(url.split('?')[1])) } }),
  });

test('places that are asked for at once go each to their own service', async () => {
  const { send, getState, sent } = await start((query) => {
    const service = query.get('service_type') ?? '';
    // The locality echoes the service that was asked for, so answers stored under the wrong
    // service would be noticed. The second locality has no name and has to be dropped.
    return {
      data: {
        lead_localities: [{ locality: service, locality_name: `Near ${service}` }, { locality: 'nameless' }],
        sellers_lead_count: [{ profile_uuid: 'farah', lead_count: 4 }],
      },
    };
  });
  // The count starts at 0, so a 4 can only have come from an answer.
  const team = { farah: { name: 'Farah', profile_uuid: 'farah', count: 0 } };
  await send(
    initSubBrokersData({
      subBrokersDataToStoreLeadsRent: team,
      subBrokersDataToStoreLeadsBuy: team,
      subBrokersDataToStoreLeadsPG: {},
      subBrokersDataToStoreListingsRent: {},
      subBrokersDataToStoreListingsBuy: team,
      subBrokersDataToStoreListingsPG: {},
    }),
    ...[SERVICE_BUY, SERVICE_RENT, SERVICE_PG].map((service) => fetchLeadsFilters({ service })),
  );
  for (const service of [SERVICE_BUY, SERVICE_RENT, SERVICE_PG])
    expect(LeadOptionSelectors.getLeadOptions(getState(), service).localities).toEqual([
      { locality: service, localityName: `Near ${service}` },
    ]);
  const { leads, listings } = getState().subBrokers;
  // Lead counts reach the leads side of the team and leave the listings side alone: Farah has 4
  // for rent leads and still 0 for buy listings.
  expect([leads.rent.farah?.count, listings.buy.farah?.count]).toEqual([4, 0]);
  // Requests are compared in the order of the services above: buy and rent name a property
  // category, PG doesn't.
  expect(sent.map(({ url }) => url.includes('property_category_id'))).toEqual([true, true, false]);
});

test('a filter that is being chosen is counted as the list will ask, up to the highest price', async () => {
  // Only the counting request has per_page, which tells the two kinds of request apart here. Its
  // answer is 6 if the highest price went along as 800, and 99 otherwise.
  const { send, getState, sent } = await start((query) =>
    query.has('per_page')
      ? { total_lead_count: query.get('max_price') === '800' ? 6 : 99 }
      : { data: { min_price: 100, max_price: 900 } },
  );
  await send(fetchLeadsFiltersRevamp({ service: SERVICE_BUY, propertyCategoryId: '1' }));
  expect(getFilters(getState()).defaultValuesLeadsRevamp).toMatchObject({ minPrice: 100, maxPrice: 900 });
  await send(
    getCountLeadsWithFilters({
      service: SERVICE_BUY,
      propertyCategoryType: '1',
      filters: { minPrice: 100, maxPrice: 800 },
    }),
  );
  expect(LeadCountSelectors.getCountWithFilters(getState())).toBe(6);
  // The lowest price chosen, 100, is the same as the default that was loaded before, so it isn't
  // sent. The filters have to be fetched first for that comparison.
  expect(sent.at(-1)?.url).not.toContain('min_price');
});

test('leads are counted by service, and new ones by their days', async () => {
  const { send, getState } = await start((query) =>
    query.has('per_page')
      ? { total_lead_count: query.get('lead_seller_status_ids') === '1' ? 2 : 5 }
      : { total_buy_lead_count: 3, total_rent_lead_count: '2' },
  );
  const days = { service: SERVICE_BUY, propertyCategoryType: '1', startTime: 1, endTime: 2 };
  await send(
    fetchLeadCounts(),
    fetchCountDateRange({ ...days, key: LEADS.NEW }),
    fetchCountDateRange({ ...days, key: 'Today' }),
  );
  expect(HomeSelectors.getLeadsMeta(getState()).leadsCount).toBe(5);
  // The rent count comes as the text '2' and is stored as a number, and the missing PG count
  // becomes 0. Together they make the 5 that is expected above.
  expect(LeadCountSelectors.getResidentialLeadsCount(getState())).toEqual({ buy: 3, rent: 2, pg: 0 });
  // The NEW key has to be sent as status id 1 to get 2. Today asks without that status and gets 5.
  expect(LeadCountSelectors.getQuickFilterCounts(getState())).toEqual({ NEW: 2, Today: 5 });
});

test('statuses come in their order, and say by their colour how a lead ends', async () => {
  const { send, getState } = await start(() => ({
    statuses: [
      { id: 3, name: 'Too dear', parent_id: 2 },
      { id: 1, name: 'New', parent_id: null },
      { id: 2, name: 'Deal Success', parent_id: null },
    ],
  }));
  await send(fetchLeadStatusMasterList());
  // They arrive as 3, 1, 2 and leave sorted by id. Too dear is red although its parent is Deal
  // Success: a status with a parent takes the red pair whatever the parent is.
  expect(LeadOptionSelectors.getLeadStatuses(getState())).toMatchObject([
    { id: 1, bgColor: 'purpleEA', borderColor: 'purple2' },
    { id: 2, bgColor: 'cream7', borderColor: 'cream91' },
    { id: 3, bgColor: 'redBg', borderColor: 'redEA' },
  ]);
});
