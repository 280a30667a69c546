/*
 * Greets the partner by name next to their picture, on a slanted gradient card with a lighter
 * edge. A paid profile gets brown colours and the others purple. The card reads nothing from the
 * store, as name, picture and paid state come in as props.
 */
import { StyleSheet, View } from 'react-native';
import { PersonPicture } from '@tavreno/common/domain/accounts/PersonPicture';
import { IMAGE_VERSIONS } from '@tavreno/common/shared/constants/layout';
import { getImageUrlWithSize } from '@tavreno/common/shared/utilities/imageLinks';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { GradientView } from '@tavreno/common/ui/surfaces/GradientView';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';

interface PartnerGreetingCardProps {
  name: string;
  profileImageUrl?: string;
  isPaidProfile?: boolean;
}

/** From 160 degrees. */
const SLANT = { start: { x: 0.33, y: 0 }, end: { x: 0.67, y: 1 } };
/**
 * White that fades along the same slant as the card, from about 50 percent opacity (80 in hex is
 * 128 of 255) to about 10 percent (1a is 26 of 255).
 */
const EDGE = { ...SLANT, colors: ['#ffffff80', '#ffffff1a'] };
const WOOD = ['#4a2f12', '#7d5420'];
const PURPLE = ['#32104f', '#5b3590'];

/**
 * Without a picture link the && passes the empty value on and getImageUrlWithSize is not called. A
 * name of any length is held to two lines.
 */
export const PartnerGreetingCard = ({
  name,
  profileImageUrl = '',
  isPaidProfile = false,
}: PartnerGreetingCardProps) => (
  <Gradient {...SLANT} colors={isPaidProfile ? WOOD : PURPLE} style={styles.card}>
    <GradientView gradientProps={EDGE} style={styles.edge}>
      <PersonPicture
        size={45}
        source={profileImageUrl && getImageUrlWithSize(profileImageUrl, IMAGE_VERSIONS.THUMB)}
      />
      <View style={styles.texts}>
        <BaseText look={styles.hello} numberOfLines={2}>{`Hi ${name}`}</BaseText>
        <BaseText look={styles.welcome}>{SELLER_CONSTANTS.WELCOME_TO_MORTGAGE_DASHBOARD}</BaseText>
      </View>
    </GradientView>
  </Gradient>
);

/**
 * The edge has the same radius of 16 as the card, so its border follows the card's corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 16 },
  edge: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 14,
    borderWidth: 1,
    borderRadius: 16,
  },
  texts: { flex: 1 },
  hello: { ...TEXT_STYLES.heading, color: VELTO_COLORS.white },
  welcome: { ...TEXT_STYLES.note, color: '#ffffffcc' },
});
