/*
 * Answers two requests of a signed-in seller: a list of projects that holds one row at most, and
 * the details of that one project. No project record is kept here; both answers are put together
 * on each request from the person's `project` and city and from the constants below. `factsOf`
 * supplies the fields that both answers share, so that list and details agree. Both handlers
 * settle who is asking before anything else and leave through `refuse` if nobody is signed in.
 */
import { Hono, type Context } from 'hono';
import { addressOf } from '../addressOf';
import { cityNamed } from '../data/cities';
import type { Person } from '../data/people';
import { HOME_PICTURES } from '../data/searchHomes';
import { refuse } from '../loggedIn';
import { signedIn } from '../sellerListings';
import type { State } from '../state';

/** The one project of each builder has this number. */
export const PROJECT_ID = 4711;

/**
 * `price` in `FLATS` counts lakhs, so the details turn 96 into 96 * 100,000 = 9,600,000.
 */
const LAKH = 100_000;
/**
 * The smaller, cheaper flat must stay first, because `SMALL` and `LARGE` are taken by position.
 * `size` has to differ between flats, as it also makes their ids.
 */
const FLATS = [
  { size: 3, name: '2 BHK Apartment', area: 940, price: 96 },
  { size: 4, name: '3 BHK Apartment', area: 1380, price: 148 },
] as const;
/**
 * `Date.UTC` counts months from 0, so this is 1 March 2024, and the division turns milliseconds
 * into seconds.
 */
const LAUNCH = Date.UTC(2024, 2, 1) / 1000;
const [SMALL, LARGE] = FLATS;

const pictureOf = (c: Context, name: string): string => addressOf(c, `home-pictures/version/${name}.webp`);

/**
 * The lower price is written in L and the upper one in Cr, whatever their size: 96 gives "96 L"
 * and 148 / 100 gives "1.48 Cr".
 */
const factsOf = ({ uuid, project }: Person) => ({
  id: PROJECT_ID,
  profile_uuid: uuid,
  name: project,
  title: '2, 3 BHK Apartments',
  min_formatted_price: `${SMALL.price} L`,
  max_formatted_price: `${LARGE.price / 100} Cr`,
  formatted_per_sqft_rate: '10,300',
});

/** As lists have it. */
const rowOf = (c: Context, person: Person) => {
  const { name: city } = cityNamed(person.city);
  return {
    ...factsOf(person),
    city_name: city,
    status: 'ACTIVE',
    is_rera_verified: true,
    built_up_area: `${SMALL.area} - ${LARGE.area} sq.ft.`,
    thumb_image_url: pictureOf(c, 'checkedProject'),
    polygons_hash: { city: { name: city } },
  };
};

/** The builders’ own projects: their list, and all that the page of one tells. */
export const sellerProjects = (state: State) =>
  new Hono()
    .get('/pelmar/api/v1/seller/projects', (c) => {
      const person = signedIn(c, state);
      if (!person) return refuse(c);
      const isHomes = c.req.query('property_category_id') !== '2';
      // A seller without a project, or one who asks for category 2, gets an empty list and not an
      // error.
      const projects = person.project && isHomes ? [rowOf(c, person)] : [];
      // Later pages are empty while `total_count` stays the same, so the row isn't handed out
      // twice.
      const isFirst = (c.req.query('page') ?? '1') === '1';
      return c.json({ data: isFirst ? projects : [], total_count: projects.length });
    })
    .get('/pelmar/api/v1/seller/projects/:id/details', (c) => {
      const person = signedIn(c, state);
      if (!person) return refuse(c);
      // The id in the path is text, hence the `String`.
      if (!person.project || c.req.param('id') !== String(PROJECT_ID))
        return c.json({ message: 'There is no such project any more' }, 404);
      const plan = pictureOf(c, 'floorPlan');
      // Each flat's id is the project's number plus its size: 4714 and 4715. The floor plan is
      // left out of `images` because each flat carries it.
      return c.json({
        data: {
          ...factsOf(person),
          city: { name: cityNamed(person.city).name },
          number_of_buildings: 4,
          number_of_flats: 312,
          formatted_size: '5.2 acres',
          min_selected_area: SMALL.area,
          max_selected_area: LARGE.area,
          pre_launch_date_seconds: LAUNCH,
          reg_rera_id: 'P51800012345',
          possession_date: 'December, 2027',
          current_status: 'Under Construction',
          description: 'Four towers around a garden, a short walk from the station.',
          amenities: ['lift', 'gym', 'swimming_pool', 'garden', 'security'].map((name) => ({ name })),
          images: HOME_PICTURES.filter((name) => name !== 'floorPlan').map((name) => ({
            absolute_url: pictureOf(c, name),
            caption: name === 'checkedProject' ? 'From outside' : '',
          })),
          inventory_configs: FLATS.map(({ size, name, area, price }) => ({
            id: PROJECT_ID + size,
            title: name,
            apartment_type_id: size,
            apartment_group_name: name.slice(0, 5),
            property_type: 'Apartment',
            price: price * LAKH,
            formatted_price: price < 100 ? `${price} L` : `${price / 100} Cr`,
            area_information: [{ name: 'Carpet area', value: area }],
            floor_plan_urls: [{ floor_plan_url: plan, tags: ['2D', name] }],
          })),
        },
      });
    });
