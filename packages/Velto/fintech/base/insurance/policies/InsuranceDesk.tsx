/*
 * Wraps a page with the sheets and the ordering that the protections share. The page is a function
 * that gets the desk's actions, and the sheets stand beside it and are opened through refs. Orders
 * run through a single `useInsuranceOrders`, so one cover shows whichever of the page or the
 * sheets began the order.
 */
import { useRef, type ReactNode, type RefObject } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { getDoubts } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { LoaderCover } from '@tavreno/common/ui/loaders/LoaderCover';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { protectionPayments } from '../checkout/protectionPayment';
import type { InsurancePlan } from '../insurancePlans';
import type { Policy } from '../insuranceTypes';
import { useInsuranceOrders } from '../orders/useInsuranceOrders';
import { AutoRenewalSheet, type AutoRenewalSheetHandle } from './AutoRenewalSheet';
import { PolicySheets, type PolicySheetsHandle } from './PolicySheets';

export interface Desk {
  /**
   * Goes straight to the purchase, without the question about renewal.
   */
  buy: (plan: InsurancePlan) => void;
  /** Asks first for how long the plan renews itself. */
  buyRenewing: (plan: InsurancePlan) => void;
  renew: (policy: Policy, amount: number) => void;
  /**
   * Empty until the sheets are mounted, so read `current` when something is pressed and not while
   * rendering.
   */
  sheets: RefObject<PolicySheetsHandle | null>;
}

/** What every page of the protections can do: buy, renew, and tell of a policy. An order in its making covers it. */
export const InsuranceDesk = ({ children }: { children: (desk: Desk) => ReactNode }) => {
  const renewal = useRef<AutoRenewalSheetHandle>(null);
  const sheets = useRef<PolicySheetsHandle>(null);
  // Only adds a line of text to the cover. A doubtful payment doesn't bring up the cover by
  // itself; that takes an order in progress.
  const isInDoubt = useSuiteSelector((state) => getDoubts(state, [protectionPayments.kind]).length > 0);
  // The hook and the renewal sheet need each other: the hook opens the sheet, and the sheet calls
  // the hook's `buy` and `order`. Looking up the ref only when `openModal` is called breaks that
  // circle, since the sheet is mounted by then.
  const { isOrdering, buy, renew, order } = useInsuranceOrders({
    openModal: (...asked) => renewal.current?.openModal(...asked),
  });
  return (
    <DarkLook value>
      <View style={styles.page}>
        {children({ buy, buyRenewing: (plan) => renewal.current?.openOptions(plan), renew, sheets })}
        <PolicySheets ref={sheets} handleBuyInsurance={buy} onRenew={renew} />
        <AutoRenewalSheet ref={renewal} buy={buy} order={order} />
        {isOrdering && (
          <LoaderCover style={styles.ordering}>
            <ActivityIndicator color={VELTO_COLORS.white} size="large" />
            {isInDoubt && (
              <RoleText aria-live="polite" style={styles.waiting}>
                {checkoutStrings.asking}
              </RoleText>
            )}
          </LoaderCover>
        )}
      </View>
    </DarkLook>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  waiting: { marginTop: 16, paddingHorizontal: 24, textAlign: 'center' },
  ordering: { justifyContent: 'center', backgroundColor: VELTO_COLORS.black75 },
});
