import { adProductEpics } from './adProductEpics';
import { autoReactivateEpic } from './autoReactivateEpics';
import { bulkWriteEpics } from './bulkWriteEpics';
import { singleWriteEpics } from './singleWriteEpics';

/** Every change that a seller makes to listings. */
export const listingStatusEpics = [
  ...bulkWriteEpics,
  ...singleWriteEpics,
  ...adProductEpics,
  autoReactivateEpic,
];
