/*
 * Drives the whole leads tab against a store with the real slices and epics, and judges it by the
 * requests that went out and by the tabs in front. Each test calls open first, which signs a
 * person in, draws the screen with its modal box and waits for the first list. After that a test
 * presses tabs or dispatches actions, lets things settle, and reads lists, front or tabs. Requests
 * pile up in one array during a test, so the expected lists include the one from opening.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { ModalBox } from '@tavreno/common/ui/sheets/ModalBox';
import { profileEpics } from '../../accounts/profileEpics';
import { setChatUserUnreadCount } from '../../chat/chatActions';
import { unreadMessagesModalCountIncrement } from '../../chat/chatExtras';
import { defaultLeadsFilterBuy, defaultLeadsFilterRent } from '../../listings/filters/defaultFilters';
import { registerModalBox } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import { updateLeadsFilters, updateLeadsInitialTabRevamp, updateLeadsRevampState } from '../leadActions';
import { leadsEpics } from '../leadsEpics';
import { leadsTabEpics } from '../leadsTabEpics';
import { LeadsTabScreen } from './LeadsTabScreen';

const { COMMERCIAL_LC, SERVICE_RENT } = SELLER_CONSTANTS;

/**
 * Brokers and builders are different people of the test kit, so the role and the person's data go
 * together.
 */
const open = async (userType: string = USER_TYPE.BROKER_PC, params?: object) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...leadsEpics, ...leadsTabEpics, ...profileEpics],
    person: userType === USER_TYPE.BROKER_PC ? 'farah-siddiqui' : 'vikram-shetty',
  });
  // The role is set before the first render, as it decides which tabs and lists the screen starts
  // with.
  store.dispatch(setTypeOfUser({ userType }));
  const page = renderWith(
    store,
    () => (
      <>
        <LeadsTabScreen />
        <ModalBox ref={registerModalBox} />
      </>
    ),
    params,
  );
  // This can only follow the render, which is where the navigation comes from.
  setNavigationRef('SELLER', page.navigation as never);
  await settle();
  /** The first pages of lists that were asked for. */
  const lists = (): string[] =>
    store.sent.flatMap(({ url }) => {
      // An entry reads service, category, locality, such as "rent 1 b1". A missing parameter
      // prints as "null". The pattern wants a question mark right after "leads", so requests for
      // counts are left out.
      const query = new URLSearchParams(url.split('?')[1]);
      return /seller\/leads\?/.test(url) && query.get('page_number') === '1'
        ? [`${query.get('service_type')} ${query.get('property_category_id')} ${query.get('locality_uuid')}`]
        : [];
    });
  return { ...store, ...page, lists };
};

/**
 * The sector pills and the service tabs share one role, so with both on screen this gives two
 * names, the pill first.
 */
const front = (): string[] => screen.getAllByRole('tab', { selected: true }).map(({ props }) => props.testID);
/**
 * The query form gives an empty array where getAll would throw, and builders have no such tabs.
 */
const tabs = (): string[] => screen.queryAllByTestId(/^topTab_/).map(({ props }) => props.testID);
/**
 * Waiting here lets the requests that a press sets off finish before a test reads them.
 */
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};

// The reference would otherwise outlive its test and point the next one at a page that is gone.
afterEach(() => setNavigationRef('SELLER', { current: null }));

// Buy is in front on opening, so its request comes from open. Going back to it adds nothing.
test('each service’s leads are asked for when they are first seen', async () => {
  const { lists } = await open();
  await press('topTab_rentLead');
  await press('topTab_buyLead');
  expect(lists()).toEqual(['buy 1 null', 'rent 1 null']);
});

test('commercial listings have no PGs: those for sale come to the front', async () => {
  await open();
  await press('topTab_pgLead');
  await press('pill-Commercial');
  expect([front(), tabs()]).toEqual([
    ['pill-Commercial', 'topTab_buyLead'],
    ['topTab_buyLead', 'topTab_rentLead'],
  ]);
});

// The third entry comes from the new filter. Leaving the tab and coming back must not add a
// fourth.
test('a filter that was chosen for the list in view opens it anew, once', async () => {
  const { lists, dispatch } = await open();
  await press('topTab_rentLead');
  act(() => void dispatch(updateLeadsFilters({ ...defaultLeadsFilterRent, localities: ['b1'] })));
  await settle();
  await press('topTab_buyLead');
  await press('topTab_rentLead');
  expect(lists()).toEqual(['buy 1 null', 'rent 1 null', 'rent 1 b1']);
});

// Each switch of sector stores the default filter, so b1 is missing from the commercial request
// and stays missing after the return to homes.
test('the other sector shows all that there are, also on the way back', async () => {
  const { lists, dispatch } = await open();
  act(() => void dispatch(updateLeadsFilters({ ...defaultLeadsFilterBuy, localities: ['b1'] })));
  await settle();
  await press('pill-Commercial');
  await press('pill-Residential');
  expect(lists()).toEqual(['buy 1 null', 'buy 1 b1', 'buy 2 null', 'buy 1 null']);
});

test('pulled down, the list comes anew with its filter, and so does the count of its tab', async () => {
  const { sent, lists, dispatch } = await open();
  act(() => void dispatch(updateLeadsFilters({ ...defaultLeadsFilterBuy, localities: ['b1'] })));
  await settle();
  // Emptied in place, because lists reads this same array. From here on it holds just what the
  // pull brings.
  sent.splice(0);
  act(() => screen.getByTestId('leads_buy').props.refreshControl.props.onRefresh());
  await settle();
  expect(lists()).toEqual(['buy 1 b1']);
  expect(sent.some(({ url }) => url.includes('seller/leads/count'))).toBe(true);
});

test('a row shows whose lead it is, also to a broker whose team didn’t come with the login', async () => {
  await open();
  expect(screen.queryAllByTestId('subBroker')).not.toHaveLength(0);
});

// The first action names sector and service. The second names only PG, which commercial listings
// don't have, so the sector must go back to homes as well.
test('cards and links bring their sector and service to the front', async () => {
  const { dispatch } = await open();
  await press('topTab_pgLead');
  act(
    () =>
      void dispatch(
        updateLeadsRevampState({ sectorSelected: COMMERCIAL_LC, serviceSelected: [SERVICE_RENT] }),
      ),
  );
  await settle();
  expect(front()).toEqual(['pill-Commercial', 'topTab_rentLead']);
  act(() => void dispatch(updateLeadsInitialTabRevamp({ service: 'pg' })));
  await settle();
  expect(front()).toEqual(['pill-Residential', 'topTab_pgLead']);
});

test('builders only sell', async () => {
  const { lists } = await open(USER_TYPE.BUILDER_PC);
  expect([tabs(), lists()]).toEqual([[], ['buy 1 null']]);
});

// The number is how often the modal was already counted. One is below the limit of two and two is
// not. The last three rows start from zero, so that service, sector or role alone must keep the
// modal away.
test.each<[string, string, number, string, boolean]>([
  ['a broker', USER_TYPE.BROKER_PC, 1, 'topTab_rentLead', true],
  ['a broker who was told twice today', USER_TYPE.BROKER_PC, 2, 'topTab_rentLead', false],
  ['a broker who looks at PGs', USER_TYPE.BROKER_PC, 0, 'topTab_pgLead', false],
  ['a broker who looks at shops', USER_TYPE.BROKER_PC, 0, 'pill-Commercial', false],
  ['a builder', USER_TYPE.BUILDER_PC, 0, 'pill-Residential', false],
])('%s hears of new messages', async (_who, userType, times, place, isTold) => {
  const { dispatch } = await open(userType);
  await press(place);
  // The counting comes before the unread messages, since the modal can't be due while there are
  // none.
  act(() => {
    for (let time = 0; time < times; time += 1) dispatch(unreadMessagesModalCountIncrement());
    dispatch(setChatUserUnreadCount(3));
  });
  await settle();
  expect(screen.queryByTestId('unreadMessagesModal') !== null).toBe(isTold);
});
