/*
 * Makes the selectors for `pocHook` with the shared factory.
 */
import { createPocHookSelectors } from '@tavreno/common/domain/campaigns/pocCardHook';

export const PocHookSelectors = createPocHookSelectors('pocHook');
