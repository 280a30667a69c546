import { PgPackageBanner } from './home/banners/PgPackageBanner';
import { hasPgOffer } from './home/banners/pgOffer';
import type { HomeBanner } from './home/HomeSection';
import { upgradesHomeBanners } from './listings/upgrades/upgradesHomeBanners';

/** What an owner’s home offers above its cards, in this order. */
export const homeBanners: readonly HomeBanner[] = [
  { key: 'pgPackage', isShown: hasPgOffer, getComponent: () => PgPackageBanner },
  ...upgradesHomeBanners,
];
