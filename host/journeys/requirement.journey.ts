/*
 * Takes somebody from the login through the form of what home they look for, and then back into it
 * to change an answer. A reload between the two halves shows that the answers were kept. The end
 * depends on what is saved: Back asks to stay while a change is open, and leaves without asking
 * afterwards.
 */
import assert from 'node:assert/strict';
import { setTimeout as wait } from 'node:timers/promises';
import { eventually, journey } from './journey';

export const journeys = [
  journey('requirement: somebody logs in, says what they look for, and changes it', async (open) => {
    const phone = await open({
      root: 'veltoRegistry',
      props: JSON.stringify({ initialRouteName: 'REQUIRMENT_GATHERING_1_SCREEN' }),
      user: 'nobody',
    });
    const { screen } = phone;
    const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
    const press = (name: string) => screen.getByText(name, { exact: true }).filter({ visible: true }).click();

    await press('Log in');
    await at('loginPhoneField_input').fill('9000000001');
    await at('loginPhoneButton').click();
    // Reading the value doesn't wait for the code, so it is tried until six digits are there.
    await eventually(async () => assert.match(await at('loginOtpField_input').inputValue(), /^\d{6}$/));
    await at('loginOtpButton').click();

    await at('requirement_rent').click();
    await at('requirementCity').click();
    await press('Mumbai');
    await press('Powai');
    await at('results_searchLocality').click();
    await press('Apartments');
    await press('2 BHK');
    await at('requirementSave').click();
    await press('Hindi');
    await press('Evening');
    await at('callPreferencesSave').click();
    await at('requirementDone').waitFor();
    await press('Done');
    await phone.untilHome();

    // Clears what the page held in memory; the place, city and size below must come from what was
    // saved.
    await phone.page.reload();
    await at('requirementPlaces').filter({ hasText: 'Powai' }).waitFor();
    assert.match(await at('requirementCity').innerText(), /Mumbai/);
    await screen.getByRole('checkbox', { name: '2 BHK', checked: true }).waitFor();
    await press('3 BHK');
    // 3 BHK isn't saved yet, so Back brings up the question that the next line answers.
    await phone.pressBack();
    await at('requirementStay').click();
    await at('requirementSave').click();
    await screen.getByRole('radio', { name: 'Hindi', checked: true }).waitFor();
    await phone.pressBack();
    // A second press right after the first is taken for a slip.
    await wait(600);
    // All is saved: nobody asks whether to stay.
    await phone.pressBack();
    await phone.untilHome();
  }),
];
