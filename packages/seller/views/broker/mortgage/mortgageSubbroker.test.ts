/*
 * Drives the sub-broker actions, epic, reducer and selectors together in a started store, then
 * feeds plain objects to the answer readers with no store at all. Each store test starts a store
 * of its own.
 */
import { startStore } from 'test-kit';
import { sellerSlices } from '../../slices';
import { getAllSubbrokers, getAssignedSubBrokers, updateAssignedSubBrokers } from './MortgageActions';
import { mortgageSubBrokersEpic } from './mortgageEpics';
import { MortgageSubbrokerSelector } from './mortgageSubbroker';
import { readPartnerDetails, readSubBrokerProfiles } from './partnerAnswers';

const start = () => startStore({ slices: sellerSlices, epics: mortgageSubBrokersEpic, person: 'neha-iyer' });

test('who is assigned shows once the team is known, and the next ones join them', async () => {
  const { send, getState } = await start();
  const names = () => MortgageSubbrokerSelector.getAssignedSubbrokers(getState()).map(({ name }) => name);
  await send(getAssignedSubBrokers());
  // Empty because no team map exists yet, though the assigned list has been asked for.
  expect(names()).toEqual([]);
  await send(getAllSubbrokers());
  expect(names()).toEqual(['Imran Joshi']);
  // The ids come from the loaded team, so the assigned ones pass the selector's team filter.
  const ids = MortgageSubbrokerSelector.getAllSubbrokers(getState()).map(({ profileUUID }) => profileUUID);
  await send(updateAssignedSubBrokers(ids.slice(0, 3)));
  expect(names()).toHaveLength(3);
  expect(MortgageSubbrokerSelector.isAssignedSubbrokersLoading(getState())).toBe(false);
});

// The refusal still lands in the assignment request as an error with a message, so a screen can
// show it.
test('nobody selected: nothing is sent', async () => {
  const { send, getState, sent } = await start();
  await send(updateAssignedSubBrokers([]));
  expect(sent).toHaveLength(0);
  expect(MortgageSubbrokerSelector.getAssignment(getState())).toEqual({
    status: 'error',
    error: { message: 'No subbrokers selected' },
  });
});

test('of a bank account only the end is kept, and of several numbers the first', () => {
  const bank_details = { bank_name: 'Sahyadri Bank', account_number: '50200012344321', ifsc_code: 'SAHY01' };
  const { bankDetails } = readPartnerDetails({ data: { bank_details } });
  // 5020 opens the account number, so finding it would mean that more than the ending was kept.
  expect(JSON.stringify(bankDetails)).not.toContain('5020');
  expect(bankDetails.account_ending).toBe('4321');
  const phone_numbers = [
    { country_code: '+91', number: '9000000001' },
    { country_code: '+91', number: '9000000002' },
  ];
  // The second person has null for numbers and must still be listed, with an empty phone number.
  const people = readSubBrokerProfiles({ sub_brokers: [{ phone_numbers }, { phone_numbers: null }] });
  expect(people.map(({ phoneNumber }) => phoneNumber)).toEqual(['+91-9000000001', '']);
});
