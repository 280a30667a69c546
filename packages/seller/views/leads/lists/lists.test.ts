/*
 * Runs the lists of leads through a store with the real slices and epics, while the answers come
 * from the test kit or from the test itself. The tests send the same actions as the screens and
 * then read the selectors or the requests that went out. They cover paging after a failure,
 * filters kept by service, chat leads, the order for owners, sign-out, and the sector and service
 * in front.
 */
import { startStore, type Answer, type SentRequest } from 'test-kit';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { defaultLeadsFilterBuy, defaultLeadsFilterRent } from '../../listings/filters/defaultFilters';
import { listingKey } from '../../listings/listingKeys';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import {
  fetchLead,
  fetchLeadCommercial,
  fetchLeadsFilters,
  setLeadsService,
  updateLeadsPropertyCategoryTypeId,
  updateLeadsRevampState,
} from '../leadActions';
import { leadsEpics } from '../leadsEpics';
import { LeadOptionSelectors } from '../options/leadOptions';
import { getLeadList } from './leadLists';
import { getLeads, LeadsSelector } from './LeadSelectors';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG, COMMERCIAL_LC } = SELLER_CONSTANTS;

/**
 * `instead` may answer a request in place of the kit. If it returns undefined the kit's own answer
 * is used, which some tests below rely on.
 */
const start = (
  instead: (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>,
  person = 'farah-siddiqui',
) => startStore({ slices: sellerSlices, epics: leadsEpics, person, instead });

/**
 * There is always a next page and the total is 40 unless a test says otherwise, so a list made of
 * these doesn't end by itself.
 */
const pageOf = (ids: readonly number[], more: object = {}, total = 40): Answer => ({
  body: {
    data: { leads: ids.map((id) => ({ id, ...more })), total_lead_count: total, next_page_exist: true },
  },
});

/**
 * Reads the page and the query back from the address, so a test can answer by page and check what
 * was asked.
 */
const wanted = ({ url }: SentRequest) => {
  const query = Object.fromEntries(new URLSearchParams(url.split('?')[1]));
  return { page: Number(query.page_number), query };
};

test('a page that fails leaves those before it, and scrolling goes on behind it', async () => {
  let fails = true;
  const { send, getState } = await start((request) => {
    const { page } = wanted(request);
    // The ids tell the page they came from: page 1 gives 10 and 11, page 2 gives 20 and 21.
    return page === 3 && fails ? { status: 400 } : pageOf([page * 10, page * 10 + 1]);
  });
  const rent = () => {
    const { leads, fetching } = getLeads(getState()).rent;
    return { ids: leads.map(({ id }) => id), fetching };
  };
  // Each page is awaited before the next is asked for, so the failure of page 3 meets a list that
  // already holds two pages.
  for (const pageNumber of [1, 2, 3]) await send(fetchLead({ pageNumber, service: SERVICE_RENT }));
  // The failure neither removes the first four leads nor leaves the list loading.
  expect(rent()).toEqual({ ids: [10, 11, 20, 21], fetching: false });
  fails = false;
  // The same page is asked for again before page 4, so 30 and 31 take their place ahead of 40 and
  // 41.
  await send(fetchLead({ pageNumber: 3, service: SERVICE_RENT }));
  await send(fetchLead({ pageNumber: 4, service: SERVICE_RENT }));
  expect(rent().ids).toEqual([10, 11, 20, 21, 30, 31, 40, 41]);
});

test('each service keeps the filter it was asked with, also when it is asked anew', async () => {
  // Lead 7 stands for an answer narrowed by locality and lead 8 for one that isn't, so the id
  // shows whether the filter was sent.
  const { send, getState, sent } = await start((request) =>
    pageOf([wanted(request).query.locality_uuid ? 7 : 8], {}, 1),
  );
  const inBaner = { ...defaultLeadsFilterRent, localities: ['baner'] };
  await send(fetchLead({ pageNumber: 1, service: SERVICE_RENT, filters: inBaner }));
  await send(
    fetchLead({
      pageNumber: 1,
      service: SERVICE_BUY,
      filters: { ...defaultLeadsFilterBuy, minPrice: 5_000_000 },
    }),
  );
  // No filters are given here. The list has to take those it was last asked with, although buy was
  // asked for in between.
  await send(fetchLead({ pageNumber: 1, service: SERVICE_RENT, source: 'sync' }));
  expect(sent.map((request) => wanted(request).query)).toMatchObject([
    { service_type: 'rent', property_category_id: '1', locality_uuid: 'baner' },
    { service_type: 'buy', min_price: '5000000' },
    { service_type: 'rent', locality_uuid: 'baner' },
  ]);
  const { rent, pg } = getLeads(getState());
  // One lead matches the filter, so `current` is 1 and `total` is -1, as nobody knows how many
  // there are without it.
  expect(rent).toMatchObject({ leads: [{ id: 7 }], counts: { total: -1, current: 1 } });
  expect(getLeadList(getState(), listingKey(SERVICE_RENT)).filter?.filters.localities).toEqual(['baner']);
  // PG was never asked for, so both its counts are 0 instead of -1.
  expect(pg).toMatchObject({ leads: [], counts: { total: 0, current: 0 }, fetching: false });
});

test('a broker finds who asked about homes in one place, page by page', async () => {
  // Leaves all answers to the kit, so the place below is one that its filter options really offer.
  const { send, getState } = await start(() => undefined);
  await send(
    fetchLeadsFilters({ service: SERVICE_RENT }),
    fetchLead({ pageNumber: 1, service: SERVICE_RENT }),
  );
  // Read before the filter is set, as the total of the service is given as -1 afterwards.
  const all = getLeads(getState()).rent.counts.total;
  const [place] = LeadOptionSelectors.getLeadOptions(getState(), SERVICE_RENT).localities;
  const filters = { ...defaultLeadsFilterRent, localities: [place?.locality ?? ''] };
  await send(fetchLead({ pageNumber: 1, service: SERVICE_RENT, filters }));
  // Sent without filters: page 2 has to go on with the locality of page 1, or other places would
  // turn up below.
  await send(fetchLead({ pageNumber: 2, service: SERVICE_RENT }));
  const { leads, counts } = getLeads(getState()).rent;
  // More leads than one page holds prove that the second page was added and didn't replace the
  // first.
  expect(leads.length).toBeGreaterThan(SELLER_CONSTANTS.LEADS_PAGE_SIZE);
  expect(new Set(leads.map((lead) => lead.locality_name))).toEqual(new Set([place?.localityName]));
  expect(counts.current).toBeLessThan(all);
});

test('who wrote a message on the first page is known, and what they want', async () => {
  const { send, getState } = await start((request) => {
    // The id equals the page number, so lead 2 can only have come from page 2.
    const id = wanted(request).page;
    // Every lead carries the chat placement, so a difference between pages can't come from the
    // answers. Of the four apartment types, 3 and 4 remain once parsed; 8 and 999 get no entry.
    return pageOf([id], {
      placement: 'chat_button',
      agg_apartment_type_ids: [3, 8, 4, 999],
      polygon_uuid: { locality: 'b1', locality_name: 'Baner' },
    });
  });
  for (const pageNumber of [1, 2]) await send(fetchLead({ pageNumber, service: SERVICE_BUY }));
  const { leads, chatLeads, counts } = getLeads(getState()).buy;
  // Lead 2 is in the list but not among the chat leads, because only the first page stores their
  // ids.
  expect([leads, chatLeads].map((list) => list.map(({ id }) => id))).toEqual([[1, 2], [1]]);
  expect(leads[0]).toMatchObject({ agg_apartment_type_ids: [{ id: 3 }, { id: 4 }], locality_name: 'Baner' });
  expect(counts).toEqual({ total: 40, current: 40 });
});

test('an owner who hasn’t paid sees first whom they can answer, and no commercial PGs are asked for', async () => {
  // The blocked lead is sent first, so the order 2, 1 at the end can only come from sorting.
  const { send, getState, sent } = await start(
    () => ({
      body: {
        data: {
          leads: [{ id: 1, is_blocked: true }, { id: 2 }],
          total_lead_count: 2,
          next_page_exist: false,
        },
      },
    }),
    'new-owner',
  );
  // The type of user goes first, since the order of the list depends on who asks.
  await send(
    setTypeOfUser({ userType: USER_TYPE.OWNER_PC }),
    fetchLeadCommercial({ pageNumber: 1, service: SERVICE_BUY }),
    fetchLeadCommercial({ pageNumber: 1, service: SERVICE_PG }),
  );
  // Two fetches were sent but only the one for buy went out, as PG has no commercial list.
  expect(sent).toHaveLength(1);
  const { leads, isLastPage } = getLeads(getState()).commercial.buy;
  expect([leads.map(({ id }) => id), isLastPage]).toEqual([[2, 1], true]);
});

test('leads that come after a sign-out are nobody’s', async () => {
  // Does nothing until the request is made; then it becomes the function that delivers the answer,
  // so the test decides when that happens.
  let answer = (_page: Answer): void => undefined;
  const { send, dispatch, getState } = await start(
    () => new Promise<Answer>((resolve) => (answer = resolve)),
  );
  // Dispatched without waiting, because the answer is held back and has to be on its way still
  // when the sign-out comes.
  dispatch(fetchLead({ pageNumber: 1, service: SERVICE_BUY, showLoader: true }));
  dispatch({ type: RESET_REDUCER });
  // The answer arrives only after the reset, with a lead that belongs to the session before.
  answer(pageOf([1]));
  await send();
  expect(getLeads(getState()).buy.leads).toEqual([]);
  // The loader was started by the request, so it mustn't stay up once that request no longer
  // matters.
  expect(getState().common.loader.showing).toBe(false);
});

test('commercial listings have no PGs: then those for sale come to the front', async () => {
  const { dispatch, getState } = await start(() => undefined);
  // Service and sector are read together, since a change to one can move the other.
  const front = () => [
    LeadsSelector.getLeadsService(getState()),
    LeadsSelector.getIsCommercialLeads(getState()),
  ];
  dispatch(setLeadsService(SERVICE_PG));
  // PG can't stay with commercial listings, so buy takes its place.
  dispatch(updateLeadsPropertyCategoryTypeId({ propertyCategoryTypeId: '2' }));
  expect(front()).toEqual([SERVICE_BUY, true]);
  // Back at homes the service is still buy; PG doesn't return by itself.
  dispatch(updateLeadsPropertyCategoryTypeId({ propertyCategoryTypeId: '1' }));
  expect(front()).toEqual([SERVICE_BUY, false]);
  // Here one action brings both, and rent is kept because commercial listings have it.
  dispatch(updateLeadsRevampState({ sectorSelected: COMMERCIAL_LC, serviceSelected: [SERVICE_RENT] }));
  expect(front()).toEqual([SERVICE_RENT, true]);
});
