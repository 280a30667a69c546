/*
 * Tells whether the store holds a home as saved, and gives a toggle for it. The key from
 * savedHomeOf serves both the lookup and the actions, so what is added is also what is found and
 * removed.
 */
import type { Listing } from '@tavreno/common/domain/listings/listingFields';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { useDispatch } from 'react-redux';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import {
  addToShortlist,
  removeFromFavouritesDetails,
  removeFromLocalShortlist,
  updateLastSavedProperty,
} from '../places/shortlistActions';
import { savedHomeOf } from './savedHomeOf';

/** Whether a home is saved, and what saves it or lets it go. Nothing for a home that can't be saved. */
export const useSavedHome = (home: Listing): { isSaved: boolean; toggle: () => void } | undefined => {
  const dispatch = useDispatch();
  const saved = savedHomeOf(home);
  const isSaved = useSuiteSelector(({ favourites }) => {
    if (!saved) return false;
    if (saved.isProjectListing) return wordOf(saved.projectListingId) in favourites.projectListingIds;
    return wordOf(saved.id) in favourites[saved.type];
  });
  // This comes after the hooks, which have to run in the same order on each render.
  if (!saved) return undefined;

  // Letting go takes two actions, one for the ids that isSaved reads and one for the details that
  // the saved list draws.
  const toggle = (): void => {
    if (isSaved) {
      dispatch(removeFromLocalShortlist(saved));
      dispatch(removeFromFavouritesDetails(saved));
    } else {
      dispatch(addToShortlist(saved));
      dispatch(updateLastSavedProperty(home));
    }
  };
  return { isSaved, toggle };
};
