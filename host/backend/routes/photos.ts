import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { keepPhoto, photoNamed } from '../keptPhotos';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

export const choices: ChoiceTable = {
  photoUpload: {
    title: 'Photos that are sent',
    options: { '': 'arrive', refused: 'are refused' },
  },
};

/** The service keeps photos, and sees which room is on them: here by their names. */
const ROOMS = ['Kitchen', 'Balcony', 'Bedroom', 'Bathroom', 'Living Room'];

/** Takes photos by a name that each has from what is on it. A notice to another service then says whose they are. */
export const photos = (state: State) =>
  new Hono()
    .basePath('/media')
    .post('/api/v1/photos/tags', loggedIn(state, 'login_auth_token'), async (c) => {
      const sent = Object.entries(await c.req.parseBody()).flatMap(([entry, photo]) =>
        photo instanceof File && photo.size > 0 ? [{ entry, photo }] : [],
      );
      if (!sent.length || state.choice('photoUpload') === 'refused')
        return c.json({ message: 'We can’t read this photo. Please choose another one.' }, 400);
      const tags = await Promise.all(
        sent.map(async ({ entry, photo }) => {
          const tag = ROOMS.find((room) => photo.name.includes(room)) ?? 'Others';
          const md5_hash = keepPhoto(state, new Uint8Array(await photo.arrayBuffer()));
          return [entry, { md5_hash, tag, tag_id: tag }] as const;
        }),
      );
      return c.json({ tag_data: Object.fromEntries(tags) });
    })
    .get('/photos/:file{[0-9a-f]{32}\\.jpg}', (c) => {
      const photo = photoNamed(state, c.req.param('file').replace('.jpg', ''));
      return photo ? c.body(photo, 200, { 'content-type': 'image/jpeg' }) : c.notFound();
    });
