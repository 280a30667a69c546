/*
 * Runs a part of the seller app inside the gallery, with the seller store, shell and navigation
 * around it. The part becomes the first screen of a stack that also holds the app's own screens,
 * so whatever it opens can really be shown. Parts call logIn themselves to fill the store with a
 * person's data; the stage doesn't do it for them.
 */
import { useEffect, useRef, useState } from 'react';
import {
  NavigationContainer,
  NavigationIndependentTree,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { Provider } from 'react-redux';
import { fetchProfileDetailsPublic } from '@tavreno/common/domain/accounts/accountActions';
import { ScreenStack } from '@tavreno/common/domain/shell/ScreenStack';
import { MODULES, navigationRefs } from '@tavreno/common/frame/navigation/navigationRefs';
import type { ScreenRow, ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { listenToNetInfo } from '@tavreno/common/frame/network/listenToNetInfo';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import {
  setTypeOfUser,
  storeUserRecord,
  type UserRecord,
} from '@tavreno/common/frame/state/common/userActions';
import { BackHandler } from '@tavreno/common/ui/sheets/BackHandler';
import { startHome } from '@tavreno/seller/views/home/startHome';
import { sellerScreens } from '@tavreno/seller/views/navigator';
import { SellerShell } from '@tavreno/seller/views/shell/SellerShell';
import { sellerStore } from '@tavreno/seller/views/store';

/**
 * The route name of the part. It is spread in last, so it would replace a seller screen of the
 * same name.
 */
const STAGE = 'STAGE';

/**
 * The shape that logIn expects of the answer. It is a cast, so nothing compares it with what
 * really arrives.
 */
interface LoggedIn {
  userType: string;
  data: UserRecord & { broker_children_profile_details?: { profile_uuid?: string }[] };
}

/** The seller app's store has somebody else's data, and asks for what its home would ask for. Nothing of it is stored. */
export const logIn = async (person: string): Promise<void> => {
  const answer = await fetch(`/api/_control/people/${person}/login`, {
    method: 'POST',
    body: '{}',
    headers: { 'content-type': 'application/json' },
  });
  const { data, userType } = (await answer.json()) as LoggedIn;
  // Has to come before the record and the type of user are stored, or the reset could take them
  // away again.
  sellerStore.dispatch({ type: RESET_REDUCER });
  sellerStore.dispatch(storeUserRecord(data));
  sellerStore.dispatch(setTypeOfUser({ userType }));
  const team = data.broker_children_profile_details ?? [];
  // The person goes first and the team after, so two team members make a list of three. Without a
  // team nothing is asked for.
  if (team.length) sellerStore.dispatch(fetchProfileDetailsPublic({ detail: [data, ...team] }));
  // Last, so that the record and the type of user are already stored when it runs. It isn't
  // awaited, so logIn resolves without waiting for requests that begin here.
  sellerStore.dispatch(startHome);
};

/** Parts of the seller app with its store around them. What they open are its own pages. */
export const SellerStage = ({ getPart }: { getPart: ScreenRow['getComponent'] }) => {
  const navigation = useRef<NavigationContainerRef<ParamListBase>>(null);
  // The initial function runs once, so the rows stay the same object although the callers pass a
  // new getPart on each render. It also means that a later getPart is ignored while the stage is
  // mounted.
  const [rows] = useState(
    () => ({ ...sellerScreens, [STAGE]: { getComponent: getPart } }) as ScreenRows<ParamListBase>,
  );
  // A copy of what the navigation knows, because a change inside a ref wouldn't draw the back
  // handler anew.
  const [canGoBack, setCanGoBack] = useState(false);
  // The navigation ref is registered in onReady and taken back here, so that the seller module
  // isn't left with a ref to a container that has gone.
  useEffect(() => {
    const stopListening = listenToNetInfo(sellerStore);
    return () => {
      stopListening();
      navigationRefs.removeNavigationRef(MODULES.SELLER, navigation);
    };
  }, []);
  // React Navigation refuses a container inside another one unless an independent tree lies
  // between them. The document title is switched off so that the screens opened here leave the
  // page's own title alone.
  return (
    <Provider store={sellerStore.redux}>
      <NavigationIndependentTree>
        <NavigationContainer
          ref={navigation}
          documentTitle={{ enabled: false }}
          onStateChange={() => setCanGoBack(navigation.current?.canGoBack() ?? false)}
          onReady={() => navigationRefs.setNavigationRef(MODULES.SELLER, navigation)}
        >
          <SellerShell>
            <ScreenStack initialRoute={STAGE} rows={rows} />
          </SellerShell>
          {/* The gallery would else leave the whole part. */}
          {canGoBack && <BackHandler onBackPress={() => navigation.current?.goBack()} />}
        </NavigationContainer>
      </NavigationIndependentTree>
    </Provider>
  );
};
