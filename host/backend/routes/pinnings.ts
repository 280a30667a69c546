/*
 * Lists, counts and creates the projects that brokers pin, and finds projects to pin. New pinnings
 * are kept in `state`; old ones are rebuilt from `OLD` on each request. `allOf` joins both, keeps
 * those of the broker's orders and works out a status by the clock, and the list, counts and
 * active routes read from it. Creating one checks project, contact, days and what the order has
 * left before it stores anything.
 */
import { Hono, type Context } from 'hono';
import { addressOf } from '../addressOf';
import { asBefore, pinningsNow } from '../brokerOrders';
import { cityNamed } from '../data/cities';
import { PEOPLE } from '../data/people';
import { between, pick } from '../data/random';
import { HOME_PICTURES } from '../data/searchHomes';
import { pinningsOf } from '../data/sellerPackages';
import { UPLOAD_PLACES, type UploadPlace } from '../data/uploadPlaces';
import { refuse } from '../loggedIn';
import { costOf, newPinnings, type Pinning } from '../pinnings';
import { signedIn } from '../sellerListings';
import type { State } from '../state';
import { teamOf } from '../teams';

type Someone = State['people'][number];

const PROJECTS = UPLOAD_PLACES.filter(({ type }) => type === 'project');
/**
 * In seconds, like `now` and every pinning's `start`; `Date.now()` itself gives milliseconds.
 */
const DAY = 86_400;
const now = (): number => Math.floor(Date.now() / 1000);

/** What brokers had pinned before the server was started: the days from now on which they began, and how many. */
const OLD: readonly (readonly [from: number, days: number])[] = [
  [-3, 60],
  [-5, 30],
  [6, 30],
  ...Array.from({ length: 10 }, (_item, index) => [-65 - index, 30] as const),
];

/** The first of them has somebody of the team as its contact. */
const oldPinnings = (person: Someone): Pinning[] => {
  // All old pinnings hang on the first active order, so without one there are none.
  const [order] = pinningsOf(asBefore(person), 'active');
  if (!order) return [];
  // Taken from the fixed `PEOPLE` and not from `teamOf`, so the contact stays the same when the
  // team in `state` changes and `statusOf` can notice that they left.
  const team = PEOPLE.find(({ id }) => id === person.id)?.team ?? [];
  const near = PROJECTS.filter(({ locality }) => cityNamed(locality.city) === cityNamed(person.city));
  // Projects of the broker's city are dealt out in turn: with four of them, index 5 gets the
  // second. With none, the lookup fails and every row is dropped. `start` is counted from the
  // present on each call, so a row of -3 and 60 days keeps 57 days ahead of it.
  return OLD.flatMap(([from, days], index) => {
    const project = near[index % near.length];
    if (!project) return [];
    // The last team member for the first row; the broker for the other rows, or when the team is
    // empty.
    const contact = (index === 0 && team.at(-1)) || person.id;
    return {
      id: order.opportunityId + index,
      order: order.opportunityId,
      project,
      start: now() + from * DAY,
      days,
      contact,
    };
  });
};

const endOf = ({ start, days }: Pinning): number => start + days * DAY;

/** Who has left the team takes their pinnings along. */
const statusOf = (state: State, broker: Someone, pinning: Pinning): string => {
  const isThere = [broker, ...teamOf(state, broker)].some(({ id }) => id === pinning.contact);
  // Tested first, so a pinning whose contact has left is expired even before it starts. One that
  // ends this very second is expired, one that starts this very second is active.
  if (!isThere || endOf(pinning) <= now()) return 'EXPIRED';
  return pinning.start > now() ? 'UPCOMING' : 'ACTIVE';
};

const allOf = (state: State, person: Someone) => {
  // Expired orders count too, so their pinnings stay in the list. `newPinnings` takes no person,
  // and this set of order ids is what picks out the broker's own.
  const orders = new Set(
    ['active', 'expired'].flatMap((status) =>
      pinningsNow(state, person, status).map(({ opportunityId }) => opportunityId),
    ),
  );
  // The status is put on a copy, never stored, because it changes with time.
  return [...newPinnings(state), ...oldPinnings(person)]
    .filter(({ order }) => orders.has(order))
    .map((pinning) => ({ ...pinning, status: statusOf(state, person, pinning) }));
};

/**
 * 8,400,000 becomes "84 L" and 12,500,000 becomes "1.25 Cr".
 */
const lakhs = (price: number): string =>
  price < 10_000_000 ? `${Math.round(price / 100_000)} L` : `${(price / 10_000_000).toFixed(2)} Cr`;

const unitsOf = ({ uuid, locality }: UploadPlace) =>
  [2, 3].map((rooms) => {
    // If the draw is 5, two rooms give 840 + 50 = 890. At a rate of 6,000 that is 5,340,000,
    // rounded to 5,300,000. The ids append the rooms to the project's number: 12 gives 122 and
    // 123.
    const area = 420 * rooms + 10 * between(1, 12, uuid, rooms);
    return {
      id: Number(uuid) * 10 + rooms,
      apartment_type_name: `${rooms} BHK`,
      property_type: 'Apartment',
      area,
      price: Math.round((area * locality.buyRate) / 100_000) * 100_000,
    };
  });

const pathOf = ({ uuid }: UploadPlace): string => `in/buy/projects/page/${uuid}`;

const told = (c: Context, project: UploadPlace) => {
  const { uuid, name, locality } = project;
  const city = cityNamed(locality.city);
  // Relies on `unitsOf` giving two rooms before three.
  const [small, large] = unitsOf(project).map(({ price }) => lakhs(price));
  return {
    id: Number(uuid),
    uuid,
    name,
    type: 'project',
    title: '2, 3 BHK Apartments',
    thumb_image_url: addressOf(c, `home-pictures/version/${pick(HOME_PICTURES, uuid, 'picture')}.webp`),
    polygons_hash: {
      locality: { uuid: locality.id, name: locality.name, display_name: [locality.name, city.name] },
    },
    bounding_box: { uuid: city.uuid, name: city.name },
    unit_of_area: 'sq.ft.',
    inventory_canonical_url: pathOf(project),
    developer_information: [{ name: pick(['Godhara Homes', 'Nirvaan Estates'], uuid, 'developer') }],
    formatted_min_price: small,
    formatted_max_price: large,
  };
};

interface AskedPinning {
  opportunityId?: number;
  projectId?: number;
  startDate?: number;
  promotedDays?: number;
  profileUuid?: string;
}

/** Projects that brokers put first. */
export const pinnings = (state: State) => {
  // Turns an answer into a handler: it runs only for somebody signed in, and its result goes under
  // `data`.
  const forBroker = (answer: (person: Someone, c: Context) => object) => (c: Context) => {
    const person = signedIn(c, state);
    return person ? c.json({ data: answer(person, c) }) : refuse(c);
  };
  // The order's number is compared as text because the query is text. Without `opportunity_id`
  // nothing matches.
  const ofOrder = (person: Someone, c: Context) =>
    allOf(state, person).filter(({ order }) => String(order) === c.req.query('opportunity_id'));

  const kept = new Hono()
    .get(
      '/',
      forBroker((person, c) => {
        const { page = '1', size = '10', status, order_by: order } = c.req.query();
        const found = ofOrder(person, c).filter(
          (pinning) => !status || pinning.status === status.toUpperCase(),
        );
        // Whatever `order_by` says, the pinning that ends last comes first. Without it the order
        // of `allOf` stays, new ones before old.
        const sorted = order ? found.toSorted((one, other) => endOf(other) - endOf(one)) : found;
        // Pages count from 1: page 2 of size 10 takes rows 10 up to 20, and is the last page if
        // there are 20 rows.
        const end = Number(page) * Number(size);
        return {
          np_pinning_activations: sorted.slice(end - Number(size), end).map((pinning) => {
            const { project, start, days, contact } = pinning;
            const { name: boundingBoxName, uuid: boundingBoxUUID } = cityNamed(project.locality.city);
            return {
              id: pinning.id,
              projectName: project.name,
              status: pinning.status,
              startDate: start,
              endDate: endOf(pinning),
              promotedDays: days,
              managedBy: state.people.find(({ id }) => id === contact)?.name,
              canonicalUrl: pathOf(project),
              boundingBoxName,
              boundingBoxUUID,
              localityName: project.locality.name,
              localityUUID: project.locality.id,
            };
          }),
          is_last_page: end >= sorted.length,
        };
      }),
    )
    .get(
      '/counts',
      forBroker((person, c) => {
        // A status without pinnings is left out, not sent as 0.
        const counts: Record<string, number> = {};
        for (const { status } of ofOrder(person, c)) counts[status] = (counts[status] ?? 0) + 1;
        return counts;
      }),
    )
    .get(
      '/usage',
      forBroker((person) => {
        // Adds up the products of all active orders. `totalSlots` is the used part of `totalCap`,
        // as the subtraction in `create` shows.
        const products = pinningsNow(state, person, 'active').flatMap(
          ({ npPinningPackageProductDetails: details }) => details,
        );
        return {
          npPinningCap: products.reduce((sum, { totalCap }) => sum + totalCap, 0),
          totalNpPinningSlots: products.reduce((sum, { totalSlots }) => sum + totalSlots, 0),
        };
      }),
    )
    .get(
      '/active',
      forBroker((person, c) => ({
        is_np_pinning_active: allOf(state, person).some(
          ({ contact, status }) =>
            status !== 'EXPIRED' &&
            state.people.find(({ id }) => id === contact)?.uuid === c.req.query('profile_uuid'),
        ),
      })),
    );

  // Stands outside `forBroker` because it also answers with errors and a 400, which that wrapper
  // can't.
  const create = async (c: Context) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    const wrong = (msg: string) => c.json({ error: { msg } }, 400);
    const asked = await c.req.json<AskedPinning>();
    const { startDate: start = 0, promotedDays: days = 0 } = asked;
    // `told` sends the project's `uuid` as a number in `id`; here the number is turned back into
    // text.
    const project = PROJECTS.find(({ uuid }) => uuid === String(asked.projectId));
    // The caller names the contact by `uuid`, but the pinning keeps the `id`, which `statusOf`
    // compares.
    const contact = [person, ...teamOf(state, person)].find(({ uuid }) => uuid === asked.profileUuid);
    if (!project) return wrong('We don’t know this project');
    if (!contact) return wrong('This person doesn’t work with you');
    // Missing values have become 0 and fail here. A start may lie up to two days back.
    if (![30, 60, 90].includes(days) || start < now() - 2 * DAY) return wrong('These days can’t be had');
    const order = pinningsNow(state, person, 'active').find(
      ({ opportunityId }) => opportunityId === asked.opportunityId,
    );
    // Products with caps 10 and 5 and used slots 4 and 5 leave 6. Without an order the sum is 0.
    const left = (order?.npPinningPackageProductDetails ?? []).reduce(
      (sum, { totalCap, totalSlots }) => sum + totalCap - totalSlots,
      0,
    );
    if (!order || left < costOf(days)) return wrong('Your package has too few pinnings left');
    // The kept array itself, changed in place. Putting the new one in front keeps the newest
    // first, and ids count up from 1,000,001 by length, so they stay unique only while nothing is
    // removed.
    const all = newPinnings(state);
    all.unshift({
      id: 1_000_001 + all.length,
      order: order.opportunityId,
      project,
      start,
      days,
      contact: contact.id,
    });
    return c.json({ data: { msg: `${project.name} is pinned for ${days} days` } });
  };

  const projects = new Hono()
    .get(
      '/recommended',
      forBroker((_person, c) => {
        // The place may be a locality or a whole city; both are tried.
        const { polygon_uuid: place, results_per_page: most = '6' } = c.req.query();
        return PROJECTS.filter(
          ({ locality }) => locality.id === place || cityNamed(locality.city).uuid === place,
        )
          .slice(0, Number(most))
          .map((project) => told(c, project));
      }),
    )
    .get(
      '/search',
      forBroker((_person, c) => {
        // Upper and lower case don't matter, and the city narrows the search only when it is
        // given.
        const { query = '', city_uuid: city } = c.req.query();
        return PROJECTS.filter(
          ({ name, locality }) =>
            name.toLowerCase().includes(query.toLowerCase()) &&
            (!city || cityNamed(locality.city).uuid === city),
        )
          .slice(0, 15)
          .map((project) => told(c, project));
      }),
    )
    .post(
      '/requests',
      forBroker(() => ({ msg: 'We will add it' })),
    )
    .get('/:id/configs', (c) => {
      // Needs no sign-in, and sends the bare array without `data` around it.
      const project = PROJECTS.find(({ uuid }) => uuid === c.req.param('id'));
      return project ? c.json(unitsOf(project)) : c.json({ message: 'There is no such project' }, 404);
    });

  // Hono tells a path with a slash at its end from one without, so the POST is registered under
  // its full path beside the mounted routes.
  return new Hono()
    .route('/supply/api/v1/pinnings', kept)
    .post('/supply/api/v1/pinnings/', create)
    .route('/newprojects/api/v1/pinning-projects', projects);
};
