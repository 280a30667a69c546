import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Tracker } from '../../../frame/analytics/createTracker';
import { KitImage } from '../../../ui/images/KitImage';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';
import { scale, verticalScale } from '../../../ui/theme/wholeScaling';
import { ACCOUNT_IMAGES } from '../ACCOUNT_IMAGES';
import { DropCallCard } from './DropCallCard';
import { VerificationTouchBlocker, type TouchBlockerHandle } from './VerificationTouchBlocker';

interface TruecallerVerifyingScreenProps {
  trackEvent: Tracker['trackEvent'];
}

/** Waits for the call that verifies a number. Whoever shows it takes it away when that is over. */
export const TruecallerVerifyingScreen = ({ trackEvent }: TruecallerVerifyingScreenProps) => {
  const blocker = useRef<TouchBlockerHandle>(null);
  useEffect(() => blocker.current?.showOverlay(), []);
  return (
    <View style={styles.page} testID="truecallerVerifying">
      <VerificationTouchBlocker ref={blocker} touchDisabled />
      <View style={styles.band} />
      <KitImage resizeMode="contain" source={ACCOUNT_IMAGES.corner} style={styles.corner} />
      <BaseText accessibilityRole="header" look={styles.title}>
        Verifying you
      </BaseText>
      <View style={styles.card}>
        <DropCallCard style={styles.rounded} trackEvent={trackEvent} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.white },
  band: { position: 'absolute', top: 0, width: '100%', height: '50%', backgroundColor: COLORS.darkPurple2 },
  corner: { position: 'absolute', top: 0, right: 0, width: scale(128), height: verticalScale(130) },
  title: {
    marginBottom: verticalScale(14.5),
    fontFamily: FONTS.appFontMedium,
    fontSize: 22,
    lineHeight: 27,
    textAlign: 'center',
    color: COLORS.white,
  },
  card: {
    // Less on a phone that isn't so high.
    flexBasis: 537,
    flexShrink: 1,
    marginTop: verticalScale(15),
    marginHorizontal: scale(14),
    borderRadius: 10,
    elevation: 10,
    boxShadow: '0px 2px 10px rgba(0, 0, 0, 0.25)',
  },
  rounded: { borderRadius: 10 },
});
