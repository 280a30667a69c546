/*
 * Renders the card with one unused order whose fields are partly null, and checks which texts
 * appear and which are left out.
 */
import { screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { sellerSlices } from '../../slices';
import { packagesEpics } from '../packagesEpics';
import { MyOrdersCard } from './MyOrdersCard';

test('an order shows what is known of it: what a package hasn’t got yet comes as null', async () => {
  const unused = { packageName: 'premium_plus', startDate: '05/03/2025', endDate: null, validity: null };
  // Nulls stand both among the add-ons and among the orders; neither may break the card.
  const data = [{ ...unused, service: null, addOns: [null, { packageName: 'boost_listing' }] }, null];
  const store = await startStore({
    slices: sellerSlices,
    epics: packagesEpics,
    person: 'arjun-mehta',
    instead: ({ url }) => (url.includes('/owner-packages/paid') ? { body: { data } } : undefined),
  });
  renderWith(store, MyOrdersCard);
  await settle();
  expect(screen.getByText('Premium + with Add-Ons ( Boosted )')).toBeTruthy();
  expect(screen.getByText('Not used yet')).toBeTruthy();
  // The start date is read day first: 05/03 is March, not May.
  expect(screen.getByText('5 Mar 2025')).toBeTruthy();
  expect(screen.queryByText(/days/)).toBeNull();
});
