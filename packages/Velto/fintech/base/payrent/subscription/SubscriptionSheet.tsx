/*
 * Keeps a modal in step with a flag in the store and carries out what the reader chose in it.
 * Closing the modal dispatches closeSubscriptionModal, so the flag also falls when the reader
 * dismisses the sheet. Subscribing goes one of three ways: with rent the order is priced anew and
 * handed to submitCb, for a new payment the form's box is ticked, and otherwise the plan is bought
 * directly.
 */
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { isAndroid } from '@tavreno/common/platform/platform';
import { hideShowTab } from '@tavreno/common/ui/sheets/hostTabBar';
import { TYPES } from '../../rewards/promos/duruvoZivoStrings';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { PocModal, type PocModalHandle } from '../modal/PocModal';
import { runPayment } from '../payment/runPayment';
import type { PocOrderDetail } from '../state/pocTypes';
import { DuruvoZivoActions } from './DuruvoZivoActions';
import { DuruvoZivoGlowBackground } from './DuruvoZivoGlowBackground';
import { DuruvoZivoSelectors } from './DuruvoZivoSelectors';
import { withSubscription } from './subscriptionOffer';
import { SubscriptionPlan } from './SubscriptionPlan';
import { openPage, useDuruvoZivoPayment } from './useDuruvoZivoPayment';

/** The subscription, from wherever it is opened. Mounted once, over the screens. */
export const SubscriptionSheet = () => {
  const store = useStore<SuiteState>();
  const { dispatch, getState } = store;
  const { initiateCpPayment } = useDuruvoZivoPayment();
  const isOpen = useSuiteSelector(DuruvoZivoSelectors.getIsSubscriptionModalOpen);
  const options = useSuiteSelector(DuruvoZivoSelectors.getSubscriptionModalData);
  const { type, orderDetail, submitCb, fromNewPayment } = options;
  const modal = useRef<PocModalHandle>(null);

  useEffect(() => {
    if (isOpen) modal.current?.openModal();
    else modal.current?.closeModal();
  }, [isOpen]);

  // Whatever takes the sheet away: it doesn't come back by itself.
  useEffect(() => () => void dispatch(DuruvoZivoActions.closeSubscriptionModal()), [dispatch]);

  // The tab bar is hidden only on Android and only if the opener asked for it. The effect's
  // cleanup brings it back when the sheet closes or unmounts.
  const coversTabs = isOpen && options.hideNativeTabBar === true && isAndroid();
  useEffect(() => {
    if (!coversTabs) return undefined;
    hideShowTab(true);
    return () => hideShowTab(false);
  }, [coversTabs]);

  /** Each try is a new order. */
  const buy = (): void => void initiateCpPayment(buy);

  const payWithRent = async (order: PocOrderDetail): Promise<void> => {
    // Stays undefined if withSubscription doesn't succeed, and submitCb is then not called, so an
    // order without the subscription can't go out in place of the chosen one.
    let priced: PocOrderDetail | undefined;
    await runPayment({ store, navigation: openPage }, async () => {
      priced = await withSubscription(store, order);
    });
    if (priced) submitCb?.(priced);
  };

  // The action toggles, so the box is looked up in the store at this moment: dispatching for a box
  // that is already ticked would untick it.
  const subscribe = (): void => {
    if (type === TYPES.rentWithSubscription) {
      if (orderDetail) void payWithRent(orderDetail);
    } else if (!fromNewPayment) buy();
    else if (!DuruvoZivoSelectors.getIsFormSubscriptionChecked(getState()))
      dispatch(DuruvoZivoActions.toggleSubscriptionFormCheckboxSelection());
  };
  // With rent the order goes on unchanged, without the subscription. In the other cases there is
  // nothing to do beyond closing.
  const remindLater = (): void => {
    if (type === TYPES.rentWithSubscription && orderDetail) submitCb?.(orderDetail);
  };

  // The functions given to closeModal keep the type, order and callback of the render in which the
  // button was pressed, so a later change of the options in the store doesn't affect them.
  return (
    <PocModal
      ref={modal}
      enableGestureHandler
      extraView={<DuruvoZivoGlowBackground />}
      onModalClose={() => dispatch(DuruvoZivoActions.closeSubscriptionModal())}
    >
      <SubscriptionPlan
        onRemindLater={() => modal.current?.closeModal(remindLater)}
        onSubscribe={() => modal.current?.closeModal(subscribe)}
        options={options}
      />
    </PocModal>
  );
};
