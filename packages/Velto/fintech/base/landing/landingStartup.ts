import { PocCardHookActions } from '@tavreno/common/domain/campaigns/PocCardHookActions';
import type { StartupRequests } from '../shared/StartupRequests';
import { fetchVeltoSpotlights } from './spotlights/spotlightActions';

export const spotlightsAtStart: StartupRequests = [fetchVeltoSpotlights];
export const hooksAtStart: StartupRequests = [PocCardHookActions.fetchContentData];
