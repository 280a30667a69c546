import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { APP_CONSTANTS } from '../../../shared/constants/APP_CONSTANTS';
import { KitImage } from '../../../ui/images/KitImage';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';
import { CARD_IMAGES } from './CARD_IMAGES';
import { CARD_TEXTS } from './cardTexts';

const LISTS: readonly string[] = ['list', 'similar_properties_footer', 'recommended_properties_footer'];
const ON_SHORTLIST: readonly string[] = ['NOT AVAILABLE', 'CONTACTED'];

/** What has become of a home: seen, contacted, gone, in an auction. */
export const renderSeenTag = (show: boolean, source: string, status: string): ReactNode => {
  const isTold = LISTS.includes(source) || (source === 'shortlist' && ON_SHORTLIST.includes(status));
  if (!show || !status || !isTold) return null;
  return (
    <View style={[styles.tag, status === APP_CONSTANTS.AUCTION && styles.auction]}>
      <BaseText look={styles.text}>{status}</BaseText>
    </View>
  );
};

export const renderVerifiedTag = (isVerified: boolean, style?: StyleProp<ViewStyle>): ReactNode =>
  isVerified && (
    <View style={[styles.tag, styles.verified, style]}>
      <KitImage source={CARD_IMAGES.greenStarTick} style={styles.icon} />
      <BaseText look={[styles.text, styles.verifiedText]}>{CARD_TEXTS.VERIFIED}</BaseText>
      <KitImage source={CARD_IMAGES.requestTourInfoIcon} style={styles.icon} tintColor={COLORS.seafoamBlue} />
    </View>
  );

export const render3DTag = (): ReactNode => (
  <View style={styles.tag}>
    <BaseText look={styles.text}>{CARD_TEXTS.THREE_D_PROP}</BaseText>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: COLORS.black70,
  },
  auction: { backgroundColor: COLORS.orange },
  text: { fontFamily: FONTS.appFontMedium, fontSize: 10, lineHeight: 14, color: COLORS.white },
  verified: {
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: COLORS.seafoamBlue,
    backgroundColor: COLORS.paleGreen,
  },
  verifiedText: { color: COLORS.seafoamBlue },
  icon: { width: 12, height: 12 },
});
