/*
 * Follows a broker from a link into the list of leads. One untouched lead gets a status, a planned
 * call and a note, the app is reloaded, and the lead is found again by the day of its call. Its
 * name and its plan are read from the screen beforehand and carried over the reload, so the
 * journey needn't know in advance which lead or which slot comes first.
 */
import { LINKS } from '../app/links';
import { journey, type Phone } from './journey';

const LINK = LINKS['A seller’s enquiries about homes to let'] ?? '';

const partsOf = ({ screen }: Phone) => {
  const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
  return {
    at,
    press: (id: string): Promise<void> => at(id).click(),
    leads: screen.getByTestId('lead-item-container'),
  };
};

/** Whoever has unread messages hears of them first. */
const seeLeads = async (phone: Phone): Promise<void> => {
  const { at } = partsOf(phone);
  await at('unreadMessagesModal').waitFor();
  await phone.pressBack();
  // Waits for the modal to leave the page altogether, so that it can't catch the presses that
  // follow.
  await phone.screen.getByTestId('unreadMessagesModal').waitFor({ state: 'detached' });
  await at('allLeadsCount').waitFor();
};

export const journeys = [
  journey(
    'all leads: a broker comes by a link, sets a status, plans a call and finds the lead by it',
    async (open) => {
      const phone = await open({ user: 'farah-siddiqui', link: LINK });
      const { at, press, leads } = partsOf(phone);
      await seeLeads(phone);
      // The link brings its own filter along: Rent is already checked on arrival.
      await phone.screen.getByRole('checkbox', { name: 'Rent', checked: true }).waitFor();

      const untouched = leads
        .filter({ has: phone.screen.getByText('New', { exact: true }) })
        .filter({ has: phone.screen.getByTestId('call-cta') })
        .first();
      // A locator is resolved anew at each use, so once the status has changed, untouched would
      // mean another lead. The name is read while it still fits.
      const name = await untouched.getByRole('link').innerText();
      await untouched.getByRole('link').click();
      await press('changeStatus');
      // This is the status that the list shows later as 'Visit planned'.
      await press('tag_4');
      await press('updateStatus');
      await press('follow-up-details');
      await at('leadFollowUpView')
        .getByTestId(/^slot_/)
        .first()
        .click();
      await press('saveFollowUp');
      const plan = await phone.screen.getByText(/^Next call: /).innerText();
      await press('leadNotes');
      await at('leadNote').fill('Has a dog & a cat');
      await press('saveNote');
      await phone.screen.getByText('Has a dog & a cat').waitFor();

      // What was noted outlives the app.
      await phone.page.reload();
      await seeLeads(phone);
      await press('allLeadsFilters');
      // Gives a day in the form '5 Mar', to be looked for in the text of the plan.
      const today = new Date().toLocaleDateString('en-GB', { day: 'numeric', month: 'short' });
      // Late in the evening the next day is the first.
      await press(plan.includes(today) ? 'tag_Today' : 'tag_Tomorrow');
      await press('applyFilters');
      await phone.screen.getByRole('button', { name: 'Filter, 1 set' }).waitFor();
      await leads
        .filter({ hasText: name })
        .filter({ hasText: 'Visit planned' })
        .first()
        .getByRole('link')
        .click();
      await phone.screen.getByText(plan).waitFor();
      await phone.screen.getByText('Has a dog & a cat').waitFor();
    },
  ),
];
