/*
 * Tells a broker how long owners can be contacted, or offers a renewal once the slot is no longer
 * active. The store decides whether the banner shows and which of the two texts it takes, while
 * the parent keeps whether a renewal was asked for. The button sends the request, and its success
 * reaches the parent through onAsked.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { formatDate } from '../../../shared/sellerDates';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { fetchBrokerOpportunityDetails } from '../../brokerOwnerActions';
import { BrokerOwnerSubscriptionSelector, getSlotData } from '../../brokerOwnerSubscription';

const { getIsBrokerSlotActive, shouldShowBrokerOwnerSubscriptionBanner } = BrokerOwnerSubscriptionSelector;

interface OwnerSlotBannerProps {
  /** Somebody calls about the next slot. */
  isAsked: boolean;
  /**
   * Runs when the request has succeeded. The parent is to set isAsked then, which changes the text
   * and takes the button away, so the request isn't sent twice.
   */
  onAsked: () => void;
}

/** Until when a broker can contact owners, or how to get there again. */
export const OwnerSlotBanner = ({ isAsked, onAsked }: OwnerSlotBannerProps) => {
  const dispatch = useSellerDispatch();
  const isShown = useSellerSelector(shouldShowBrokerOwnerSubscriptionBanner);
  const isActive = useSellerSelector(getIsBrokerSlotActive);
  const slots = useSellerSelector(getSlotData);
  if (!isShown) return null;

  // Prefers the slot in use, then the first one. With an inactive slot before an active one, the
  // date is that of the second; with no slots it is undefined, and the text goes without a date.
  const end = (slots.find(({ is_active: isUsed }) => isUsed) ?? slots[0])?.limit_till_date;
  if (isActive)
    return (
      <View style={styles.banner} testID="ownerSlot">
        <RoleText>
          {end ? `You can contact owners until ${formatDate(end, false, true)}.` : 'You can contact owners.'}
        </RoleText>
      </View>
    );
  return (
    <View style={styles.banner} testID="ownerSlot">
      <RoleText kind="heading">Your subscription has ended</RoleText>
      <RoleText tone="quiet">
        {isAsked
          ? 'We’ll call you about the next one.'
          : 'The numbers below stay yours. Renew it to contact more owners.'}
      </RoleText>
      {!isAsked && (
        <PrimaryButton
          onPress={() => dispatch(fetchBrokerOpportunityDetails({ onSuccess: onAsked }))}
          style={styles.button}
          testID="renewOwnerSlot"
          title="Renew"
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  banner: { rowGap: 4, padding: 16, borderRadius: 10, backgroundColor: ROLES.light.card },
  button: { marginTop: 8 },
});
