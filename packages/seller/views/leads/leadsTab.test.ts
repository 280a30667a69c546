/*
 * Checks both ways of opening the leads tab, from the action sent to the state it leaves. The
 * first test covers which lists are asked for, the second which sector, service and filters come
 * to the front.
 */
import { startStore } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { setCommercialListingMetaInStore } from '../shared/home';
import { sellerSlices } from '../slices';
import { updateLeadsInitialTab, updateLeadsInitialTabRevamp, type LeadsTabRequest } from './leadActions';
import { leadsEpics } from './leadsEpics';
import { leadsTabEpics } from './leadsTabEpics';

/**
 * The two arrays of epics go through a `Set`, so an epic found in both would still run once.
 */
const start = async (person: string, userType: string) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...new Set([...leadsEpics, ...leadsTabEpics])],
    person,
  });
  store.dispatch(setTypeOfUser({ userType }));
  return store;
};

// A count of 0 is falsy and leaves an owner without lists. With a count of 1, homes and commercial
// listings are each asked for under their own key.
test.each([
  ['without anything commercial asks for no list', 0, []],
  ['with a live shop asks for both sectors', 1, ['residential/rent', 'commercial/rent']],
])('an owner %s', async (_what, listingsRentActiveCount, lists) => {
  const { dispatch, getState, send } = await start('arjun-mehta', 'Owner');
  dispatch(setCommercialListingMetaInStore({ listingsMeta: { listingsRentActiveCount } }));
  await send(updateLeadsInitialTab({ service: 'rent' }));
  expect(getState().filters.leads.service).toBe('rent');
  expect(Object.keys(getState().leadLists)).toEqual(lists);
});

// The builder asks for rent and still gets buy, because `showAllLeads` sets the service of
// builders itself.
test.each<[string, LeadsTabRequest, object]>([
  ['Broker', { service: 'rent', isCommercial: true }, { service: 'rent', propertyCategoryTypeId: '2' }],
  ['Builder', { service: 'rent' }, { service: 'buy', propertyCategoryTypeId: '1' }],
])('a %s opens with %j', async (userType, request, shown) => {
  const { getState, send } = await start('farah-siddiqui', userType);
  await send(updateLeadsInitialTabRevamp(request));
  expect(getState().leads).toMatchObject(shown);
  // The id "3" comes back as the group name "2 BHK", and the bare locality id as an object.
  const filters = { bhk: ['3'], localities: ['l1'], minPrice: 5 };
  await send(updateLeadsInitialTabRevamp({ ...request, filters }));
  expect(getState().filters.leadsRevampFilters).toMatchObject({
    bhk: ['2 BHK'],
    localities: [{ locality: 'l1' }],
    minPrice: 5,
  });
});
