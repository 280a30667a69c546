/*
 * Follows a team member from being added to being removed, with a broker who has a package of
 * listings to share out. The new member gets a share of the package, takes over a listing, and
 * then has it handed to a colleague on leaving. The same name is looked for in the team list, the
 * reassign choices and the final messages, which ties the steps together.
 */
import assert from 'node:assert/strict';
import { eventually, journey } from './journey';

const NEWCOMER = 'Asha Verma';

export const journeys = [
  journey('team: a broker adds somebody, gives them listings, and lets them go', async (open) => {
    const phone = await open({ root: 'SellerApp', user: 'farah-siddiqui' });
    const { screen } = phone;
    const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
    const press = (id: string): Promise<void> => at(id).click();

    await screen.getByRole('button', { name: 'Menu' }).click();
    await screen.getByText('Your team', { exact: true }).click();
    await press('addSubBroker');
    await at('subBrokerPhone_input').fill('9812345678');
    await press('checkSubBroker');
    // The newest text message is the last in the log, and the code is its first run of four
    // digits.
    const message = await screen.getByRole('log', { name: 'Text message' }).last().innerText();
    await at('subBrokerCode').fill(/\d{4}/.exec(message)?.[0] ?? '');
    await press('verifySubBroker');
    await at('subBrokerName_input').fill(NEWCOMER);
    await at('subBrokerEmail_input').fill('asha@example.com');
    await press('createSubBroker');

    // One more than the package gives is one too many.
    const share = at('cap_tavreno_listing_0');
    // The others hold 44 between them: 7 more makes 51 of 50 and locks the save button, while 6
    // makes exactly 50 and is accepted.
    await share.fill('7');
    await screen.getByText('51 of 50').waitFor();
    assert.equal(await at('saveCaps').isDisabled(), true);
    await share.fill('6');
    await press('saveCaps');
    await press('subBrokerCreatedDone');
    // This stands for the visible team list, not for one member. It is looked up at each use, so
    // it still works after the list is left and opened again.
    const row = screen.getByTestId('subBrokers').filter({ visible: true });
    await row.getByText(NEWCOMER).waitFor();
    // The button back still belongs to what is closing.
    await at('subBrokerCreatedDone').waitFor({ state: 'detached' });
    await phone.pressBack();

    await press('tab_listingsTab');
    // The hint has to be answered before the menu on a card is used.
    await at('boostHint').getByRole('button', { name: 'OK', exact: true }).click();
    await screen.getByTestId('cardMenu').filter({ visible: true }).first().click();
    await screen.getByText('Reassign', { exact: true }).click();
    await screen.getByRole('radio', { name: NEWCOMER }).click();
    await press('handOver');
    await screen.getByText(`The listing is now with ${NEWCOMER}`).waitFor();
    await press('tab_homeTab');

    await screen.getByRole('button', { name: 'Menu' }).click();
    await screen.getByText('Your team', { exact: true }).click();
    await row.getByRole('button', { name: `Remove: ${NEWCOMER}` }).click();
    // Whoever is removed leaves listings behind, so a colleague must be chosen to take them.
    await screen.getByRole('radio', { name: 'Ravi Teja' }).click();
    await press('handOver');
    await press('emailLeads');
    await row.getByRole('button', { name: `E-mail leads: ${NEWCOMER}` }).waitFor();
    // Counting doesn't wait, and the button may stay for a moment after the removal, so the count
    // is repeated until it is 0.
    await eventually(async () =>
      assert.equal(await row.getByRole('button', { name: `Remove: ${NEWCOMER}` }).count(), 0),
    );
  }),
];
