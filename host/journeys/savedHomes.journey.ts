import { journey } from './journey';

const SEARCH = {
  root: 'veltoRegistry',
  props: JSON.stringify({ initialRouteName: 'citySelect', source: 'homeScreen' }),
};

export const journeys = [
  journey(
    'saved homes: a guest saves a home, contacts its seller, and finds both after a restart',
    async (open) => {
      const phone = await open({ ...SEARCH, user: 'nobody', trouble: 'failing', path: 'leads' });
      const { screen } = phone;
      const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
      const search = async () => {
        await screen.getByText('Pune', { exact: true }).first().click();
        await screen.getByText('Baner', { exact: true }).first().click();
        await at('results_searchLocality').click();
      };
      await search();
      await screen.locator('[data-testid^="result-"][data-testid$="Open"]').first().click();
      await at('propertySave').click();
      await at('propertyContact').click();
      await at('contactName_input').click();
      await at('contactName_input').pressSequentially('Lata Kulkarni');
      await at('contactPhone_input').click();
      await at('contactPhone_input').pressSequentially('9822012345');
      await at('sendContact').click();
      await at('contactFailure').waitFor();
      await phone.endTrouble('leads');
      await at('sendContact').click();
      await at('fraudAlert').waitFor();
      await at('contactClose').click();
      const title = await at('propertyHead').innerText();
      const price = title.split('\n').find((line) => line.includes('₹')) ?? '';
      await phone.letStoresWrite();

      await open({ ...SEARCH, user: '' });
      await search();
      await at('resultsSaved').click();
      await at('savedHomes').getByText(price).waitFor();
      await at('savedTab_Contacted').click();
      await at('contactedHomes').getByText('View contact').click();
      await at('callSeller').waitFor();
    },
  ),
];
