/*
 * Opens a builder's campaign figures from the menu, picks a day, changes to other dates and looks
 * at a picture of an ad.
 */
import { journey } from './journey';

export const journeys = [
  journey('campaigns: a builder opens a campaign, an earlier one and its ads', async (open) => {
    const phone = await open({ root: 'SellerApp', user: 'vikram-shetty' });
    const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
    await at('openDrawer').click();
    await phone.screen.getByText('Campaign figures').filter({ visible: true }).last().click();
    await at('amDay_29').click();
    // Fits a text that begins like '05 Mar · 120 impressions', with two digits for the day.
    await phone.screen.getByText(/^\d\d \w+ · \d+ impressions/).waitFor();
    await at('campaignDates').click();
    await at('campaignDates_1').click();
    await phone.screen.getByText('Not running').waitFor();
    await at('adScreenshot_1').click();
    await at('pictureCount').waitFor();
    await phone.pressBack();
    await at('adScreenshots').waitFor();
  }),
];
