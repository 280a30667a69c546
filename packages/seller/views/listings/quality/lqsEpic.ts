import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { loginHeader } from '../../shared/loginHeader';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { listingUrls } from '../listingUrls';
import { fetchLQSSummary, lqsSummaryFailed, setLQSSummary } from './lqsActions';

export const lqsSummaryEpic = sellerRequest({
  on: fetchLQSSummary,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(listingUrls.fetchLQSSummary(), loginHeader(state)),
  done: (answer) => {
    const summary = fieldsOf(fieldsOf(fieldsOf(answer).data).lqs_summary);
    return isEmpty(summary) ? lqsSummaryFailed() : setLQSSummary(summary);
  },
  failed: () => lqsSummaryFailed(),
});
