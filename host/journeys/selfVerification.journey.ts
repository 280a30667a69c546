import { journey, type Phone } from './journey';

const ROOT = 'SellerApp';

const handsOn = ({ page, screen }: Phone) => {
  const at = (id: string | RegExp) => screen.getByTestId(id).filter({ visible: true }).last();
  return {
    at,
    press: (id: string | RegExp): Promise<void> => at(id).click(),
    decide: async (what: string, choice: string): Promise<void> => {
      await page.getByRole('combobox', { name: what, exact: true }).selectOption(choice);
    },
  };
};

export const journeys = [
  journey(
    'self-verification: an owner photographs a home, and reports a problem on the way',
    async (open) => {
      const phone = await open({ root: ROOT, user: 'arjun-mehta', cameraSees: 'blurredDark' });
      const { at, press, decide } = handsOn(phone);
      const { screen } = phone;
      await press('tab_listingsTab');
      await screen.getByText('OK, got it').click();
      const card = screen.getByTestId('owner-listing-card').filter({ hasText: 'Verify' }).first();
      const id = /ID:(\d+)/.exec(await card.innerText())?.[1] ?? '';
      await card.getByText('Verify', { exact: true }).click();
      await press('selfVerify');

      await press('svStart');
      await press('svShutter');
      await at('svRetakePrompt').filter({ hasText: 'blurred' }).filter({ hasText: 'dark' }).waitFor();
      await decide('The camera in the app sees', '');
      // Nothing behind it can be reached, by a screen reader either.
      await screen.getByRole('button', { name: 'Take the photo' }).waitFor({ state: 'detached' });
      await press('svRetake');
      for (;;) {
        await at(/^(svShutter|svGallery)$/).waitFor();
        if (await at('svGallery').isVisible()) break;
        const room = await at('svRoomTag').innerText();
        await press('svShutter');
        await at('svRoomTag').getByText(room, { exact: true }).waitFor({ state: 'hidden' });
      }

      await press('svReportIssue');
      await screen.getByRole('radio', { name: 'Something else' }).click();
      await press('svAddPictures');
      await screen.getByRole('button', { name: 'Balcony' }).click();
      await screen.getByRole('button', { name: 'Garden' }).click();
      await screen.getByRole('button', { name: 'Add', exact: true }).click();
      await at('svReportPicture_1').waitFor();
      await press('svSubmitReport');
      await press('svReportDone');

      await press('svToReview');
      await press('svUpload');
      await press('svFinish');
      await screen
        .getByTestId('owner-listing-card')
        .filter({ hasText: `ID:${id}` })
        .filter({ hasText: 'in progress' })
        .waitFor();
    },
  ),

  journey('self-verification: a broker who is too far away sets a reminder', async (open) => {
    const phone = await open({ root: ROOT, user: 'farah-siddiqui', position: 'far' });
    const { at, press } = handsOn(phone);
    const { screen } = phone;
    await press('tab_listingsTab');
    await screen.getByText('OK', { exact: true }).click();
    await screen.getByTestId('card-verify').first().click();
    await at('svMismatch').waitFor();
    await press('svLeavePlace');
    await press(/^svSlot_7 PM/);
    await press('svVisitChosen');
    await press('svSendLink');
    await screen
      .getByRole('log', { name: 'Text message' })
      .filter({ hasText: 'Verify your property' })
      .waitFor();
    await press('svReminderDone');
    await at('tab_listingsTab').waitFor();
  }),
];
