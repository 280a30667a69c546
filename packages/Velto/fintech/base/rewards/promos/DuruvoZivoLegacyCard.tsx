/*
 * Shows the savings and expiry of a subscription as a card without any button. It takes no props
 * and reads what it shows from `useSubscription`, partly through `ExpiryLine`, which asks for the
 * end date itself. The border is the outer gradient showing through a padding of 1 around the
 * inner card.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { amountWithRupee, duruvoZivoStrings } from './duruvoZivoStrings';
import { ExpiryLine } from './ExpiryLine';
import { PROMO_IMAGES } from './PROMO_IMAGES';
import { useSubscription } from './useSubscription';

const COLOURS = [COLORS.darkGrey8C, COLORS.lightGrey41];

/** For who subscribed in the older app: there is nothing to renew here. */
export const DuruvoZivoLegacyCard = () => {
  const { totalSavings } = useSubscription();
  // The picture comes first and is positioned absolutely, so the logo and words are drawn over it.
  // The amount's trailing space parts it from the nested label, as in "₹1,200 Total saved".
  return (
    <Gradient colors={COLOURS} end={{ x: 1, y: 0.5 }} start={{ x: 0, y: 0.5 }} style={styles.border}>
      <View style={styles.card}>
        <KitImage
          resizeMode="stretch"
          source={PROMO_IMAGES.creditRenewBackgroundImage}
          style={styles.picture}
        />
        <KitImage resizeMode="contain" source={PROMO_IMAGES.duruvoZivoCTALogo} style={styles.logo} />
        <View style={styles.words}>
          <SimpleText
            fontType="medium"
            style={styles.white}
            text={`${amountWithRupee(totalSavings)} `}
            type={textTypes.regular}
          >
            <SimpleText style={styles.white} text={duruvoZivoStrings.totalSaved} type={textTypes.small} />
          </SimpleText>
          <ExpiryLine icon={PROMO_IMAGES.deadlineIcon} style={styles.pill} textStyle={styles.expiry} />
        </View>
      </View>
    </Gradient>
  );
};

/**
 * The inner radius is the outer 10 less the padding of 1, which keeps the border even round the
 * corners. `overflow` clips the stretched picture to that shape. `expiry` sets opacity 1 because
 * `ExpiryLine` otherwise draws its text at 0.7, which would dim `white60` further.
 */
const styles = StyleSheet.create({
  border: { marginHorizontal: 24, marginBottom: 12, padding: 1, borderRadius: 10 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: COLORS.black2,
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  logo: { width: 42, height: 29, marginRight: 12 },
  words: { flex: 1 },
  white: { color: COLORS.white },
  pill: {
    alignSelf: 'flex-start',
    marginTop: 3,
    paddingVertical: 3,
    paddingRight: 6,
    paddingLeft: 3,
    borderRadius: 16,
    backgroundColor: COLORS.black18,
  },
  expiry: { fontSize: 12, lineHeight: 14, color: COLORS.white60, opacity: 1 },
});
