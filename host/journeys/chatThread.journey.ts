/*
 * Lets a seller and a seeker talk on two phones, the second of which runs beside the first for as
 * long as the callback of besideAnother takes. chatOn gives the same actions for either side, and
 * what one says is waited for on the other's screen. In the second journey the seller's app starts
 * anew without a chat, and a push has to lead her back into the right one.
 */
import assert from 'node:assert/strict';
import { besideAnother, eventually, journey, type Phone } from './journey';

const ROOT = 'SellerApp';
const SELLER = 'farah-siddiqui';
const SEEKER = 'priya-nair';

const inbox = (user: string, role: 'seller' | 'buyer') => ({
  root: ROOT,
  user,
  props: JSON.stringify({ initialRouteName: 'CHAT_INBOX_SCREEN', role }),
});

const chatOn = (phone: Phone) => {
  const { screen } = phone;
  // Nothing is looked up yet. A locator is resolved when it is used, so chatOn may be called
  // before a thread is open.
  const thread = screen.getByTestId('chatThread').filter({ visible: true }).last();
  /** They lie over somebody's first thread. */
  const closeTips = async (): Promise<void> => {
    const tips = screen.getByTestId('chatDisclaimer');
    // The tips must come up, or this fails. It suits only the first thread that somebody opens.
    await tips.waitFor();
    await phone.pressBack();
    await tips.waitFor({ state: 'detached' });
  };
  return {
    thread,
    closeTips,
    openChatWith: async (name: string): Promise<void> => {
      await screen.getByTestId('chatRow').filter({ hasText: name }).first().click();
      await closeTips();
    },
    say: async (text: string): Promise<void> => {
      await thread.getByTestId('chatMessage').fill(text);
      await thread.getByTestId('sendMessage').click();
      // Number 0 is the newest message, so waiting for it makes sure that this text was sent and
      // not an earlier one.
      await thread.getByTestId('my-message-0').filter({ hasText: text }).waitFor();
    },
    untilTold: (text: string) => thread.getByTestId('opponent-message-0').filter({ hasText: text }).waitFor(),
  };
};

export const journeys = [
  journey('chat: a seeker and a seller talk, with a photo', async (open) => {
    const seller = await open(inbox(SELLER, 'seller'));
    await besideAnother(seller, inbox(SEEKER, 'buyer'), async (seeker) => {
      const [own, theirs] = [chatOn(seller), chatOn(seeker)];
      await own.openChatWith('Priya Nair');
      await theirs.openChatWith('Farah Siddiqui');
      await theirs.say('Does the living room get the morning sun?');
      await own.untilTold('the morning sun');
      await own.say('Yes. Have a look!');
      await theirs.untilTold('Have a look!');

      await own.thread.getByTestId('addPhoto').click();
      await seller.screen.getByTestId('photoFrom_camera').click();
      await seller.screen.getByTestId('sendPhoto').click();
      const photo = theirs.thread.getByTestId('opponent-message-0').getByTestId('chatPhoto').locator('img');
      // An img can stand in the page without a picture. Its naturalWidth is above 0 only once the
      // image has loaded.
      await eventually(async () =>
        assert.ok(await photo.evaluate((image) => (image as HTMLImageElement).naturalWidth > 0)),
      );
    });
  }),

  journey('chat: a push opens its chat after a cold start', async (open) => {
    const phone = await open(inbox(SELLER, 'seller'));
    // This phone gets the pushes of her chats from now on.
    await phone.screen.getByTestId('chatRow').first().waitFor();
    // The stores have to write before the next open(), as a cold start has only what was stored to
    // go by.
    await phone.letStoresWrite();
    await open({ user: SELLER });
    await phone.untilHome();
    await besideAnother(phone, inbox(SEEKER, 'buyer'), async (seeker) => {
      const theirs = chatOn(seeker);
      await theirs.openChatWith('Farah Siddiqui');
      await theirs.say('Could I come on Sunday?');
    });
    await phone.screen.getByTestId('push').filter({ hasText: 'on Sunday' }).click();
    const { closeTips, untilTold, say, thread } = chatOn(phone);
    await closeTips();
    await untilTold('Could I come on Sunday?');
    // The name at the top proves that the push has opened the chat with the one who wrote.
    await thread.getByTestId('chat-window-seller-name').filter({ hasText: 'Priya Nair' }).waitFor();
    await say('Sunday is fine');
  }),
];
