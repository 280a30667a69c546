import type { HOME_CARD_IMAGES } from './HOME_CARD_IMAGES';

/** What an owner says of us. */
export interface Testimonial {
  key: string;
  ownerName: string;
  ownerCity: string;
  description: string;
  packageName: string;
  avatarKey: keyof typeof HOME_CARD_IMAGES;
  /** Who has looked after them, with a picture. */
  rmName?: string;
  rmAvatarKey?: keyof typeof HOME_CARD_IMAGES;
  /** "March 04, 2026" */
  time: string;
  /** Of five. */
  stars: number;
}
