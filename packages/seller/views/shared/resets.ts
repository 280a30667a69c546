import { createResets } from '@tavreno/common/frame/navigation/createResets';
import { overlays } from './overlays';
import type { SellerRoutes } from './SellerRoutes';

/** How links, pushes and the ends of a road open the seller app’s pages: over its tabs, and nothing else. */
export const { openOverFront, putFrontBeneath, openFront, openFrontWith, openFrontFrom } = createResets<
  SellerRoutes,
  'sellerHome'
>({ module: 'SELLER', front: 'sellerHome', overlays });
