import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/** By the ids under which messages name them. */
export const STICKERS_LIST = imageRegistry({
  sticker_hi: () => require('../../assets/img/stickers/hi.webp'),
  sticker_yes: () => require('../../assets/img/stickers/yes.webp'),
  sticker_home: () => require('../../assets/img/stickers/home.webp'),
  sticker_thanks: () => require('../../assets/img/stickers/thanks.webp'),
});

export type StickerId = keyof typeof STICKERS_LIST;

export const GREETING: StickerId = 'sticker_hi';

/** What they say, for who doesn’t see them. */
export const STICKER_NAMES: Readonly<Record<StickerId, string>> = {
  sticker_hi: 'Hi!',
  sticker_yes: 'Yes!',
  sticker_home: 'Lovely!',
  sticker_thanks: 'Thanks',
};

/** Other phones may have stickers that this one doesn’t know. */
export const isSticker = (id: string | undefined): id is StickerId =>
  id !== undefined && Object.hasOwn(STICKERS_LIST, id);
