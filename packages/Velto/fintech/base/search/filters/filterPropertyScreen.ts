import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { fetchedFilterCollectionListings, getFilterCollectionListings } from './filterActions';

/** How many homes the filter screen would find. Its readers expect no field that an action leaves out. */
export interface FilterPropertyScreenState {
  fetching: boolean;
  status: boolean;
  /** -1: not counted yet. */
  total: number;
  hits?: readonly ListingHit[];
  ad_data?: object;
  error?: unknown;
  isLastResult?: boolean;
  listingError?: boolean;
  runGalleryAnimation?: boolean;
}

export const filterPropertyScreen: Slice<FilterPropertyScreenState> = {
  reducer: createImmutableReducer<FilterPropertyScreenState>(
    {
      fetching: false,
      status: false,
      hits: [],
      ad_data: {},
      total: -1,
      error: {},
      isLastResult: false,
      listingError: false,
      runGalleryAnimation: true,
    },
    (on) => {
      on(getFilterCollectionListings, () => ({
        hits: [],
        fetching: true,
        status: false,
        error: false,
        listingError: false,
        total: -1,
      }));
      on(fetchedFilterCollectionListings, (_state, { data }) =>
        data?.hits.length
          ? {
              fetching: false,
              status: true,
              hits: data.hits,
              total: data.total ?? 0,
              isLastResult: data.is_last_page ?? false,
            }
          : { fetching: false, status: false, total: 0, error: data, listingError: true },
      );
    },
  ),
  onSignOut: 'clear',
};

/** How many homes the last count found. -1: not counted, also when that failed. */
export const countedHomes = ({ total, listingError, error }: FilterPropertyScreenState): number =>
  listingError && !error ? -1 : total;
