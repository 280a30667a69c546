/*
 * Runs the dashboard and the page for assigning sub-brokers against a real store with their slices
 * and epics, while a test kit answers the requests. Each test picks a person, may change decisions
 * or single answers, lets things settle and then checks what is on screen or which pages were
 * opened. The persons stand for the different standings: a partner, someone who adds customers for
 * a partner, and someone who is only invited.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { sellerSlices } from '../../../slices';
import { mortgagePartnerEpic, mortgageSubBrokersEpic, mortgageSupportEpic } from '../mortgageEpics';
import { updateAssignedSubBrokers } from '../MortgageActions';
import { MortgageSubbrokerSelector } from '../mortgageSubbroker';
import { AssignSubBrokerScreen } from './AssignSubBrokerScreen';
import { MortgageDashboardScreen } from './MortgageDashboardScreen';

interface Start {
  person?: string;
  decisions?: Readonly<Record<string, string>>;
  /**
   * Gets the url of a request and may answer in place of the kit. The tests return undefined for
   * requests they do not want to change.
   */
  instead?: (url: string) => Answer | undefined;
}

const start = async ({ person = 'neha-iyer', decisions = {}, instead }: Start = {}) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...mortgagePartnerEpic, ...mortgageSupportEpic, ...mortgageSubBrokersEpic],
    person,
    instead: instead && (({ url }) => instead(url)),
  });
  // The user type and the decisions are in place before anything renders, so the first requests of
  // a page already meet them.
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.BROKER_PC }));
  // Awaited one after the other, so the decisions take effect in the order in which they are
  // written.
  for (const [name, value] of Object.entries(decisions)) await store.decide(name, value);
  return store;
};

const openDashboard = async (options?: Start) => {
  const store = await start(options);
  const view = renderWith(store, MortgageDashboardScreen);
  // Lets the first round of answers arrive, so a test can look for loaded content straight away.
  await settle();
  return { ...store, ...view };
};

const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};
const pressText = async (text: string): Promise<void> => {
  fireEvent.press(screen.getByText(text));
  await settle();
};

test('a partner sees totals, papers and their team, and gets to each page', async () => {
  // opened is taken before the first press and compared after the last one, so it is a list that
  // grows along with the presses.
  const { opened } = await openDashboard();
  expect(screen.getByText('₹ 42,500')).toBeOnTheScreen();
  expect(screen.getByText('Imran Joshi')).toBeOnTheScreen();
  expect(screen.getByText('1 Customer')).toBeOnTheScreen();
  expect(screen.getByText(/•••• 4321/)).toBeOnTheScreen();
  expect(screen.queryByTestId('howItWorks')).toBeNull();
  await pressText('Total Earnings');
  await press('addCustomer');
  await press('bankAccountAction');
  await press('assignSubBroker');
  // Checks just the end of the address and the flag for mortgage users, so the test does not
  // depend on the host or on further params.
  const site = (path: string) => ({
    name: 'SELLER_WEBVIEW_SCREEN',
    params: expect.objectContaining({
      url: expect.stringMatching(`/mortgage/${path}$`),
      isMortgageUser: true,
    }) as object,
  });
  // Compares the whole list, so an additional page or a different order fails as well.
  expect(opened).toEqual([
    site('earnings'),
    site('customers/new'),
    site('bank-account'),
    expect.objectContaining({ name: 'MORTGAGE_ASSIGN_SUBBROKER' }),
  ]);
});

// Run once for the figures and once for the details, because the failure of either alone has to
// bring up the notice.
test.each(['partner/stats', 'partner/details'])(
  'without %s the page says so, and asks again',
  async (path) => {
    // The answer function reads this variable at each request. Setting it to false later is enough
    // for the next attempt to get the regular answer.
    let fails = true;
    await openDashboard({
      instead: (url) => (fails && url.endsWith(path) ? { status: 500, body: {} } : undefined),
    });
    expect(screen.getByText('This section didn’t load')).toBeOnTheScreen();
    fails = false;
    await pressText('Try again');
    expect(screen.queryByText('This section didn’t load')).toBeNull();
    expect(screen.getByText('₹ 42,500')).toBeOnTheScreen();
    expect(screen.getByTestId('agreementCard')).toBeOnTheScreen();
  },
);

test('who adds customers for a partner sees neither earnings nor papers', async () => {
  await openDashboard({ person: 'imran-joshi' });
  expect(screen.getByText('Total Customers')).toBeOnTheScreen();
  // queryByTestId returns null for what is absent, where getByTestId would throw before the check.
  for (const id of ['agreementCard', 'bankAccountCard', 'partnersTeam', 'earningsArrived'])
    expect(screen.queryByTestId(id)).toBeNull();
  expect(screen.queryByText('Total Earnings')).toBeNull();
});

test('who is invited sees how it works, and can only join', async () => {
  const { opened } = await openDashboard({ person: 'suresh-joshi' });
  expect(screen.getByTestId('howItWorks')).toBeOnTheScreen();
  expect(screen.queryByTestId('agreementCard')).toBeNull();
  await press('addCustomer');
  await press('assignSubBroker');
  // Both buttons are expected to lead to the same address, so one matcher serves for the two
  // entries.
  const join = expect.objectContaining({
    params: expect.objectContaining({ url: expect.stringMatching(/\/join$/) as string }) as object,
  }) as object;
  expect(opened).toEqual([join, join]);
});

// Each row holds the decision to set, the test id of the line to press and the text that the sheet
// then shows.
test.each([
  [{ loanAgreement: 'expiring' }, 'agreementRenewal', 'Request to Renew Agreement'],
  [{ loanRenewal: 'requested' }, 'agreementRenewal', 'Renew Agreement Now'],
  [{ loanRenewal: 'verification' }, 'agreementRenewal', 'Verification in Progress'],
  [{ loanRenewal: 'rejected' }, 'agreementRenewal', 'Your Agreement Renewal request got rejected'],
  [{ loanBankAccount: 'verification' }, 'bankAccountAction', 'Verification in Progress'],
  [{ loanBankAccount: 'rejected' }, 'bankAccountAction', 'Your Bank A/c updation request got rejected'],
])('with %j, %s opens the sheet that says "%s"', async (decisions, line, text) => {
  await openDashboard({ decisions });
  // The text can already be on the page, for instance as the title of the pressed line. Counting
  // first and expecting one more proves that the sheet brought its own: from 1 before to 2 after.
  const before = screen.queryAllByText(text).length;
  await press(line);
  expect(screen.getAllByText(text)).toHaveLength(before + 1);
});

test('of a long team the first four show until somebody wants to see all', async () => {
  const { send, getState } = await openDashboard();
  // The whole team gets assigned through the store, without the page for assigning. The check
  // means something only if the team has more than four people.
  const team = MortgageSubbrokerSelector.getAllSubbrokers(getState()).map(({ profileUUID }) => profileUUID);
  await send(updateAssignedSubBrokers(team));
  // A function, so that the rows are counted anew after each press.
  const rows = () => screen.getAllByTestId('assignedSubBroker').length;
  expect(rows()).toBe(4);
  await pressText('View all Sub-brokers');
  expect(rows()).toBe(team.length);
  await pressText('View fewer Sub-brokers');
  expect(rows()).toBe(4);
});

test('whoever is chosen joins those who are assigned', async () => {
  const store = await start();
  renderWith(store, AssignSubBrokerScreen);
  await settle();
  // Pressed with nobody chosen first, to show that an empty choice brings a message. The same
  // screen then goes on to a valid one.
  await press('submitAssignment');
  expect(screen.getByText('No subbrokers selected')).toBeOnTheScreen();
  await pressText('Imran Joshi');
  await pressText('Karthik Khan');
  await pressText('Meera Patil');
  await press('submitAssignment');
  expect(screen.getByText('Sub-brokers assigned successfully')).toBeOnTheScreen();
  // Read from the store and sorted, so the order of assignment does not matter. A missing,
  // additional or doubled name would still fail.
  const names = MortgageSubbrokerSelector.getAssignedSubbrokers(store.getState()).map(({ name }) => name);
  expect(names.toSorted()).toEqual(['Imran Joshi', 'Karthik Khan', 'Meera Patil']);
});

test('who comes back from the team’s page finds the person they have added', async () => {
  // Starts with an empty team, and works like the switch in the test for failed requests.
  let isEmpty = true;
  const store = await start({
    instead: (url) => (isEmpty && url.endsWith('/sub-brokers') ? { body: { sub_brokers: [] } } : undefined),
  });
  const { navigation } = renderWith(store, AssignSubBrokerScreen);
  await settle();
  expect(screen.getByText('Nobody to assign yet')).toBeOnTheScreen();
  // Another screen on top takes the focus from the page for assigning, which stays mounted below.
  // act lets React finish the updates that navigation causes.
  act(() => navigation.dispatch(StackActions.push('before')));
  // Changed while the page is covered, so the full team can only come from a request answered
  // after this point. The check for Karthik Khan thus proves that returning to the page asks
  // again.
  isEmpty = false;
  act(() => navigation.goBack());
  await settle();
  expect(screen.getByText('Karthik Khan')).toBeOnTheScreen();
});
