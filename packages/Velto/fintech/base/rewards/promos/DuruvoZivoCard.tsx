/*
 * Chooses which subscription card a user sees from the subscription's state and the page that
 * asks. The notices of open payments are rendered beside that choice, so they are still there when
 * no card is.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { OpenPaymentNotices } from '@tavreno/common/domain/checkout/openPayments/OpenPaymentNotices';
import { EC as PAGES } from '../../payrent/shared/payRentEvents';
import { DuruvoZivoSelectors } from '../../payrent/subscription/DuruvoZivoSelectors';
import { subscriptionPayments } from '../../payrent/subscription/subscriptionPayment';

import { EC } from '../rewardsEvents';
import { DuruvoZivoActiveCard } from './DuruvoZivoActiveCard';
import { DuruvoZivoExpiredCard } from './DuruvoZivoExpiredCard';
import { DuruvoZivoLegacyCard } from './DuruvoZivoLegacyCard';
import { SubscriptionPromotion } from './SubscriptionPromotion';
import { useSubscription } from './useSubscription';
import type { SubscriptionCardProps } from './useSubscriptionSheet';

/**
 * Both sheet props may be left out here; `SubscriptionCard` fills them in before they reach a card
 * that requires them.
 */
interface DuruvoZivoCardProps extends Partial<SubscriptionCardProps> {
  /** Of the promotion. */
  container?: StyleProp<ViewStyle>;
}

const SubscriptionCard = ({
  container,
  source = PAGES.POC_HOME_PAGE,
  hideNativeTabBar = false,
}: DuruvoZivoCardProps) => {
  const { isNewAppSubscribedUser, subscribed, endDate, isExpired } = useSubscription();
  const isBuying = useSelector(DuruvoZivoSelectors.getIsModalSubscriptionChecked);
  const card = { source, hideNativeTabBar };
  // Outside the rewards page, only users subscribed in the new app get a card.
  if (isBuying || (!isNewAppSubscribedUser && source !== EC.POC_REWARDS_PAGE)) return null;
  // Must come before the expiry check, or an older subscription past its end would get the card
  // with a renew button.
  if (!isNewAppSubscribedUser && subscribed) return <DuruvoZivoLegacyCard />;
  // Comes before the active card, so expiry wins while `subscribed` is still true.
  if (endDate && isExpired) return <DuruvoZivoExpiredCard {...card} />;
  if (subscribed) return <DuruvoZivoActiveCard {...card} />;
  // `container` styles this card alone.
  return <SubscriptionPromotion {...card} container={container} />;
};

/** The subscription that lowers the fees: on offer, held, or run out, and above it a payment for it that is in doubt. */
export const DuruvoZivoCard = (props: DuruvoZivoCardProps) => (
  <>
    <OpenPaymentNotices kinds={[subscriptionPayments.kind]} style={styles.notices} />
    <SubscriptionCard {...props} />
  </>
);

const styles = StyleSheet.create({ notices: { marginHorizontal: 24, marginBottom: 12 } });
