/*
 * Lays out a full-page notice with a title, a text and a footer that leads to the packages. The
 * caller supplies the words and, if there is one, a second way out; the page itself picks the
 * package screen from the user type in the store. The service and action it is given matter on the
 * owners' route alone, where they choose the packages and name the source.
 */
import Gauge from 'lucide-react-native/icons/gauge';
import { StyleSheet, View } from 'react-native';
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { UserSelectors } from '../../shared/UserSelectors';

const { LISTINGS, SERVICE_BUY, SERVICE_SELL } = SELLER_CONSTANTS;

interface LimitPageProps {
  title: string;
  text: string;
  /** Of the listings: the packages shown are for it. */
  service: string;
  /** What was tried. */
  action: string;
  /** Another way to make room. */
  other?: { title: string; onPress: () => void };
  /**
   * Names the whole screen. The two buttons keep fixed ids of their own, whichever limit is shown.
   */
  testID: string;
}

/** Says why something can’t be done now, and which package lifts the limit. */
export const LimitPage = ({ title, text, service, action, other, testID }: LimitPageProps) => {
  const navigation = useSellerNavigation();
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const userType = useSellerSelector(UserSelectors.getUserType);
  // Brokers are sorted out first, then whoever else isn't an owner, so the last call is reached by
  // owners alone. The early returns keep one press from opening two screens.
  const openPackages = (): void => {
    if (isBroker(userType)) return navigation.navigate('BROKER_ONBOARDING_PKG_SCREEN');
    if (!isOwner) return navigation.navigate('MY_PACKAGES_SCREEN');
    // Listings and packages name the same service differently: a listing under SERVICE_BUY needs
    // the packages of SERVICE_SELL, while any other service, such as rent, passes through
    // unchanged.
    navigation.navigate('OWNER_PACKAGE_INFO_SCREEN', {
      serviceType: service === SERVICE_BUY ? SERVICE_SELL : service,
      originalSource: action,
      from: SCREENS.LISTINGS_SCREEN,
      screen: LISTINGS,
    });
  };
  return (
    <Screen
      footer={
        <View style={styles.footer}>
          <PrimaryButton onPress={openPackages} testID="seePackages" title="See packages" />
          {other && (
            <ActionButton
              backgroundColor={ROLES.light.card}
              containerStyle={styles.other}
              onPress={other.onPress}
              testID="makeRoom"
              title={other.title}
              titleColor={ROLES.light.accent}
              titleStyle={TEXT_STYLES.button}
            />
          )}
        </View>
      }
      testID={testID}
      title=""
    >
      <View style={styles.content}>
        <View style={styles.picture}>
          <Gauge color={ROLES.light.accent} size={48} strokeWidth={1.4} />
        </View>
        <RoleText kind="title" style={styles.text}>
          {title}
        </RoleText>
        <RoleText style={styles.text} tone="quiet">
          {text}
        </RoleText>
      </View>
    </Screen>
  );
};

/**
 * The picture's radius of 52 is half its side of 104, which makes the tinted square a circle. The
 * content takes the free height and centres itself in it, above the footer.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: 12, padding: 24 },
  picture: {
    width: 104,
    height: 104,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 8,
    borderRadius: 52,
    backgroundColor: ROLES.light.tint,
  },
  text: { textAlign: 'center' },
  footer: { rowGap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  other: { height: 48 },
});
