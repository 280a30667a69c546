/*
 * Decides which gift sheet is on the screen. The store holds the sheet that is asked for, while
 * local state holds the one that is shown, and the two differ while a sheet slides out. A store
 * subscription fills the empty place, and a sheet that has gone hands it to whatever the store
 * asks for by then. While a request loads, a loader covers the screen and the back button is held.
 */
import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { getProfileUuid } from '@tavreno/common/domain/accounts/UserSelectors';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { LoaderOverlay } from '@tavreno/common/ui/loaders/LoaderOverlay';
import { BackHandler } from '@tavreno/common/ui/sheets/BackHandler';
import { WindowTop } from '@tavreno/common/ui/topLayer/TopLayer';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { setSurpriseModalType, type GiftClaim, type SurpriseModal } from '../premiumPlanActions';
import type { PremiumState } from '../state/PremiumState';
import { SURPRISE_MODAL_TYPE } from '../state/SURPRISE_MODAL_TYPE';
import { SurpriseClaimedSheet } from './SurpriseClaimedSheet';
import { SurpriseGiftListSheet, type GiftListParam } from './SurpriseGiftListSheet';

const { NONE, SURPRISE_GIFT_LIST_REF, SURPRISE_CLAIMED_REF } = SURPRISE_MODAL_TYPE;
/**
 * The checks below treat NONE as falsy. If it were truthy, this first value would count as an open
 * sheet and no other could replace it.
 */
const NOTHING: SurpriseModal = { modalType: NONE };

const getAsked = ({ tenantMonitization }: PremiumState): SurpriseModal => tenantMonitization.surpriseModal;

const GiftSheets = () => {
  const store = useStore<PremiumState>();
  const navigator = use(NavigationContainerRefContext);
  const asked = useSuiteSelector(getAsked);
  const isLoading = useSuiteSelector(
    ({ tenantMonitization }) => tenantMonitization.loaderStatus === TMstatus.LOADING,
  );
  // Starts empty even if the store already asks for a sheet: the subscription reacts to changes
  // that come after mounting.
  const [shown, setShown] = useState(NOTHING);

  useEffect(
    () =>
      store.subscribe(() => {
        const next = getAsked(store.getState());
        // A root of the suite that lies beneath another one shows nothing.
        if (!next.modalType || getSuiteNavigator() !== navigator) return;
        // What is open slides out first.
        setShown((last) => (last.modalType ? last : next));
      }),
    [store, navigator],
  );

  // An effect event, so the cleanup sees the sheet shown last. A plain function caught by an
  // effect with no dependencies would still see the empty first value and reset nothing.
  const leave = useEffectEvent(() => {
    if (shown.modalType) store.dispatch(setSurpriseModalType(NOTHING));
  });
  // Else it would open again with the suite.
  useEffect(() => () => leave(), []);

  // Going from the list to the confirmation, `asked` changes first, so `isOpen` turns false and
  // the list slides out; `onGone` then shows the confirmation. Only the types are compared: a new
  // `param` for the same type leaves the open sheet as it is.
  const frame = {
    isOpen: shown.modalType === asked.modalType,
    // Reads the store afresh, as the request may have changed during the slide.
    onGone: () => setShown(getAsked(store.getState())),
  };
  return (
    <>
      {isLoading && <BackHandler />}
      <LoaderOverlay show={isLoading} />
      {shown.modalType === SURPRISE_GIFT_LIST_REF && (
        <SurpriseGiftListSheet {...frame} param={shown.param as GiftListParam} />
      )}
      {shown.modalType === SURPRISE_CLAIMED_REF && (
        <SurpriseClaimedSheet {...frame} param={shown.param as GiftClaim['param']} />
      )}
      {/* What opens by itself, as a rating, waits also between two of these. */}
      {(isLoading || shown.modalType !== NONE) && <WindowTop />}
    </>
  );
};

/** Shows the sheets of the surprise gift, one after the other. Mounted once, over the screens. */
export const SurpriseModalHost = () => {
  // Another person gets a new `GiftSheets`, so a sheet opened for the last one is dropped and its
  // request cleared.
  const person = useSuiteSelector(getProfileUuid);
  return <GiftSheets key={person} />;
};
