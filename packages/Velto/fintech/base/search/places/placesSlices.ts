/*
 * Joins the shared place slices with this folder's three, which win if a name occurs twice.
 */
import { createPlaceSlices } from '@tavreno/common/domain/places/createPlaceSlices';
import { dedicated } from './dedicated';
import { favourites } from './favourites';
import { favouritesDetails } from './favouritesDetails';

export const placesSlices = { ...createPlaceSlices(), favourites, favouritesDetails, dedicated };
