/*
 * Loads the lead figures of a builder's projects when fetchLeadStatsData is dispatched, and turns
 * the answer into actions for builderStats.
 */
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { loginHeader } from '../../../shared/loginHeader';
import { sellerRequest } from '../../../shared/state/sellerRequest';
import { leadUrls } from '../../leadUrls';
import { leadsStatsFailed, parseLeadsStatsData, setLeadsStatsData } from './builderStats';
import { fetchLeadStatsData } from './emailLeadsActions';

export const builderStatsEpic = sellerRequest({
  on: fetchLeadStatsData,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(leadUrls.fetchLeadStats(), loginHeader(state)),
  // An empty answer counts as a failure, so it doesn't overwrite earlier figures with zeros.
  done: (answer: unknown) =>
    isEmpty(answer) ? leadsStatsFailed() : setLeadsStatsData(parseLeadsStatsData(answer)),
  failed: () => leadsStatsFailed(),
});
