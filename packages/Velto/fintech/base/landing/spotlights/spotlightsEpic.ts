import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import {
  fieldsOf,
  numberOf,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { readService } from '../landingContent';
import { getVeltoSpotLightUrl } from '../landingUrls';
import { ACTIONS, setVeltoSpotlights, type Spotlight } from './spotlightActions';

const hasPlace = ({ priority, masterOrder }: AnswerFields): boolean =>
  Boolean(masterOrder) && Number.isInteger(priority) && numberOf(priority) >= 0;

const readSpotlight = (sent: AnswerFields): Spotlight => ({
  ...sent,
  priority: numberOf(sent.priority),
  tag: textOf(sent.tag),
  masterOrder: readService(fieldsOf(sent.masterOrder)),
});

/** One spotlight for each place, the later of two. What has no place, or no service, isn't shown. */
const inOrder = (sent: readonly AnswerFields[]): Spotlight[] => {
  const placed = sent.filter(hasPlace).map(readSpotlight);
  return [...new Map(placed.map((spotlight) => [spotlight.priority, spotlight])).values()].sort(
    (one, other) => one.priority - other.priority,
  );
};

export const fetchVeltoSpotlights = requestEpic<unknown, { data?: unknown } | null>({
  on: ACTIONS.FETCH_VELTO_SPOTLIGHT,
  // Without the state, and so without the login token: everybody gets the same.
  request: (_action, _state, { ajax }) => ajax.get(getVeltoSpotLightUrl(), headersWithAuthToken()),
  done: (answer) => setVeltoSpotlights({ data: inOrder(recordsOf(answer?.data ?? [])) }),
});
