/*
 * Hands on a single epic of the place requests as a list.
 */
import { placeRequests } from './placeOptions';

export const locationEpics = [placeRequests.currentLocationLocalityEpic];
