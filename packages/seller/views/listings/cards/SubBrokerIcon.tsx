import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { InfoTooltip } from '../../shared/InfoTooltip';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { trackEvent } from '../../shared/analytics';
import type { ListingTarget } from '../actions/ListingAction';

const { SERVICE_BUY, SERVICE_RENT, MANAGED_BY_SUB_BROKER } = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;

/** Who of a broker’s team looks after the listing. */
export const SubBrokerIcon = ({ target: { listing, service } }: { target: ListingTarget }) => {
  const uuid = textOf(listing.user_flats?.[0]?.profile_uuid);
  const person = useSellerSelector(
    ({ subBrokers: { listings } }) => listings[service === SERVICE_BUY ? SERVICE_BUY : SERVICE_RENT][uuid],
  );
  if (!person) return null;
  const content = `${MANAGED_BY_SUB_BROKER} ${person.name}`;
  return (
    <InfoTooltip
      content={content}
      label={content}
      onShow={() => trackEvent(EVENT_CATEGORY.LISTINGS, EVENT_ACTION.SUB_BROKER_VIEWED, {})}
      testID="subBroker"
    >
      <View style={styles.face}>
        {person.imageUrl ? (
          <KitImage source={person.imageUrl.replace('version', 'thumb')} style={styles.picture} />
        ) : (
          <UserRound color={ROLES.light.accent} size={14} />
        )}
      </View>
    </InfoTooltip>
  );
};

const styles = StyleSheet.create({
  face: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    overflow: 'hidden',
    backgroundColor: ROLES.light.tint,
  },
  picture: { width: '100%', height: '100%' },
});
