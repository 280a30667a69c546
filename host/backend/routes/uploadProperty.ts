/*
 * Serves the form in which an owner posts a home: its lists and icons, a price estimate, the cap
 * on live listings and the posting itself. A posted flat goes through `toldIn`, which flattens the
 * sent body, and `postHome` then makes a listing of it in the shared state. Posting, the cap and
 * the two routes that only say thank you need a login; the lists, icons and estimate don’t. The
 * `homePosting` choice can make a posting fail.
 */
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { SEARCHED_LOCALITIES } from '../data/cities';
import { LINE_ICONS } from '../data/lineIcons';
import { amenityLists, FEATURE_MAPPINGS, propertyTypes } from '../data/uploadForm';
import { refuse } from '../loggedIn';
import { postHome, type ToldHome } from '../postHome';
import { capsOf } from '../sellerCaps';
import { isLive, listingsOf, signedIn } from '../sellerListings';
import type { State } from '../state';

/**
 * `create` looks for two of these: `refused` and `unknownPlace` each answer 400, with different
 * words. Otherwise a home that has a price is posted.
 */
export const choices: ChoiceTable = {
  homePosting: {
    title: 'A home that an owner posts',
    options: { '': 'is taken', unknownPlace: 'lies where we know no locality', refused: 'is refused' },
  },
};

/**
 * The body as the app sends it. Nothing checks it at run time, so every field is optional and
 * `toldIn` supplies the defaults. Coordinates may come as text or as numbers.
 */
interface SentFlat {
  service?: string;
  property_type_id?: number;
  apartment_type_id?: number;
  region_entity_name?: string;
  region_locality_uuid?: string;
  region_bounding_box_uuid?: string;
  latitude?: number | string;
  longitude?: number | string;
  available_from?: string;
  user_flats?: { user_flat_details?: { rent?: number; price?: number } }[];
  flat_details?: {
    built_up_area?: number;
    plot_area?: number;
    area_unit_id?: number;
    furnish_type_id?: number;
    construction_status?: string;
    manual_city?: string;
  };
}

/** Square feet in a unit. */
const UNITS: Readonly<Record<number, number>> = { 2: 1, 3: 9, 4: 10.764 };

/**
 * Only the first of `user_flats` is read. Any service but "buy" counts as rent. The point is left
 * out unless both coordinates are given, and a numeric 0 counts as not given.
 */
const toldIn = (flat: SentFlat): ToldHome => {
  const { flat_details: details = {}, user_flats: own = [], latitude, longitude } = flat;
  // A rent goes before a price if both are sent. With neither, the price becomes 0, which `create`
  // refuses.
  const { rent, price } = own[0]?.user_flat_details ?? {};
  // Built-up area goes before plot area. Without a unit the number is taken as square feet, and an
  // unknown unit leaves it as it is. An area of 100 in unit 4 is 1,076.4, which is rounded to
  // 1,076 below.
  const area = (details.built_up_area ?? details.plot_area ?? 0) * (UNITS[details.area_unit_id ?? 2] ?? 1);
  return {
    service: flat.service === 'buy' ? 'buy' : 'rent',
    price: rent ?? price ?? 0,
    area: Math.round(area),
    society: flat.region_entity_name,
    city: details.manual_city,
    localityId: flat.region_locality_uuid,
    ...(latitude && longitude && { point: { latitude: Number(latitude), longitude: Number(longitude) } }),
    propertyType: flat.property_type_id,
    bhk: flat.apartment_type_id,
    furnishing: details.furnish_type_id,
    availableFrom: flat.available_from,
    isUnderConstruction: details.construction_status === 'under_construction',
  };
};

interface AskedHome {
  locality_uuid?: string;
  service_type?: string;
  built_up_area?: number;
  area_unit_id?: number;
}

const estimate = async (c: Context) => {
  // Only the first home asked about is priced. A missing or empty list leaves `asked` undefined,
  // hence the optional reads below.
  const { feature_specifications: [asked] = [] } = await c.req.json<{
    feature_specifications?: AskedHome[];
  }>();
  const place = SEARCHED_LOCALITIES.find(({ id }) => id === asked?.locality_uuid);
  const area = (asked?.built_up_area ?? 0) * (UNITS[asked?.area_unit_id ?? 2] ?? 1);
  // An unknown locality or an area of 0 is no error: the answer is a normal one that says there is
  // no estimate.
  if (!place || !area) return c.json({ noEstimationAvailable: true });
  const price = area * (asked?.service_type === 'buy' ? place.buyRate : place.rentRate);
  // A tenth below and above the price, each rounded to the nearest 500. An area of 1,000 at a rate
  // of 31 costs 31,000, so the ends are 27,900 and 34,100, sent as 28,000 and 34,000.
  const around = (part: number) => ({ value: Math.round((price * part) / 500) * 500 });
  return c.json({ predictions: { results: [{ min_value: around(0.9), max_value: around(1.1) }] } });
};

/** What an owner tells of a home in the app, and the listing that comes of it. */
export const uploadProperty = (state: State) => {
  // The login is checked before the body is read, so a stranger is refused whatever they send.
  const create = async (c: Context) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    const { flat } = await c.req.json<{ flat?: SentFlat }>();
    const problem = state.choice('homePosting');
    const told = flat && toldIn(flat);
    // A missing flat, a price of 0 and the `refused` choice share one answer. Past this check
    // `told` is sure to be there for `postHome`.
    if (!told?.price || problem === 'refused')
      return c.json(
        { apiErrors: { details: 'We can’t take this property. Please look at its price.' } },
        400,
      );
    if (problem === 'unknownPlace')
      return c.json({ apiErrors: { details: 'Locality does not exist at this place' } }, 400);
    const listing = postHome(state, person, told);
    return c.json({ data: { response: { flat_id: listing?.id } } });
  };

  return new Hono()
    .get('/line-icons/:file{[a-z]+\\.svg}', (c) => {
      // The route lets through only lower-case letters before ".svg"; what is left without the
      // ending is the key of the icon.
      const line = LINE_ICONS[c.req.param('file').replace('.svg', '')];
      if (!line) return c.notFound();
      return c.body(
        `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 24 24" fill="none" stroke="#444" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><path d="${line}"/></svg>`,
        200,
        { 'content-type': 'image/svg+xml' },
      );
    })
    .get('/flats/api/v1/property-types/categories', (c) =>
      c.json({ data: propertyTypes(addressOf(c, 'line-icons')) }),
    )
    .get('/flats/api/v1/property-types/feature-mappings', (c) => c.json(FEATURE_MAPPINGS))
    .get('/flats/api/v1/amenities', (c) =>
      c.json({ data: { response: amenityLists(addressOf(c, 'line-icons')) } }),
    )
    .post('/flats/api/v1/cost-estimation', estimate)
    .get('/flats/api/v1/listing-cap', (c) => {
      const person = signedIn(c, state);
      if (!person) return refuse(c);
      // Commercial listings don’t count towards this cap.
      const live = listingsOf(state, person).filter((one) => isLive(one) && !one.isCommercial);
      const { listings: listing_cap } = capsOf(person);
      // Reaching the cap is already too many, since the question is whether one more fits. With a
      // cap of 6, an owner with 5 live listings may go on and one with 6 gets a 400.
      if (live.length >= listing_cap)
        return c.json({ error: { msg: `You can have ${listing_cap} listings live, and no more` } }, 400);
      return c.json({ allow_free_listing: true, listing_cap, active_listings: live.length });
    })
    .post('/flats/api/v1/flats', create)
    .post('/flats/api/v1/flats/share-with-agents', (c) =>
      signedIn(c, state) ? c.json({ message: 'Thank you' }) : refuse(c),
    )
    .post('/leads/api/v1/owner-drafts', (c) =>
      signedIn(c, state) ? c.json({ message: 'Thank you' }) : refuse(c),
    );
};
