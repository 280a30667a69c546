/*
 * Puts wrong values into real listing records, one field at a time, and draws the cards with each
 * result to see which of them throw. For each service it fetches listings, takes the longest
 * record, and passes every altered copy through `readListings` before drawing. Errors are gathered
 * and written to a text file per person, so a card that throws does not by itself fail the test.
 */
import { renderWith, settle, startStore } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { packagesEpics } from '../../packages/packagesEpics';
import { sellerSlices } from '../../slices';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import { fetchSellerListings } from '../listingActions';
import { listingKey } from '../listingKeys';
import { getListingList } from '../lists/listingLists';
import { readListings } from '../lists/listingPages';
import { listingsEpics } from '../listingsEpics';
import { LargeCard } from '../sheets/LargeCard';
import { BrokerListingCard } from './BrokerListingCard';
import { CommercialListingListItem } from './CommercialListingListItem';
import { ResidentialListingListItem } from './ResidentialListingListItem';

/**
 * Fourteen values of wrong type, shape or size; each is tried at every path.
 */
const LIES: unknown[] = [null, 'x', 5, {}, [null], [], true, ['x'], [5], [{}], { a: null }, -1, 1e21, ''];
/**
 * Lists each value with its path, containers before their contents, and follows at most 30 entries
 * of each.
 */
const deep = (v: any, path: string[] = []): [string[], any][] =>
  v && typeof v === 'object' ? [[path, v], ...Object.entries(v).slice(0, 30).flatMap(([k, x]) => deep(x, [...path, k]))] : [[path, v]];
/**
 * Copies only what lies along the path, so the record stays whole for the next lie. `put({ a: [1,
 * 2] }, ['a', '1'], null)` gives `{ a: [1, null] }`.
 */
const put = (v: any, [k, ...rest]: string[], x: unknown): any => {
  if (k === undefined) return x;
  const c = Array.isArray(v) ? [...v] : { ...v };
  c[k] = put(c[k], rest, x);
  return c;
};

// That is 400 seconds: paths, lies and cards multiply.
jest.setTimeout(400000);
test.each([['arjun-mehta', USER_TYPE.OWNER_PC], ['farah-siddiqui', USER_TYPE.BROKER_PC]])('%s', async (person, userType) => {
  const store = await startStore({ slices: sellerSlices, epics: [...listingsEpics, ...packagesEpics], person });
  store.dispatch(setTypeOfUser({ userType }));
  const found = new Map<string, string>();
  const silent = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  for (const service of ['buy', 'rent', 'pg']) {
    await store.send(fetchSellerListings(1, service, defaultListingsFilterOf(service)));
    const items = getListingList(store.getState(), listingKey(service)).items;
    // The longest JSON stands for the record with the most to spoil.
    const rich = [...items].sort((a, b) => JSON.stringify(b).length - JSON.stringify(a).length)[0];
    if (!rich) continue;
    // Leaves out the record as a whole, whose path is empty, and everything under `id`.
    const paths = deep(rich).filter(([p]) => p.length && p[0] !== 'id');
    for (const [path] of paths)
      for (const lie of LIES) {
        const [item] = readListings([put(rich, path, lie)]);
        // The reader may return nothing for a spoiled record, and then there is nothing to draw.
        if (!item) continue;
        const cards = service === 'pg' ? [BrokerListingCard] : [ResidentialListingListItem, BrokerListingCard, CommercialListingListItem];
        for (const Card of [...cards, 'large' as const]) {
          const name = Card === 'large' ? 'LargeCard' : Card.name;
          try {
            const target = { listing: item, service, isCommercial: false };
            renderWith(store, Card === 'large' ? <LargeCard target={target} /> : <Card item={item} service={service} />).unmount();
          } catch (error) {
            // Equal errors at the same path share a key, and only the first lie that caused one is
            // kept.
            const key = `${name} ${path.join('.')} ${(error as Error).message.slice(0, 90)}`;
            if (!found.has(key)) found.set(key, JSON.stringify(lie));
          }
        }
      }
  }
  silent.mockRestore();
  await settle();
  require('node:fs').writeFileSync(`/tmp/r39/lies-${person}.txt`, [...found].map(([a, b]) => `${a}  <- ${b}`).join('\n'));
});
