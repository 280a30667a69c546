/*
 * Draws the seller's picture, name and label, with an optional date and tags for certified
 * sellers. The look of the seller is worked out once from the list, and small render functions
 * turn it into parts. Two layouts share those parts: a compact one with everything in one line,
 * and a roomier one with the name above the label and the date at the right. A row in a chat
 * suggestion takes the roomier layout and shows neither date nor tags.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { getIsXDays } from '../../../shared/dates/dateDifferences';
import { getParsedDate, parseEpochDateToString } from '../../../shared/dates/relativeLabels';
import { commonStrings } from '../../../shared/strings/commonStrings';
import { KitImage } from '../../../ui/images/KitImage';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { useRoles } from '../../../ui/theme/DarkLook';
import { FONTS } from '../../../ui/theme/FONTS';
import { CARD_IMAGES } from './CARD_IMAGES';
import { sellerLook, type Seller } from './sellerLabels';

export interface SellerInfoRowProps {
  /** Only the first is shown: see `sortSellers`. */
  info: readonly Seller[] | null | undefined;
  isCommercial?: boolean;
  /** Takes the place of the seller's own label, on a PG. */
  pgSellerLabel?: string;
  /** Whether the label is there. */
  showOwnerName?: boolean;
  /**
   * How many lines the label may take before it is cut.
   */
  sellerTagLines?: number;
  /** Whether the row tells how fresh the home is. */
  showDate?: boolean;
  /** Epoch seconds: when it was verified, if that was in the last 30 days, else when it was changed. */
  displayDate?: number;
  /** Epoch seconds */
  verifiedAt?: number;
  /**
   * Read by the roomier layout only.
   */
  hideCertifiedTags?: boolean;
  /** Name, label and age in one line. */
  isSerpCTAExpEnabled?: boolean;
  /**
   * Leaves out the star and sets the date in two lines; in the roomier layout it also drops the
   * tags.
   */
  showSerpV2Design?: boolean;
  /** Picture and names only. */
  fromChatPropertySuggestion?: boolean;
  /** On a dark card. */
  isPgBrand?: boolean;
  /** Texts as wide as they are, the name in white. */
  dealSellerInfo?: boolean;
  /**
   * Drops the top margin of the roomier layout.
   */
  reduceSpacingAroundHLine?: boolean;
  /**
   * Adds a top margin to the compact layout.
   */
  isClusterTextVisible?: boolean;
  sellerInfoTxtStyle?: StyleProp<TextStyle>;
  sellerInfoTxtWrapperStyle?: StyleProp<ViewStyle>;
  sellerOrgTitleStyle?: StyleProp<TextStyle>;
}

/**
 * Days for which a verification still counts as recent.
 */
const FRESH_DAYS = 30;
/**
 * Each text also serves as its React key, so they must differ.
 */
const CERTIFIED_TAGS = ['AUTHENTIC LISTINGS', 'TRUSTED AGENT'] as const;

const CertifiedTags = () => (
  <View style={styles.tags}>
    {CERTIFIED_TAGS.map((tag) => (
      <View key={tag} style={styles.tag}>
        <KitImage source={CARD_IMAGES.certifiedAgentTick} style={styles.tick} />
        <BaseText look={styles.tagText}>{tag}</BaseText>
      </View>
    ))}
  </View>
);

/** Who sells a home, at the foot of its card. */
export const SellerInfoRow = ({
  info,
  isCommercial = false,
  pgSellerLabel,
  showOwnerName = true,
  sellerTagLines = 1,
  showDate = false,
  displayDate,
  verifiedAt,
  hideCertifiedTags = false,
  isSerpCTAExpEnabled = false,
  showSerpV2Design = false,
  fromChatPropertySuggestion = false,
  isPgBrand = false,
  dealSellerInfo = false,
  reduceSpacingAroundHLine = false,
  isClusterTextVisible = false,
  sellerInfoTxtStyle,
  sellerInfoTxtWrapperStyle,
  sellerOrgTitleStyle,
}: SellerInfoRowProps) => {
  const { text, quiet, inset } = useRoles();
  const { name, label, badge, picture, defaultPicture, isCertified } = sellerLook(info, {
    isCommercial,
    pgSellerLabel,
  });
  // The chat suggestion wins when both flags are set.
  const isCompact = isSerpCTAExpEnabled && !fromChatPropertySuggestion;
  // At most 120 on a brand card and 190 elsewhere; a deal has no limit. The compact layout puts it
  // on the name and the label separately, the roomier one on the column that holds both.
  const width = !dealSellerInfo && (isPgBrand ? styles.narrow : styles.wide);
  // A date of 0 counts as none, so the fallbacks to 0 further down never reach the screen.
  const hasDate = showDate && Boolean(displayDate) && !fromChatPropertySuggestion;

  // Later children lie on top: the photo covers the default, and the badge covers both. The star
  // is drawn first and needs its zIndex to stay above them. Keying the photo by its address mounts
  // a fresh image when the row is given another seller.
  const renderPicture = () => (
    <View>
      {isCertified && !showSerpV2Design && (
        <KitImage source={CARD_IMAGES.starCertifiedSerp} style={styles.star} />
      )}
      {/* The default lies below: it is there until the photo has come, and when it never does. */}
      <KitImage source={defaultPicture} style={styles.picture} />
      {picture !== '' && (
        <KitImage key={picture} cacheImage source={picture} style={[styles.picture, styles.photo]} />
      )}
      {badge !== undefined && <KitImage source={badge} style={styles.badge} />}
    </View>
  );

  // Gives false for an empty name, which React draws as nothing.
  const renderName = () =>
    name !== '' && (
      <BaseText
        look={[
          styles.name,
          { color: isPgBrand || dealSellerInfo ? COLORS.white : text },
          isCompact && width,
          sellerOrgTitleStyle,
        ]}
        numberOfLines={1}
      >
        {name}
      </BaseText>
    );

  // Certified comes first in the choice of colour: such a label is purple on its own tinted box
  // even on a brand card, where others are white.
  const renderLabel = () =>
    showOwnerName &&
    label !== '' && (
      <View
        style={[
          styles.labelBox,
          isCertified && styles.expert,
          fromChatPropertySuggestion && [styles.pill, { backgroundColor: inset }],
          sellerInfoTxtWrapperStyle,
        ]}
      >
        <BaseText
          look={[
            styles.label,
            { color: isCertified ? COLORS.purple : isPgBrand ? COLORS.white : quiet },
            isCompact && width,
            sellerInfoTxtStyle,
          ]}
          numberOfLines={sellerTagLines}
        >
          {label}
        </BaseText>
      </View>
    );

  // Separates the parts of the compact line.
  const dot = <BaseText look={[styles.label, { color: quiet }]}>·</BaseText>;

  // Used by the roomier layout only; the compact one writes its date inline.
  const renderDate = () => {
    const seconds = displayDate ?? 0;
    // Without a verification time, or with one outside the window, the row says that the home was
    // updated.
    const isVerified = verifiedAt ? getIsXDays(verifiedAt, FRESH_DAYS) : false;
    const word = isVerified ? commonStrings.VERIFIED : commonStrings.UPDATED;
    const look = [styles.date, { color: isPgBrand ? COLORS.white : quiet }];
    const age = parseEpochDateToString(seconds);
    return showSerpV2Design ? (
      <View style={styles.dates}>
        <BaseText look={[look, styles.dateWord]}>{word}</BaseText>
        <BaseText look={look}>{age}</BaseText>
      </View>
    ) : (
      <BaseText look={[look, styles.dates]}>{`${word.toLowerCase()} ${age}`}</BaseText>
    );
  };

  // The dot between name and label needs both to be there, and is left out for a certified seller,
  // whose label has a box of its own. The date helper is given milliseconds here, so 1700000000
  // seconds becomes 1700000000000.
  if (isCompact)
    return (
      <View style={[styles.row, isClusterTextVisible && styles.lower]}>
        {renderPicture()}
        <View style={styles.column}>
          <View style={styles.line}>
            {renderName()}
            {!isCertified && name !== '' && label !== '' && showOwnerName && dot}
            {renderLabel()}
            {hasDate && dot}
            {hasDate && (
              <BaseText look={[styles.label, { color: quiet }]} numberOfLines={1}>
                {getParsedDate((displayDate ?? 0) * 1000)}
              </BaseText>
            )}
          </View>
          {isCertified && <CertifiedTags />}
        </View>
      </View>
    );

  // Any one of these flags is enough to hide the tags.
  const hasTags = isCertified && !hideCertifiedTags && !showSerpV2Design && !fromChatPropertySuggestion;
  return (
    <View style={reduceSpacingAroundHLine ? undefined : styles.lower}>
      <View style={styles.row}>
        {renderPicture()}
        <View style={[styles.column, width]}>
          {renderName()}
          {renderLabel()}
        </View>
        {hasDate && renderDate()}
      </View>
      {hasTags && <CertifiedTags />}
    </View>
  );
};

/**
 * The photo is positioned absolutely at the same size as the default picture, so it covers it
 * exactly. The automatic left margin pushes the date to the right edge, and without shrinking it
 * keeps its width beside a long name.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  lower: { marginTop: 8 },
  column: { flex: 1, gap: 2, alignItems: 'flex-start' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  picture: { width: 36, height: 36, borderRadius: 18 },
  photo: { position: 'absolute' },
  star: { position: 'absolute', top: -8, left: 12, width: 12, height: 12, zIndex: 1 },
  badge: { position: 'absolute', right: -4, bottom: -2, width: 16, height: 16 },
  name: { fontFamily: FONTS.appFontMedium, fontSize: 14, lineHeight: 18, flexShrink: 1 },
  label: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 16, flexShrink: 1 },
  labelBox: { maxWidth: '100%' },
  wide: { maxWidth: 190 },
  narrow: { maxWidth: 120 },
  expert: { paddingHorizontal: 6, borderRadius: 4, backgroundColor: COLORS.purple3 },
  pill: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 6 },
  tag: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  tick: { width: 12, height: 12 },
  tagText: { fontFamily: FONTS.appFontMedium, fontSize: 10, lineHeight: 14, color: COLORS.green2 },
  dates: { flexShrink: 0, marginLeft: 'auto', maxWidth: 110, textAlign: 'right', alignItems: 'flex-end' },
  date: { fontFamily: FONTS.appFont, fontSize: 11, lineHeight: 15 },
  dateWord: { fontFamily: FONTS.appFontMedium },
});
