/*
 * Follows a broker with an expired package from the renewal button to a requested call, with the
 * missing working locality filled in on the way.
 */
import { journey } from './journey';

export const journeys = [
  journey('seller renewal: a broker renews a package that has ended', async (open) => {
    const phone = await open({ root: 'SellerApp', user: 'farah-siddiqui', brokerRenewal: 'EXPIRED' });
    const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
    await at('packageRenewalButton').click();

    // Nobody calls a broker of whom it isn’t known where they work.
    await at('captureSellerDetails').getByTestId('workingLocality').click();
    await at('localitySelection').getByRole('textbox').fill('mad');
    await at('localitySelection').getByText('hapur, Hyderabad').click();
    // The choice has to show in the form before the call is asked for.
    await at('captureSellerDetails').getByText('Madhapur').waitFor();
    await at('askForCall').click();
    await phone.screen.getByText('Thank you for your interest').waitFor();
  }),
];
