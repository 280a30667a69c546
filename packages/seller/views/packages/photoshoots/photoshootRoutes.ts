/*
 * Parameters of the two reschedule screens, either of which can be opened without any.
 */
import type { PhotoshootRequest } from './photoshootActions';

export interface PhotoshootRoutes {
  PHOTOSHOOT_RESCHEDULE_SCREEN: { item?: Partial<PhotoshootRequest> } | undefined;
  PHOTOSHOOT_RESCHEDULE_SUCCESS_SCREEN:
    { params?: { listingId?: PhotoshootRequest['listingId'] } } | undefined;
}
