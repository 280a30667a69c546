/*
 * Gathers the page's own slices and the shared campaign slices in one object, whose keys are the
 * imported names.
 */
import { pocCardHook } from '@tavreno/common/domain/campaigns/pocCardHook';
import { stories } from '@tavreno/common/domain/campaigns/stories/stories';
import { veltoSpotlights } from './spotlights/veltoSpotlights';
import { veltoLanding } from './veltoLanding';

export const landingSlices = { pocCardHook, stories, veltoLanding, veltoSpotlights };
