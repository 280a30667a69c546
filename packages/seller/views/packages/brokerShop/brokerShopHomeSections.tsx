/*
 * Offers brokers who don't pay a card on the home page that leads to the packages screen. The home
 * page asks isShown with the state and takes the component from getComponent. Both cards share one
 * layout and differ in their texts and in the condition under which they appear.
 */
import PackagePlus from 'lucide-react-native/icons/package-plus';
import { StyleSheet } from 'react-native';
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { HomeSections } from '../../home/HomeSection';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { UserSelectors } from '../../shared/UserSelectors';
import { TeaserCard } from '../../shared/widgets/TeaserCard';
import { BrokerPackagesSelectors } from '../broker/brokerPackages';
import { BROKER_SHOP_TEXTS } from './BROKER_SHOP_TEXTS';

const { BUY_CARD_TEXT, BUY_CARD_TITLE, MORE_CARD_TEXT, MORE_CARD_TITLE } = BROKER_SHOP_TEXTS;
const { getShowDigitizationCard, hasLiveAds } = BrokerPackagesSelectors;

/**
 * Navigates without goOn, as somebody who comes from the home page has no first listing to be led
 * on to.
 */
const ShopCard = ({ title, text }: { title: string; text: string }) => {
  const navigation = useSellerNavigation();
  return (
    <TeaserCard
      onPress={() => navigation.navigate('BROKER_ONBOARDING_PKG_SCREEN')}
      picture={<PackagePlus color={ROLES.light.accent} size={32} strokeWidth={1.6} />}
      style={styles.card}
      testID="brokerShopCard"
      text={text}
      title={title}
    />
  );
};
/**
 * The texts are bound here, because a section hands over a component and no props.
 */
const FirstPackageCard = () => <ShopCard text={BUY_CARD_TEXT} title={BUY_CARD_TITLE} />;
const NextPackageCard = () => <ShopCard text={MORE_CARD_TEXT} title={MORE_CARD_TITLE} />;

/** Who pays has other cards, which lead to a better package. */
const isUnpaidBroker = (state: SellerState): boolean =>
  isBroker(UserSelectors.getUserType(state)) && !UserSelectors.getIsPaidProfile(state);

export const brokerShopHomeSections: HomeSections = {
  HOME_SECTION_10: {
    isShown: (state) => isUnpaidBroker(state) && getShowDigitizationCard(state),
    getComponent: () => FirstPackageCard,
  },
  HOME_SECTION_11: {
    // The two conditions don't exclude each other: a broker with live ads who is also offered the
    // digitization card meets both.
    isShown: (state) => isUnpaidBroker(state) && hasLiveAds(state),
    getComponent: () => NextPackageCard,
  },
};

const styles = StyleSheet.create({ card: { marginHorizontal: 16 } });
