/*
 * Checks two proofs that a seller can give from the profile, an identity check and a certificate.
 * Each is made to fail first and then to pass within the same opening, so the app has to recover
 * without a restart.
 */
import { journey, type Phone } from './journey';

const ROOT = 'SellerApp';

const profileOf = ({ screen }: Phone) => {
  const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
  return { at, press: (id: string): Promise<void> => at(id).click() };
};

export const journeys = [
  journey('seller profile: an e-KYC fails, then passes', async (open) => {
    const phone = await open({ root: ROOT, user: 'arjun-mehta' });
    const { at, press } = profileOf(phone);
    // One frame locator serves all three attempts, because it is resolved anew at each use.
    const digio = phone.screen.frameLocator('iframe');
    await press('tab_leadsTab');
    await press('tab_profileTab');
    await press('startKyc');
    await digio.getByText('My details are wrong').click();
    await at('kycFailure').waitFor();

    // Leaving early verifies nobody either.
    await press('startKyc');
    // Going back counts as leaving midway only once the provider's page has loaded.
    await digio.getByText('It’s me').waitFor();
    await phone.pressBack();
    await at('kycFailure').waitFor();

    await press('startKyc');
    await digio.getByText('It’s me').click();
    await at('kycSuccess').waitFor();
    await press('kycGoBack');
    // The state "hidden" is also met when the card is gone from the page altogether.
    await at('kycPromptCard').waitFor({ state: 'hidden' });
  }),

  journey('seller profile: a broker adds a certificate', async (open) => {
    const phone = await open({ root: ROOT, user: 'ravi-teja', certificate: 'refused' });
    const { at, press } = profileOf(phone);
    // Both attempts open the picker for themselves and take the same file, so only the answer of
    // the service differs.
    const choose = async (): Promise<void> => {
      await press('pickCertificate');
      await phone.screen.getByRole('button', { name: 'rent-agreement.pdf' }).click();
    };
    await press('openDrawer');
    await press('openProfile');
    await press('addCertificate');
    await choose();
    await at('certificateError').filter({ hasText: 'expired' }).waitFor();

    // Changes the answer while the app stays open: "refused" applied to the first attempt, and the
    // next one has to go through.
    await phone.page.request.post('/api/_control/choices', { data: { name: 'certificate', value: '' } });
    await press('certificateTryAgain');
    await choose();
    await press('certificateOk');
    await at('reraCard').filter({ hasText: 'Valid until' }).waitFor();
  }),
];
