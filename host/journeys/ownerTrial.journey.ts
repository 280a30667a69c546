/*
 * Shows a free trial at three moments by opening the app again with another phone date for the
 * same owner: the welcome, day 3 with a rating, and the end. Each opening gives its own finder for
 * elements, to be used until the next opening.
 */
import { journey } from './journey';
import { leaveShop } from './leaveShop';

export const journeys = [
  journey('owner trial: from its welcome to its end, and a rating on the way', async (open) => {
    // The options stay the same between openings except for the date. When asked to, it also goes
    // through leaveShop before anything is looked for.
    const onDay = async (phoneDate: string, isLedAway = false) => {
      const phone = await open({
        root: 'SellerApp',
        user: 'kiran-dutta',
        freeTrial: 'offered',
        sellerNps: 'asked',
        phoneDate,
      });
      if (isLedAway) await leaveShop(phone);
      return (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
    };
    await (await onDay('', true))('freemiumWelcome').waitFor();

    const at = await onDay('3');
    await at('freemiumDay').getByText('Welcome to Day 3').waitFor();
    await at('freemiumDay').getByText('View Enquiries').click();
    await at('rating9').click();
    await at('submitNps').click();
    await at('sellerNps').waitFor({ state: 'detached' });

    // The finder of day 3 belongs to the earlier opening, so this one gets its own.
    const last = await onDay('4');
    await last('freemiumExpired').getByText('Upgrade to premium plans').click();
    await last('freemiumExpired').waitFor({ state: 'detached' });
  }),
];
