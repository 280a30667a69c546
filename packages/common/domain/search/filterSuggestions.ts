import { SERVICE_TYPE } from '../../shared/constants/vocabulary';
import { isEmpty } from '../../shared/utilities/isEmpty';

interface Suggestion {
  type?: string;
  city_select_uuid?: string;
}

interface Suggestions<Item> {
  data?: { results?: readonly Item[] | null } | null;
}

/** Guests look for a place, not for who has built there. */
const PROJECTS = /^(project|builder|developer|dev)$/i;

/** Drops the suggestions that a search for this service could do nothing with. */
export const filterSuggestions = <Item extends Suggestion, Answer extends Suggestions<Item>>(
  answer: Answer & Suggestions<Item>,
  service: string,
): Answer => {
  const results = answer.data?.results;
  if (!results?.length) return answer;
  const isFit = ({ type = '', city_select_uuid }: Item): boolean =>
    service === SERVICE_TYPE.PG_LC ? !PROJECTS.test(type) : !isEmpty(city_select_uuid);
  return { ...answer, data: { ...answer.data, results: results.filter(isFit) } };
};
