/*
 * Draws the card that offers a package for a PG listing, and leads from it to the packages. Both
 * the listing and the price come from the selectors in pgOffer, so the card changes as the store
 * does. A press turns the found listing into a target and hands it to openPackagesForListing.
 * Without such a listing nothing is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { openPackagesForListing } from '../../leads/ownerHome/openPackagesForListing';
import { targetOf } from '../../listings/chosen/targetOf';
import { displayPrice } from '../../shared/displayPrice';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { CircleGrid } from './CircleGrid';
import { getPgPrice, getUnpaidPg } from './pgOffer';

const { PG_PACKAGE_TEXT, PG_PACKAGE_LAUNCH, PG_PACKAGE_PRICE, PG_PACKAGE_UPGRADE } = SELLER_CONSTANTS;

/** Offers a package to who lets a PG without one. */
export const PgPackageBanner = () => {
  // This is 0 while no price is known, and the card itself doesn't check for that. The check is in
  // hasPgOffer, which asks for a listing as well as a price above 0.
  const price = useSellerSelector(getPgPrice);
  const pg = useSellerSelector(getUnpaidPg);
  // It has to stay below both selectors: hooks must run in the same order on every render, also
  // when no listing is found.
  if (!pg) return null;
  return (
    <Gradient
      colors={[COLORS.purple, COLORS.light_purple]}
      end={{ x: 1, y: 0 }}
      start={{ x: 0, y: 0 }}
      style={pgBannerStyle.frame}
    >
      <View style={pgBannerStyle.card} testID="pgBanner">
        <CircleGrid color={COLORS.light_purple} columns={9} rows={4} style={pgBannerStyle.grid} />
        <View style={pgBannerStyle.line} />
        <KitImage
          resizeMode="contain"
          source={require('../../assets/img/home/pgPackage.webp')}
          style={pgBannerStyle.picture}
        />
        <View style={pgBannerStyle.texts}>
          <RoleText kind="button" maxFontSizeMultiplier={1.1} numberOfLines={1} style={pgBannerStyle.text}>
            {PG_PACKAGE_TEXT}
          </RoleText>
          <RoleText kind="note" maxFontSizeMultiplier={1.1} numberOfLines={1} tone="quiet">
            {PG_PACKAGE_LAUNCH}
          </RoleText>
          <RoleText kind="note" maxFontSizeMultiplier={1.1} tone="accent">
            {PG_PACKAGE_PRICE(displayPrice(price, false))}
          </RoleText>
          <PressArea
            hitSlop={8}
            onPress={() => openPackagesForListing(targetOf(pg))}
            style={pgBannerStyle.button}
            testID="pgUpgrade"
          >
            <BaseText look={pgBannerStyle.buttonText} maxFontSizeMultiplier={1.1}>
              {PG_PACKAGE_UPGRADE}
            </BaseText>
          </PressArea>
        </View>
      </View>
    </Gradient>
  );
};

/**
 * The frame's padding of 2 lets the gradient show around the card as a border, and the card's
 * radius of 10 is the frame's 12 less that padding. The height is fixed, which is why the texts
 * may grow by no more than 1.1. At the full width of 328 the card has 324, or 300 within its own
 * padding; the picture and the gap take 118, which leaves 182 for the texts. The button is 28
 * high, and a hitSlop of 8 above and below makes 44 to press.
 */
const pgBannerStyle = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 328,
    height: scale(120),
    padding: 2,
    borderRadius: 12,
  },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    paddingHorizontal: 12,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: ROLES.light.card,
  },
  grid: { position: 'absolute', right: 4, bottom: 4 },
  line: {
    position: 'absolute',
    top: 10,
    left: 12,
    width: 24,
    height: 3,
    borderRadius: 1.5,
    backgroundColor: COLORS.light_purple,
  },
  picture: { width: 110, height: 88 },
  texts: { flex: 1, alignItems: 'flex-end', rowGap: 2 },
  text: { fontSize: 14, lineHeight: 18 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 104,
    height: 28,
    marginTop: 6,
    borderRadius: 14,
    backgroundColor: ROLES.light.accent,
  },
  buttonText: { ...TEXT_STYLES.note, fontFamily: TEXT_STYLES.button.fontFamily, color: COLORS.white },
});
