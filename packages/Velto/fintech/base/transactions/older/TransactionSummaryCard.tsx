/*
 * Draws one order as a card, either short in a list or expanded in a sheet. The title object
 * worked out from the record decides the mark, colour, heading and whether the order counts as
 * paid. Below the heading, a plan shows phone, amount and id, while a protection shows its policy,
 * with detail rows and payment mode only when expanded. Other kinds of order have just the
 * heading. The card changes nothing itself: a press on Details hands the record back to the
 * caller.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { createElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { orderTypes, TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { parseDateForDtMonYr } from '@tavreno/common/shared/dates/formatDate';
import { writeTime } from '@tavreno/common/shared/dates/instant';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import {
  INSURANCE_DETAIL_TITLE,
  RENT_PROTECT_STRINGS,
} from '@tavreno/common/shared/strings/insuranceStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { PolicyOrderDetailRows } from '../../insurance/PolicyOrderDetailRows';
import { DuruvoZivoSelectors } from '../../payrent/subscription/DuruvoZivoSelectors';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getPaymentModeIcon, getPaymentModeMapping, paymentModeColors } from '../paymentModes';
import { checkForTransactionOrderType, getPolicyStatus, shouldShowInsuranceDetailBtn } from '../policyStatus';
import { getTitleObj } from '../statusTitles';
import { isProtection, type TransactionOrder, type TransactionRecord } from '../transactionRecord';
import { getInsuranceAmountToShow } from '../transactionTexts';

/**
 * The same number picks the smartphone icon in paymentModes.ts.
 */
const UPI = 4;

const rupees = (amount: number): string => getFormattedPrice(amount, true, false);

/** How it was paid. The marks of UPI, and those that a subscriber sees, keep their own colours. */
const PaymentMode = ({ paymentModeId }: { paymentModeId?: number }) => {
  const { text } = useRoles();
  const modes = useSuiteSelector(({ transactions }) => transactions.paymentModes);
  // Compared with true, so a subscription that isn't known yet counts as none.
  const isSubscriber = useSuiteSelector(
    (state) => DuruvoZivoSelectors.getPocSubscriptionDetails(state).subscribed === true,
  );
  // The names come from the store, which the history screen asks to be filled when it opens. Until
  // then, or for a number not among them, the row is left out. The test is against undefined, so a
  // mode numbered 0 would still be looked up.
  const name = paymentModeId === undefined ? '' : getPaymentModeMapping(modes)[paymentModeId];
  if (paymentModeId === undefined || !name) return null;
  // Without a tint the icon takes the theme's text colour. Mode 1 is seafoam blue for a
  // non-subscriber but text-coloured for a subscriber, and a mode with no listed colour is
  // text-coloured for both.
  const tint =
    paymentModeId === UPI || isSubscriber ? undefined : paymentModeColors[paymentModeId]?.textColor;
  return (
    <View style={styles.row}>
      {createElement(getPaymentModeIcon(paymentModeId), { color: tint ?? text, size: 16 })}
      <RoleText>
        <RoleText style={styles.strong}>{name}</RoleText> {RENT_PROTECT_STRINGS.PAYMENT}
      </RoleText>
    </View>
  );
};

const PolicyStatus = ({ order: { policyEndDate } }: { order: TransactionOrder }) => {
  const status = getPolicyStatus(policyEndDate);
  // No status means no row, so callers needn't check the end date first.
  if (!status) return null;
  // Renamed with a capital, because JSX takes a lower-case tag for a built-in element and not for
  // a variable.
  const { icon: Icon, text, color } = status;
  return (
    <View style={styles.row}>
      <Icon color={color} size={14} />
      <RoleText kind="note" style={[styles.strong, { color }]}>
        {text}
      </RoleText>
    </View>
  );
};

/**
 * An empty phone number hides the whole block, the amount and id included. The amount is left out
 * only when undefined, so a total of 0 is still written.
 */
const PlanDetails = ({ data: { order, totalAmount } }: { data: TransactionRecord }) =>
  order.payerPhone === '' ? null : (
    <>
      <View style={styles.ends}>
        <RoleText>Ph. No. {order.payerPhone}</RoleText>
        {totalAmount !== undefined && <RoleText kind="heading">{rupees(totalAmount)}</RoleText>}
      </View>
      <RoleText tone="quiet">
        ID: <RoleText style={styles.strong}>{order.orderId}</RoleText>
      </RoleText>
      <RoleText tone="quiet">{writeTime(order.createdAt, 'D MMMM YYYY, h:mm a')}</RoleText>
    </>
  );

/**
 * A plain function and not a component, because PolicyOrderDetailRows takes it as a prop: the
 * insurance rows get this card's look without knowing its styles. Values are selectable so that
 * they can be copied.
 */
const renderTextRow = (label: string, value: string): ReactNode => (
  <View style={styles.ends}>
    <RoleText tone="quiet">{label.trim()}</RoleText>
    <RoleText selectable style={[styles.strong, styles.value]}>
      {value}
    </RoleText>
  </View>
);

interface PolicyDetailsProps {
  order: TransactionOrder;
  /**
   * Matters only in the short view, where an unpaid policy shows no status.
   */
  isPaid: boolean;
  isExpandedView: boolean;
}

const PolicyDetails = ({ order, isPaid, isExpandedView }: PolicyDetailsProps) => {
  // Widened to any string key, since an order type needn't have a title here; one without leaves
  // the text empty.
  const titles: Readonly<Record<string, string | undefined>> = INSURANCE_DETAIL_TITLE;
  // Used in the short view only. Missing parts are filtered out before joining, so an order
  // without a holder shows just 'Valid Till: …' with no stray bullet.
  const end = parseDateForDtMonYr(order.policyEndDate);
  return (
    <>
      <View style={styles.ends}>
        <RoleText style={styles.strong}>{titles[order.orderType]}</RoleText>
        <RoleText kind="heading">
          {rupees(getInsuranceAmountToShow(order.amount, order.totalPremiumAmount))}
        </RoleText>
      </View>
      {isExpandedView ? (
        <>
          <PolicyOrderDetailRows order={order} renderTextRow={renderTextRow} />
          <PaymentMode paymentModeId={order.paymentModeId} />
        </>
      ) : (
        <>
          <RoleText tone="quiet">
            {[order.holderName, end && `Valid Till: ${end}`].filter(Boolean).join(' • ')}
          </RoleText>
          {isPaid && <PolicyStatus order={order} />}
        </>
      )}
    </>
  );
};

interface TransactionSummaryCardProps {
  data: TransactionRecord;
  /** In its sheet, with everything. */
  isExpandedView?: boolean;
  /**
   * Left out by the sheet, which shows no Details button.
   */
  onDetailsClick?: (record: TransactionRecord) => void;
}

/** An order of the older list. */
export const TransactionSummaryCard = ({
  data,
  isExpandedView = false,
  onDetailsClick,
}: TransactionSummaryCardProps) => {
  const { line, accent } = useRoles();
  const { order } = data;
  const titleObj = getTitleObj(data, true);
  const Mark = titleObj.image;
  // An order can be on screen twice, in its row and in its sheet; the prefix keeps the two sets of
  // test ids apart.
  const prefix = isExpandedView ? 'detailed_tran_' : 'tran_';
  const label = checkForTransactionOrderType(data);
  const isPlan = order.orderType === orderTypes.TENANT_MONETIZATION;
  // The button is for the short view alone. A plan never has it, as its rows are already all
  // there.
  const hasMore = !isExpandedView && !isPlan && shouldShowInsuranceDetailBtn(data, titleObj);
  // The policy status has two places that never show together: in the heading for an expanded
  // RENT_PROTECT order, and among the policy details for a paid order in the short view.
  return (
    <View style={styles.card}>
      <View style={[styles.title, { borderBottomColor: line }]}>
        <Mark color={titleObj.color} size={24} />
        <View style={styles.words}>
          {label !== '' && (
            <RoleText kind="note" testID={`${prefix}${label}`} tone="quiet">
              {label}
            </RoleText>
          )}
          <RoleText style={[styles.strong, { color: titleObj.color }]} testID={`${prefix}${titleObj.title}`}>
            {titleObj.title}
          </RoleText>
        </View>
        {hasMore && (
          <PressArea
            hitSlop={12}
            onPress={() => onDetailsClick?.(data)}
            style={styles.row}
            testID="tran_detail_clicked"
          >
            <RoleText tone="accent">Details</RoleText>
            <ChevronDown color={accent} size={14} />
          </PressArea>
        )}
        {isExpandedView && order.orderType === orderTypes.RENT_PROTECT && <PolicyStatus order={order} />}
      </View>
      {isPlan && <PlanDetails data={data} />}
      {isProtection(order.orderType) && (
        <PolicyDetails
          isExpandedView={isExpandedView}
          isPaid={titleObj.status === TMstatus.SUCCESS}
          order={order}
        />
      )}
    </View>
  );
};

/**
 * A long value shrinks and wraps in its row, aligned to the right, instead of running out past the
 * edge.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 12, borderBottomWidth: 1 },
  words: { flex: 1, gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 16 },
  strong: FONTS.getFontStyle('500'),
  value: { flexShrink: 1, textAlign: 'right' },
});
