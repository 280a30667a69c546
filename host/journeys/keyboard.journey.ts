/*
 * Walks sheets by keyboard alone and follows the focus. A sheet has to take the focus when it
 * opens, keep it while Tab goes round, and give it back to its opener on Escape. The second
 * journey does this with two sheets, closed from the top down.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { eventually, journey, type Phone } from './journey';

const hasFocus = (thing: Locator): Promise<boolean> =>
  thing.evaluate((element) => element.contains(document.activeElement));

/** Somebody who uses no finger. */
const typistWith = ({ page }: Phone) => ({
  // The button is focused first, so that it is the element which has the focus when the sheet
  // opens. `leave` later expects the focus there again.
  press: async (button: Locator): Promise<void> => {
    await button.focus();
    await page.keyboard.press('Enter');
  },

  /** More often than there are controls, both ways. */
  goRound: async (sheet: Locator): Promise<void> => {
    // The focus may move into the sheet a little after it is drawn, so this first look is
    // repeated. The looks in the loop are not.
    await eventually(async () => assert.ok(await hasFocus(sheet)));
    for (const key of ['Tab', 'Shift+Tab'])
      for (let times = 0; times < 12; times += 1) {
        // Twelve steps forward and twelve back. In a sheet with five controls that is more than
        // two rounds each way, so both ends are passed.
        await page.keyboard.press(key);
        assert.ok(await hasFocus(sheet), `${key} leads out of the sheet`);
      }
  },

  /** The focus is back where it came from. */
  leave: async (sheet: Locator, opener: Locator): Promise<void> => {
    // The sheet has to be gone before the opener is looked at, and the focus may return a moment
    // later still.
    await page.keyboard.press('Escape');
    await sheet.waitFor({ state: 'detached' });
    await eventually(async () => assert.ok(await hasFocus(opener)));
  },
});

const opening = (initialRouteName: string, user: string) => ({
  root: 'veltoRegistry',
  props: JSON.stringify({ initialRouteName }),
  user,
});

export const journeys = [
  journey('keyboard: the details of a plan, and back to the button that opened them', async (open) => {
    const phone = await open(opening('INSURANCE_PAGE', 'priya-nair'));
    const { press, goRound, leave } = typistWith(phone);
    const more = phone.screen.getByTestId('insurence_product_know_more_2');
    await press(more);
    const details = phone.screen.getByRole('dialog', { name: 'Cyber Safe' });
    await goRound(details);
    await leave(details, more);
  }),

  journey('keyboard: one sheet over another', async (open) => {
    const phone = await open(opening('PROFILE_TAB', 'nobody'));
    const { press, goRound, leave } = typistWith(phone);
    const logIn = phone.screen.getByTestId('profileLogin');
    await press(logIn);
    const login = phone.screen.getByRole('dialog', { name: 'Login to Proceed' });
    const country = login.getByRole('button', { name: 'Country code +91' });
    await goRound(login);
    await press(country);
    const countries = phone.screen.getByRole('dialog', { name: 'Country codes' });
    await goRound(countries);
    // The upper sheet goes first. Its opener lies in the login sheet, so the focus is back there
    // when the next Escape closes that one.
    await leave(countries, country);
    await leave(login, logIn);
  }),
];
