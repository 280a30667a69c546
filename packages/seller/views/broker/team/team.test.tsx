/*
 * Tests the broker's team from the outside: a store with the real slices and epics runs against
 * the test kit's network, and most tests press and type in the rendered screen. The helpers build
 * on each other: start makes a store for a broker, openTeam renders the screen on it, and openCaps
 * goes on to the caps table with fixed slots. A test can hand in a function that replaces chosen
 * answers; where it returns undefined, the usual answer comes. Afterwards the tests check what is
 * shown, what is stored or what was sent.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { renderWith, settle, startStore, type StoreOptions } from 'test-kit';
import { fetchProfileDetailsPublic } from '@tavreno/common/domain/accounts/accountActions';
import { teamOf } from '@tavreno/common/domain/accounts/createUserDetailsRequest';
import { updateLeadsCountSubBrokerRevamp } from '@tavreno/common/domain/accounts/subBrokers';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { profileEpics } from '../../accounts/profileEpics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { UserSelectors } from '../../shared/UserSelectors';
import { sellerSlices } from '../../slices';
import { pagesShown } from './PaginationFooter';
import { SubBrokerManagementScreen } from './SubBrokerManagementScreen';
import { createSubBroker, isSubBrokerValid, setSubBrokerData, unlinkSubBroker } from './teamActions';
import { subBrokersEpic } from './teamEpics';

type Instead = StoreOptions<object>['instead'];

const start = async (instead?: Instead) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...subBrokersEpic, ...profileEpics],
    person: 'farah-siddiqui',
    instead,
  });
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.BROKER_PC }));
  return store;
};

const openTeam = async (instead?: Instead) => {
  const store = await start(instead);
  renderWith(store, SubBrokerManagementScreen);
  await settle();
  // Reads the newest message, because each code sent adds one and an older code may no longer be
  // the one wanted. Without a message or four digits it gives an empty text.
  const lastCode = async (): Promise<string> => {
    const messages = await store.ask<string[]>('phone-network/messages');
    return /\d{4}/.exec(messages.at(-1) ?? '')?.[0] ?? '';
  };
  return { ...store, lastCode };
};

/**
 * Settles after the press, so that requests and the renders they cause are done before the next
 * step looks for its element.
 */
const press = async (id: string) => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};
const write = (id: string, text: string) => fireEvent.changeText(screen.getByTestId(id), text);

const NEW_NUMBER = '9812345678';
/** Of a broker who works alone. */
const KNOWN_NUMBER = '9000000021';

test('who joins can be found in the leads filter at once, and who leaves is gone from it', async () => {
  const { send, ask, getState } = await start();
  const team = () => Object.values(getState().subBrokers.leads.buy).map(({ name }) => name);
  await send(fetchProfileDetailsPublic({ detail: teamOf(UserSelectors.getUserData(getState())) }));
  await send(updateLeadsCountSubBrokerRevamp({ subBrokersData: getState().subBrokers.leads.buy }));

  // The number has to be in the store before it is checked: phoneCheck drops an answer whose phone
  // differs from the stored one.
  await send(setSubBrokerData({ data: { phone: NEW_NUMBER } }), isSubBrokerValid({ phone: NEW_NUMBER }));
  const [message = ''] = await ask<string[]>('phone-network/messages');
  const body = { phone: NEW_NUMBER, otp: /\d{4}/.exec(message)?.[0] ?? '', name: 'Asha Verma' };
  await send(createSubBroker({ body, callback: jest.fn() }));
  expect(team()).toEqual(['Farah Siddiqui (Myself)', 'Ravi Teja', 'Sneha Reddy', 'Asha Verma']);

  // The broker's own entry comes first, as the expected names above show. The others leave one
  // after another and hand their listings to that first uuid.
  const [own = '', ...others] = Object.keys(getState().subBrokers.leads.buy);
  for (const uuid of others)
    await send(
      unlinkSubBroker({ body: { child_profile_uuid: uuid, new_profile_uuid: own }, onSuccess: jest.fn() }),
    );
  // Once the last of the others is gone, the filter is empty altogether: the broker's own entry
  // doesn't stay in it alone.
  expect([team(), getState().subBrokers.leadsRevamp]).toEqual([[], {}]);
});

test('a wrong code leads back to it, and nobody types name and address again', async () => {
  const { lastCode } = await openTeam();
  await press('addSubBroker');
  write('subBrokerPhone_input', NEW_NUMBER);
  await press('checkSubBroker');
  // The wrong code passes this step and is refused only when createSubBroker sends it along with
  // the name.
  write('subBrokerCode', '0000');
  await press('verifySubBroker');
  write('subBrokerName_input', 'Asha Verma');
  write('subBrokerEmail_input', 'asha@example.com');
  await press('createSubBroker');

  // After the refusal the code can be typed again. Name and address are not written a second time,
  // so the next creation succeeds only if the form has kept them.
  write('subBrokerCode', await lastCode());
  await press('verifySubBroker');
  await press('createSubBroker');
  expect(screen.getByTestId('saveCaps')).toBeTruthy();
  // Who has nothing yet keeps nobody from going on.
  await press('saveCaps');
  expect(screen.getByTestId('subBrokerCreated')).toHaveTextContent(/Asha Verma/);
});

// The two answers take different ways through phoneCheck: status 500 ends in failed, while valid:
// false ends in done. Both must keep the exists flag of the first check.
test.each([
  ['can’t be sent', { status: 500, body: {} }],
  ['is refused', { body: { valid: false } }],
])('a known number stays known when its second code %s', async (_how, answer) => {
  // Stays false for the first check, so that the number is found to be known before the second
  // code goes wrong.
  let isDown = false;
  const { sent } = await openTeam(({ url }) =>
    isDown && url.includes('sub-brokers/otp') ? answer : undefined,
  );
  await press('addSubBroker');
  write('subBrokerPhone_input', KNOWN_NUMBER);
  await press('checkSubBroker');
  isDown = true;
  await press('resendSubBrokerCode');
  expect(screen.getByText(SELLER_CONSTANTS.NO_NEW_CODE)).toBeTruthy();
  write('subBrokerCode', '1234');
  await press('verifySubBroker');
  // For a known number, verifying the code posts the creation directly, without a step for the
  // name. A lost exists flag would show here as a different last request.
  expect(sent.at(-1)?.url).toMatch(/sub-brokers$/);
});

test('who can’t be asked isn’t said to be refused', async () => {
  // A failed request says nothing about the number, so it must lead to the message for an
  // unchecked number and not to the one for a refusal.
  await openTeam(({ url }) => (url.includes('sub-brokers/otp') ? { status: 500, body: {} } : undefined));
  await press('addSubBroker');
  write('subBrokerPhone_input', NEW_NUMBER);
  await press('checkSubBroker');
  expect(screen.getByText(SELLER_CONSTANTS.NUMBER_NOT_CHECKED)).toBeTruthy();
  expect(screen.queryByText(SELLER_CONSTANTS.SUB_BROKER_ERROR)).toBeNull();
});

test('nobody has joined who isn’t named by the answer', async () => {
  const { send } = await start(({ url, method }) =>
    method === 'POST' && url.endsWith('/sub-brokers') ? { body: { data: null } } : undefined,
  );
  const callback = jest.fn();
  const onFailed = jest.fn();
  await send(createSubBroker({ body: { phone: NEW_NUMBER, otp: '1234' }, callback, onFailed }));
  // The answer arrives with success but holds neither uuid nor name. So the next step is never
  // called, and onFailed is called once with false, as the code wasn't what was refused.
  expect([callback.mock.calls, onFailed.mock.calls]).toEqual([[], [[false]]]);
});

test('a page that didn’t come is asked for again, and the team is still there', async () => {
  let isDown = false;
  const { sent } = await openTeam(({ url }) => {
    // The word inactive contains active, so the list of those who have left is excluded by name
    // and keeps its usual answer.
    if (!url.includes('sub-brokers/pages') || url.includes('inactive')) return undefined;
    const people = [{ uuid: 'ravi', name: 'Ravi Teja' }];
    return {
      body: isDown ? { data: null } : { sub_brokers: people, meta: { current_page: 1, total_pages: 3 } },
    };
  });
  // From here the answer has no sub_brokers array. The list epic takes that as an error for page 2
  // and leaves page 1 in the store, which is why Ravi is still shown and the retry asks for page
  // 2.
  isDown = true;
  fireEvent.press(screen.getByLabelText('Page 2'));
  await settle();
  expect(screen.getByText('Ravi Teja')).toBeTruthy();
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(sent.at(-1)?.url).toContain('&page=2');
});

test('who wants another number isn’t led back by a code for the old one', async () => {
  await openTeam();
  await press('addSubBroker');
  write('subBrokerPhone_input', NEW_NUMBER);
  await press('checkSubBroker');
  // Pressed without settling, so the answer is still under way when the broker goes back to the
  // number.
  fireEvent.press(screen.getByTestId('resendSubBrokerCode'));
  await press('changeSubBrokerPhone');
  expect(screen.getByTestId('checkSubBroker')).toBeTruthy();
});

/**
 * The caps of 5, 0 and 5 use up the total of 10 exactly, so raising one of them needs another to
 * be lowered.
 */
const SLOTS = {
  meta: {
    products_info: [{ key: 'LISTING', index: 0, name: 'Listings', total: 10 }],
    benefits_info: [],
  },
  ravi: { name: 'Ravi', active_listings_count: 1, slot_caps: [{ listing_cap: 5 }] },
  asha: { name: 'Asha', active_listings_count: 0, slot_caps: [{ listing_cap: 0 }] },
  farah: { name: 'Farah', is_parent: true, active_listings_count: 1, slot_caps: [{ listing_cap: 5 }] },
};

const openCaps = async () => {
  const store = await openTeam(({ url, method }) =>
    method === 'GET' && url.includes('sub-brokers/slots')
      ? { status: 200, text: JSON.stringify({ data: SLOTS }) }
      : undefined,
  );
  await press('manageCaps');
  // The parent stands first in the table although the answer names them last, hence this order of
  // the cells.
  const [farah, ravi, asha] = screen.getAllByTestId('cap_listing_0');
  // A function, so that it counts the requests sent by the time it is called. The method is
  // checked too, as reading the slots has the same word in its address.
  const saved = () => store.sent.filter(({ url, method }) => method === 'POST' && url.includes('slots'));
  return { ...store, cells: { farah, ravi, asha }, saved };
};
type Cell = Awaited<ReturnType<typeof openCaps>>['cells']['farah'];

const type = (cell: Cell, text: string | undefined): void => {
  // A cell taken from the array may be undefined, and a test that typed into nothing could pass
  // for the wrong reason.
  if (!cell) throw new Error('There is no such cell');
  fireEvent(cell, 'focus');
  if (text !== undefined) fireEvent.changeText(cell, text);
  fireEvent(cell, 'blur');
};

test('no more is shared out than the package gives', async () => {
  const { cells, saved } = await openCaps();
  // Now 5 + 7 + 0 = 12 is more than 10, and nothing is sent. With 3 for Farah it is 3 + 7 + 0 =
  // 10, which fits exactly.
  type(cells.ravi, '7');
  await press('saveCaps');
  expect(saved()).toHaveLength(0);
  type(cells.farah, '3');
  await press('saveCaps');
  expect(JSON.parse(String(saved()[0]?.body))).toEqual({
    slot_caps: { farah: [{ listing_cap: 3 }], ravi: [{ listing_cap: 7 }], asha: [{ listing_cap: 0 }] },
  });
});

test('a cell that is emptied counts as none, which nobody who had some is left with', async () => {
  const { cells, saved } = await openCaps();
  // Ravi had a cap of 5 and has an active listing, so a 0 for him blocks saving. Asha's 0 doesn't,
  // as the test before this one shows.
  type(cells.ravi, '');
  await settle();
  expect(cells.ravi?.props.value).toBe('0');
  expect(screen.getByTestId('capTooltip')).toBeTruthy();
  await press('saveCaps');
  expect(saved()).toHaveLength(0);
});

test('on an iPhone a cell empties for typing, and stays as it was without', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const { cells } = await openCaps();
  // Focus and blur come without any typing between them: the empty cell is then no input, and the
  // 5 has to return instead of becoming 0.
  if (cells.ravi) fireEvent(cells.ravi, 'focus');
  expect(cells.ravi?.props.value).toBe('');
  if (cells.ravi) fireEvent(cells.ravi, 'blur');
  expect(cells.ravi?.props.value).toBe('5');
});

// Up to five pages are shown in full. With more, the first and last page stay, and before and
// after mark the gaps: page 5 of 10 shows its neighbours 4 and 6, while at either end a run of
// five is shown.
test.each([
  [1, 10, '1 2 3 4 5 after 10'],
  [5, 10, '1 before 4 5 6 after 10'],
  [10, 10, '1 before 6 7 8 9 10'],
  [2, 5, '1 2 3 4 5'],
  [1, 2, '1 2'],
])('on page %i of %i one sees %s', (current, total, shown) => {
  expect(pagesShown(current, total).join(' ')).toBe(shown);
});
