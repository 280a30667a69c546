import type { HomeBanner } from './home/HomeSection';

/** What an owner’s home offers above its cards, in this order. */
export const homeBanners: readonly HomeBanner[] = [];
