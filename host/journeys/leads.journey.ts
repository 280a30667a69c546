/*
 * Follows rent leads from the broker's side. One journey narrows the list by place and sends homes
 * to a lead; the other makes a new lead on a second phone and finds it on the first. Both come to
 * the list through `openLeads`, which expects an account with unread messages.
 */
import assert from 'node:assert/strict';
import { besideAnother, journey, type Phone } from './journey';

const BROKER = { root: 'SellerApp', user: 'farah-siddiqui' };
/** One of hers, to let. */
const HOME = 'tavreno://push?category=property&id=e465f2ed-20e7-c6cf-eb48-48792d746cfc&type=rent';

/**
 * `leads` is a locator and not a list of cards: it is looked up anew at each use, so it gives the
 * filtered cards after a filter and the new card after a contact.
 */
const partsOf = ({ screen }: Phone) => {
  const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
  return {
    at,
    press: (id: string): Promise<void> => at(id).click(),
    leads: screen.getByTestId('leads_rent').getByTestId('lead-card-item'),
  };
};

/** Whoever has unread messages hears of them first. */
const openLeads = async (phone: Phone): Promise<void> => {
  const { at, press } = partsOf(phone);
  await press('tab_leadsTab');
  // The notice is waited for, so an account without unread messages would stop here. It must also
  // be gone before the tab behind it is pressed.
  await at('unreadMessagesModal').waitFor();
  await phone.pressBack();
  await phone.screen.getByTestId('unreadMessagesModal').waitFor({ state: 'detached' });
  await press('topTab_rentLead');
};

export const journeys = [
  journey(
    'leads: a broker filters rent leads by place, opens one and sends two homes by WhatsApp',
    async (open) => {
      const phone = await open(BROKER);
      const { at, press, leads } = partsOf(phone);
      await openLeads(phone);
      // The count without a filter, kept as text. Its disappearance below tells that the filtered
      // list has come.
      const all = await at('leadCount').innerText();
      await press('leadFilters');
      await press('choose_localities');
      await at('searchPicks').fill('kukat');
      await phone.screen.getByRole('checkbox', { name: 'Kukatpally' }).click();
      await press('picksDone');
      await press('applyFilters');
      // `exact` compares the whole text, so that an old count of 12 is not found in 112. Without
      // this wait, the next lines could read the list as it was before the filter.
      await phone.screen.getByText(all, { exact: true }).waitFor({ state: 'detached' });
      const count = await at('leadCount').innerText();
      for (const text of await leads.allInnerTexts()) assert.match(text, /Kukatpally/);

      // A look at the other tab and back: the filter and its count have to outlast the change.
      await press('topTab_buyLead');
      await press('topTab_rentLead');
      assert.equal(await at('leadCount').innerText(), count);
      await phone.screen.getByRole('button', { name: 'Filter, 1 set' }).waitFor();

      // Not everybody has left a number.
      await leads
        .filter({ has: phone.screen.getByTestId('leadWhatsApp') })
        .first()
        .getByRole('link')
        .click();
      const homes = at('leadDetail').getByRole('checkbox');
      await homes.nth(0).click();
      await homes.nth(1).click();
      // The first number is that of the ticked homes, here two. How many are on offer is left
      // open.
      await phone.screen.getByText(/^SHARE 2\/\d+ PROPERTIES VIA$/).waitFor();
      await press('share_whatsapp');
      const message = await phone.screen.getByText(/^You: Hi .* these homes may suit you/).innerText();
      // One link for each ticked home. With no link at all, `match` gives null and the comparison
      // fails too.
      assert.equal(message.match(/https?:/g)?.length, 2);
      await phone.screen.getByRole('button', { name: 'Close', exact: true }).click();
      await phone.pressBack();
      await at('leadCount').waitFor();
    },
  ),

  journey('leads: a home contacted in the suite shows up with its seller', async (open) => {
    const seller = await open(BROKER);
    await seller.untilOpen();
    // The seeker has a browser context of their own, so the two phones share the back end but
    // neither storage nor login.
    await besideAnother(seller, { user: 'nobody', link: HOME }, async (seeker) => {
      const { at, press } = partsOf(seeker);
      await press('propertyContact');
      await seeker.screen.getByLabel('Name').fill('Asha Rao');
      await seeker.screen.getByLabel('Phone number').fill('9876543210');
      await press('sendContact');
      await at('callSeller').waitFor();
    });
    // The leads are opened after the contact was sent, and the new one is expected at the top of
    // the list.
    await openLeads(seller);
    const { leads } = partsOf(seller);
    await leads.first().getByText('Asha Rao').waitFor();
    await leads.first().getByText('Just Now').waitFor();
  }),
];
