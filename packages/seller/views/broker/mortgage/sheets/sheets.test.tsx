/*
 * Runs the gate and the sheets against a real store with the mortgage epics, and looks at what a
 * person sees. Page puts one gated button next to PartnerSheets, and act stands for the guarded
 * action. open picks the person and the back end's decisions, then a test usually sends refresh to
 * load the data before it presses.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer } from 'test-kit';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { sellerSlices } from '../../../slices';
import { getOnboardingStatus, getPartnerDetails, getReasonsForRejection } from '../MortgageActions';
import { mortgagePartnerEpic, mortgageSupportEpic } from '../mortgageEpics';
import { PartnerSheets } from './PartnerSheets';
import { useAgreementActionGate } from './useAgreementActionGate';

/**
 * Counts how often the gate lets a press through.
 */
const act = jest.fn();

/**
 * The gate and the sheets meet only through the store, as they do in the app: the gate dispatches
 * a name and the sheet of that name opens.
 */
const Page = () => {
  const gate = useAgreementActionGate();
  return (
    <>
      <PressArea onPress={gate(act)} testID="add" />
      <PartnerSheets />
    </>
  );
};

/**
 * Waits after the press, so requests, effects and closings it sets off are done before the next
 * check.
 */
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};
const pressText = async (text: string): Promise<void> => {
  fireEvent.press(screen.getByText(text));
  await settle();
};

type Decisions = Readonly<Record<string, string>>;

const open = async ({
  person = 'neha-iyer',
  decisions = {},
  instead,
}: {
  person?: string;
  decisions?: Decisions;
  /**
   * Replaces the answer for a url. Returning undefined leaves the usual answer in place.
   */
  instead?: (url: string) => Answer | undefined | Promise<Answer | undefined>;
} = {}) => {
  // The mock is shared by all tests here, so its count has to start from zero.
  act.mockClear();
  const store = await startStore({
    slices: sellerSlices,
    epics: [...mortgagePartnerEpic, ...mortgageSupportEpic],
    person,
    instead: instead && (({ url }) => instead(url)),
  });
  // Applied one after the other and before the first render, so the page never sees the state
  // without them.
  for (const [name, value] of Object.entries(decisions)) await store.decide(name, value);
  return { ...store, ...renderWith(store, Page) };
};
/**
 * Loads the standing, the agreement and the reasons for a rejection. Tests send it again to
 * imitate a later visit.
 */
const refresh = [getOnboardingStatus(), getPartnerDetails(), getReasonsForRejection()] as const;

// Each row pairs decisions with the text that must appear, or undefined when the press must get
// through. An expiring agreement still lets it through. In the row with both a verification and an
// expired agreement, the verification wins.
test.each<[Decisions, string | undefined]>([
  [{}, undefined],
  [{ loanAgreement: 'expiring' }, undefined],
  [{ loanAgreement: 'expired' }, 'Agreement Expired'],
  [{ loanRenewal: 'requested' }, "We'll get back to you"],
  [{ loanRenewal: 'verification', loanAgreement: 'expired' }, 'Verification in Progress'],
  [{ loanRenewal: 'rejected' }, '1. The signature doesn’t match the one on your PAN card'],
])('a partner with %j may add a customer, or sees why not: %s', async (decisions, obstacle) => {
  const { send } = await open({ decisions });
  await send(...refresh);
  await press('add');
  if (obstacle) expect(screen.getByText(obstacle)).toBeOnTheScreen();
  expect(act).toHaveBeenCalledTimes(obstacle ? 0 : 1);
});

test.each<Decisions>([
  { loanAgreement: 'expired' },
  { loanRenewal: 'requested' },
  { loanRenewal: 'rejected' },
])('who helps a partner with %j only hears that it has to be renewed', async (decisions) => {
  // This person is a sub-broker, so each obstacle is swapped for the one notice that
  // RenewalAwaitedSheet shows.
  const { send } = await open({ person: 'imran-joshi', decisions });
  await send(...refresh);
  await press('add');
  expect(screen.getByText('No new customers for now')).toBeOnTheScreen();
  // Neither the button for a renewal nor the partner's rejection remarks may reach a helper.
  expect(screen.queryByText('Request to Renew Agreement')).toBeNull();
  expect(screen.queryByText(/signature/)).toBeNull();
  await pressText('Close');
  expect(act).not.toHaveBeenCalled();
});

test('who isn’t a partner yet gets to the page where one joins', async () => {
  // No refresh is sent first, so the gate itself has to find out that this person is a newcomer.
  const { opened } = await open({ person: 'suresh-joshi' });
  await press('add');
  expect(opened).toEqual([
    {
      name: 'SELLER_WEBVIEW_SCREEN',
      params: expect.objectContaining({
        url: expect.stringContaining('/join'),
        isMortgageUser: true,
      }) as object,
    },
  ]);
});

test('a press that comes too early waits, and says so when nothing comes', async () => {
  let fails = true;
  // Only the partner details fail. The onboarding status still gets its usual answer.
  const { getState } = await open({
    instead: (url) => (fails && url.endsWith('partner/details') ? { status: 500, body: {} } : undefined),
  });
  await press('add');
  expect(act).not.toHaveBeenCalled();
  // A failure must also take the loader away, or it would cover the page.
  expect(getState().common.loader.showing).toBe(false);
  fails = false;
  // The second press starts a new attempt, and the action runs once, not once for each press.
  await press('add');
  expect(act).toHaveBeenCalledTimes(1);
  expect(getState().common.loader.showing).toBe(false);
});

test('a renewal is asked for once, and prepared, and told of once', async () => {
  const { send, urls, decide, opened } = await open({ decisions: { loanAgreement: 'expired' } });
  await send(...refresh);
  await press('add');
  const button = screen.getByText('Request to Renew Agreement');
  // Two presses with no waiting between them, as in a double tap. Only one request may go out.
  fireEvent.press(button);
  fireEvent.press(button);
  await settle();
  expect(urls().filter((url) => url.includes('opportunity'))).toHaveLength(1);
  // The first sheet must be gone by the time the confirmation is on the screen.
  expect(screen.queryByText('Agreement Expired')).toBeNull();
  await pressText('Got It');
  // Asking opens no page. The web view belongs to the later step, when a new agreement has been
  // prepared.
  expect(opened).toEqual([]);

  await decide('loanRenewal', 'approved');
  await send(...refresh);
  await pressText('Close');
  // Closing the good news has to be remembered, so this refresh must not bring it back.
  await send(...refresh);
  expect(screen.queryByText('Agreement Renewed Successfully')).toBeNull();
  await press('add');
  expect(act).toHaveBeenCalledTimes(1);
});

test('who closes the sheet before the answer comes still hears of it', async () => {
  const { send } = await open({
    decisions: { loanAgreement: 'expired' },
    // Holds the answer back for 1000 ms, long enough for the sheet to be closed first. It then
    // resolves to undefined, so the usual answer follows.
    instead: (url) =>
      url.includes('opportunity')
        ? new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), 1000))
        : undefined,
  });
  await send(...refresh);
  await press('add');
  fireEvent.press(screen.getByText('Request to Renew Agreement'));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await settle();
  // The confirmation opens although the sheet that asked had already gone, which is the direct
  // branch of leaveFor.
  expect(screen.getByText("We'll get back to you")).toBeOnTheScreen();
});

test('both good news are told, one after the other', async () => {
  const { send } = await open({ decisions: { loanRenewal: 'approved', loanBankAccount: 'changed' } });
  // One piece of news for each refresh: the agreement first, and the bank details after the first
  // has been closed.
  for (const news of ['Agreement Renewed Successfully', 'Bank Details Updated Successfully']) {
    await send(...refresh);
    expect(screen.getByText(news)).toBeOnTheScreen();
    // A single Close means that the second sheet is not open behind the first.
    expect(screen.getAllByText('Close')).toHaveLength(1);
    await pressText('Close');
  }
  // With both closed, a third refresh has nothing left to tell.
  await send(...refresh);
  expect(screen.queryByText('Close')).toBeNull();
});
