/*
 * Asks for the shortlist of the uuid in the action and hands the answer's data to two actions,
 * addShortlistToLocal first. What afterFavourites returns comes last; by default that is nothing.
 */
import { requestEpic } from '../../frame/network/requestEpic';
import type { FluxAction } from '../../frame/state/action';
import { hideRootLoader } from '../../frame/state/common/userActions';
import { fieldsOf } from '../../shared/utilities/answerFields';
import { showNewToast } from '../../ui/toasts/toastActions';
import { addShortlistToLocal, fetchUserFavourites, initFetchFavourites } from './accountActions';
import { accountUrls } from './accountUrls';
import type { WithUser } from './LoginOptions';

type Asked = ReturnType<typeof fetchUserFavourites>['payload'];

interface FavouritesOptions<State> {
  /** What follows them on the way of a login. */
  afterFavourites?: (asked: Asked, shortlist: unknown, state: State) => readonly FluxAction[];
}

/** The homes that a person has saved, on any of their phones. */
export const createFavouritesRequest = <State extends WithUser>({
  afterFavourites = () => [],
}: FavouritesOptions<State> = {}) =>
  requestEpic.withTypes<State>()({
    on: fetchUserFavourites,
    overlap: 'latest',
    // An empty or absent uuid yields undefined, so no address is built from it.
    request: ({ payload: { uuid } }, _state, { ajax }) =>
      uuid ? ajax.get(accountUrls.getUserFavourites(uuid)) : undefined,
    done: (answer, { payload }, state) => {
      const { data: shortlist } = fieldsOf(answer);
      return [
        addShortlistToLocal(shortlist),
        initFetchFavourites(shortlist),
        ...afterFavourites(payload, shortlist, state),
      ];
    },
    // The failure goes out under the type of addShortlistToLocal with error set, so whoever
    // handles that type must look at the flag before reading the payload as a shortlist. The two
    // flags work separately: a quiet request from a deep link shows no toast but still lowers the
    // loader.
    failed: (error, { payload: { fromDeepLink, isQuiet } }) => [
      { type: addShortlistToLocal.type, payload: error, error: true },
      ...(isQuiet ? [] : [showNewToast('Unable to fetch favourites')]),
      ...(fromDeepLink ? [hideRootLoader()] : []),
    ],
  });
