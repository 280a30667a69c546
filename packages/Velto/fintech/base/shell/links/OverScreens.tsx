import { Children, Fragment, useEffect, type ReactNode } from 'react';
import { useStore } from 'react-redux';
import { useOverlayKey } from '@tavreno/common/frame/navigation/createOverlays';
import { ErrorBoundary } from '@tavreno/common/ui/screens/ErrorBoundary';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { isPaying } from '../isPaying';
import { getIsRestrictedUser } from '../restrictedUser/veltoCommonReducer';
import { overlays } from './overlays';

/** What lies over the screens. It gives way to a link, and to the notice for who can't use the suite. */
export const OverScreens = ({ children }: { children: ReactNode }) => {
  const { getState } = useStore<SuiteState>();
  const isRestricted = useSuiteSelector(getIsRestrictedUser);
  // The answer may come late, when something has opened already. Who is with the bank by then reads how that ended.
  useEffect(() => {
    if (isRestricted && !isPaying(getState())) overlays.drop();
  }, [isRestricted, getState]);
  return (
    <Fragment key={useOverlayKey(overlays)}>
      {Children.map(children, (sheet) => (
        // A broken one must not take the checkouts away: whoever presses “Buy” waits for them.
        <ErrorBoundary name="Over the screens" renderFailure={() => null}>
          {sheet}
        </ErrorBoundary>
      ))}
    </Fragment>
  );
};
