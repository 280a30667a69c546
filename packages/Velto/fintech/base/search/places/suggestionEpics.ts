/*
 * Lists the one epic that `placeRequests` supplies for locality autocompletion.
 */
import { placeRequests } from './placeOptions';

export const suggestionEpics = [placeRequests.localityAutocompleteEpic];
