/*
 * Puts off the survey that opens when a package is about to end, finds it again in the menu and
 * answers it up to the thanks.
 */
import { journey } from './journey';

export const journeys = [
  journey('broker survey: a builder whose package ends says what they think', async (open) => {
    const phone = await open({ root: 'SellerApp', user: 'vikram-shetty', packageEnd: 'soon' });
    const { screen } = phone;
    // There is no last() here, so a press fails if two visible elements share the id.
    const at = (id: string) => screen.getByTestId(id).filter({ visible: true });
    // It opens by itself. Who has no time now finds it in the menu.
    await at('brokerSurvey').waitFor();
    await phone.pressBack();
    await at('brokerSurvey').waitFor({ state: 'detached' });
    await screen.getByRole('button', { name: 'Menu' }).click();
    await at('menu_giveFeedback').click();

    await screen.getByText('The app', { exact: true }).click();
    await at('surveyNext').click();
    await screen.getByText('Better enquiries', { exact: true }).click();
    await at('surveyNext').click();
    await at('surveyText').fill('More calls in the evening');
    await at('surveyNext').click();
    await at('surveyThanks').waitFor();
  }),
];
