import type { ComponentType } from 'react';

/** What the rewards tab offers beside the rewards, in its order. A card joins with the page that it opens. */
export const TAB_PROMOS: readonly { name: string; Promo: ComponentType }[] = [];
