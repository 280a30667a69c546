/*
 * Runs the opportunity epics in a test store and checks who hears of which end, and what is really
 * sent. `start` gives a store whose answers can be swapped in the middle of a test, and a `heard`
 * log that the callbacks of `create` and `update` fill in the order they are called. Updates are
 * held back for a moment before they are sent, so those tests move the clock on with `wait`.
 */
import { startStore, type Answer } from 'test-kit';
import { setTypeOfUser, unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { HomeSelectors } from '../../shared/home';
import { sellerSlices } from '../../slices';
import { createOpportunityAction, updateOpportunity } from './opportunityActions';
import { opportunityEpics } from './opportunityEpics';

type Answers = (body: unknown) => Answer | undefined | Promise<Answer | undefined>;

const start = async (userType: string = USER_TYPE.OWNER_PC) => {
  let answer: Answers = () => undefined;
  const store = await startStore({
    slices: sellerSlices,
    epics: opportunityEpics,
    person: 'arjun-mehta',
    // `answer` is looked up at each request, so `answerWith` also counts for requests made later
    // in the same test. While it gives undefined, the test kit answers on its own.
    instead: ({ body }) => answer(JSON.parse(body ?? 'null')),
  });
  store.dispatch(setTypeOfUser({ userType }));
  const heard: string[] = [];
  return {
    ...store,
    heard,
    answerWith: (next: Answers): void => {
      answer = next;
    },
    bodies: (): unknown[] => store.sent.map(({ body }) => JSON.parse(body ?? 'null') as unknown),
    create: (name: string) =>
      createOpportunityAction({
        uuid: 'city',
        // Logs the id from the callback beside the one in the store, which proves that the store
        // was set before the callback ran.
        onOpportunityCreationSuccess: (id) =>
          heard.push(`${name} ${id} ${HomeSelectors.getOpportunityId(store.getState())}`),
        onFailure: () => heard.push(`${name} failed`),
      }),
    update: (name: string) =>
      updateOpportunity({
        body: { id: name },
        parentHookName: name,
        afterUpdateOpportunity: (extra, hook) => heard.push(`${hook} ${JSON.stringify(extra)}`),
        onFailure: () => heard.push(`${name} failed`),
      }),
  };
};

const wait = (time: number): Promise<void> => jest.advanceTimersByTimeAsync(time).then(() => undefined);

test('two who need an opportunity at once get the same one, and it is in the store by then', async () => {
  const { create, send, heard, bodies } = await start();
  await send(create('review'), create('expert'));
  const [id] = /\d+/.exec(heard[0] ?? '') ?? [];
  expect(heard).toEqual([`review ${id} ${id}`, `expert ${id} ${id}`]);
  expect(bodies()).toEqual([
    {
      opportunityData: expect.objectContaining({
        account: expect.objectContaining({ name: 'Arjun Mehta' }) as unknown,
        ownerOpportunityStageName: 'DISCOVERY',
        uuid: ['city'],
      }) as unknown,
    },
  ]);
  // The first creation has ended by now, so this caller doesn't join it but starts one of its own.
  await send(create('next'));
  expect(heard[2]).toMatch(/^next \d+/);
});

test.each<[string, Answer]>([
  ['refused', { body: { message: 'no' } }],
  ['lost', { status: 0 }],
])('whoever waits for an opportunity that is %s hears of it, and can try again', async (_how, failure) => {
  const { answerWith, create, send, heard } = await start();
  answerWith(() => failure);
  await send(create('review'), create('expert'));
  expect(heard).toEqual(['review failed', 'expert failed']);
  // A failed creation must also empty the list of callers. Otherwise this next one would only join
  // the list, and no request would go out.
  answerWith(() => undefined);
  await send(create('again'));
  expect(heard[2]).toMatch(/^again \d+/);
});

test('brokers have none', async () => {
  const { create, send, heard, sent } = await start(USER_TYPE.BROKER_PC);
  await send(create('review'));
  // Nothing is sent for a broker, yet the caller is told of the failure and isn't left waiting.
  expect([heard, sent]).toEqual([['review failed'], []]);
});

test('of two updates in a moment the last is sent, and one that comes while it runs waits its turn', async () => {
  const { answerWith, dispatch, send, update, heard, bodies } = await start();
  const ends: (() => void)[] = [];
  answerWith(
    () =>
      new Promise((resolve) => {
        ends.push(() => resolve({ body: { update: 'success', data: { accountLegalEntityId: 7 } } }));
      }),
  );
  dispatch(update('first'));
  await wait(100);
  dispatch(update('second'));
  await wait(250);
  dispatch(update('payment'));
  await wait(250);
  // 'first' came at 0 ms and was replaced at 100, before its 200 ms were over. 'second' was due at
  // 300 and went out. 'payment' came at 350 and was due at 550, but at 600 it still waits for the
  // answer to 'second'.
  expect([bodies(), heard]).toEqual([[{ id: 'second' }], ['first failed']]);
  ends[0]?.();
  await wait(20);
  expect(bodies()).toEqual([{ id: 'second' }, { id: 'payment' }]);
  ends[1]?.();
  await send();
  // Stringified twice, because the epic hands on a JSON text and the `heard` callback stringifies
  // what it gets once more.
  const told = JSON.stringify(JSON.stringify({ payerLegalEntityId: 7 }));
  expect(heard).toEqual(['first failed', `second ${told}`, `payment ${told}`]);
});

// The last row expects `{}` without quotes around it, since an answer that adds nothing is handed
// on as an empty object and not as a text.
test.each<[string, Answer, string]>([
  ['is refused', { body: { update: 'failure' } }, 'payment failed'],
  ['fails', { status: 500 }, 'payment failed'],
  ['says nothing of the payer', { body: { update: 'success' } }, 'payment {}'],
])('a payment hears of an update that %s', async (_how, answer, expected) => {
  const { answerWith, dispatch, send, update, heard } = await start();
  answerWith(() => answer);
  dispatch(update('payment'));
  await wait(250);
  await send();
  expect(heard).toEqual([expected]);
});

test('what waits when its owner leaves is never sent for the next one', async () => {
  const { answerWith, dispatch, update, heard, bodies } = await start();
  answerWith(() => new Promise(() => undefined));
  dispatch(update('running'));
  await wait(250);
  dispatch(update('waiting'));
  await wait(250);
  // Now there is one update at each stage: 'running' is sent and unanswered, 'waiting' is past its
  // delay and queued behind it, and 'just sent' is still within its delay. Signing out has to end
  // all three.
  dispatch(update('just sent'));
  dispatch(unsetUserData());
  answerWith(() => undefined);
  await wait(250);
  expect(bodies()).toEqual([{ id: 'running' }]);
  expect(heard).toEqual(['running failed', 'waiting failed', 'just sent failed']);
});
