/*
 * Takes one home through the backend: log in, post it, search, add a photo, search again. The
 * order matters, as posting needs the token and the photo page needs the flat’s id.
 */
import { createBackend } from '../createBackend';

test('a posted home is its seller’s at once, and is found once it has photos', async () => {
  const backend = createBackend();
  // Any body, even an empty object, makes this a POST; without one it is a GET. It returns text
  // because the photo page isn’t JSON.
  const ask = async (url: string, body?: object, headers = {}): Promise<string> => {
    const sent = body && { method: 'POST', body: JSON.stringify(body) };
    return (await backend.request(`/api/${url}`, { ...sent, headers })).text();
  };
  const { data } = JSON.parse(await ask('_control/people/new-owner/login', {})) as {
    data: { login_auth_token: string };
  };
  const { login_auth_token } = data;
  const flat = {
    service: 'rent',
    property_type_id: 1,
    latitude: '18.559000',
    longitude: '73.786800',
    region_entity_name: 'Baner Nest',
    user_flats: [{ user_flat_details: { rent: 23_457 } }],
  };
  const posted = JSON.parse(await ask('flats/api/v1/flats', { flat }, { login_auth_token })) as {
    data: { response: { flat_id: number } };
  };
  const { flat_id: id } = posted.data.response;
  // Both ends of the range are the posted rent, so only homes at exactly that rent count.
  const find = () => ask('search/api/v1/rent/index/filter?min_price=23457&max_price=23457');
  expect(JSON.parse(await find())).toMatchObject({ total: 0 });

  const page = `seller-site/my-listings/${id}/edit/photos?service=rent&login_auth_token=${login_auth_token}`;
  expect(await ask(page)).toContain('Photos of your property');
  await ask(`${page}&photo=balcony`);
  expect(JSON.parse(await find())).toMatchObject({ total: 1, hits: [{ price: 23_457 }] });
});
