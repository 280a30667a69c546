/*
 * Has an owner offer a home for rent while it is still for sale. The offer is made from the leads
 * of the sale listing, is refused once for the way the rent is written, and then adds a rent
 * listing beside the first.
 */
import assert from 'node:assert/strict';
import { eventually, journey } from './journey';

export const journeys = [
  journey('rent until sell: an owner offers a home for rent that nobody has bought yet', async (open) => {
    const phone = await open({ root: 'SellerApp', user: 'arjun-mehta' });
    const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
    // A locator looks again at each use, so this one also finds the rent listing that appears
    // later.
    const listings = phone.screen.getByRole('radio', { name: /Hadapsar/ }).filter({ hasText: 'Apartment' });
    await at('tab_leadsTab').click();
    await listings.filter({ hasText: 'Buy' }).click();
    await at('pill-Matching').click();
    await at('rentUntilSell').getByText('Offer it for rent, too').click();

    // The comma makes the form ask for a rent; the same sum as 30000 goes through.
    await at('rentUntilSellRent').fill('30,000');
    await at('rentUntilSellDeposit_2').click();
    await at('rentUntilSellSwitch').click();
    await at('rentUntilSellPost').click();
    await phone.screen.getByText(/^Enter a rent from/).waitFor();
    await at('rentUntilSellRent').fill('30000');
    await at('rentUntilSellPost').click();

    // It is on offer both ways, and isn’t asked for again.
    await listings.filter({ hasText: 'Rent' }).waitFor();
    // Counting doesn't wait for the page, hence the repeated tries.
    await eventually(async () => assert.equal(await phone.screen.getByTestId('rentUntilSell').count(), 0));
  }),
];
