/*
 * Fills the middle of a card with what matters for the thing that was bought.
 * `TransactionCardDetails` picks one of four bodies by the order type, and rent is the one for
 * every type that isn't named. Subscriptions and policies carry their state and the link to the
 * details here, because the card's footer gives them buttons instead. Rent shows neither, as the
 * footer adds both, and a BNPL card has no such link at all.
 */
import { StyleSheet, View } from 'react-native';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { getDateObj } from '@tavreno/common/shared/dates/buildDates';
import { parseDateForDtMonYr } from '@tavreno/common/shared/dates/formatDate';
import { otherServicesStrings as strings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { MTPStrings } from '../MTPStrings';
import { getTitleObj } from '../statusTitles';
import { getValidityOf } from '../subscriptionValidity';
import { isProtection, type TransactionOrder, type TransactionRecord } from '../transactionRecord';
import { getPaymentDateStr } from '../transactionTexts';
import { CardDetailsButton } from './CardDetailsButton';

interface CardDetailsProps {
  data: TransactionRecord;
  onPressOpenDetails: () => void;
}

/** When it was bought, and the way to the rest. */
const BoughtRow = ({ data, onPressOpenDetails }: CardDetailsProps) => (
  <View style={styles.row}>
    <RoleText style={styles.fill}>{getPaymentDateStr(data.order.createdAt, data.order.orderType)}</RoleText>
    <CardDetailsButton onPress={onPressOpenDetails} />
  </View>
);

/**
 * Shared by subscriptions and rent. It shows `orderId`, which is a different field from the `id`
 * that receipts are fetched by.
 */
const OrderId = ({ order }: { order: TransactionOrder }) => (
  <RoleText kind="note" style={styles.italic} tone="quiet">
    {strings.id}
    {order.orderId}
  </RoleText>
);

/**
 * The state is about validity, not payment: title and colour come from `getValidityOf`, whereas
 * policies and the footer of other cards use `getTitleObj`.
 */
const SubscriptionCardDetails = (props: CardDetailsProps) => {
  const { order } = props.data;
  const { title, color } = getValidityOf(order);
  return (
    <>
      <BoughtRow {...props} />
      <OrderId order={order} />
      <RoleText style={[styles.state, { color }]}>{title}</RoleText>
    </>
  );
};

const PolicyCardDetails = (props: CardDetailsProps) => {
  const { policyNumber, proposalNumber, policyEndDate } = props.data.order;
  const { title, color } = getTitleObj(props.data);
  // The policy's number wins, and the proposal's stands in until there is one. With neither, the
  // result is falsy and `Boolean(number)` drops the line, so that no bare string lands outside a
  // text element.
  const number = policyNumber
    ? `${MTPStrings.POLICY_NO} ${policyNumber}`
    : proposalNumber && `${MTPStrings.PROPOSAL_NO} ${proposalNumber}`;
  return (
    <>
      <BoughtRow {...props} />
      {Boolean(number) && <RoleText tone="quiet">{number}</RoleText>}
      {policyEndDate !== undefined && (
        <RoleText tone="quiet">{`${MTPStrings.ACTIVE_TILL} ${parseDateForDtMonYr(policyEndDate)}`}</RoleText>
      )}
      <RoleText style={[styles.state, { color }]}>{title}</RoleText>
    </>
  );
};

/**
 * Any truthy enhancement status shows the line about the limit; its value isn't looked at.
 */
const BnplCardDetails = ({ order }: { order: TransactionOrder }) => (
  <>
    <RoleText>{getPaymentDateStr(order.createdAt, order.orderType)}</RoleText>
    {Boolean(order.creditLineEnhancementStatus) && (
      <RoleText style={styles.enhanced}>{MTPStrings.LIMIT_ENHANCED}</RoleText>
    )}
  </>
);

/**
 * The account number comes first: a payee with both an account and a UPI id is shown by the
 * account alone. With neither, the falsy `upi` comes back and the text beside the order's id stays
 * blank.
 */
const payeeOf = ({ payee }: TransactionOrder): string => {
  if (payee.accountNumber) return `${strings.AccNo} ${payee.accountNumber}`;
  return payee.upi && `${strings.upi} ${payee.upi}`;
};

const RentCardDetails = ({ order }: { order: TransactionOrder }) => {
  // The month being paid for follows the payment date, and the date of creation only stands in
  // when that is null or undefined. An order created in May with a payment date in June reads as
  // June.
  const { month, year } = getDateObj(order.paymentDate ?? order.createdAt);
  return (
    <>
      {month && (
        <RoleText tone="quiet">
          {strings.for} <RoleText style={styles.strong}>{month}</RoleText> {year}
        </RoleText>
      )}
      <RoleText tone="quiet">
        {`${strings.to}  `}
        <RoleText style={styles.payee}>{order.landlordName}</RoleText>
      </RoleText>
      <View style={styles.ids}>
        <OrderId order={order} />
        <RoleText kind="note" style={styles.italic} tone="quiet">
          {payeeOf(order)}
        </RoleText>
      </View>
    </>
  );
};

/** What a card tells of its payment, by what was bought. */
export const TransactionCardDetails = (props: CardDetailsProps) => {
  const { order } = props.data;
  // Called as a function, not used as a component. A component defined in here would be a new type
  // on every render, and React would mount its body anew each time.
  const renderBody = () => {
    if (order.orderType === orderTypes.CREDIT_PLUS_SUBSCRIPTION)
      return <SubscriptionCardDetails {...props} />;
    if (order.orderType === orderTypes.BNPL) return <BnplCardDetails order={order} />;
    // The last branch takes every type not caught above, so a new product appears with a landlord
    // and a payee until it gets a branch of its own.
    return isProtection(order.orderType) ? (
      <PolicyCardDetails {...props} />
    ) : (
      <RentCardDetails order={order} />
    );
  };
  return <View style={styles.body}>{renderBody()}</View>;
};

/**
 * `ids` wraps, so a long account number moves below the order's id instead of being squeezed
 * beside it.
 */
const styles = StyleSheet.create({
  body: { gap: 4, marginTop: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  italic: { fontStyle: 'italic' },
  state: { ...FONTS.getFontStyle('500'), marginTop: 4 },
  enhanced: { marginTop: 32 },
  strong: FONTS.getFontStyle('500'),
  payee: { fontSize: 16 },
  ids: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
});
