/*
 * Checks which single step the two status actions end in, using a store built from the real seller
 * slices. The start helper fills that store, then swaps the navigator, the modal box and dispatch
 * for recorders that write into one shared list. A case therefore passes when the screen name, the
 * picker or the action type it expects is the sole entry.
 */
import { setNavigationRef, type NavigationHolder } from '@tavreno/common/frame/navigation/navigationRefs';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { setTypeOfUser, storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import type { ModalBoxHandle } from '@tavreno/common/ui/sheets/modalBoxFunctions';
import { registerModalBox } from '../../shared/modalBox';
import type { SellerState } from '../../shared/state/SellerState';
import { sellerSlices } from '../../slices';
import type { ListingRecord } from '../ListingRecord';
import { changeListingStatus, repostAgain } from './changeListingStatus';
import type { ListingTarget } from './ListingAction';

/**
 * The one cap serves both ordinary and PG listings, so a case can switch service without another
 * setup. No epics are registered, so the setup actions only go through the reducers.
 */
const start = (userType: string, cap: number) => {
  const store = createBundleStore({ slices: sellerSlices, epics: [] });
  store.dispatch(setTypeOfUser({ userType }));
  store.dispatch(
    storeUserRecord({
      profile: { profile_details: { listing_cap: cap, paying_guest_listing_cap: cap } },
    }),
  );
  store.dispatch(saveRemoteConfig({ enableActivationsFlow: true }));
  const steps: string[] = [];
  // Screens, the picker and dispatched actions share this list, so a second step taken by mistake
  // also shows up in it.
  const note = (name: string): number => steps.push(name);
  setNavigationRef('SELLER', { current: { navigate: note } } as unknown as NavigationHolder);
  registerModalBox({
    openModal: () => note('picker'),
    isModalBoxOpen: () => false,
  } as unknown as ModalBoxHandle);
  // Records the action type and never passes it to the store, so the state stays as the setup left
  // it while an action runs.
  const dispatch = ((action: FluxAction) => note(action.type)) as never;
  return { steps, dispatch, getState: (): SellerState => store.getState() };
};

const LISTING: ListingRecord = { id: 7, repost_count: 1 };
const target = (change: Partial<ListingTarget>): ListingTarget => ({
  listing: LISTING,
  service: 'buy',
  isCommercial: false,
  ...change,
});

/**
 * Leaves space for a comeback: with 5 an owner's repost goes through, with 0 the same repost ends
 * at UPGRADE_PACKAGE.
 */
const ROOM = 5;
const COMMERCIAL = { isCommercial: true };
const OWN_PAGE = { isCalledFromDetailPage: true };

test.each<[string, string, string, string, Partial<ListingTarget>, number, string]>([
  ['an owner deletes', 'Owner', 'ACTIVE', 'DELETED', {}, 0, 'picker'],
  ['… what is commercial', 'Owner', 'ACTIVE', 'DELETED', COMMERCIAL, 0, 'picker'],
  [
    '… on its own page',
    'Owner',
    'ACTIVE',
    'DELETED',
    { ...COMMERCIAL, ...OWN_PAGE },
    0,
    'CHANGE_STATUS_REASON',
  ],
  ['a broker deletes', 'Broker', 'ACTIVE', 'DELETED', {}, 0, 'CHANGE_STATUS_REASON'],
  ['an owner reposts', 'Owner', 'INACTIVE', 'ACTIVE', {}, ROOM, 'AUTO_REACTIVATE_LISTING'],
  ['… with too many live already', 'Owner', 'INACTIVE', 'ACTIVE', {}, 0, 'UPGRADE_PACKAGE'],
  ['a builder reposts', 'Builder', 'DELETED', 'ACTIVE', {}, ROOM, 'LISTING_REPOST_SHEET'],
  ['… a PG', 'Builder', 'DELETED', 'ACTIVE', { service: 'pg' }, ROOM, 'CHANGE_STATUS_REASON'],
  [
    'an unpaid broker without activations reposts',
    'Broker',
    'INACTIVE',
    'ACTIVE',
    {},
    ROOM,
    'REPOST_BLOCKER_SCREEN',
  ],
])('%s', (_what, userType, from, to, change, cap, step) => {
  // Status, service and page come from the row, while seller type and cap go into the store before
  // the action reads it.
  const { steps, dispatch, getState } = start(userType, cap);
  changeListingStatus(target(change), from, to)(dispatch, getState);
  expect(steps).toEqual([step]);
});

// Both calls write to the same list, so the order matters: the PG dispatches first, then the plain
// listing opens its sheet. A cap of 0 stops neither.
test('a live listing of a PG runs on at once, any other is reposted', () => {
  const { steps, ...store } = start('Broker', 0);
  repostAgain(target({ service: 'pg' }), store);
  repostAgain(target({}), store);
  expect(steps).toEqual(['UPDATE_LISTING_STATUS', 'LISTING_REPOST_SHEET']);
});
