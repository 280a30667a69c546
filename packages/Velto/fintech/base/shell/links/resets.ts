/*
 * Binds the shared reset functions to the suite's module, front page and overlays, for the link
 * handlers to navigate with.
 */
import { createResets } from '@tavreno/common/frame/navigation/createResets';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { overlays } from './overlays';

export const { openOverFront, putFrontBeneath, openFront, openFrontFrom } = createResets<
  SuiteRoutes,
  'VELTO_LANDING_SCREEN'
>({ module: 'VELTO', front: 'VELTO_LANDING_SCREEN', overlays });
