/*
 * Draws one payment of the history as a card: a header with icon, title and amount, a dotted line,
 * the details, and a footer that depends on what was bought. The card itself works out whether the
 * payout failed and needs another account, from the record and two values in the store. That
 * result colours the border, changes the footer and goes along when the details are opened from
 * there. Apart from this, the parts only read the record they are given.
 */
import { StyleSheet, View } from 'react-native';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { GradientBorder } from '@tavreno/common/ui/surfaces/GradientBorder';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { ZeroPayoutSelector } from '../../payrent/payouts/ZeroPayoutSelector';
import { DottedLine } from '../../shared/DottedLine';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getCardIcon } from '../getCardIcon';
import { InsuranceCardActions } from '../policies/InsuranceCardActions';
import { getTitleObj } from '../statusTitles';
import { isProtection, type TransactionRecord } from '../transactionRecord';
import { getCardTitle, getDisplayAmount, getIsPayoutFailed, type PennyDrop } from '../transactionTexts';
import { CardDetailsButton } from './CardDetailsButton';
import { SubscriptionCardActions } from './SubscriptionCardActions';
import { TransactionCardDetails } from './TransactionCardDetails';

/**
 * Hands over every amount that the order knows and leaves the choice to `getDisplayAmount`, which
 * also gets the order type. The arguments go by position, so their order matters.
 */
const TransactionCardHeader = ({ data: { order } }: { data: TransactionRecord }) => {
  const { orderType, rentTypeId, insurancePlanId, amount, totalPremiumAmount } = order;
  return (
    <View style={styles.header}>
      <KitImage resizeMode="contain" source={getCardIcon(orderType, rentTypeId)} style={styles.icon} />
      <RoleText style={styles.title}>{getCardTitle(orderType, rentTypeId, insurancePlanId)}</RoleText>
      <RoleText style={styles.amount}>
        {getDisplayAmount(amount, orderType, totalPremiumAmount, order.transactionAmount, order.totalAmount)}
      </RoleText>
    </View>
  );
};

interface FooterProps {
  data: TransactionRecord;
  onPressOpenDetails: () => void;
  pennyDropData: PennyDrop;
}

/**
 * Subscriptions and protections bring their own buttons, and their state is already told by
 * `TransactionCardDetails`. Only the remaining types reach the status title and the details button
 * here, so a card never shows that button twice.
 */
const TransactionCardFooter = ({ data, onPressOpenDetails, pennyDropData }: FooterProps) => {
  const { orderType } = data.order;
  if (orderType === orderTypes.CREDIT_PLUS_SUBSCRIPTION) return <SubscriptionCardActions data={data} />;
  if (isProtection(orderType)) return <InsuranceCardActions data={data} />;
  // Such a card has no footer and no link to its details; a press on its header is the way to
  // them.
  if (orderType === orderTypes.BNPL) return null;
  // The status stays visible during a penny drop, with the explanation below it and the matching
  // button beside it.
  const { title, color } = getTitleObj(data);
  return (
    <View style={styles.footer}>
      <View style={styles.state}>
        <RoleText style={[styles.strong, { color }]}>{title}</RoleText>
        {pennyDropData.isPennyDrop && (
          <RoleText style={styles.message} tone="quiet">
            {otherServicesStrings.pennyDropMessage}
          </RoleText>
        )}
      </View>
      <CardDetailsButton onPress={onPressOpenDetails} pennyDropData={pennyDropData} />
    </View>
  );
};

/**
 * `openDetails` has two uses: with the record alone it shows the details, and with the second
 * argument it also says that another account is needed.
 */
interface TransactionCardProps {
  data: TransactionRecord;
  /** With what the payment waits for: another account of its payee. */
  openDetails: (record: TransactionRecord, pennyDrop?: PennyDrop) => void;
}

/** A payment of the history. */
export const TransactionCard = ({ data, openDetails }: TransactionCardProps) => {
  // Both values are read from the store by the card itself, so it changes from asking for an
  // account to verifying even though its record stays the same.
  const failed = useSuiteSelector(ZeroPayoutSelector.getTotalFailedTransactions);
  const verifying = useSuiteSelector(ZeroPayoutSelector.getVerifyingData);
  // Always an object, so its flag has to be tested. Only the footer passes it on, and only when
  // `isPennyDrop` is true; a press on the header opens the plain details even then. The flag also
  // turns the end of the border's gradient red.
  const pennyDrop = getIsPayoutFailed(data, failed, verifying);
  return (
    <View style={styles.card} testID="transactionCard">
      <GradientBorder
        borderRadius={RADIUS}
        borderWidth={1}
        gradientProps={{
          colors: [VELTO_COLORS.grey37, pennyDrop.isPennyDrop ? COLORS.red4 : COLORS.warmGrey],
          locations: [0, 0.6],
        }}
      />
      <PressArea accessibilityHint="Shows its details" onPress={() => openDetails(data)}>
        <TransactionCardHeader data={data} />
      </PressArea>
      <DottedLine dotColor="#99999940" numberOfDotes={40} wrapperStyle={styles.dots} />
      <TransactionCardDetails data={data} onPressOpenDetails={() => openDetails(data)} />
      <TransactionCardFooter
        data={data}
        onPressOpenDetails={() => openDetails(data, pennyDrop.isPennyDrop ? pennyDrop : undefined)}
        pennyDropData={pennyDrop}
      />
    </View>
  );
};

/**
 * Shared by the card and its gradient border, whose corners would otherwise not meet. The
 * component above may use it because it reads it only when rendering, but `styles` reads it at
 * once, so this line must stay before it.
 */
const RADIUS = 10;

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 24,
    marginBottom: 16,
    padding: 16,
    borderRadius: RADIUS,
    backgroundColor: VELTO_COLORS.black2,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 24, height: 24 },
  title: { ...FONTS.getFontStyle('500'), flex: 1 },
  amount: { ...FONTS.getFontStyle('500'), fontSize: 18, lineHeight: 24 },
  dots: { justifyContent: 'flex-start', marginTop: 12 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 22,
  },
  state: { flex: 1 },
  strong: FONTS.getFontStyle('500'),
  message: { marginTop: 5 },
});
