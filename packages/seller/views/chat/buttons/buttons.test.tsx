/*
 * Tests the ways into the chats against a store with the real slices and epics and a fake chat
 * SDK. The tests of the chat button press it, let pending work settle and then look at the
 * requests sent, the screens opened and the loader. The rule for the floating button is tested as
 * a plain function, and the unread modal by what it leaves in the store.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { fakeChatSdk, renderWith, settle, startStore } from 'test-kit';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { chatEpics } from '../chatEpics';
import { ChatService } from '../service/ChatService';
import { showFloatingChatButton } from './showFloatingChatButton';
import { TavrenoChatButton } from './TavrenoChatButton';
import { UnreadMessagesModal } from './UnreadMessagesModal';

let chat = fakeChatSdk();
// A new fake for each test, so a rejection set up in one can't reach the next.
beforeEach(() => {
  chat = fakeChatSdk();
});
// ChatService and the navigation reference outlive a test. Both are reset here, and settle lets
// the logout finish before the next test starts.
afterEach(async () => {
  setNavigationRef('SELLER', { current: null });
  void ChatService.disconnectAndlogoutUser();
  await settle();
});

/**
 * Starts the store as a seller and logs in a second person, whose profile id serves as the buyer.
 */
const start = async () => {
  const store = await startStore({ slices: sellerSlices, epics: chatEpics, person: 'farah-siddiqui' });
  setStoreInstance(store);
  const { data } = await store.ask<{ data: { profile_uuid: string } }>('_control/people/new-owner/login', {});
  const props = {
    sellerId: store.getState().common.user.data.profile_uuid ?? '',
    buyerId: data.profile_uuid,
    property: { propertyId: 4711, propertyType: 'rent' },
    buyerData: { buyerName: 'Somebody', buyerProfileUUID: data.profile_uuid },
  };
  return { ...store, props };
};

test('a buyer’s button brings the seller into the chat, and begins one dialog however often it is pressed', async () => {
  const { props, sent, getState, ...store } = await start();
  const { opened, navigation } = renderWith(store, <TavrenoChatButton {...props} />);
  // The button takes no navigation prop, so the fake navigation has to be registered before the
  // press for the opened screen to be recorded.
  setNavigationRef('SELLER', { current: navigation } as never);
  fireEvent.press(screen.getByTestId('tavrenoChat'));
  // Pressed again before anything has settled, while the first login is still under way.
  fireEvent.press(screen.getByTestId('tavrenoChat'));
  await settle();
  expect(sent.filter(({ method, url }) => method === 'POST' && url.endsWith('/chat/dialogs'))).toHaveLength(
    1,
  );
  expect(opened).toMatchObject([{ name: 'CHAT_MESSAGING', params: { buyerId: props.buyerId } }]);
  expect(getState().common.loader.showing).toBe(false);
});

test('without a connection nothing opens, and the button can be pressed again', async () => {
  const { props, getState, ...store } = await start();
  // Only the first connection is refused, so the second press below goes through.
  chat.sdk.connect.mockRejectedValueOnce(new Error('The chat takes nobody in'));
  const { opened, navigation } = renderWith(store, <TavrenoChatButton {...props} />);
  setNavigationRef('SELLER', { current: navigation } as never);
  fireEvent.press(screen.getByTestId('tavrenoChat'));
  await settle();
  expect([opened.length, getState().common.loader.showing]).toEqual([0, false]);
  fireEvent.press(screen.getByTestId('tavrenoChat'));
  await settle();
  expect(opened).toHaveLength(1);
});

test('nobody chats with a buyer whose account is gone', async () => {
  const { props, sent, ...store } = await start();
  const showUIDModal = jest.fn();
  renderWith(store, <TavrenoChatButton {...props} isUserDeleted showUIDModal={showUIDModal} />);
  fireEvent.press(screen.getByTestId('tavrenoChat'));
  // Settling first gives a request that was wrongly started the time to show up in sent.
  await settle();
  expect(showUIDModal).toHaveBeenCalledTimes(1);
  expect(sent).toEqual([]);
});

test.each([
  [{}, true],
  [{ isUserLoggedInOnChat: false }, false],
  [{ isCommercial: true }, false],
  [{ service: 'pg' }, false],
])('a list with %j leads to the chats: %s', (changed, isShown) => {
  // Each row changes one thing in a list that qualifies, so every condition is seen to hide the
  // button by itself.
  const list = { isUserLoggedInOnChat: true, isCommercial: false, service: 'rent', ...changed };
  expect(showFloatingChatButton(list)).toBe(isShown);
});

// Rendering alone has to raise the counter from 0 to 1; nothing is pressed.
test('the unread messages count as told once they are seen', async () => {
  const { getState, ...store } = await start();
  renderWith(store, UnreadMessagesModal);
  expect(getState().chatExtras.unreadMessageModalCount).toBe(1);
});
