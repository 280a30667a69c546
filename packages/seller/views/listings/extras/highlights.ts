/*
 * Keeps the selling points to choose from, and beside them a separate list set by setNpHighlight.
 * An answer arrives raw in fetchHighlights and is read by getHighlightsMapping in the reducer,
 * while keepRequests follows the asking, coming and failing of the list under requests. The
 * selectors bear a state without this slice.
 */
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { fetchHighlightsList } from '../listingActions';
import { fetchHighlights, highlightsFailed, setNpHighlight } from './extraActions';

/** A selling point that a listing can be marked with. */
export interface Highlight {
  readonly id: number;
  readonly name: string;
}

interface Highlights {
  highlights: readonly Highlight[];
  np_highlights: readonly unknown[];
  requests: { highlights: Asked };
}

const start: Highlights = { highlights: [], np_highlights: [], requests: { highlights: NOT_ASKED } };

/** Those that can be read. */
export const getHighlightsMapping = (response: unknown): Highlight[] => {
  // The list may be the answer itself or lie in its data field; anything else is read as an empty
  // list.
  const list = Array.isArray(response) ? response : fieldsOf(response).data;
  return (Array.isArray(list) ? list : []).map(fieldsOf).flatMap(({ id, name }) => {
    // An entry needs both a number and a name that isn't empty, or it is dropped. The check is
    // against undefined, so an id of 0 is kept.
    const number = numberIn(id);
    return number !== undefined && textOf(name) ? [{ id: number, name: textOf(name) }] : [];
  });
};

export const highlights: Slice<Highlights> = {
  reducer: keepRequests(
    createImmutableReducer<Highlights>(start, (on) => {
      on(fetchHighlights, (state, { response }) => ({
        ...state,
        highlights: getHighlightsMapping(response),
      }));
      on(setNpHighlight, (state, list) => ({ ...state, np_highlights: list }));
    }),
    { highlights: { asked: fetchHighlightsList, came: fetchHighlights, failed: highlightsFailed } },
  ),
  onSignOut: 'keep',
};

export const getHighlights = (state: State): readonly Highlight[] =>
  state?.highlights?.highlights ?? EMPTY_STATE.ARRAY;

/**
 * False as well when the slice or its requests are absent.
 */
export const haveHighlightsFailed = (state: State): boolean =>
  state?.highlights?.requests?.highlights.status === 'error';
