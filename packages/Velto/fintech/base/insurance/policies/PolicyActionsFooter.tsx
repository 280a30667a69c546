/*
 * Works out what can be done with a policy and shows a button for each of those things. The next
 * step comes from `nextStepOf`, which looks at the policy along with the others in the state,
 * while the claim and certificate depend on the order itself and on `isExpanded`. Buttons that
 * lead to another sheet or to an order pass through `onClose` first.
 */
import { StyleSheet, View } from 'react-native';
import { orderStatus } from '@tavreno/common/shared/constants/orderTypes';
import { parseDateForDtMonYr } from '@tavreno/common/shared/dates/formatDate';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { MTPStrings } from '../../transactions/MTPStrings';
import { OutlinedButton } from '../../transactions/OutlinedButton';
import type { InsurancePlan } from '../insurancePlans';
import { InsuranceSelectors } from '../InsuranceSelectors';
import type { Policy } from '../insuranceTypes';
import { isPolicyExpired } from '../isPolicyExpired';
import type { CloseSheet } from './InsuranceModalWrapper';
import { nextStepOf } from './policyActions';
import { policyStrings } from './policyStrings';
import { planIdOf, usePolicyPlan } from './usePolicyPlan';

/**
 * The footer only reports what was pressed; ordering and opening sheets are left to whoever passes
 * these in.
 */
export interface PolicyHandlers {
  onRenew: (policy: Policy, amount: number) => void;
  handleBuyInsurance: (plan: InsurancePlan) => void;
  /** Shows how to claim money. */
  onToggleRaiseModal: (policy: Policy) => void;
}

interface PolicyActionsFooterProps extends PolicyHandlers {
  data: Policy;
  /** With the claim and the certificate, not just the next step. */
  isExpanded?: boolean;
  /** Of the sheet in which it stands. */
  onClose?: CloseSheet;
}

/** Older orders name no plan, and a new one has to. */
const withPlan = (policy: Policy): Policy => ({
  ...policy,
  order: { ...policy.order, insurancePlanId: planIdOf(policy) || undefined },
});

/**
 * Stands in for `onClose` where the footer isn't in a sheet: there is nothing to wait for, so the
 * follow-up runs immediately. The buttons can then treat both places alike.
 */
const atOnce: CloseSheet = (whenGone) => whenGone?.();

/** What can be done with a policy. */
export const PolicyActionsFooter = ({
  data,
  onRenew,
  handleBuyInsurance,
  onToggleRaiseModal,
  isExpanded = false,
  onClose = atOnce,
}: PolicyActionsFooterProps) => {
  const plan = usePolicyPlan(data);
  const { status, docUrl, amount, autoRenew, policyEndDate } = data.order;
  const step = nextStepOf(data, useSuiteSelector(InsuranceSelectors.gePoliciesData));
  // The plan's present price goes before what was once paid. With an offer price of 0, or no plan
  // found, an order of 99 is renewed for 99.
  const price = plan?.offerPrice || numberOf(amount);
  // Paid for and still running. Both the claim and the renewal date depend on it.
  const isHeld = status === orderStatus.SUCCESS && !isPolicyExpired(data);
  const canClaim = isExpanded && isHeld;
  // Expiry plays no part here, so an expired policy still offers its certificate.
  const hasCertificate = isExpanded && status === orderStatus.SUCCESS && docUrl !== '';
  const canRenew = step === 'renew' && price > 0;
  // Buying again needs the plan itself, and the amount of the old order is no substitute. As the
  // offer price is above 0 here, it is also the price on the button.
  const canBuy = step === 'buy' && plan !== undefined && plan.offerPrice > 0;
  // Either `false` or the date as text. An empty text counts as no date, and the line is left out.
  const renewsOn = isHeld && autoRenew && parseDateForDtMonYr(policyEndDate);
  // Checks the same conditions as the parts below, so that no empty footer is left behind. A new
  // part needs its condition added here too, or it won't show when it is the only one.
  if (!canClaim && !hasCertificate && !canRenew && !canBuy && !renewsOn) return null;
  return (
    <View style={styles.footer}>
      {(canClaim || hasCertificate) && (
        <View style={styles.row}>
          {canClaim && (
            <OutlinedButton
              onPress={() => onClose(() => onToggleRaiseModal(data))}
              style={styles.fill}
              testID="policyClaim"
              title={policyStrings.RAISE_A_CLAIM}
            />
          )}
          {hasCertificate && (
            <OutlinedButton
              onPress={() => void openInBrowser(docUrl)}
              style={styles.fill}
              title={MTPStrings.DOWNLOAD_CERTIFICATE}
            />
          )}
        </View>
      )}
      {renewsOn && <RoleText tone="quiet">{`Renews by itself on ${renewsOn}`}</RoleText>}
      {canRenew && (
        <PrimaryButton
          onPress={() => onClose(() => onRenew(withPlan(data), price))}
          testID="policyRenew"
          title={`Renew for ${getFormattedPrice(price, true, false)}`}
        />
      )}
      {canBuy && (
        <PrimaryButton
          onPress={() => onClose(() => handleBuyInsurance(plan))}
          testID="policyBuyAgain"
          title={`Buy again for ${getFormattedPrice(price, true, false)}`}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  fill: { flex: 1 },
});
