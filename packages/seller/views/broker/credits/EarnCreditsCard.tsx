/*
 * Draws a teaser card with a heading, a short text, a link and a picture. Pressing the link
 * records an analytics event and then opens the screen that explains credits. The same source
 * value goes into both, so the event and the later steps of the journey carry one origin.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { RENEWAL_IMAGES } from '../../shared/RENEWAL_IMAGES';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SV_ACTIONS, SV_SOURCES } from '../../shared/sellerEvents';
import { useSellerNavigation } from '../../shared/useSellerNavigation';

const { EARN_TAVRENO_CREDS, EARN_TAVRENO_CREDS_DESC, LEARN_MORE } = SELLER_CONSTANTS;
const { EARN_TAVRENO_CREDITS } = SV_SOURCES;

/** Says that verified listings bring credits. */
export const EarnCreditsCard = () => {
  // Only the link reacts to a press; the card around it and the picture don't.
  const { navigate } = useSellerNavigation();
  // `source` is a required parameter of this route: EarnCreditsScreen reads it and passes it on
  // when it opens the unverified listings. Leaving it out would break that chain.
  const open = (): void => {
    trackEvent(EARN_TAVRENO_CREDITS, SV_ACTIONS.LEARN_MORE_CARD);
    navigate('EARN_CREDITS_CARD_INFO_SCREEN', { source: EARN_TAVRENO_CREDITS });
  };
  return (
    <Card style={styles.card} testID="earnCreditsCard">
      <View style={styles.texts}>
        <RoleText kind="heading">{EARN_TAVRENO_CREDS}</RoleText>
        <RoleText tone="quiet">{EARN_TAVRENO_CREDS_DESC}</RoleText>
        <PressArea hitSlop={12} onPress={open} style={styles.more} testID="learnOfCredits">
          <RoleText tone="accent">{LEARN_MORE}</RoleText>
          <ArrowRight color={ROLES.light.accent} size={16} />
        </PressArea>
      </View>
      <KitImage resizeMode="contain" source={RENEWAL_IMAGES.credits} style={styles.picture} />
    </Card>
  );
};

/**
 * `flex: 1` gives the texts the width that the fixed 84-wide picture leaves, so long texts wrap
 * instead of pushing it out.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', columnGap: 12, marginHorizontal: 16 },
  texts: { flex: 1, rowGap: 6 },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', columnGap: 4, marginTop: 4 },
  picture: { width: 84, height: 70 },
});
