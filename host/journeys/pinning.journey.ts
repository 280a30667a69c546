/*
 * Lets a broker pin two projects, one recommended for a locality and one found by typing its name.
 * Both ways lead to the units of a project, where the shared pin takes over and ends on the list
 * of pinnings, ready for the next addPinning.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

export const journeys = [
  journey('pinning: a broker pins a recommended project, and one found by its name', async (open) => {
    const phone = await open({ root: 'SellerApp', user: 'farah-siddiqui' });
    const { screen } = phone;
    const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
    const press = (id: string): Promise<void> => at(id).click();
    const pin = async (project: string): Promise<void> => {
      await press('selectAllUnits');
      await press('pinProject');
      await screen.getByText(`${project} is pinned`).waitFor();
      await screen.getByText('Done', { exact: true }).click();
      await at('pinnings').getByText(project).waitFor();
    };

    await press('pinningUsage');
    await press('viewPinnings');
    await press('addPinning');
    await press('pinningLocality');
    await press('pinningPlace_Madhapur');
    await screen.getByRole('button', { name: 'Pin: Madhapur Heights' }).click();
    await pin('Madhapur Heights');

    await press('addPinning');
    // Part of the name in small letters must be enough to find the project.
    await at('projectName').fill('manikonda gar');
    await press('foundProject');
    await press('tag_2');
    await pin('Manikonda Gardens');
    // Read after both pins, so the count covers the two together.
    assert.match(await at('pinningsUsed').innerText(), /7\/10/);
  }),
];
