/*
 * Joins the payments tab with those in payrentTabs and hands them to PocTabs, opening the one that
 * usePaymentLanding names.
 */
import { rowBehind } from '@tavreno/common/frame/navigation/rowsBehind';
import { PocVersionTabWrapper } from '../../shell/update/PocVersionWrapper';
import { payrentTabs } from '../payrentTabs';
import type { PocTabRow } from './PocTabRow';
import { PocTabs } from './PocTabs';
import { ReturningHome } from './ReturningHome';
import { usePaymentLanding, type PaymentLandingProps } from './usePaymentLanding';

/**
 * Built once when the module loads, so PocTabs gets the same row on every render.
 */
const PAYMENTS = rowBehind<PocTabRow>(PocVersionTabWrapper, {
  route: 'paymentsTab',
  getComponent: () => ReturningHome,
});

/** The home of who has paid before. */
export const RUPaymentTabs = (props: PaymentLandingProps) => {
  const { tabName } = usePaymentLanding(props);
  return <PocTabs beside={payrentTabs} first={PAYMENTS} tabName={tabName} />;
};
