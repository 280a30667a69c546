import { createHash } from 'node:crypto';
import { BACK_END_PATH } from './addressOf';
import type { State } from './state';

const createPhotos = () => new Map<string, Uint8Array<ArrayBuffer>>();

export const keepPhoto = (state: State, photo: Uint8Array<ArrayBuffer>): string => {
  const name = createHash('md5').update(photo).digest('hex');
  state.own(createPhotos).set(name, photo);
  return name;
};

export const photoNamed = (state: State, name: string): Uint8Array<ArrayBuffer> | undefined =>
  state.own(createPhotos).get(name);

/** Where a photo that was sent can be seen, with a word that whoever shows it replaces by a size. */
export const photoAddress = (name: string): string =>
  `${BACK_END_PATH}/media/photos/${name}.jpg?size=version`;
