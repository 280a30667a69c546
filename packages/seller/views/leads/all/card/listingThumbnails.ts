import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { setThumbImageListing } from '../../leadActions';

type Thumbnails = Readonly<Record<string, string>>;

/** Small pictures of the listings that leads have asked about. Empty: there is none. */
export const listingThumbnails: Slice<Thumbnails> = {
  reducer: createImmutableReducer<Thumbnails>({}, (on) =>
    on(setThumbImageListing, (known, told) => ({ ...known, ...told })),
  ),
  onSignOut: 'clear',
};
