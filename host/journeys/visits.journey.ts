/*
 * Plays both sides of a chat in which a visit is asked for, agreed on, moved and agreed on again.
 * Seller and seeker take turns, and each turn opens the app anew, so what one side did reaches the
 * other only through the service. The home they talk about is set up by request beforehand,
 * because the chat has to exist before either side opens it.
 */
import assert from 'node:assert/strict';
import { eventually, journey, type Open } from './journey';

/**
 * The constant tuple keeps the two ids as literal types, so openChat accepts no other user.
 */
const [SELLER, SEEKER] = ['ravi-teja', 'priya-nair'] as const;

/** The latest chat of either side. */
const openChat = async (open: Open, user: typeof SELLER | typeof SEEKER) => {
  const role = user === SELLER ? 'seller' : 'buyer';
  const props = JSON.stringify({ initialRouteName: 'CHAT_INBOX_SCREEN', role });
  const phone = await open({ root: 'SellerApp', user, props });
  // Unlike in `press`, no single match is picked here. Waiting for or reading an id through this
  // needs exactly one visible element.
  const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true });
  const press = (id: string): Promise<void> => at(id).first().click();
  await press('chatRow');
  // Somebody else had the phone: they see the safety tips anew.
  const tips = phone.screen.getByText('Disclaimer & Tips');
  await tips.waitFor();
  // Back closes the tips only. They have to be gone before the chat beneath can be used.
  await phone.pressBack();
  await tips.waitFor({ state: 'hidden' });
  await at('visitCard').waitFor();
  return { phone, at, press, says: (text: string) => phone.screen.getByText(text).last().waitFor() };
};

export const journeys = [
  journey('chat: they agree on a visit that is moved once', async (open) => {
    // This phone is needed just for its page, through which the requests to the service are made.
    const { page } = await open({ root: '' });
    const homes = await page.request.get('/api/chat/homes');
    const listed = (await homes.json()) as { id: number; type: string; seller: string }[];
    // Takes the last resale home of this seller in the list. If there were none, the id would be
    // missing from the request.
    const home = listed.findLast(({ seller, type }) => seller === SELLER && type === 'resale');
    const data = { person: SEEKER, listing: home?.id, text: 'Could I see it this week?' };
    assert.ok((await page.request.post('/api/chat/asked-homes', { data })).ok());

    const seller = await openChat(open, SELLER);
    await seller.press('openVisitTimings');
    await seller.press('sameHours');
    await seller.press('day_WEEKDAYS');
    // Hour 10 is the one the seeker books below. At least one other hour has to be on offer, or
    // the visit couldn't be moved.
    for (const hour of ['hour_3', 'hour_4', 'hour_10']) await seller.press(hour);
    await seller.press('saveVisitTimings');
    await seller.at('openVisitTimings').getByText('Visit timings').waitFor();

    const seeker = await openChat(open, SEEKER);
    await seeker.press('bookVisit');
    await seeker.press('visitHour_10');
    await seeker.press('confirmVisit');
    await seeker.says('You have asked for a visit');
    await seeker.says('I would like to visit this home. Please see the day and hour above.');

    const answering = await openChat(open, SELLER);
    await answering.press('acceptVisit');
    await answering.says('You have agreed on a visit');

    const moving = await openChat(open, SEEKER);
    await moving.says('Your visit is agreed');
    // Read before the change, so that the move can be told from the time first agreed.
    const before = await moving.at('visitTime').innerText();
    await moving.press('bookVisit');
    await moving.phone.screen
      .getByTestId(/^visitHour_/)
      .last()
      .click();
    await moving.press('confirmVisit');
    // The card is updated some time after the press, so it is read again until it differs.
    await eventually(async () => assert.notEqual(await moving.at('visitTime').innerText(), before));
    const after = await moving.at('visitTime').innerText();

    const again = await openChat(open, SELLER);
    assert.equal(await again.at('visitTime').innerText(), after);
    // The former consent doesn't cover the new time: the seller has to be able to accept once
    // more.
    await again.press('acceptVisit');
    await again.says('You have agreed on a visit');
  }),
];
