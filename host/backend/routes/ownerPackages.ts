/*
 * Lists what an owner has bought and lets them put it on a listing. What was bought comes from
 * `boughtPackagesOf`; this code only remembers, by package number, when each was used. `unusedOf`
 * leaves those out, `assign` adds one, and `paidOf` derives the end date from it, so all three
 * must go by the same number.
 */
import { Hono } from 'hono';
import { packageBenefits, packageCards } from '../data/packageBenefits';
import { boughtPackagesOf } from '../data/sellerPackages';
import { givePackage } from '../givePackage';
import { loggedIn } from '../loggedIn';
import { listingsOf } from '../sellerListings';
import type { State } from '../state';

type Someone = State['people'][number];

interface Assignment {
  opportunityProductMappingId?: number;
  opportunityPackageMappingId?: number;
  listingIds?: number | string;
}

const DAY = 86_400_000;

/** When each bought package was put on a listing, by its number. */
const createUses = () => new Map<number, number>();

/** 05/03/2025 */
const dayOf = (time: number): string => {
  // The day is that in UTC, which east of Greenwich can still be yesterday’s in the early morning.
  const [year, month, day] = new Date(time).toISOString().slice(0, 10).split('-');
  return `${day}/${month}/${year}`;
};

/** What owners have bought, put on their listings, and can read of their packages. */
export const ownerPackages = (state: State) => {
  const auth = loggedIn(state, 'login_auth_token');
  const unusedOf = (person: Someone) =>
    boughtPackagesOf(person).filter(({ opportunityProductMappingId: id }) => !state.own(createUses).has(id));

  // Puts one package on one listing. False means that nothing has changed, since each check comes
  // before the first write.
  const assign = (person: Someone, rows: readonly Assignment[]): boolean => {
    const [row] = rows;
    const bought = unusedOf(person).find(
      ({ opportunityProductMappingId: id }) => id === row?.opportunityProductMappingId,
    );
    const listing = listingsOf(state, person).find(({ id }) => String(id) === String(row?.listingIds));
    // The first row is the package itself, and each add-on needs one more: with two add-ons there
    // must be three rows.
    if (!bought || !listing || rows.length !== bought.addOns.length + 1) return false;
    state.own(createUses).set(bought.opportunityProductMappingId, Date.now());
    givePackage(listing, bought.packageName, bought.validity);
    return true;
  };

  const paidOf = (person: Someone) =>
    boughtPackagesOf(person).map((one, index) => {
      const usedAt = state.own(createUses).get(one.opportunityProductMappingId);
      // The first package started two days ago, the next three, and so on. An unused one has no
      // `endDate`; one used on 05/03/2025 for 30 days ends on 04/04/2025.
      return {
        ...one,
        startDate: dayOf(Date.now() - (index + 2) * DAY),
        ...(usedAt && { endDate: dayOf(usedAt + one.validity * DAY) }),
      };
    });

  return new Hono()
    .basePath('/subscriptions/api/v1')
    .get('/owner-packages/bought', auth, (c) => c.json({ data: { data: unusedOf(c.var.person) } }))
    .get('/owner-packages/paid', auth, (c) => c.json({ data: paidOf(c.var.person) }))
    .post('/owner-packages/:way{assign|assign-with-add-ons}', auth, async (c) =>
      assign(c.var.person, await c.req.json<Assignment[]>())
        ? c.json({ data: { status: 'ASSIGNED' } })
        : c.json({ message: 'This package can’t be used for that listing' }, 400),
    )
    .get('/owner-packages/benefits/:city', (c) => c.json({ data: { data: { data: packageBenefits() } } }))
    .get('/owner-packages/cards', (c) => c.json({ data: { packageCards: packageCards() } }))
    .get('/owner-orders/incomplete', auth, (c) => c.json({ data: {} }))
    .post('/owner-opportunities/callback', auth, (c) => c.json('success'));
};
