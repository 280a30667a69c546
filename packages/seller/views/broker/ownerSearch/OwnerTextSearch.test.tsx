/*
 * Types a phrase into the search box, submits it and checks the filters in the store.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { sellerSlices } from '../../slices';
import { brokerOwnerEpics } from '../brokerOwnerEpics';
import { beginOwnerSearch, getOwnerSearchFilters } from '../brokerOwnerSubscription';
import { OwnerTextSearch } from './OwnerTextSearch';

test('words join what is being chosen', async () => {
  const store = await startStore({ slices: sellerSlices, epics: brokerOwnerEpics, person: 'farah-siddiqui' });
  const base = [{ uuid: 'p1', label: 'Kondapur', type: 'POLY' }];
  // A city is set because the component refuses to submit without one.
  const chosen = { ...beginOwnerSearch('buy', { city_uuid: '1cdd81323d5286e9fa47' }), base };
  renderWith(store, () => <OwnerTextSearch filters={chosen} />);
  const field = screen.getByTestId('ownerTextSearch');
  fireEvent.changeText(field, '2 bhk under 80 L');
  fireEvent(field, 'submitEditing');
  await settle();
  // The words give the price, as 80 lakh is 8,000,000, while base comes from the filters chosen
  // beforehand. Both must end up in one stored search.
  expect(getOwnerSearchFilters(store.getState())).toMatchObject({
    apartment: [3],
    max_price: 8_000_000,
    base,
  });
  // A submitted phrase must not stay in the field.
  expect(screen.getByTestId('ownerTextSearch').props.value).toBe('');
});
