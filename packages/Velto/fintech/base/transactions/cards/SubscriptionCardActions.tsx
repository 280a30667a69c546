/*
 * Offers up to two buttons below a subscription: its invoice if it was paid, and a way to
 * subscribe or renew. `getOffer` decides from the store and the order whether there is a second
 * button and what it is called; the component only draws the result. The invoice opens from the
 * order's own address, or is fetched first and opened by the callback. If neither button applies,
 * nothing is rendered.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { orderStatus, orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { DuruvoZivoActions } from '../../payrent/subscription/DuruvoZivoActions';
import { DuruvoZivoSelectors } from '../../payrent/subscription/DuruvoZivoSelectors';
import { duruvoZivoStrings, TYPES } from '../../rewards/promos/duruvoZivoStrings';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { MTPActions } from '../MTPActions';
import { MTPStrings } from '../MTPStrings';
import { OutlinedButton } from '../OutlinedButton';
import { mtpButtons } from '../paymentDocuments';
import { getValidityOf } from '../subscriptionValidity';
import { transactionLists } from '../transactionLists';
import type { TransactionOrder, TransactionRecord } from '../transactionRecord';

const { PAYMENT_FAILED, PAYMENT_INITIATED } = orderStatus;

/**
 * Takes the first item of the list as the latest, so it relies on the list being ordered newest
 * first. An empty list gives undefined, which matches no order's id.
 */
const isLatest = (state: SuiteState, { id }: TransactionOrder): boolean =>
  transactionLists.getList(state, orderTypes.CREDIT_PLUS_SUBSCRIPTION).items[0]?.order.id === id;

/** Only the latest one leads to the next. Without a title there is nothing to buy here. */
const getOffer = (state: SuiteState, order: TransactionOrder): string | undefined => {
  const { subscribed, renewInAdvance } = DuruvoZivoSelectors.getPocSubscriptionDetails(state);
  const isHeld = DuruvoZivoSelectors.getSubscribedOrInProgress(state);
  // A subscription that is held or in progress blocks every offer, unless renewal in advance is
  // open. An order still being paid blocks it in any case.
  if ((isHeld && !renewInAdvance) || order.status === PAYMENT_INITIATED) return undefined;
  // Comes before the check for the latest order, so any failed order offers this while there is no
  // subscription.
  if (!subscribed && order.status === PAYMENT_FAILED) return duruvoZivoStrings.subscribeNow;
  // Here renewal is possible only in advance, and only from an order that is still valid. With
  // `subscribed` and `renewInAdvance` both true, a valid order gets the advance title and an
  // expired one gets nothing.
  if (subscribed || !isLatest(state, order))
    return renewInAdvance && getValidityOf(order).valid ? duruvoZivoStrings.renewAdvance : undefined;
  // What is left is the latest order, neither failed nor pending, of somebody who is no longer
  // subscribed.
  return duruvoZivoStrings.renew;
};

interface SubscriptionCardActionsProps {
  data: TransactionRecord;
  /** Calls back once the details are gone. */
  closeDetails?: (whenGone: () => void) => void;
}

/** The invoice of a subscription that was paid, and the way to the next one. */
export const SubscriptionCardActions = ({
  data: { order },
  closeDetails = (whenGone) => whenGone(),
}: SubscriptionCardActionsProps) => {
  const dispatch = useDispatch();
  const offer = useSuiteSelector((state) => getOffer(state, order));
  // Every status other than these two counts as paid, including one that is added later.
  const isPaid = order.status !== PAYMENT_FAILED && order.status !== PAYMENT_INITIATED;
  // A pending order always ends here, since `getOffer` gives it no title. A failed one goes on
  // only with an offer, and then shows that button alone.
  if (!isPaid && !offer) return null;

  // The address on the order saves a request. Otherwise the receipt is asked for by the order's
  // id, and the browser opens only when the callback brings an address.
  const download = (): void => {
    const { docTypeEnum, url } = mtpButtons.SUBSCRIPTION_FEE_INVOICE;
    if (order.subscriptionReceiptUrl) void openInBrowser(order.subscriptionReceiptUrl);
    else
      dispatch(
        MTPActions.fetchMtpReceipt(order.id, docTypeEnum, url, (address) => void openInBrowser(address)),
      );
  };
  // The modal is opened from inside the callback, so that it doesn't come up while the details are
  // still closing. On a card there is nothing to close, and the default calls back at once.
  const subscribe = (): void =>
    closeDetails(
      () => void dispatch(DuruvoZivoActions.openSubscriptionModal({ type: TYPES.onlySubscription })),
    );
  return (
    <View style={styles.row}>
      {isPaid && (
        <OutlinedButton onPress={download} style={styles.half} title={MTPStrings.DOWNLOAD_INVOICE} />
      )}
      {offer && (
        <PressArea
          debounceTime={500}
          onPress={subscribe}
          style={[styles.half, styles.subscribe]}
          testID="subscribe_again"
        >
          <RoleText style={styles.title}>{offer}</RoleText>
        </PressArea>
      )}
    </View>
  );
};

/**
 * Two halves of 48% leave 4% for a gap of 12. In a row 280 wide that is 11.2, slightly too little,
 * so `flexShrink` lets the buttons give way instead of overflowing. A single button sits at the
 * right.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12, marginTop: 18 },
  half: { width: '48%', flexShrink: 1, paddingHorizontal: 6 },
  subscribe: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: COLORS.white,
  },
  title: { ...FONTS.getFontStyle('500'), textAlign: 'center', color: COLORS.purple },
});
