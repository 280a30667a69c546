/*
 * Explains in two cards how credits are earned and what they are for, above a footer button that
 * opens the unverified listings. The cards are drawn from a constant table, so wording and rows
 * change there and not in the markup. The route's source parameter plays no part in what is shown;
 * it is only passed along when the button is pressed.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Package from 'lucide-react-native/icons/package';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { RENEWAL_IMAGES } from '../../shared/RENEWAL_IMAGES';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import type { CreditsRoutes } from './creditsRoutes';
import { openUnverifiedListings } from './openUnverifiedListings';

/**
 * Titles serve as React keys among the cards, and texts as keys among the rows of one card. Each
 * must therefore stay unique in its list. A new row needs an icon component, not an element,
 * because the screen sets its colour and size.
 */
const WAYS = [
  {
    title: 'How you earn them',
    rows: [
      { Icon: BadgeCheck, text: 'Verify a listing yourself, with a few photos taken on the spot.' },
      { Icon: Package, text: 'Some packages bring credits on the day they begin.' },
    ],
  },
  {
    title: 'What they are for',
    rows: [{ Icon: TrendingUp, text: 'A credit lifts a listing above others in the results.' }],
  },
];

/**
 * The parameters are taken from the route table, so a change to `CreditsRoutes` shows up here as a
 * type error.
 */
interface EarnCreditsScreenProps {
  route: { params: CreditsRoutes['EARN_CREDITS_CARD_INFO_SCREEN'] };
}

/** How brokers earn credits, and how they spend them. */
export const EarnCreditsScreen = ({ route: { params } }: EarnCreditsScreenProps) => {
  // The action is built at the press, from the source the screen was opened with.
  const dispatch = useSellerDispatch();
  return (
    <Screen
      contentStyle={styles.content}
      footer={
        <PrimaryButton
          onPress={() => dispatch(openUnverifiedListings(params.source))}
          style={styles.button}
          testID="seeUnverified"
          title="See unverified listings"
        />
      }
      style={styles.page}
      testID="earnCredits"
      title={SELLER_CONSTANTS.EARN_TAVRENO_CREDS}
    >
      <KitImage resizeMode="contain" source={RENEWAL_IMAGES.credits} style={styles.picture} />
      {WAYS.map(({ title, rows }) => (
        <Card key={title} title={title}>
          <View style={styles.rows}>
            {rows.map(({ Icon, text }) => (
              <View key={text} style={styles.row}>
                <Icon color={ROLES.light.accent} size={24} />
                <RoleText style={styles.text}>{text}</RoleText>
              </View>
            ))}
          </View>
        </Card>
      ))}
    </Screen>
  );
};

/**
 * `flex: 1` on the text keeps long sentences wrapping beside their icon.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  content: { rowGap: 16, padding: 16 },
  picture: { alignSelf: 'center', width: 144, height: 120 },
  rows: { rowGap: 16 },
  row: { flexDirection: 'row', columnGap: 12 },
  text: { flex: 1 },
  button: { margin: 16 },
});
