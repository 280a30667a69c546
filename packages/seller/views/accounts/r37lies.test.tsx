/*
 * Feeds malformed data to the account screens and gathers whatever breaks. The first test puts bad
 * values into one field of the user record at a time; the second gives them as answers of the
 * services. Both draw the same screens and push what they find into the shared `faults` list. That
 * list is written to standard output at the end and no expectation reads it, so the result of a
 * run is in the FAULTS line, not in whether the tests pass.
 */
import { screen, fireEvent } from '@testing-library/react-native';
import { callbackEpics } from '@tavreno/common/frame/state/callbackEpics';
import { userDetailsSuccess } from '@tavreno/common/frame/state/common/userActions';
import { getUserType } from '@tavreno/common/domain/accounts/profileFacts';
import { renderWith, settle, startStore } from 'test-kit';
import { brokerOwnerEpics } from '../broker/brokerOwnerEpics';
import { sellerSlices } from '../slices';
import { brokerAuthEpics } from './brokerAuthEpics';
import { userAuthEpics } from './userAuthEpics';
import { sellerEKycEpics } from './kyc/kycEpics';
import { fetchKycStatus } from './kyc/kycActions';
import { ownerQuestionsEpics } from './profile/ownerQuestionsEpics';
import { profileEditEpics } from './profile/profileEditEpics';
import { PersonalProfileEdit } from './profile/PersonalProfileEdit';
import { CompanyProfileEdit } from './profile/CompanyProfileEdit';
import { AccountDetailsScreen } from './profile/AccountDetailsScreen';
import { SellerProfileScreen } from './profilePage/SellerProfileScreen';
import { reraCertificateEpics } from './rera/reraEpics';

const epics = [...brokerAuthEpics, ...userAuthEpics, ...sellerEKycEpics, ...ownerQuestionsEpics, ...profileEditEpics, ...reraCertificateEpics, ...brokerOwnerEpics, callbackEpics] as never;
/**
 * Ten values of the wrong kind or shape: empty ones, plain ones, and lists whose entries are
 * themselves empty or odd.
 */
const BAD: unknown[] = [null, {}, [], [null], 'x', 42, true, { a: 1 }, [{ a: null, name: null, uuid: 5, id: null }], [[null]]];
const faults: string[] = [];
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // React reports some failures through `console.error` without throwing to the test. Only
  // messages that look like type errors are kept, cut to 300 characters; other output is dropped.
  jest.spyOn(console, 'error').mockImplementation((...a: unknown[]) => { const t = a.map(String).join(' ').slice(0, 300); if (/TypeError|is not a function|Objects are not valid|Cannot read|not iterable/.test(t)) faults.push(t); });
});
// The Set folds equal messages into one, since the same fault can turn up for many values.
afterAll(() => process.stdout.write('FAULTS ' + JSON.stringify([...new Set(faults)], null, 1) + '\n'));

const SCREENS = [SellerProfileScreen, PersonalProfileEdit, CompanyProfileEdit, AccountDetailsScreen] as never[];
test.each(['farah-siddiqui', 'arjun-mehta'])('records of %s', async (person) => {
  const store = await startStore({ slices: sellerSlices, epics, person });
  const { data } = store.getState().common.user as any;
  const userType = getUserType(data);
  // Only the keys of this object are used. The ones make sure that these fields are tried even for
  // a person whose record lacks them.
  const details = { operating_cities: 1, operating_states: 1, rera_ids: 1, working_localities: 1, in_business_since: 1, description: 1, parent_broker_name: 1, firm_name: 1, ...data.profile?.profile_details };
  // Each entry pairs a name for the report with a function that spoils one place and copies the
  // rest. For example, `details.firm_name` with 42 gives the person's own record with 42 as the
  // firm name.
  const changes: [string, (bad: unknown) => any][] = [
    ...Object.keys({ ...data }).filter((k) => !['login_auth_token', 'profile_type', 'is_owner', 'isTMPremiumUser'].includes(k)).map((k): [string, any] => [k, (bad: unknown) => ({ ...data, [k]: bad })]),
    ...Object.keys({ image_url: 1, firm_logo_url: 1, phone_numbers: 1, ...data.profile }).map((k): [string, any] => ['profile.' + k, (bad: unknown) => ({ ...data, profile: { ...data.profile, [k]: bad } })]),
    ...Object.keys(details).map((k): [string, any] => ['details.' + k, (bad: unknown) => ({ ...data, profile: { ...data.profile, profile_details: { ...data.profile.profile_details, [k]: bad } } })]),
  ];
  // Ten values on four screens make forty renders for each field, hence the long time limit of the
  // test.
  for (const [name, change] of changes) for (const bad of BAD) {
    store.dispatch(userDetailsSuccess({ response: change(bad), userType }));
    for (const Shown of SCREENS) {
      try { const r = renderWith(store, Shown); await settle(); 
        // A screen can survive a bad value and still print it. Text such as `[object` or `NaN`
        // therefore counts as a fault even when nothing was thrown.
        if (screen.queryByText(/\[object|undefined|NaN|null/)) faults.push(`SHOWN ${(Shown as any).name} ${name} ${JSON.stringify(bad)} ${String((screen.queryAllByText(/\[object|undefined|NaN|null/)[0] as any)?.props.children)}`);
        r.unmount(); }
      catch (e) { faults.push(`${(Shown as any).name} ${name} ${JSON.stringify(bad)}: ${String(e).slice(0, 200)}`); }
    }
  }
}, 400000);
test.each(['farah-siddiqui', 'arjun-mehta'])('services of %s', async (person) => {
  // Besides the bare bad values, some are wrapped in `data` or `message`, so that code which
  // unwraps an answer is reached with something wrong inside. Each value gets a new store, and
  // nothing carries over from the one before.
  for (const bad of [...BAD, { data: null }, { data: [null] }, { data: 'x' }, { message: null }, { message: 'x' }, { message: [null, { id: 1, text: {}, options: 'x' }] }, { message: { feedback_given: null } }]) {
    const store = await startStore({ slices: sellerSlices, epics, person, instead: ({ url }) => (/kyc|sharing|forms|user-details/.test(url) ? { body: bad } : undefined) });
    store.dispatch(userDetailsSuccess({ response: store.getState().common.user.data as never, userType: getUserType(store.getState().common.user.data) }));
    await store.send(fetchKycStatus());
    for (const Shown of SCREENS) {
      // Where a screen offers to start KYC, the button is pressed too, which takes the bad answers
      // a step further.
      try { const r = renderWith(store, Shown); await settle(); if (screen.queryByTestId('startKyc')) fireEvent.press(screen.getByTestId('startKyc')); await settle();
        // A loader that still shows after everything has settled, or a user who is no longer
        // logged in, is a fault here as well.
        if (store.getState().common.loader.showing) faults.push(`LOADER ${JSON.stringify(bad)}`); if (!store.getState().common.user.isLoggedIn) faults.push(`OUT ${(Shown as any).name} ${JSON.stringify(bad)}`); r.unmount(); }
      catch (e) { faults.push(`${(Shown as any).name} ${JSON.stringify(bad)}: ${String(e).slice(0, 200)}`); }
    }
  }
}, 400000);
