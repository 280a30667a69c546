import { Hono } from 'hono';
import { addressOf } from '../addressOf';
import { cityNamed } from '../data/cities';
import { HOME_PICTURES } from '../data/searchHomes';
import { refuse } from '../loggedIn';
import { signedIn } from '../sellerListings';
import type { State } from '../state';

/** The one project of each builder has this number. */
export const PROJECT_ID = 4711;

const LAKH = 100_000;
const FLATS = [
  { size: 3, name: '2 BHK Apartment', area: 940, price: 96 },
  { size: 4, name: '3 BHK Apartment', area: 1380, price: 148 },
] as const;
const LAUNCH = Date.UTC(2024, 2, 1) / 1000;

/** A builder’s own project, as its page tells it. */
export const sellerProjects = (state: State) =>
  new Hono().get('/pelmar/api/v1/seller/projects/:id/details', (c) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    if (!person.project || c.req.param('id') !== String(PROJECT_ID))
      return c.json({ message: 'There is no such project any more' }, 404);
    const picture = (name: string): string => addressOf(c, `home-pictures/version/${name}.webp`);
    const plan = picture('floorPlan');
    const [least, most] = [FLATS[0], FLATS[1]];
    return c.json({
      data: {
        id: PROJECT_ID,
        profile_uuid: person.uuid,
        name: person.project,
        title: '2, 3 BHK Apartments',
        min_formatted_price: `${least.price} L`,
        max_formatted_price: `${most.price / 100} Cr`,
        formatted_per_sqft_rate: '10,300',
        city: { name: cityNamed(person.city).name },
        number_of_buildings: 4,
        number_of_flats: 312,
        formatted_size: '5.2 acres',
        min_selected_area: least.area,
        max_selected_area: most.area,
        pre_launch_date_seconds: LAUNCH,
        reg_rera_id: 'P51800012345',
        possession_date: 'December, 2027',
        current_status: 'Under Construction',
        description: 'Four towers around a garden, a short walk from the station.',
        amenities: ['lift', 'gym', 'swimming_pool', 'garden', 'security'].map((name) => ({ name })),
        images: HOME_PICTURES.filter((name) => name !== 'floorPlan').map((name) => ({
          absolute_url: picture(name),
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
