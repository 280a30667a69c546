/*
 * Shows a countdown while a PAN is being verified, with an animation around the digits and a
 * disabled button below. A one-second interval lowers the count, and when it has run out the sheet
 * is closed, a toast says that there was no confirmation, and the store is set back to the form.
 * The view doesn't look for the answer itself: if another view replaces it, unmounting ends the
 * countdown.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { PAN_KYC_TEST_IDS } from './PAN_KYC_TEST_IDS';
import { PanKycActions, panKycViews } from './PanKycActions';
import { PanKycCta } from './PanKycCta';
import { PanKycSelectors } from './PanKycSelectors';
import { PanKycUtils } from './PanKycUtils';

const SECOND = 1000;
/** How long the animation takes at its own speed. */
const ANIMATION_SECONDS = 20;

/** The digits sink into the sheet. */
const FADE = ['#22222200', VELTO_COLORS.black2];
/**
 * The digits stay clear over the first 70 percent of the gradient and then fade into black2 by its
 * end.
 */
const FADE_FROM = [0.7, 1];

/** The back end looks into a PAN. The payer isn't kept waiting for ever. */
export const PanKycPendingView = () => {
  const dispatch = useDispatch();
  // The seconds set the count and also the animation speed: 40 seconds give 20 / 40 = 0.5, so both
  // finish together. As a divisor the value has to be above zero.
  const { seconds } = useSuiteSelector(PanKycSelectors.getPanKycConfigs);
  // Taken as the starting value only, so a setting that changes later doesn't move a running
  // countdown.
  const [left, setLeft] = useState(seconds);

  // The interval is created once, yet it has to see the newest count. The effect event gives it
  // that; a plain closure would keep the first value.
  const tick = useEffectEvent((): void => {
    // Zero stays on screen for a second: from 3 the ticks give 2, 1 and 0, and the fourth one
    // closes the sheet.
    if (left > 0) return setLeft(left - 1);
    PanKycUtils.closePanKycModal({ dispatch });
    dispatch(showNewToast(otherServicesStrings.panVerificationNotConfirmed));
    // The form is set last, after closing, since PanKycModal takes over a new view only while the
    // sheet is visible.
    dispatch(PanKycActions.setPanKycComponentCounter(panKycViews.form));
    return undefined;
  });
  useEffect(() => {
    const timer = setInterval(tick, SECOND);
    return () => clearInterval(timer);
  }, []);

  return (
    <View style={styles.view} testID={PAN_KYC_TEST_IDS.PAN_CARD_PENDING_MODAL}>
      <RoleText kind="heading" style={styles.title}>
        {otherServicesStrings.pleaseWaitWhile}
      </RoleText>
      <View style={styles.clock}>
        <LottieAnimation
          autoPlay
          loop={false}
          source={require('../../assets/lottie/panTimer.lottie') as number}
          speed={ANIMATION_SECONDS / seconds}
          style={styles.animation}
        />
        <View accessibilityRole="timer" accessible style={styles.time}>
          <View>
            <RoleText maxFontSizeMultiplier={1.2} style={styles.digits}>
              {left}
            </RoleText>
            <Gradient
              colors={FADE}
              locations={FADE_FROM}
              pointerEvents="none"
              style={StyleSheet.absoluteFill}
            />
          </View>
          <RoleText kind="note" tone="quiet">
            {otherServicesStrings.secondsBasedOnTime(left)}
          </RoleText>
        </View>
      </View>
      <PanKycCta
        disabled
        testID={PAN_KYC_TEST_IDS.PAN_CARD_CTA_VERIFYING}
        text={otherServicesStrings.verifyingWithDots}
      />
    </View>
  );
};

/**
 * The animation is positioned absolutely and drawn first, so it fills the square of 180 while the
 * time sits centred on top of it.
 */
const styles = StyleSheet.create({
  view: { alignItems: 'center', paddingHorizontal: 24 },
  title: { textAlign: 'center' },
  clock: { width: 180, height: 180, alignItems: 'center', justifyContent: 'center', marginVertical: 16 },
  animation: { position: 'absolute', width: 180, height: 180 },
  digits: { ...FONTS.getFontStyle('500'), fontSize: 30, lineHeight: 36 },
  time: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
});
