import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingRecord } from '../ListingRecord';

const { SHORTS_VERIFICATION_STATUS, DC_VIDEO_PENDING, IMAGE_VIDEO_PENDING } = SELLER_CONSTANTS;
const [PENDING, , READY, IN_PROGRESS] = SHORTS_VERIFICATION_STATUS;
const BEING_MADE: readonly string[] = [PENDING, IN_PROGRESS, DC_VIDEO_PENDING, IMAGE_VIDEO_PENDING];

/** How far a listing's short video is. One that was refused can be asked for again. */
export const getShortsState = ({
  shorts_verification_status: status,
}: Partial<ListingRecord>): 'none' | 'inProgress' | 'ready' => {
  if (status === READY) return 'ready';
  return status && BEING_MADE.includes(status) ? 'inProgress' : 'none';
};
