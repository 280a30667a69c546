/*
 * Checks the epics of the owner's home against a store without rendering anything. The first test
 * holds back every answer and releases them one by one, to see that each count lands on its own
 * listing; the second follows the preferred language through a refused and an accepted choice.
 */
import { startStore, type Answer } from 'test-kit';
import { sellerSlices } from '../../slices';
import { getListingLeadTotal } from './listingLeadTotals';
import { ownerHomeEpics } from './ownerHomeEpics';
import { fetchLanguagesList, fetchListingSpecificLeads, postOwnerLanguage } from './ownerLeadActions';
import { OwnerLeadSelectors } from './ownerListingLeads';

test('a listing that is turned to never shows the enquiries of the last one', async () => {
  const answers = new Map<string, (answer: Answer) => void>();
  const { dispatch, send, getState } = await startStore({
    slices: sellerSlices,
    epics: ownerHomeEpics,
    person: 'arjun-mehta',
    instead: ({ url }) =>
      new Promise((resolve) => {
        // Files each open request under the first digit of its object id, so the ids used here
        // have to be single digits.
        answers.set(/object_id=(\d)/.exec(url)?.[1] ?? '', resolve);
      }),
  });
  const [one, other, office] = [
    { listing: { id: 1 } },
    { listing: { id: 2 } },
    { listing: { id: 1 }, isCommercial: true },
  ] as const;
  const totals = () => [one, other, office].map((counted) => getListingLeadTotal(getState(), counted));
  dispatch(fetchListingSpecificLeads(one));
  dispatch(fetchListingSpecificLeads(other));
  await jest.advanceTimersByTimeAsync(10);
  // `leads` wins over `total`, so 4 is kept and not 90. The office with the same id 1 stays
  // untouched.
  answers.get('1')?.({ body: { data: { 1: { total: 90, leads: 4 } } } });
  await jest.advanceTimersByTimeAsync(10);
  expect(totals()).toEqual([{ total: 4, isLoading: false }, { isLoading: true }, { isLoading: false }]);
  // An answer that lacks the listing sets no total, but the loading must still end.
  answers.get('2')?.({ body: { data: {} } });
  await send();
  expect(totals()[1]).toEqual({ isLoading: false });
});

test('an owner is called in the language that was kept', async () => {
  const { send, getState } = await startStore({
    slices: sellerSlices,
    epics: ownerHomeEpics,
    person: 'arjun-mehta',
  });
  const chosen = () => OwnerLeadSelectors.getOwnerLanguageOptions(getState()).preferred_language;
  const callback = jest.fn();
  const choose = (name: string) => postOwnerLanguage({ body: { preferred_language: name }, callback });
  // The refused choice must neither call back nor change the language.
  await send(fetchLanguagesList(), choose('Klingon'));
  expect([chosen(), callback.mock.calls.length]).toEqual(['', 0]);
  await send(choose('Hindi'));
  expect([chosen(), callback.mock.calls.length]).toEqual(['Hindi', 1]);
  await send(fetchLanguagesList());
  expect(chosen()).toBe('Hindi');
});
