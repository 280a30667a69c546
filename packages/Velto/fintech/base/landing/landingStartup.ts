/*
 * Names the requests for the start of the app, with spotlights and campaign hooks in separate
 * lists.
 */
import { PocCardHookActions } from '@tavreno/common/domain/campaigns/PocCardHookActions';
import type { StartupRequests } from '@tavreno/common/domain/shell/StartupRequests';
import { fetchVeltoSpotlights } from './spotlights/spotlightActions';

/**
 * The entry is handed over uncalled.
 */
export const spotlightsAtStart: StartupRequests = [fetchVeltoSpotlights];
export const hooksAtStart: StartupRequests = [PocCardHookActions.fetchContentData];
