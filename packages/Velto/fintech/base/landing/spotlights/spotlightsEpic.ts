import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { getVeltoSpotLightUrl } from '../landingUrls';
import { ACTIONS, setVeltoSpotlights, type Spotlight } from './spotlightActions';

/** One spotlight for each place, the later of two. What has no place, or no service, isn't shown. */
const inOrder = (sent: readonly Spotlight[]): Spotlight[] => {
  const placed = sent.filter(
    ({ priority, masterOrder }) => masterOrder && Number.isInteger(priority) && priority >= 0,
  );
  return [...new Map(placed.map((spotlight) => [spotlight.priority, spotlight])).values()].sort(
    (one, other) => one.priority - other.priority,
  );
};

export const fetchVeltoSpotlights = requestEpic<unknown, { data?: readonly Spotlight[] | null } | null>({
  on: ACTIONS.FETCH_VELTO_SPOTLIGHT,
  // Without the state, and so without the login token: everybody gets the same.
  request: (_action, _state, { ajax }) => ajax.get(getVeltoSpotLightUrl(), headersWithAuthToken()),
  done: (answer) => setVeltoSpotlights({ data: inOrder(answer?.data ?? []) }),
});
