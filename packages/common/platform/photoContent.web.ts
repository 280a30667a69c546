import type { PickedPhoto } from './photoPicker';

export const photoContent = async ({ uri, name, type }: PickedPhoto): Promise<Blob> =>
  new File([await (await fetch(uri)).blob()], name, { type });
