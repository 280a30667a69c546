import type { PickedPhoto } from './photoPicker';

/** What a form takes to send a photo along. On a phone the form reads the file itself, from its address. */
export const photoContent = async ({ uri, name, type }: PickedPhoto): Promise<Blob> =>
  ({ uri, name, type }) as unknown as Blob;
