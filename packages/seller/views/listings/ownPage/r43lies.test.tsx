/*
 * Feeds the seller's pages records in which one field at a time has a wrong shape, and collects
 * what throws, logs a telling error or shows raw values as text. A good record is loaded first,
 * then changed copies of it are served for the same request while the page stays mounted. The KIND
 * variable picks the test that does the work: project runs the second, other kinds the first.
 * Findings go to a file instead of failing the test, so one bad field doesn't hide the next.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { leadsEpics } from '../../leads/leadsEpics';
import { packagesEpics } from '../../packages/packagesEpics';
import { fetchSubscriptionDetails } from '../../packages/packageActions';
import { sellerSlices } from '../../slices';
import { initialListingFilters } from '../filters/defaultFilters';
import { fetchCommercialSellerListing, fetchSellerListings, initFetchPropertyDetails, initFetchPropertyImages } from '../listingActions';
import { listingKey } from '../listingKeys';
import { listingsEpics } from '../listingsEpics';
import { getListingList } from '../lists/listingLists';
import { AvailablePackageScreen } from '../promotion/AvailablePackageScreen';
import { ReviewStep } from '../selection/ReviewStep';
import { OwnListingScreen } from './OwnListingScreen';
import { ProjectDetailsScreen } from './ProjectDetailsScreen';
import { fetchNewProjectDetails } from './ownPageActions';
import { PropDetailsSelectors } from './propDetails';
import { readPropertyLeads } from '../../leads/leadActions';

jest.mock('@tavreno/common/ui/coachMarks/measure', () => ({ measure: () => Promise.resolve({ x: 300, y: 40, width: 20, height: 20 }) }));
const ROOM = { nativeEvent: { layout: { x: 0, y: 0, width: 360, height: 640 } } };
/**
 * Three wrong shapes for a field: nothing, a list that holds nothing, and a record with a field no
 * reader asks for.
 */
const BAD: unknown[] = [null, [null], { a: 1 }];
const faults: string[] = [];
/**
 * Lengths of the rendered trees. A very small set at the end hints that the changed values made no
 * difference to the page.
 */
const seen = new Set<number>();
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Errors are silenced, but those that speak of a wrong type, an object used as a child or a
  // repeated key are kept, cut to 300 characters.
  jest.spyOn(console, 'error').mockImplementation((...a: unknown[]) => { const t = a.map(String).join(' ').slice(0, 300); if (/TypeError|is not a function|Objects are not valid|Cannot read|not iterable|same key/.test(t)) faults.push(t); });
});
// Repeated faults are written once. The kind is part of the file name, so runs for different kinds
// don't overwrite each other.
afterAll(() => require('fs').writeFileSync('/work/main/build/share/yours/r43/faults' + process.env.KIND + '.json', JSON.stringify([...new Set(faults), `seen ${seen.size}`], null, 1)));

/**
 * For each kind: who signs in, the service, and whether the listing is commercial.
 */
const KINDS: Record<string, [string, string, boolean]> = { rent: ['ravi-teja', 'rent', false], buy: ['arjun-mehta', 'buy', false], pg: ['ravi-teja', 'pg', false], com: ['ravi-teja', 'rent', true] };
/**
 * Pairs a label with a function that returns a copy of the record with one field replaced. The
 * base itself is never changed, so faults don't pile up. The id is left out at the top level,
 * because the readers throw without it.
 */
const nested = (base: any): [string, (bad: unknown) => any][] => [
  ...Object.keys(base).filter((k) => k !== 'id').map((k): [string, any] => [k, (bad: unknown) => ({ ...base, [k]: bad })]),
  ...['flat_details', 'user_flats', 'flat_slot_details', 'offerings', 'amenities', 'images', 'bounding_box'].flatMap((k): [string, any][] => {
    // In a list only the first item is changed and the rest are kept: [a, b] becomes [changed a,
    // b]. An absent field, an empty list or an item that isn't an object gives no cases.
    const v = base[k]; if (!v) return [];
    const one = Array.isArray(v) ? v[0] : v; if (!one || typeof one !== 'object') return [];
    return Object.keys(one).map((f): [string, any] => [`${k}.${f}`, (bad: unknown) => ({ ...base, [k]: Array.isArray(v) ? [{ ...one, [f]: bad }, ...v.slice(1)] : { ...one, [f]: bad } })]);
  }),
  ...(base.user_flats?.[0]?.user_flat_details ? Object.keys(base.user_flats[0].user_flat_details).map((f): [string, any] => ['ufd.' + f, (bad: unknown) => ({ ...base, user_flats: [{ ...base.user_flats[0], user_flat_details: { ...base.user_flats[0].user_flat_details, [f]: bad } }] })]) : []),
];
/**
 * Looks for values that leaked into the text. Only the first match is noted, with the label of the
 * case that led to it.
 */
const look = (what: string) => {
  const odd = screen.queryAllByText(/\[object|undefined|NaN|null/);
  if (odd.length) faults.push(`SHOWN ${what} ${String((odd[0] as any)?.props.children)}`);
};
/**
 * Each step is written at once, so the last line tells which case was running if the test hangs.
 */
const say = (t: string) => require('fs').appendFileSync('/work/main/build/share/yours/r43/say' + process.env.KIND + '.txt', t + '\n');
test('own page', async () => {
  const kind = process.env.KIND ?? 'rent';
  if (kind === 'project') return;
  const [person, service, isCommercial] = KINDS[kind]!;
  let current: any;
  // While current is unset, details get their usual answer; once it is set, each details request
  // gets the changed record.
  const store = await startStore({ slices: sellerSlices, epics: [...listingsEpics, ...leadsEpics, ...packagesEpics], person, instead: ({ url }) => (current && url.includes('/details') ? { body: { data: current } } : undefined) });
  say('start'); await store.send(fetchSubscriptionDetails()); say('subs');
  // The list has to come first, since the listing's number is taken from it.
  await store.send((isCommercial ? fetchCommercialSellerListing : fetchSellerListings)(1, service as never, { ...initialListingFilters, service } as never));
  const items = getListingList(store.getState(), listingKey(service, isCommercial)).items as any[];
  say('items ' + items.length); if (!items.length) throw new Error('none');
  // An active listing with slots is preferred, as its slot fields can then be changed too;
  // otherwise the first one serves.
  const { id } = items.find((o) => o.status === 'ACTIVE' && (o.flat_slot_details?.length)) ?? items[0];
  const place = { id, type: service, isCommercial };
  await store.send(initFetchPropertyDetails(place));
  // This is the record after readDetails, so the fields which that adds or reshapes are among
  // those changed.
  const base: any = PropDetailsSelectors.getPropertyObject(store.getState(), place).propertyData;
  for (const [Shown, params] of [[OwnListingScreen, place]] as any[]) {
    // Each change is tried with all three bad values, so 40 changes make 120 loads.
    for (const [name, change] of nested(base)) for (const bad of BAD) {
      const label = `${Shown.name ?? Shown} ${name} ${JSON.stringify(bad)}`;
      current = change(bad); say(label);
      try {
        // The page is rendered once and then kept, so bad data arrives over a page already showing
        // something. After an error the mark is cleared and the next case renders anew.
        if (!(globalThis as any).mounted || (globalThis as any).mounted !== Shown) {
          renderWith(store, Shown === 'review' ? <ReviewStep listing={{ id, type: service as never }} onAnswer={() => {}} progress="1" /> : Shown, params); await settle();
          const ground = screen.queryByTestId('detailPages'); if (ground) fireEvent(ground, 'layout', ROOM);
          (globalThis as any).mounted = Shown;
        }
        await act(async () => { store.dispatch(initFetchPropertyDetails(Shown === 'review' ? { id, type: service } : place)); });
        // The file is rewritten after each case, so a run that is cut short still leaves its
        // findings.
        await settle(); look(label); seen.add(JSON.stringify(screen.toJSON()).length); require('fs').writeFileSync('/work/main/build/share/yours/r43/faults' + process.env.KIND + '.json', JSON.stringify([...new Set(faults), `seen ${seen.size} ${label}`], null, 1));
      } catch (e) { faults.push(`${label}: ${String(e).slice(0, 200)}`); (globalThis as any).mounted = undefined; }
    }
    (globalThis as any).mounted = undefined;
  }
}, 500000);
test('images, leads, project', async () => {
  if (process.env.KIND !== 'project') return;
  // Decides which addresses get the changed body. The starting pattern is meant to match none, so
  // the first load is the usual one.
  let current: any; let where = /nowhere/;
  const store = await startStore({ slices: sellerSlices, epics: [...listingsEpics, ...leadsEpics], person: 'vikram-shetty', instead: ({ url }) => (where.test(url) ? { body: current } : undefined) });
  const { data } = await (async () => ({ data: undefined }))();
  void data;
  for (const type of ['NEW_PROJECT', 'COMMERCIAL_NEW_PROJECTS']) for (const id of JSON.parse(process.env.IDS ?? '[]')) {
    const { SELLER_CONSTANTS } = require('../../shared/SELLER_CONSTANTS');
    const place = { id, type: SELLER_CONSTANTS[type], isCommercial: type !== 'NEW_PROJECT' };
    where = /nowhere/;
    await store.send(fetchNewProjectDetails(place));
    const base: any = PropDetailsSelectors.getPropertyObject(store.getState(), place).propertyData;
    // A number that brings no project is passed over and the next one is tried.
    if (!base) continue;
    // Not a fault but a note of which project was used and how many fields it has.
    faults.push(`base ${type} ${id} ${Object.keys(base).length}`);
    where = /project/;
    renderWith(store, ProjectDetailsScreen, place); await settle();
    const ground = screen.queryByTestId('detailPages'); if (ground) fireEvent(ground, 'layout', ROOM);
    // After an error the project page is rendered and laid out again before the next case.
    for (const [name, change] of nested(base)) for (const bad of BAD) {
      try { current = { data: change(bad) }; await act(async () => { store.dispatch(fetchNewProjectDetails(place)); }); await settle(); look(`project ${name} ${JSON.stringify(bad)}`); }
      catch (e) { faults.push(`project ${name} ${JSON.stringify(bad)}: ${String(e).slice(0, 200)}`); renderWith(store, ProjectDetailsScreen, place); await settle(); const g = screen.queryByTestId('detailPages'); if (g) fireEvent(g, 'layout', ROOM); }
    }
    // With the project page still mounted, photos and enquiries get bad bodies in turn, each
    // matched by its own address pattern.
    for (const [re, ask] of [[/gostrin/, () => readPropertyLeads({ ...place, page: 1 })], [/images/, () => initFetchPropertyImages(place)]] as any[]) {
      where = re;
      // First whole bodies of a wrong shape, then bodies with a proper data field whose contents
      // are wrong further in.
      for (const bad of [...BAD, { data: null }, { data: [null] }, { data: 'x' }, { data: { leads: null } }, { data: { leads: [null, 3, {}], count: 'x', hasNextPage: 1 } }]) {
        try { current = bad; await act(async () => { store.dispatch(ask()); }); await settle(); look(`${re} ${JSON.stringify(bad)}`); } catch (e) { faults.push(`${re} ${JSON.stringify(bad)} ${String(e).slice(0, 200)}`); }
      }
    }
    // One loaded project for each type is enough; this leaves the loop over numbers, not the one
    // over types.
    break;
  }
}, 500000);
