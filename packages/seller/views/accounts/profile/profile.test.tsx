/*
 * Tests the profile screens, the epics behind them and some pure helpers, mostly against a real
 * store whose back end is played by the test kit. A test usually starts a store for a named
 * person, renders a screen or sends an action, and then checks the toasts, the bodies of the
 * requests and the user in the state. Checking that no body was sent matters as much as checking
 * the ones that were: several tests are about a save that must not happen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { filter, ignoreElements, tap } from 'rxjs';
import { editProfileInfo, notifyImageUpload } from '@tavreno/common/domain/accounts/accountActions';
import { getUserType } from '@tavreno/common/domain/accounts/profileFacts';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { callbackEpics } from '@tavreno/common/frame/state/callbackEpics';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { setTypeOfUser, storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { renderWith, settle, startStore, type StoreOptions } from 'test-kit';
import { modifyProfileResponseForProfileType } from '../modifyProfileResponseForProfileType';
import type { SellerState } from '../../shared/state/SellerState';
import { sellerSlices } from '../../slices';
import { brokerAuthEpics } from '../brokerAuthEpics';
import { userAuthEpics } from '../userAuthEpics';
import { AccountDetailsScreen } from './AccountDetailsScreen';
import { CreatePasswordScreen } from './CreatePasswordScreen';
import { ownerQuestionsEpics } from './ownerQuestionsEpics';
import { OwnerQuestionsCard } from './OwnerQuestionsCard';
import { PersonalProfileEdit } from './PersonalProfileEdit';
import { personalChanges, shapeExperience } from './personalProfile';
import { setAccountAsPaid, updateWorkingLocality } from './profileEditActions';
import { profileEditEpics } from './profileEditEpics';

type Instead = StoreOptions<typeof sellerSlices>['instead'];

const OWNER = { person: 'arjun-mehta', phone: '9000000002' };
const OTHERS = '9000000004';

/**
 * Starts a store with the epics for login, profile and questions, signed in as `person`. `instead`
 * may answer a request in its own way; where it returns undefined, as it does for other urls in
 * these tests, the kit's usual answer is used.
 */
const start = async (person: string, instead?: Instead) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const toasts: unknown[] = [];
  // Listens without sending anything on: `ignoreElements` keeps the toast from being dispatched a
  // second time. A payload with a message is noted as that message, others as they are.
  const noteToasts: AppEpic<SellerState> = (actions) =>
    actions.pipe(
      filter(showNewToast.match),
      tap(({ payload }) => toasts.push((payload as { message?: string }).message ?? payload)),
      ignoreElements(),
    );
  const epics = [
    ...brokerAuthEpics,
    ...userAuthEpics,
    ...profileEditEpics,
    ...ownerQuestionsEpics,
    callbackEpics,
    noteToasts,
  ];
  const store = await startStore({ slices: sellerSlices, epics, person, instead });
  const { data } = store.getState().common.user;
  // The type of user isn't part of the stored record, so it is worked out from the record and set
  // before a test begins.
  store.dispatch(setTypeOfUser({ userType: getUserType(data) }));
  // Gives the parsed bodies of the requests whose url contains `path`, in the order sent. A
  // request without a body counts as {}.
  const bodies = (path: string) =>
    store.sent.filter(({ url }) => url.includes(path)).map(({ body }) => JSON.parse(body ?? '{}') as object);
  return { ...store, toasts, bodies, user: () => store.getState().common.user };
};

const write = (id: string, text: string): void =>
  fireEvent.changeText(screen.getByTestId(`${id}_input`), text);
/**
 * Waits after the press, so that the requests and state changes it causes are done before the next
 * check.
 */
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};

test('a new picture with somebody else’s number: a message, no loader, and the number stays', async () => {
  // Only the upload is answered here, and it succeeds, so the failure comes from the profile
  // request that follows it.
  const store = await start(OWNER.person, ({ url }) =>
    url.includes('profile-picture') ? { body: {} } : undefined,
  );
  const onFailed = jest.fn();
  const userdata = { profiles_attributes: { phone_params: { phone: OTHERS, otp: '123456' } } };
  await store.send(
    notifyImageUpload({
      imagePayloadObject: { md5: 'new', attrId: 'profile_image', previousMd5: 'old' },
      editProfilePayloadObject: { userdata, onFailed },
    }),
  );
  expect(store.toasts).toEqual([expect.stringContaining('already registered')]);
  // The loader has to go although the second of the two requests is the one that failed.
  expect(store.getState().common.loader.showing).toBe(false);
  expect(store.user()).toMatchObject({ isLoggedIn: true, data: { phone_number: OWNER.phone } });
  expect(onFailed).toHaveBeenCalledTimes(1);
});

test('a wrong code for a new number ends no login, whatever its status', async () => {
  // A 401 could be taken for an expired login, which is why this status is used: the message must
  // be shown and the user must stay logged in.
  const answer = { status: 401, body: { message: 'Invalid OTP' } };
  const store = await start(OWNER.person, ({ url }) => (url.includes('edit-profile') ? answer : undefined));
  await store.send(editProfileInfo({ userdata: { name: 'Arjun' } }));
  expect(store.toasts).toEqual(['Invalid OTP']);
  expect(store.user().isLoggedIn).toBe(true);
});

test('a broker who is a user too stays a broker under the same ids when the name changes', async () => {
  const profiles = [
    { profile_type: 'User', profile_details: {} },
    { profile_type: 'Broker', profile_details: { firm_name: 'Siddiqui Properties' } },
  ];
  const account = {
    name: 'Farah',
    profile_uuid: 'user-1',
    broker_profile_uuid: 'broker-1',
    profile_types: ['User', 'Broker'],
    profiles,
  };
  // The answer holds both profiles, as the back end sends them, and not just the broker's.
  const store = await start('farah-siddiqui', ({ url }) =>
    url.includes('edit-profile') ? { body: { details: { ...account, name: 'Farah S' } } } : undefined,
  );
  // The expected record is made by the same function from the account with its old name, so the
  // name is the only difference allowed.
  const before = modifyProfileResponseForProfileType(account).response;
  await store.send(editProfileInfo({ userdata: { name: 'Farah S' } }));
  const { data, userType } = store.user();
  expect(userType).toBe('Broker');
  expect(data).toMatchObject({ ...before, name: 'Farah S' });
  // The plain user's id, 'user-1', must not take the place of the broker's.
  expect(data.profile_uuid).toBe('broker-1');
});

test('nothing is saved with a new number before it is verified', async () => {
  const store = await start(OWNER.person);
  renderWith(store, PersonalProfileEdit);
  await settle();
  const has = (id: string): boolean => screen.queryByTestId(id) !== null;

  // Differs from the stored number, so the save is held back with a toast and no request goes out.
  write('profilePhone', '9812345678');
  await press('saveProfile');
  expect(store.toasts).toEqual(['Please verify your new number first']);
  expect(store.bodies('edit-profile')).toEqual([]);

  expect(has('verifyNumber')).toBe(true);
  // Typing the old number again leaves nothing to verify, so the button goes.
  write('profilePhone', OWNER.phone);
  expect(has('verifyNumber')).toBe(false);
});

test('somebody else’s number stays that when it is saved, and can’t be verified', async () => {
  const store = await start(OWNER.person);
  renderWith(store, PersonalProfileEdit);
  await settle();
  write('profilePhone', OTHERS);
  // This attempt finds that the number is taken. The save after it must keep that message and not
  // replace it with a request to verify.
  await press('verifyNumber');
  await press('saveProfile');
  expect(screen.getByText('This number belongs to another profile')).toBeOnTheScreen();
  expect(screen.queryByTestId('verifyNumber')).toBeNull();
});

test('a short text about a broker is marked, unless it was there before', async () => {
  const store = await start('farah-siddiqui');
  const { data } = store.user();
  // 'Flats' has 5 characters, fewer than the 10 required, and is put straight into the store as a
  // text from before.
  const profile_details = { ...data.profile?.profile_details, description: 'Flats' };
  store.dispatch(storeUserRecord({ ...data, profile: { ...data.profile, profile_details } }));
  renderWith(store, PersonalProfileEdit);
  await settle();
  const tell = (text: string): void => fireEvent.changeText(screen.getByTestId('profileDescription'), text);
  const FAULT = 'Write at least 10 characters, or nothing';

  // 'Homes' is just as short but new, so it is marked and the save stops.
  tell('Homes');
  await press('saveProfile');
  expect(screen.getByText(FAULT)).toBeOnTheScreen();
  expect(store.bodies('edit-profile')).toEqual([]);
  // Back at the stored text, the mark goes, and the changed name alone can be saved.
  tell('Flats');
  write('profileName', 'Farah S');
  expect(screen.queryByText(FAULT)).toBeNull();
  await press('saveProfile');
  expect(store.bodies('edit-profile')).toHaveLength(1);
});

// 100 is still allowed. 150 is over it, so the last digit is dropped: 150 / 10 gives 15, marked as
// wrong. An empty text parses to NaN, which is not greater than 100, so it stays as typed.
test.each([
  ['12', '12', false],
  ['100', '100', false],
  ['150', '15', true],
  ['', '', false],
])('%p years of experience become %p', (typed, experience, isWrong) => {
  expect(shapeExperience(typed)).toEqual({ experience, isWrong });
});

test('a builder who changes only the name keeps the day on which the firm began', () => {
  const stored = { experience: '14', since: '2012-05-01' };
  const typed = { name: 'Vikram', email: '', phone: '', description: '', cities: [], experience: '14' };
  const role = { isOwner: false, isFirm: true, profileType: 'Builder' };
  // Varies only the years, so the two results below differ for no other reason.
  const sinceOf = (experience: string) =>
    personalChanges({ ...typed, experience }, stored, role).profiles_attributes?.profile_details
      ?.in_business_since;
  // The years equal the stored ones, so the full date is passed on and not reduced to a year.
  expect(sinceOf('14')).toBe('2012-05-01');
  // With other years the date no longer holds, and the year is counted back from the current one.
  expect(sinceOf('10')).toBe(new Date().getFullYear() - 10);
});

test('an owner’s name has three letters', async () => {
  const store = await start(OWNER.person);
  renderWith(store, PersonalProfileEdit);
  await settle();
  // Two letters, one short of the minimum for an owner. The same name would pass for a broker.
  write('profileName', 'Al');
  await press('saveProfile');
  expect(screen.getByText('A name has 3 letters at least')).toBeOnTheScreen();
  expect(store.bodies('edit-profile')).toEqual([]);
});

test('who has only the password that was made for them chooses one', async () => {
  const store = await start(OWNER.person);
  const { data } = store.user();
  // The flag decides where the password link leads, so it is set before the screen is rendered.
  store.dispatch(storeUserRecord({ ...data, is_password_random: true }));
  const { opened } = renderWith(store, AccountDetailsScreen);
  await press('passwordLink');
  expect(opened).toEqual([{ name: 'CREATE_PASSWORD_SCREEN' }]);

  const { navigation } = renderWith(store, CreatePasswordScreen);
  write('newPassword', 'Kothrud@38');
  // The last two digits are swapped, so the passwords differ and nothing may be sent.
  write('confirmPassword', 'Kothrud@83');
  await press('createPasswordButton');
  expect(store.bodies('first-password')).toEqual([]);
  write('confirmPassword', 'Kothrud@38');
  await press('createPasswordButton');
  expect(store.bodies('first-password')).toEqual([
    expect.objectContaining({ password: 'Kothrud@38', login_auth_token: data.login_auth_token }),
  ]);
  // The flag has to be cleared in the state as well, not just at the back end.
  expect(store.user().data.is_password_random).toBe(false);
  expect(navigation.getCurrentRoute()?.name).toBe('before');
});

test('another working locality is in the profile at once', async () => {
  const store = await start('farah-siddiqui');
  const workLocalityName = 'Gachibowli';
  await store.send(updateWorkingLocality({ workLocalityUuid: 'l1', workLocalityName }));
  // The new locality is the whole list, not an addition to it.
  expect(store.user().data.profile?.profile_details?.working_localities).toEqual([
    { working_locality_uuid: 'l1', working_locality_name: workLocalityName },
  ]);
  expect(store.getState().common.loader.showing).toBe(false);
});

test('an owner answers each question once, and isn’t asked again', async () => {
  const store = await start(OWNER.person);
  const page = renderWith(store, <OwnerQuestionsCard />);
  await settle();
  const choose = (text: string): void => void fireEvent.press(screen.getByText(text));
  // Both choices answer the same question, so the second replaces the first.
  choose('Later');
  choose('This month');
  await press('submitQuestions');
  // One question is still open, so pressing the button sends nothing yet.
  expect(store.bodies('forms/answers')).toEqual([]);
  choose('One');
  await press('submitQuestions');
  // Question 11 appears once, with the later choice, and the order is that in which the choices
  // were made.
  expect(store.bodies('forms/answers')).toEqual([
    expect.objectContaining({
      phone: OWNER.phone,
      question_list: [
        { question: { id: 11 }, options: [{ id: 111 }] },
        { question: { id: 12 }, options: [{ id: 121 }] },
      ],
    }),
  ]);
  expect(screen.queryByTestId('ownerQuestions')).toBeNull();
  // A second mount shows that the card stays away, and wasn't just hidden for as long as it was on
  // screen.
  page.unmount();
  renderWith(store, <OwnerQuestionsCard />);
  await settle();
  expect(screen.queryByTestId('ownerQuestions')).toBeNull();
});

// The empty list stands for an owner about whom nothing is recorded: it counts as not told, just
// like false.
test.each([
  [false, true],
  [true, false],
  [[], true],
])('an owner of whom the back end says %p is asked: %p', async (feedback_given, isAsked) => {
  const store = await start(OWNER.person, ({ url }) =>
    url.includes('/given') ? { body: { message: { feedback_given } } } : undefined,
  );
  renderWith(store, <OwnerQuestionsCard />);
  await settle();
  expect(screen.queryByTestId('ownerQuestions') !== null).toBe(isAsked);
});

test('without questions no loader stays', async () => {
  // The owner hasn't told, but the list of questions is empty, so there is nothing for the card to
  // show.
  const store = await start(OWNER.person, ({ url }) =>
    url.includes('/questions') ? { body: { message: [] } } : undefined,
  );
  renderWith(store, <OwnerQuestionsCard />);
  await settle();
  expect(screen.queryByTestId('ownerQuestions')).toBeNull();
  expect(store.getState().common.loader.showing).toBe(false);
});

test('the device is registered once a start, as soon as that can get through', async () => {
  const store = await start(OWNER.person);
  const calls = (): number => store.urls().filter((url) => url.includes('ga-ids')).length;
  // Offline, no call may be made, and the attempt must not count as the one for this start.
  await store.send(netStatusChanged('offline', true));
  expect(calls()).toBe(0);
  // Going online twice still gives one call in total, so a lost connection doesn't register the
  // device again.
  await store.send(netStatusChanged('online'), netStatusChanged('offline'), netStatusChanged('online'));
  expect(calls()).toBe(1);
});

test('who pays counts as paying at once, unless the payment failed', async () => {
  const store = await start('new-owner');
  const isPaid = () => store.user().data.profile?.profile_details?.is_paid_profile;
  // The same action marked as an error stands for a failed payment and must leave the profile
  // unpaid.
  await store.send({ ...setAccountAsPaid(), error: true });
  expect(isPaid()).toBe(false);
  await store.send(setAccountAsPaid());
  expect(isPaid()).toBe(true);
  expect(store.user().isLoggedIn).toBe(true);
});
