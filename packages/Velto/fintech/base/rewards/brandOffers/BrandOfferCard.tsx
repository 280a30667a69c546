/*
 * Shows a brand's coupon as a card, with a bottom sheet that holds its terms and its code. The
 * coupon's fields are first reduced to plain texts with fallbacks, and the render helpers then
 * share these between card and sheet. The same strip appears in both places and leads to one
 * handler, which claims a coupon that has no code yet and copies the code of one that has. An
 * expired card is faded, loses its strip and can't open the sheet.
 */
import { useRef } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Check from 'lucide-react-native/icons/check';
import Clock3 from 'lucide-react-native/icons/clock-3';
import { useDispatch } from 'react-redux';
import { copyText } from '@tavreno/common/platform/clipboard';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BottomModal, type BottomModalHandle } from '@tavreno/common/ui/sheets/BottomModal';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { constants, COUPON_CORNERS, type CouponTheme } from '../couponThemes';
import { ClaimOfferStrip } from './ClaimOfferStrip';
import { pictureOf, type BrandOffer } from './RentPayUtils';

/**
 * Generic so that `onClaim` hands back the caller's own coupon type, with the fields it adds to
 * BrandOffer.
 */
interface BrandOfferCardProps<Coupon extends BrandOffer> {
  coupon: Coupon;
  onClaim: (coupon: Coupon) => void;
  /**
   * Both this and `cardImage` fill the background. The image is drawn later, so it covers the
   * gradient if both are given.
   */
  theme?: CouponTheme;
  cardImage?: number;
  isExpired?: boolean;
  /** For a list that is scrolled sideways. */
  horizontal?: boolean;
  /**
   * Goes into the test ids alone, as in `reward_0` and `reward_0_hiw`; it has no effect on the
   * look.
   */
  index?: number;
  brandLogoStyle?: StyleProp<ViewStyle>;
  brandImageStyle?: StyleProp<ViewStyle>;
  stripImage?: number;
  retreivedCouponCode?: AnswerFields;
  staticCard?: boolean;
  onStaticCardPress?: () => void;
  source?: string;
  /** The offer that is being claimed. */
  loadingCouponId?: number | string | null;
}

/**
 * Anything but an array counts as no lines, and entries that give no text are dropped, so no
 * bullet stands without words.
 */
const linesOf = (value: unknown): readonly string[] =>
  Array.isArray(value) ? value.map(textOf).filter(Boolean) : [];

/**
 * The title depends on the lines: with none left, no heading is shown over an empty list.
 */
const BulletPoints = ({ title, items }: { title: string; items: unknown }) => {
  const lines = linesOf(items);
  return (
    <View style={styles.bullets}>
      {title && lines.length > 0 ? (
        <SimpleText accessibilityRole="header" fontType="medium" text={title} type={textTypes.large} />
      ) : null}
      {lines.map((line, index) => (
        <View key={`${index} ${line}`} style={styles.bullet}>
          <View style={styles.dot} />
          <SimpleText style={styles.line} text={line} />
        </View>
      ))}
    </View>
  );
};

/** What a brand offers. More of it, and its code, are told in a sheet. */
export const BrandOfferCard = <Coupon extends BrandOffer>({
  coupon,
  onClaim,
  theme,
  cardImage,
  isExpired = false,
  horizontal = false,
  index = 0,
  brandLogoStyle,
  brandImageStyle,
  stripImage,
  retreivedCouponCode = EMPTY_STATE.OBJECT,
  staticCard = false,
  onStaticCardPress = EMPTY_STATE.METHOD,
  source = '',
  loadingCouponId = null,
}: BrandOfferCardProps<Coupon>) => {
  const dispatch = useDispatch();
  // Opened through its handle, so the card keeps no open or closed state of its own.
  const sheet = useRef<BottomModalHandle>(null);
  // The brand may be missing, and an empty record stands in so that its fields can be read.
  // `offer` has no such fallback and has to be there.
  const { brand = EMPTY_STATE.OBJECT, offer, code, isClaimed = false } = coupon;
  const name = textOf(brand.name);
  // Two spellings of each text are accepted, and the `offer...` one wins when both are filled.
  const headline = textOf(offer.offerText) || textOf(offer.text);
  const bigText = textOf(offer.offerBigText) || textOf(offer.bigText);
  // The coupon's own date comes before the offer's. The sheet's "use before" line is stricter and
  // shows just the coupon's date, so the card can have an expiry that the sheet leaves out.
  const expiry = coupon.expiryDate || textOf(offer.offerExpiry);
  const picture = pictureOf(offer.aestheticImageUrl);
  // Either a style or `false`, which React Native skips in a style array.
  const faded = isExpired && styles.faded;

  // Serves the strip in the card and in the sheet. The toast depends on the result of `copyText`,
  // so a copy that reports failure shows none.
  const copyOrClaim = (): void => {
    if (!code) onClaim(coupon);
    else if (copyText(code)) dispatch(showNewToast(constants.COPIED));
  };

  /** The sheet says that the code was copied: so it is. */
  const openDetails = (): void => {
    // Without a code nothing is copied, and `renderDetails` leaves out its "copied" notice by the
    // same test.
    if (code) copyText(code);
    sheet.current?.openModal();
  };

  // The null check comes first so that, with no claim running, an offer whose id is null doesn't
  // look as if it were loading. The comparison is strict: an id of 7 doesn't match the text '7',
  // so both sides need the same type.
  const renderStrip = (containerStyle?: StyleProp<ViewStyle>) => (
    <ClaimOfferStrip
      code={code}
      containerStyle={containerStyle}
      image={stripImage}
      isClaimed={isClaimed}
      isCodeLoading={loadingCouponId !== null && loadingCouponId === offer.offerId}
      onClaimNowStripPressed={copyOrClaim}
      onStaticCardPress={onStaticCardPress}
      retreivedCouponCode={retreivedCouponCode}
      source={source}
      staticCard={staticCard}
    />
  );

  // Without a name an empty view of the same style still takes up the row's free width, which
  // holds the expiry pill at the right edge.
  const renderBrand = () =>
    name ? (
      <View style={styles.brand}>
        <View style={[styles.logo, brandLogoStyle]}>
          <KitImage resizeMode="contain" source={pictureOf(brand.url)} style={styles.fill} />
        </View>
        <SimpleText fontType="medium" numberOfLines={1} style={[styles.name, faded]} text={name} />
      </View>
    ) : (
      <View style={styles.brand} />
    );

  // The big text is left out when it equals the headline, so an offer that fills both with the
  // same words doesn't say them twice. A sideways list gives it 1 line instead of 3, because those
  // cards have a fixed width.
  const renderOffer = () => (
    <View style={styles.offer}>
      {headline ? (
        <SimpleText
          fontType="medium"
          numberOfLines={2}
          style={[styles.dark, faded]}
          text={headline}
          type={textTypes.large}
        />
      ) : null}
      {bigText && bigText !== headline ? (
        <SimpleText numberOfLines={horizontal ? 1 : 3} style={[styles.dark, faded]} text={bigText} />
      ) : null}
      <PressArea disabled={isExpired} hitSlop={8} onPress={openDetails} testID={`reward_${index}_hiw`}>
        <SimpleText style={[styles.how, faded]} text={payRentStrings.seeHowItWorks} />
      </PressArea>
    </View>
  );

  // Handed to the sheet as a function and built from the values of the current render. If a claim
  // brings a code while the sheet is open, the next render can show the notice and the code's
  // strip without opening it again.
  const renderDetails = () => (
    <View style={styles.details}>
      {code ? (
        <View style={styles.copied} testID="reward_open_copied">
          <Check color={COLORS.purple} size={16} />
          <SimpleText fontType="medium" style={styles.copiedText} text={constants.COPIED} />
        </View>
      ) : null}
      <View style={styles.about}>
        <View style={[styles.logo, styles.framed]}>
          <KitImage resizeMode="contain" source={pictureOf(brand.url)} style={styles.fill} />
        </View>
        <View style={styles.aboutTexts}>
          <SimpleText fontType="medium" text={headline} type={textTypes.large} />
          {bigText && bigText !== headline ? (
            <SimpleText style={styles.quiet} text={bigText} type={textTypes.regular} />
          ) : null}
        </View>
      </View>
      {coupon.expiryDate ? (
        <SimpleText
          style={styles.useBefore}
          text={`${payRentStrings.useThisCouponOnOrBefore} ${coupon.expiryDate}`}
        />
      ) : null}
      {renderStrip(styles.stripInSheet)}
      <BulletPoints items={offer.howItWorks} title="How it Works" />
      <BulletPoints items={offer.terms} title="More Details" />
    </View>
  );

  // Order makes the layers: gradient, then image, both placed absolutely, and the face with the
  // texts on top. For an expired coupon the face also gets a dark veil, and the picture and the
  // strip are left out.
  return (
    <View style={[styles.card, horizontal && styles.compact]} testID={`reward_${index}`}>
      {theme && (
        <Gradient colors={theme.gradient} end={{ x: 1, y: 1 }} start={{ x: 0, y: 0 }} style={styles.ground}>
          <KitImage source={COUPON_CORNERS[theme.corner]} style={styles.corner} />
        </Gradient>
      )}
      {cardImage !== undefined && <KitImage resizeMode="cover" source={cardImage} style={styles.ground} />}
      <View style={[styles.face, isExpired && styles.veil]}>
        <View style={styles.row}>
          {renderBrand()}
          {expiry ? (
            <View style={styles.pill}>
              <Clock3 color={COLORS.white} size={10} />
              <SimpleText style={styles.expiry} text={expiry} type={textTypes.smaller} />
            </View>
          ) : null}
        </View>
        <View style={[styles.row, styles.middle]}>
          {renderOffer()}
          {picture && !isExpired ? (
            <View style={[horizontal ? styles.smallPicture : styles.picture, brandImageStyle]}>
              <KitImage resizeMode="contain" source={picture} style={styles.fill} />
            </View>
          ) : null}
        </View>
        {!isExpired && renderStrip()}
      </View>
      <BottomModal ref={sheet} content={renderDetails} handleSafeArea />
    </View>
  );
};

/**
 * `framed` is listed after `logo` where both are used, so its 48 replaces the 30 and its radius of
 * 24 keeps the shape round. `overflow: 'hidden'` on the card is what cuts the absolute backgrounds
 * to its rounded corners.
 */
const styles = StyleSheet.create({
  card: { minHeight: 172, borderRadius: 14, overflow: 'hidden' },
  compact: { width: 268 },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  corner: { position: 'absolute', top: 0, right: 0, width: 64, height: 64 },
  face: { flex: 1, justifyContent: 'space-between', gap: 10, padding: 14 },
  veil: { backgroundColor: COLORS.black40 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  middle: { flex: 1 },
  brand: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 30, height: 30, padding: 4, borderRadius: 15, backgroundColor: COLORS.white },
  framed: { width: 48, height: 48, borderRadius: 24, borderWidth: 1, borderColor: COLORS.grey11 },
  fill: { width: '100%', height: '100%' },
  name: { flexShrink: 1, color: COLORS.black2 },
  faded: { opacity: 0.5 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 7,
    paddingVertical: 4,
    borderRadius: 10,
    backgroundColor: COLORS.black54,
  },
  expiry: { color: COLORS.white },
  offer: { flex: 1, gap: 4 },
  dark: { color: COLORS.black2 },
  how: { opacity: 0.6, color: COLORS.black2, textDecorationLine: 'underline' },
  smallPicture: { width: 80, height: 80 },
  picture: { width: 100, height: 100 },

  details: { paddingHorizontal: 24, paddingBottom: 28 },
  copied: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    marginBottom: 16,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: COLORS.purple100,
  },
  copiedText: { color: COLORS.purple },
  about: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  aboutTexts: { flex: 1, gap: 4 },
  quiet: { opacity: 0.7 },
  useBefore: { marginTop: 14, color: COLORS.warmGrey },
  stripInSheet: { height: 44, marginTop: 18, borderWidth: 1, borderColor: COLORS.purple },
  bullets: { gap: 10, marginTop: 22 },
  bullet: { flexDirection: 'row', gap: 10 },
  dot: { width: 5, height: 5, marginTop: 8, borderRadius: 3, backgroundColor: COLORS.grey20 },
  line: { flex: 1, color: COLORS.grey20, fontSize: 14, lineHeight: 20 },
});
