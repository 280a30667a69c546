/*
 * Wraps the support card in a whole screen, with a picture and, if wanted, a few words above it.
 * The page reads the support number and the seller's name and phone from the store and hands them
 * to the card as props. Source and service pass through untouched, for the card's click event. The
 * page doesn't ask for the assistant, so the card leaves out its WhatsApp link here.
 */
import Headset from 'lucide-react-native/icons/headset';
import { StyleSheet, View } from 'react-native';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { CustomerSupportCard } from './CustomerSupportCard';
import { AbTestingSelectors } from './remoteSwitches';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';
import { useSellerSelector } from './state/useSellerSelector';
import { UserSelectors } from './UserSelectors';

/**
 * The heading of the screen itself is fixed; `title` and `subtitle` are the words between the
 * picture and the card.
 */
interface CustomerSupportPageProps {
  /**
   * Decides about the whole block of words: without it the subtitle isn't shown either.
   */
  title?: string;
  /**
   * Has an effect only together with a title.
   */
  subtitle?: string;
  /**
   * Names the place in the card's analytics event; nothing on the page depends on it.
   */
  source: string;
  service?: string;
  testID: string;
}

/** Shows a seller whom to ask, where the app alone can’t help. */
export const CustomerSupportPage = ({
  title,
  subtitle,
  source,
  service,
  testID,
}: CustomerSupportPageProps) => (
  <Screen
    contentStyle={styles.content}
    style={styles.page}
    testID={testID}
    title={SELLER_CONSTANTS.CONTACT_CUSTOMER_SUPPORT}
  >
    <View style={styles.picture}>
      <Headset color={ROLES.light.accent} size={64} strokeWidth={1.2} />
    </View>
    {title && (
      <View style={styles.texts}>
        <RoleText kind="title" style={styles.text}>
          {title}
        </RoleText>
        <RoleText style={styles.text} tone="quiet">
          {subtitle}
        </RoleText>
      </View>
    )}
    <CustomerSupportCard
      contactCustomerSupportNumber={useSellerSelector(AbTestingSelectors.getContactCustomerSupportNumber)}
      name={useSellerSelector(UserSelectors.getUserName) ?? ''}
      phoneNumber={useSellerSelector(UserSelectors.getUserPhoneNos) ?? ''}
      service={service}
      source={source}
    />
  </Screen>
);

/**
 * The radius of the picture is half of its width and height, 70 of 140, which makes it a circle.
 * Changing the size means changing all three.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  content: { alignItems: 'center', rowGap: 24, paddingHorizontal: '8%', paddingTop: 48 },
  picture: {
    width: 140,
    height: 140,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 70,
    backgroundColor: ROLES.light.tint,
  },
  texts: { rowGap: 8 },
  text: { textAlign: 'center' },
});
