/*
 * Checks which requests the rows of homeStart yield for four people of three user types. It calls
 * each row with a real store's state and reads the action's type, but dispatches none of them.
 */
import { startStore } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { homeStart } from './homeStart';
import { sellerSlices } from './slices';

const { OWNER_PC, BROKER_PC, BUILDER_PC } = USER_TYPE;

/** What the home asks for when such a person opens it, in its order. */
const askedBy = async (person: string, userType: string): Promise<readonly string[]> => {
  const { dispatch, getState } = await startStore({ slices: sellerSlices, epics: [], person });
  dispatch(setTypeOfUser({ userType }));
  // Rows that give undefined or a thunk carry no type and drop out.
  return homeStart.flatMap((row) => {
    const sent = row(getState());
    return sent && 'type' in sent ? [sent.type] : [];
  });
};

const OF_ALL = ['FETCH_LEADS_COUNTS', 'FETCH_LEADS_COUNTS_COMMERCIAL'];

test.each([
  ['arjun-mehta', OWNER_PC, ['FETCH_OWNER_RENEW_DISCOUNT', 'FETCH_DASHBOARD_CARDS'], ['FETCH_CREDITS_DATA']],
  ['ananya-menon', OWNER_PC, ['FETCH_BOUGHT_PACKAGES'], ['FETCH_OWNER_RENEW_DISCOUNT']],
  ['farah-siddiqui', BROKER_PC, ['FETCH_CREDITS_DATA', 'FETCH_DASHBOARD_CARDS'], ['FETCH_LQS_SUMMARY']],
  ['vikram-shetty', BUILDER_PC, ['FETCH_LEADS_STATS_DATA'], ['FETCH_DASHBOARD_CARDS', 'FETCH_CREDITS_DATA']],
])('the home of %s asks only for what its cards need', async (person, userType, wanted, unwanted) => {
  const asked = await askedBy(person, userType);
  const expected = [...wanted, ...OF_ALL];
  // The filter keeps order and repeats, so each wanted type must come exactly once and in this
  // order, with the two lead counts last.
  expect(asked.filter((type) => expected.includes(type))).toEqual(expected);
  expect(asked.filter((type) => unwanted.includes(type))).toEqual([]);
});
