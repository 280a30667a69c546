import { createAction } from '@reduxjs/toolkit';
import type { BulkIds } from '@tavreno/common/domain/listings/bulkHomes';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import type { FluxAction } from '@tavreno/common/frame/state/action';

interface BulkRequest extends BulkIds {
  /** What becomes of the homes, for whoever asks … */
  onHomes: (homes: readonly ListingHit[]) => readonly FluxAction[];
  /** … and of their failure. */
  onFailed?: () => readonly FluxAction[];
}

/** Asks for homes by their ids, of all kinds at once. */
export const bulkDedicatedFetch = createAction<BulkRequest>('FETCH_BULK_DEDICATED_DATA');
