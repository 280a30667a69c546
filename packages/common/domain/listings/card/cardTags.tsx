/*
 * Draws the small pills of a listing card. Each render function returns a node that a card can
 * place directly in its JSX, and those with a condition return null or false when there is nothing
 * to tell. The pills share one base style that lets presses through to what lies beneath. Only the
 * verified pill takes presses itself, and it holds the state that opens its sheet.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { APP_CONSTANTS } from '../../../shared/constants/APP_CONSTANTS';
import { PressArea } from '../../../ui/buttons/PressArea';
import { KitImage } from '../../../ui/images/KitImage';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';
import { CARD_IMAGES } from './CARD_IMAGES';
import type { Listing } from '../listingFields';
import { CARD_TEXTS } from './cardTexts';
import { getSubscriptionType } from './sellerLabels';
import { VerifiedSheet } from './VerifiedSheet';

const LISTS: readonly string[] = ['list', 'similar_properties_footer', 'recommended_properties_footer'];
/**
 * On the shortlist only these two are told, so "SEEN" is left out there.
 */
const ON_SHORTLIST: readonly string[] = ['NOT AVAILABLE', 'CONTACTED'];

/** What has become of a home: seen, contacted, gone, in an auction. */
export const renderSeenTag = (show: boolean, source: string, status: string): ReactNode => {
  // A source in `LISTS` tells any status, the shortlist only its own two, and any other source
  // none. So "shortlist" with "CONTACTED" gives a tag, while "details" with the same status gives
  // null.
  const isTold = LISTS.includes(source) || (source === 'shortlist' && ON_SHORTLIST.includes(status));
  if (!show || !status || !isTold) return null;
  return (
    <View style={[styles.tag, status === APP_CONSTANTS.AUCTION && styles.auction]}>
      <BaseText look={styles.text}>{status}</BaseText>
    </View>
  );
};

/**
 * `style` is applied last and can override the look of the pill; `home` is only handed on to the
 * sheet.
 */
interface VerifiedTagProps {
  style?: StyleProp<ViewStyle>;
  home?: Listing;
}

/**
 * A component of its own, because `renderVerifiedTag` is a plain function that may return before
 * any hook could run.
 */
const VerifiedTag = ({ style, home }: VerifiedTagProps) => {
  // The sheet exists only while this is true. Closing sets it back, which unmounts the sheet, so
  // that the next press mounts a new open one.
  const [isAsked, setAsked] = useState(false);
  return (
    <>
      <PressArea
        accessibilityHint="Tells what that means"
        hitSlop={{ top: 10, bottom: 10 }}
        onPress={() => setAsked(true)}
        style={[styles.tag, styles.verified, style]}
        testID="verifiedTag"
      >
        <KitImage source={CARD_IMAGES.greenStarTick} style={styles.icon} />
        <BaseText look={[styles.text, styles.verifiedText]}>{CARD_TEXTS.VERIFIED}</BaseText>
        <KitImage source={CARD_IMAGES.requestTourInfoIcon} style={styles.icon} tintColor={COLORS.darkGreen} />
      </PressArea>
      {isAsked && <VerifiedSheet home={home} onClosed={() => setAsked(false)} />}
    </>
  );
};

/** A press tells what the word means, for `home` if that is given. */
export const renderVerifiedTag = (
  isVerified: boolean,
  style?: StyleProp<ViewStyle>,
  home?: Listing,
): ReactNode => isVerified && <VerifiedTag home={home} style={style} />;

/**
 * Has no condition of its own; the caller decides whether the home gets it.
 */
export const render3DTag = (): ReactNode => (
  <View style={styles.tag}>
    <BaseText look={styles.text}>{CARD_TEXTS.THREE_D_PROP}</BaseText>
  </View>
);

/** Of a home whose seller pays for its place in the lists. */
export const renderAdTag = (home: Listing): ReactNode => {
  // `getSubscriptionType` reads only `isCommercial`, so the other field is folded into it. `??`
  // keeps an explicit false in `isCommercial`, even if `isComm` is true.
  const isCommercial = home.isCommercial ?? home.isComm;
  return (
    getSubscriptionType({ item: { ...home, isCommercial } }).hasAdTag && (
      <View style={styles.tag}>
        <BaseText look={styles.text}>{CARD_TEXTS.AD}</BaseText>
      </View>
    )
  );
};

/**
 * `verified` follows `tag` in the style list of its pill, so its `pointerEvents: 'auto'` replaces
 * the 'none' of the base. In the other order the pill could not be pressed.
 */
const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: COLORS.black70,
    pointerEvents: 'none',
  },
  auction: { backgroundColor: COLORS.orange },
  text: { fontFamily: FONTS.appFontMedium, fontSize: 10, lineHeight: 14, color: COLORS.white },
  verified: {
    pointerEvents: 'auto',
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: COLORS.seafoamBlue,
    backgroundColor: COLORS.paleGreen,
  },
  verifiedText: { color: COLORS.darkGreen },
  icon: { width: 12, height: 12 },
});
