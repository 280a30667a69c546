import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { rentPayUrl } from '../../shared/rentPayUrl';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { PSPActions } from './PSPActions';
import { PSPUtils } from './PSPUtils';

const getPSPTiles = (): string => rentPayUrl('v1/payment-success/tiles');

/** Without new tiles the old ones stay. */
const fetchTiles = suiteRequest({
  on: PSPActions.fetchPSPTiles,
  request: (_action, state, { ajax }) =>
    ajax.get<{ data?: unknown } | null>(getPSPTiles(), headersWithAuthToken(state)),
  done: (answer, _action, state) => {
    const sent = fieldsOf(answer?.data).tiles;
    PSPUtils.trackAmountOff(sent, state);
    const tiles = PSPUtils.formatPSPTiles(sent);
    return tiles.length ? PSPActions.fetchPSPTilesSuccess(tiles) : undefined;
  },
  failed: (_error, _action, state) => PSPUtils.trackAmountOff([], state),
});

export const pspEpics = [fetchTiles];
