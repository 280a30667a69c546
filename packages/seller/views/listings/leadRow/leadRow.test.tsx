/*
 * Renders a lead row on a store built from the seller slices and checks what a seller can do with
 * it. The show helper sets the user type, then mounts the row beside the modal box and registers
 * the navigator, so that presses ending in a sheet or on another screen can be observed. Test ids
 * on the screen tell which ways of answering are offered, and the spies on Linking tell what would
 * leave the app. Cases start from one shared lead and override just the fields they are about.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { ModalBox } from '@tavreno/common/ui/sheets/ModalBox';
import type { LeadRecord } from '../../leads/LeadRecord';
import { registerModalBox } from '../../shared/modalBox';
import { sellerSlices } from '../../slices';
import { LeadListItem } from './LeadListItem';

/**
 * This lead qualifies for chat, WhatsApp, call and menu, so a case can take one away by changing a
 * field. It has no area, which the requirement text then skips: 4,500,000 to 12,000,000 reads as
 * 45 L - 1.2 Cr, right after the rooms.
 */
const LEAD: LeadRecord = {
  id: 7,
  lead_demand_user_id: '70',
  name: 'Asha Rao',
  phone_number: '9876543210',
  email: 'asha@example.com',
  profile_uuid: 'buyer',
  seller_profile_uuid: 'seller',
  service_type: 'rent',
  service_type_group: 'rent',
  property_config: { service_object_status: 'ACTIVE' },
  agg_apartment_type_ids: [{ id: 3 }],
  agg_min_price: 4_500_000,
  agg_max_price: 12_000_000,
};

const show = async (
  fields: Partial<LeadRecord> = {},
  props: Partial<Parameters<typeof LeadListItem>[0]> = {},
  userType: string = USER_TYPE.BROKER_PC,
) => {
  const store = await startStore({ slices: sellerSlices, epics: [], person: 'farah-siddiqui' });
  store.dispatch(setTypeOfUser({ userType }));
  const page = renderWith(
    store,
    <>
      <LeadListItem lead={{ ...LEAD, ...fields }} {...props} />
      <ModalBox ref={registerModalBox} />
    </>,
  );
  // Code outside the components, such as openLead, finds its navigator through this ref and not
  // through a hook.
  setNavigationRef('SELLER', { current: page.navigation } as never);
  await settle();
  return { ...store, ...page };
};

const WAYS = { tavrenoChat: 'chat', leadWhatsApp: 'whatsapp', leadCall: 'call', leadMenu: 'more' };
/**
 * The names come out in the order of WAYS, not in that of the screen, so the expected strings
 * don't depend on the layout.
 */
const ways = (): string =>
  Object.entries(WAYS)
    .flatMap(([id, name]) => (screen.queryByTestId(id) ? [name] : []))
    .join(' ');
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};

// Spying on a method that is already spied on gives back the same spy with its earlier calls,
// hence the clearing: one test compares the full list of calls, another wants none.
beforeEach(() => {
  jest.spyOn(Linking, 'canOpenURL').mockClear().mockResolvedValue(true);
  jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(undefined);
});
afterEach(() => setNavigationRef('SELLER', { current: null }));

// Leaving out the address takes away the menu, while a missing account takes away the chat. The
// flow of chat leads drops WhatsApp and call though the number is there.
test.each<[string, Partial<LeadRecord>, object, string]>([
  ['a home that is let', {}, {}, 'chat whatsapp call more'],
  ['a PG', { service_type: 'pg', service_type_group: 'pg' }, {}, 'whatsapp call more'],
  ['a shop', {}, { isCommercial: true }, 'whatsapp call more'],
  [
    'a home that isn’t on offer',
    { property_config: { service_object_status: 'INACTIVE' } },
    {},
    'whatsapp call more',
  ],
  ['somebody without an account', { profile_uuid: undefined }, {}, 'whatsapp call more'],
  ['somebody without an address', { email: undefined }, {}, 'chat whatsapp call'],
  ['somebody who wrote a message', {}, { chatLeadsFlow: true }, 'chat more'],
])('a lead about %s is answered in its own ways', async (_what, fields, props, expected) => {
  await show(fields, props);
  expect(ways()).toBe(expected);
});

test('builders don’t chat, and a switch leaves nothing but the chat to the others', async () => {
  const { unmount } = await show({}, {}, USER_TYPE.BUILDER_PC);
  expect(ways()).toBe('whatsapp call more');
  // The first row has to go before the second is mounted, or the queries by test id could meet
  // both.
  unmount();
  const { dispatch } = await show();
  // The switch is thrown after mounting, so this also shows that a row already on the screen
  // follows the remote config.
  act(() => void dispatch(saveRemoteConfig({ showTavrenoChatBtnForFreeSeller: true })));
  expect(ways()).toBe('chat more');
});

test('WhatsApp and phone open with the country’s code', async () => {
  await show();
  await press('leadWhatsApp');
  await press('leadCall');
  expect(jest.mocked(Linking.openURL).mock.calls).toEqual([
    ['whatsapp://send?phone=919876543210'],
    ['tel:+919876543210'],
  ]);
});

test('an owner tells which home it is about, whatever the place is called', async () => {
  await show(
    { polygon_uuid: { locality_name: 'Bed & Brick' }, service_object_id: 42 },
    {},
    USER_TYPE.OWNER_PC,
  );
  await press('leadWhatsApp');
  const [[link = ''] = []] = jest.mocked(Linking.openURL).mock.calls;
  // A bare & in the place's name would end the text parameter after "Bed ". Reading the whole name
  // back from the parsed query proves that it was encoded.
  expect(new URLSearchParams(link.split('?')[1]).get('text')).toMatch(/\/rent\/\S+ in Bed & Brick .*\?$/);
});

test('who is blocked can’t be called, and of who has left the seller hears that', async () => {
  const { opened, unmount } = await show({ is_blocked: true });
  await press('leadCall');
  expect(opened.map(({ name }) => name)).toEqual(['unblockLeads']);
  unmount();
  // Their number may have gone with them.
  for (const [way, fields] of [
    ['leadMenu', {}] as const,
    ['leadCall', { phone_number: undefined }] as const,
  ]) {
    // With the number missing too, the sheet still has to open: reach looks at user_deleted before
    // it looks for a number.
    const page = await show({ user_deleted: true, ...fields });
    await press(way);
    screen.getByTestId('userInfoDeleted');
    page.unmount();
  }
  expect(Linking.openURL).not.toHaveBeenCalled();
});

test('a press tells the page all that it needs', async () => {
  const onItemClick = jest.fn();
  await show({}, { onItemClick });
  screen.getByText('2 BHK  |  45 L - 1.2 Cr');
  await press('lead-card-item-click');
  // The arguments go by position, as openLead takes them: the two undefined ones are isBlocked and
  // userDeleted, which this lead doesn't set.
  expect(onItemClick).toHaveBeenCalledWith(
    '70',
    'rent',
    undefined,
    '9876543210',
    'asha@example.com',
    undefined,
    expect.objectContaining({ showTavrenoChat: true, showOnlyTavrenoChat: false, buyerProfileUUID: 'buyer' }),
  );
});
