/*
 * Spends an owner's last credit on the contact of a possible tenant or buyer, writes to them, and
 * then turns to another home whose leads are blocked. Calling one of those must reduce the number
 * of blocked leads. The call ends the journey, since the browser takes no presses after it.
 */
import assert from 'node:assert/strict';
import { eventually, journey } from './journey';

export const journeys = [
  journey(
    'owner leads: an owner buys a contact with the last credit, then unblocks a lead and calls',
    async (open) => {
      const phone = await open({ root: 'SellerApp', user: 'arjun-mehta' });
      const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
      await at('tab_leadsTab').click();
      await at('pill-Matching').click();
      await phone.screen.getByLabel('1 credit left').waitFor();
      await at('potentialLeads').getByTestId('buyContact').first().click();
      // A bought contact shows its full number: ten digits and nothing else.
      await at('boughtContact')
        .getByText(/^\d{10}$/)
        .waitFor();
      await at('boughtContact').getByTestId('leadWhatsApp').click();
      await phone.screen.getByText(/^You: Hi/).waitFor();
      await phone.screen.getByText('Close', { exact: true }).click();
      await phone.pressBack();
      // With the only credit spent, an offer has to appear among the matching leads.
      await at('matchingOffer').waitFor();
      await at('viewedBuyers').getByTestId('leadCall').waitFor();

      // A home without a package: many who ask about it are blocked.
      await phone.screen.getByRole('radio', { name: /Wakad/ }).first().click();
      await at('upgradeHook').waitFor();
      // Evaluated again at each use, so a lead that loses its Blocked label drops out of the
      // count: 3 become 2.
      const blocked = at('ownerEnquiries')
        .getByTestId('lead-card-item')
        .filter({ has: phone.screen.getByLabel('Blocked') });
      // Counting doesn't wait, so the first blocked lead must be visible before.
      await blocked.first().waitFor();
      const count = await blocked.count();
      // Comes last: the browser takes no press any more once it was asked to call somebody.
      await blocked.first().getByTestId('leadCall').click();
      await eventually(async () => assert.equal(await blocked.count(), count - 1));
    },
  ),
];
