/*
 * Compares what the rows of the inbox say before and after something happens. Each visible row
 * becomes one string without its time, so lists taken at different moments can be compared as a
 * whole, order included. One journey archives a chat and brings it back, the other changes the
 * user and makes sure that no chat of the first turns up with the second.
 */
import assert from 'node:assert/strict';
import { eventually, journey, type Phone } from './journey';

const ROOT = 'SellerApp';

const inboxOf = ({ screen }: Phone) => {
  const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
  const press = (id: string): Promise<void> => at(id).click();
  const rows = screen.getByTestId('chatRow').filter({ visible: true });
  return {
    press,
    rows,
    /** Each by whom and what it is about. The time of day that it shows may go on. */
    chats: async (): Promise<string[]> =>
      (await rows.allInnerTexts()).map((text) => text.split('\n').toSpliced(1, 1).join(' ')),
    /** An owner's chats are on their profile. */
    openInbox: async (): Promise<void> => {
      await press('tab_leadsTab');
      await press('tab_profileTab');
      await press('view-inbox-CTA');
      await rows.first().waitFor();
    },
    choose: async (name: string, action: string): Promise<void> => {
      await screen.getByRole('button', { name: `Options for the chat with ${name}` }).click();
      await screen.getByText(action, { exact: true }).click();
    },
  };
};

export const journeys = [
  journey('chat inbox: a chat is archived and brought back', async (open) => {
    const phone = await open({ root: ROOT, user: 'arjun-mehta' });
    const { press, rows, chats, openInbox, choose } = inboxOf(phone);
    await openInbox();
    // If this is A, B, C, archiving A must leave B, C in the inbox and A alone in the archive.
    // Bringing it back must give A, B, C again, with A in its old place.
    const before = await chats();
    const name = (await rows.first().innerText()).split('\n')[0] ?? '';
    await choose(name, 'Archive Chat');
    await eventually(async () => assert.deepEqual(await chats(), before.slice(1)));

    await press('archivedChats');
    await eventually(async () => assert.deepEqual(await chats(), before.slice(0, 1)));
    await choose(name, 'Unarchive Chat');
    await phone.screen.getByText('No Seller chats are archived.').waitFor();
    await phone.pressBack();
    await eventually(async () => assert.deepEqual(await chats(), before));
  }),

  journey('chat inbox: somebody else logs in and sees only their own', async (open) => {
    const phone = await open({ root: ROOT, user: 'farah-siddiqui' });
    const { rows, chats, openInbox } = inboxOf(phone);
    await phone.untilOpen();
    // The host's request takes her straight to the inbox, and it is sent only after untilOpen.
    await phone.ask('navigateToSellerHome', { initialRouteName: 'CHAT_INBOX_SCREEN', role: 'seller' });
    await rows.first().waitFor();
    const hers = await chats();
    // Both lists must have something in them, or the comparison at the end would hold without
    // proving anything.
    assert.ok(hers.length > 5);

    // The user changes on the host that is already running, not by a new open(), and the root is
    // then opened for him.
    await phone.user.selectOption('arjun-mehta');
    await phone.openRoot(ROOT);
    await openInbox();
    const his = await chats();
    assert.ok(his.length > 0);
    assert.deepEqual(
      his.filter((chat) => hers.includes(chat)),
      [],
    );
  }),
];
