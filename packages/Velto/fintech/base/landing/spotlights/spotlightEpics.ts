import {
  fieldsOf,
  numberIn,
  numberOf,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { readService } from '../landingContent';
import { getVeltoSpotLightUrl } from '../landingUrls';
import {
  fetchVeltoSpotlights as fetchReq,
  setVeltoSpotlights,
  spotlightsFailed,
  type Spotlight,
} from './spotlightActions';

const hasPlace = ({ priority, masterOrder }: AnswerFields): boolean =>
  Boolean(masterOrder) && Number.isInteger(numberIn(priority)) && numberOf(priority) >= 0;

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

/** No list is an empty one, unless the answer says that something went wrong: its status may be good even so. */
const listOf = (answer: unknown): unknown => {
  const { data, error, errors, message } = fieldsOf(answer);
  if (data == null && (error || errors || (data === undefined && message)))
    throw new Error('The answer is an error');
  return data ?? [];
};

export const fetchVeltoSpotlights = suiteRequest({
  on: fetchReq,
  public: true,
  // Without the state, and so without the login token: everybody gets the same.
  request: (_action, _state, { ajax }) => ajax.get(getVeltoSpotLightUrl(), headersWithAuthToken()),
  done: (answer) => setVeltoSpotlights({ data: inOrder(recordsOf(listOf(answer))) }),
  failed: (error) => spotlightsFailed(error),
});

export const spotlightEpics = [fetchVeltoSpotlights];
