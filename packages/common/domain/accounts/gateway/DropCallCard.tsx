/*
 * Shows a looping or single animation with two lines about the verifying call, and the consent
 * text at the bottom. It only informs: there is nothing to press, and its one effect reports to
 * analytics that the card was shown.
 */
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { Tracker } from '../../../frame/analytics/createTracker';
import { LottieAnimation } from '../../../ui/images/LottieAnimation';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';
import { scale } from '../../../ui/theme/wholeScaling';
import { ACCOUNT_IMAGES } from '../ACCOUNT_IMAGES';

interface DropCallCardProps {
  trackEvent: Tracker['trackEvent'];
  /**
   * Applied after the card's own style, so it can override the padding or the background.
   */
  style?: StyleProp<ViewStyle>;
}

/** Tells of the call that verifies a number. */
export const DropCallCard = ({ trackEvent, style }: DropCallCardProps) => {
  // Runs on mount and again whenever trackEvent is another function, so the caller has to pass a
  // stable one or the event is counted twice.
  useEffect(() => trackEvent('truecaller', 'call_success', { truecaller_status: 'absent' }), [trackEvent]);
  return (
    <View style={[styles.card, style]}>
      <View style={styles.call}>
        <LottieAnimation autoPlay source={ACCOUNT_IMAGES.dropCall} style={styles.phone} />
        <BaseText look={styles.first}>Calling to verify your number</BaseText>
        <BaseText look={styles.second}>No need to answer your call</BaseText>
      </View>
      <BaseText look={styles.consent}>
        {
          'By proceeding, your phone number will be verified by Truecaller\nand you Thereby accept to the Terms & Conditions.'
        }
      </BaseText>
    </View>
  );
};

/**
 * The card fills its parent, and space-between keeps the call at the top and the consent at the
 * bottom. The consent's margin of -12 takes back part of the padding of 21, which leaves 9 at each
 * side.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 21,
    paddingTop: '25%',
    paddingBottom: '3.5%',
    backgroundColor: COLORS.white,
  },
  call: { alignItems: 'center' },
  phone: { width: scale(64), height: scale(64) },
  first: {
    marginTop: 19,
    marginBottom: 7,
    fontFamily: FONTS.appFontMedium,
    fontSize: 14,
    lineHeight: 17,
    color: COLORS.black2,
  },
  second: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 14, color: COLORS.darkGrey },
  consent: {
    marginHorizontal: -12,
    fontFamily: FONTS.appFont,
    fontSize: 10,
    textAlign: 'center',
    color: COLORS.grey5,
  },
});
