/*
 * Answers `bulkDedicatedFetch` by asking for the homes, and leaves what follows to the callbacks
 * in its payload.
 */
import { askForHomes } from '@tavreno/common/domain/listings/bulkHomes';
import { bulkDedicatedFetch } from './bulkDedicatedFetch';
import { sellerRequest } from './state/sellerRequest';

const fetchHomes = sellerRequest({
  on: bulkDedicatedFetch,
  request: ({ payload }, _state, { ajax }) => askForHomes(payload, ajax),
  done: (homes, { payload }) => payload.onHomes(homes),
  // Without `onFailed` this gives undefined, so the asker names no actions.
  failed: (_error, { payload }) => payload.onFailed?.(),
});

export const bulkHomesEpics = [fetchHomes];
