/* throwaway */
import { act, screen, fireEvent } from '@testing-library/react-native';
import { renderWith, settle } from 'test-kit';
import { answerRequests } from '../../../../../tools/jest/network';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { storeUserRecord, setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { sellerSlices } from '../../slices';
import { setStoreInstance } from '../../shared/storeHolder';
import { packagesEpics } from '../packagesEpics';
import { OrderReviewScreen } from './OrderReviewScreen';
import { AssignPackageScreen } from '../assign/AssignPackageScreen';
import { MyOrdersCard } from '../owner/MyOrdersCard';
const { createBackend } = require('../../../../../host/backend/createBackend');

const change = (value: any, f: any): any => {
  // Both functions default to handing back what they get, so a lie names only the part it changes.
  const { leaf = (x: any) => x, list = (x: any) => x } = f;
  // The entries are changed before the list function sees them. What that function adds is
  // therefore not changed again: the null put in front of a list never passes through leaf.
  if (Array.isArray(value)) return list(value.map((x) => change(x, f)));
  // The first check keeps null out, as its typeof is 'object' too. Null goes to leaf like texts
  // and numbers.
  if (value && typeof value === 'object')
    return Object.fromEntries(Object.entries(value).map(([k, x]) => [k, change(x, f)]));
  return leaf(value);
};
/**
 * Replaces each text value and leaves keys alone: with 42, { name: 'a', id: 7 } becomes { name:
 * 42, id: 7 }.
 */
const texts = (to: any) => ({ leaf: (x: any) => (typeof x === 'string' ? to : x) });
const numbers = (to: any) => ({ leaf: (x: any) => (typeof x === 'number' ? to : x) });
/**
 * Ways to answer a request wrongly, under the name the report uses. Each gets the parsed honest
 * answer, or null if that wasn't JSON. The first ones ignore it and send something fixed, while
 * those built on change keep its shape and spoil one kind of value.
 */
const LIES: Record<string, (h: any) => any> = {
  html: () => ({ text: '<html>' }),
  nothing: () => ({ text: '' }),
  '500': () => ({ status: 500, text: 'x' }),
  // The body is JSON null, unlike the empty text of "nothing", which is no JSON at all.
  null: () => ({ body: null }),
  text: () => ({ body: 'ok' }),
  '[]': () => ({ body: [] }),
  '[null]': () => ({ body: [null] }),
  'data{}': () => ({ body: { data: {} } }),
  'data null': () => ({ body: { data: null } }),
  'data x': () => ({ body: { data: 'x' } }),
  'data kinds': () => ({ body: { data: [1, 'a', null, [], { id: 1 }] } }),
  'data.data kinds': () => ({ body: { data: { data: [1, 'a', null, [], { id: 1 }] } } }),
  'all null': (h) => ({ body: change(h, { leaf: () => null }) }),
  'records for texts': (h) => ({ body: change(h, texts({ a: 1 })) }),
  'numbers for texts': (h) => ({ body: change(h, texts(42)) }),
  'empty texts': (h) => ({ body: change(h, texts('')) }),
  'texts for numbers': (h) => ({ body: change(h, numbers('x')) }),
  'number texts': (h) => ({ body: change(h, { leaf: (x: any) => (typeof x === 'number' ? String(x) : x) }) }),
  'below 0': (h) => ({ body: change(h, numbers(-1)) }),
  'null in lists': (h) => ({ body: change(h, { list: (x: any[]) => [null, ...x] }) }),
  'records for lists': (h) => ({ body: change(h, { list: () => ({}) }) }),
  'null for lists': (h) => ({ body: change(h, { list: () => null }) }),
  // Doubles lists on every level, from the inside out: [[1]] becomes [[1, 1], [1, 1]]. This brings
  // out keys and ids that are assumed to be unique.
  twice: (h) => ({ body: change(h, { list: (x: any[]) => [...x, ...x] }) }),
};
/**
 * Renders one page for one person and tells how that went. Without a lie all answers are passed on
 * as the backend gives them. With one, answers for a single path are replaced.
 */
const open = async (
  person: string,
  ui: any,
  params: any,
  lie?: { part: string; tell: (h: any) => any },
  discount = 'both',
) => {
  // Each call has its own backend and its own store, so one lie leaves nothing behind in them for
  // the next.
  const backend = createBackend();
  // Goes straight to the backend and not through answerRequests, so these control calls don't end
  // up in asked.
  const ask = async (url: string, body?: object) =>
    JSON.parse(
      await (
        await backend.request(`/api/${url}`, {
          method: 'POST',
          headers: { 'content-type': 'application/json' },
          body: JSON.stringify(body ?? {}),
        })
      ).text(),
    );
  const { data } = await ask(`_control/people/${person}/login`);
  // Set before the page is rendered, so that its first requests already meet this discount.
  await ask('_control/choices', { name: 'ownerDiscount', value: discount });
  const asked = new Set<string>();
  answerRequests(async ({ method, url, headers, body }) => {
    const answer = await backend.request(url, { method, headers, body });
    const text = await answer.text();
    // Only the path counts. Requests that differ in their query fall together, and a lie is told
    // to all of them. The base is there for urls without a host, which new URL would refuse.
    const path = new URL(url, 'http://x').pathname;
    asked.add(path);
    if (lie && path === lie.part) {
      // Stays null if the honest answer can't be parsed. The lies still work then, because change
      // treats null as a leaf.
      let h = null;
      try {
        h = JSON.parse(text);
      } catch {}
      return lie.tell(h);
    }
    return { status: answer.status, text };
  });
  const store: any = createBundleStore({ slices: sellerSlices, epics: packagesEpics });
  // The user, the store holder, the type of user, the network state and the navigator are all in
  // place before rendering, so the page starts as it would for an owner who is logged in and
  // online.
  store.dispatch(storeUserRecord(data));
  setStoreInstance(store);
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  store.dispatch(netStatusChanged('online', true));
  setNavigationRef('SELLER', { current: { navigate() {}, getCurrentRoute: () => undefined } } as never);
  let page: any;
  // Collects what is written to console.error, cut to 200 characters of the first argument and 100
  // of the second, to keep the report readable.
  const errors: string[] = [];
  const spy = jest
    .spyOn(console, 'error')
    .mockImplementation(
      (...a) => void errors.push(String(a[0]).slice(0, 200) + String(a[1] ?? '').slice(0, 100)),
    );
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // Stays empty for a page that has rendered. Otherwise it says 'blank', 'loading' or how it
  // crashed, and 'loading' replaces 'blank' if both apply.
  let found = '';
  try {
    page = renderWith(store, ui, params);
    await settle();
    // Moves the fake clock on by 400 ms for whatever waits on a timer, then lets the work this
    // sets off settle.
    await act(() => jest.advanceTimersByTimeAsync(400));
    await settle();
    if (!page.toJSON()) found = 'blank';
    if (screen.queryAllByRole('progressbar').length) found = 'loading';
  } catch (e) {
    // Keeps the start of the message and the first two stack lines from the packages folder, with
    // the path up to "views" cut off, so that the place is found at a glance.
    found = `CRASH ${String((e as Error).message).slice(0, 160)} ${String((e as Error).stack)
      .split('\n')
      .filter((l) => l.includes('/packages/'))
      .slice(0, 2)
      .map((l) => l.replace(/^.*views/, ''))
      .join(' ')}`;
  }
  // The visible texts, joined for the search for leaked values. Only text children are kept: ['Pay
  // ', 500] gives 'Pay '. After a crash there is nothing to read.
  const words = found.startsWith('CRASH')
    ? ''
    : screen
        .queryAllByText(/./)
        .map((x: any) =>
          []
            .concat(x.props.children)
            .filter((y) => typeof y === 'string')
            .join(''),
        )
        .join(' | ');
  spy.mockRestore();
  // A page that has crashed may throw again when it is taken down. That must not hide what was
  // found before.
  try {
    page?.unmount();
  } catch {}
  // Repeated errors are told once, and warnings about act are dropped, as they concern the test
  // and not the page.
  return { asked, found, words, errors: [...new Set(errors)].filter((x) => !/act\(/.test(x)) };
};
const item = {
  id: 7,
  title: '3 BHK',
  user_flats: [{ user_flat_details: { price: 900000 } }],
  city_uuid: 'x',
};
/**
 * Name for the report, person who logs in, component and its params, in the order the test takes
 * them.
 */
const PAGES: [string, string, any, any][] = [
  ['review', 'kiran-dutta', OrderReviewScreen, { service: 'sell', packageType: 'PREMIUM_PLUS', item }],
  [
    'review renew',
    'arjun-mehta',
    OrderReviewScreen,
    { service: 'rent', packageType: 'ASSISTED', item, originalSource: 'OWNER_RENEW_BANNER' },
  ],
  ['assign', 'arjun-mehta', AssignPackageScreen, { service: 'buy', listingId: 7, listingInfo: item }],
  ['orders', 'arjun-mehta', MyOrdersCard, {}],
];
test.each(PAGES)(
  '%s',
  async (name, person, ui, params) => {
    const out: string[] = [];
    // The honest run comes first, as it finds out which paths the page asks for. Those are the
    // ones lied about below.
    const honest = await open(person, ui, params);
    out.push(`HONEST ${name} ${honest.found} ${honest.errors} ${honest.words}`, [...honest.asked].join(' '));
    // One full render for each path and lie. With 23 lies, a page that asks for 3 paths is opened
    // 69 times more, hence the long time limit of the test.
    for (const part of honest.asked)
      for (const [lie, tell] of Object.entries(LIES)) {
        const { found, errors, words } = await open(person, ui, params, { part, tell });
        // A run is noted if the page didn't render properly, wrote errors, or shows a text such as
        // "undefined" or "NaN". The words are added only in that last case.
        if (found || errors.length || /undefined|NaN|null|\[object/.test(words))
          out.push(
            `${part.slice(-40)} ${lie}: ${found} ${errors.join(' ; ').slice(0, 250)} ${/undefined|NaN|null|\[object/.test(words) ? words : ''}`,
          );
      }
    // The findings are meant to be read in this file, one for each page: 'review renew' goes to
    // lies-reviewrenew.txt. The folder has to exist, since writeFileSync doesn't make it.
    require('fs').writeFileSync(
      `/work/main/build/share/yours/look46b/lies-${name.replace(' ', '')}.txt`,
      out.join('\n'),
    );
  },
  400_000,
);
