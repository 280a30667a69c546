/*
 * Keeps the modals of MODALS mounted and opens or closes them through their handles as the name in
 * the state changes. A newly named modal waits until the former has closed, and a modal that
 * closes clears the name only if it is still its own.
 */
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { setUpgradeModalType } from '../premiumPlanActions';
import type { PremiumState } from '../state/PremiumState';
import type { DashboardModalHandle, DashboardModalId } from './dashboardModals';
import { MODALS } from './MODALS';

const getModal = ({ tenantMonitization }: PremiumState) => tenantMonitization.upgradeCommonModalType;

/** Opens the modal that the state names: one at a time. */
export const TpDashboardModalHost = () => {
  const store = useStore<PremiumState>();
  const { commonModalType, args } = useSuiteSelector(getModal);
  // The empty name has no handle, so clearing the state makes the effect return early and closes
  // nothing by itself.
  const handles = useRef(new Map<string, DashboardModalHandle>());
  const shown = useRef('');

  useEffect(() => {
    const next = handles.current.get(commonModalType);
    if (!next) return;
    const before = shown.current;
    // Set before the former modal closes, so that its closed call finds another name here and
    // leaves it.
    shown.current = commonModalType;
    const show = (): void => {
      // A third modal may have been named while the former was closing; then this one no longer
      // opens.
      if (shown.current === commonModalType) next.show(args ?? {});
    };
    // The same modal with new args is shown again without closing first.
    const former = before === commonModalType ? undefined : handles.current.get(before);
    if (former) former.close(show);
    else show();
  }, [commonModalType, args]);

  /** Another one may be named already. That stays. */
  const closed = (id: DashboardModalId): void => {
    if (shown.current === id) shown.current = '';
    // Asks the store, not the rendered value, which may be older than the last dispatch.
    if (getModal(store.getState()).commonModalType === id)
      store.dispatch(setUpgradeModalType({ commonModalType: '', args: null }));
  };

  return MODALS.map(({ id, component: Modal }) => (
    <Modal
      key={id}
      ref={(handle) => {
        if (handle) handles.current.set(id, handle);
        else handles.current.delete(id);
      }}
      onClose={() => closed(id)}
    />
  ));
};
