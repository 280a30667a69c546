/*
 * Runs the filter page against a started store with one answer replaced, and checks which statuses
 * are offered and what a reset followed by apply leaves in the store.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { FilterSelector } from '../../listings/filters/filters';
import { defaultLeadsFilterRevamp } from '../../listings/filters/defaultFilters';
import { sellerSlices } from '../../slices';
import { updateLeadsFilterRevamp } from '../leadActions';
import { leadsEpics } from '../leadsEpics';
import { LeadFiltersRevamp } from './LeadFiltersRevamp';

test('a status that no lead has any more can be taken back, and a reset leaves the chips over the list alone', async () => {
  const store = await startStore({
    slices: sellerSlices,
    epics: leadsEpics,
    person: 'farah-siddiqui',
    // The leads have only statuses 6 and 2 here, so 3 is offered only because it is chosen.
    instead: ({ url }) =>
      url.includes('leads/filters')
        ? { body: { data: { data: { lead_seller_status_ids: [6, 2] } } } }
        : undefined,
  });
  const isNewFilterSelected = [1, 2];
  await store.send(
    updateLeadsFilterRevamp({ ...defaultLeadsFilterRevamp, status: [3], isNewFilterSelected }),
  );
  renderWith(store, LeadFiltersRevamp, { sector: 'residential', services: ['buy'] });
  await settle();
  const statuses = screen.getAllByText(/^(Contacted|Interested|Rejected)$/);
  // The order is by rising id, 2, 3, 6, not that of the answer.
  expect(statuses.map(({ props }) => String(props.children))).toEqual([
    'Contacted',
    'Interested',
    'Rejected',
  ]);
  fireEvent.press(screen.getByTestId('resetFilters'));
  fireEvent.press(screen.getByTestId('applyFilters'));
  // Apply stores the filter only once the app is idle, so the store is read after settling.
  await settle();
  expect(FilterSelector.getLeadsFilters(store.getState())).toEqual({
    ...defaultLeadsFilterRevamp,
    isNewFilterSelected,
  });
});
