/*
 * Draws the backdrop of the login and lays out what surrounds the card given as children. The
 * current step decides whether logo, greeting, back arrow and skip link may appear, while the
 * callbacks decide whether the arrow and the links have anything to do. An open keyboard moves
 * card and greeting together and can hide the greeting. The owner can also fade the greeting
 * through the ref and go on once a timer has run out.
 */
import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Tracker } from '../../../frame/analytics/createTracker';
import { isIos } from '../../../platform/platform';
import { EMPTY_STATE } from '../../../shared/constants/EMPTY_STATE';
import { numberWithCommas } from '../../../shared/format/numberWithCommas';
import { BackButton } from '../../../ui/buttons/BackButton';
import { PressArea } from '../../../ui/buttons/PressArea';
import { useEase } from '../../../ui/fields/parts/useEase';
import { StatusBarView } from '../../../ui/headers/StatusBarView';
import { COMMON_ICONS } from '../../../ui/images/COMMON_ICONS';
import { KitImage } from '../../../ui/images/KitImage';
import { useIsKeyboardVisible } from '../../../ui/screens/useIsKeyboardVisible';
import { useRevealedField } from '../../../ui/screens/useRevealedField';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { getHeight } from '../../../ui/theme/dimensions';
import type { LoginStep } from './LOGIN_STEP_CARDS';
import { TruecallerVerifyingScreen } from './TruecallerVerifyingScreen';

export interface LoginBackgroundHandle {
  /** Fades the greeting away, and then calls. */
  fadeOutText: (done: () => void) => void;
}

/**
 * The arrow and the skip link each need both the step's flag and a callback: onBack alone shows
 * nothing in a step without showBack.
 */
interface AnimatedLoginBackgroundProps {
  ref?: Ref<LoginBackgroundHandle>;
  /** Without it there is no back arrow. */
  onBack?: () => void;
  onSkip?: () => void;
  /** Without it there is no link to post a home. */
  onPostProperty?: () => void;
  /** The card. */
  children: ReactNode;
  currentScreen: LoginStep;
  /** How many homes there are to look at. */
  count?: number;
  /**
   * Handed to useEase, whose styles go with both the shift of the card and the fading of the
   * greeting.
   */
  animate?: boolean;
  /**
   * Wins over the step's showSkip and over a given onSkip.
   */
  forceSkipHide?: boolean;
  /** A call verifies the number: nothing else can be done meanwhile. */
  showDropCallScreen?: boolean;
  /** The bundle's own. */
  trackEvent?: Tracker['trackEvent'];
}

/**
 * Milliseconds until the callback of fadeOutText is called. It is a plain timer that doesn't watch
 * the opacity, so changing the length of the easing doesn't change this wait.
 */
const FADING = 200;
/** Where a card goes while the keyboard is open: under the back arrow. */
const TYPING_TOP = 52;

/** What stands behind the cards of a login. */
export const AnimatedLoginBackground = ({
  ref,
  onBack,
  onSkip,
  onPostProperty,
  children,
  currentScreen,
  count = 0,
  animate = false,
  forceSkipHide = false,
  showDropCallScreen = false,
  trackEvent = EMPTY_STATE.METHOD,
}: AnimatedLoginBackgroundProps) => {
  // Of style only top is read here, to work out the shift; the card has to bring its own margin. A
  // missing showLogo, showBack or showSkip counts as false.
  const { showLogo, showBack, showSkip, logo, logoMargin, logoStyle, logoHeight, text, style } =
    currentScreen;
  // Everything fixed to the top adds this inset itself. With an inset of 44 and a height of 800
  // the scrolled content is at least 756 high, the arrow sits at 60 and the skip link at 65.
  const { top } = useSafeAreaInsets();
  const isTyping = useIsKeyboardVisible();
  // Its two refs and its onLayout belong together on the one ScrollView below.
  const scroller = useRevealedField();
  const ease = useEase(animate);
  const [isFading, setFading] = useState(false);
  const fading = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The shift is added to the card's own top. A step with top 208.5 and no keyboardOpenTop gets 52
  // - 208.5 = -156.5, which leaves its card at 52; LOGIN_SELLER gives -95 and ends at 76.5 - 95 =
  // -18.5. A keyboardOpenTop of 0 is kept, since only null and undefined fall back.
  const shift = isTyping ? (currentScreen.keyboardOpenTop ?? TYPING_TOP - style.top) : 0;

  // The handle is built anew at each render. A running fade survives that, because its timer is
  // kept in a ref.
  useImperativeHandle(ref, () => ({
    fadeOutText: (done) => {
      // Nothing here sets this back to false, so logo, greeting and count stay hidden for as long
      // as this backdrop is mounted.
      setFading(true);
      // A second call replaces the first, whose callback is then never called: with calls at 0 and
      // at 150 ms only the second one's runs, at 350 ms.
      clearTimeout(fading.current);
      fading.current = setTimeout(done, FADING);
    },
  }));
  // When the backdrop goes, a waiting callback is dropped, so it can't act on a login that has
  // been closed.
  useEffect(() => () => clearTimeout(fading.current), []);

  return (
    <KeyboardAvoidingView behavior={isIos() ? 'padding' : undefined} style={styles.page} testID="login">
      <StatusBarView backgroundColor={COLORS.purple} barStyle="light-content" />
      <View style={[styles.sheet, { top }]} />
      <ScrollView
        ref={scroller.scrollView}
        contentContainerStyle={{ minHeight: getHeight() - top }}
        innerViewRef={scroller.innerView}
        keyboardShouldPersistTaps="handled"
        onLayout={scroller.onLayout}
        showsVerticalScrollIndicator={false}
        style={{ marginTop: top }}
      >
        <Animated.View style={[styles.fill, { marginTop: shift, ...ease('marginTop') }]}>
          <Animated.View
            style={[
              styles.content,
              { opacity: isFading || (isTyping && currentScreen.fadeOut) ? 0 : 1, ...ease('opacity') },
            ]}
          >
            {showLogo && (
              <View style={[styles.logoRow, logoMargin, { height: logoHeight }]}>
                <KitImage
                  accessibilityLabel="Tavreno"
                  resizeMode="contain"
                  source={logo ?? COMMON_ICONS.tavrenoLogo}
                  style={[styles.logo, logoStyle]}
                />
              </View>
            )}
            {text && (
              <RoleText kind="title" style={[styles.greeting, !showLogo && styles.alone]}>
                {text}
              </RoleText>
            )}
            {count > 0 && (
              <RoleText style={styles.count} tone="quiet">
                {count === 1
                  ? 'One home is waiting for you'
                  : `${numberWithCommas(count)} homes are waiting for you`}
              </RoleText>
            )}
          </Animated.View>
          {children}
        </Animated.View>
      </ScrollView>
      {showBack && onBack && (
        <BackButton
          iconImage={COMMON_ICONS.backButtonWhite}
          imageStyle={styles.backIcon}
          onPress={onBack}
          style={[styles.back, { top: top + 16 }]}
        />
      )}
      {showSkip && onSkip && !forceSkipHide && (
        <PressArea hitSlop={16} onPress={onSkip} style={[styles.skip, { top: top + 21 }]}>
          <RoleText tone="accent">Skip</RoleText>
        </PressArea>
      )}
      {onPostProperty && (
        <PressArea hitSlop={12} onPress={onPostProperty} style={[styles.post, { top: getHeight() - 56 }]}>
          <RoleText tone="accent">Post your property for free</RoleText>
        </PressArea>
      )}
      {showDropCallScreen && (
        <View style={styles.cover}>
          <TruecallerVerifyingScreen trackEvent={trackEvent} />
        </View>
      )}
    </KeyboardAvoidingView>
  );
};

/**
 * The greeting is positioned absolutely and takes no height, so a longer text doesn't push the
 * card down. The cover needs an elevation above the 10 of LoginCardFrame, because Android draws by
 * elevation.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.purple },
  sheet: { position: 'absolute', bottom: 0, width: '100%', backgroundColor: COLORS.white },
  fill: { flex: 1 },
  content: { position: 'absolute', width: '100%' },
  logoRow: { width: '100%', alignItems: 'center', marginTop: 64 },
  logo: { width: 132, height: 36 },
  greeting: { width: '100%', marginTop: 32, textAlign: 'center' },
  // Under the arrow and the way to skip.
  alone: { marginTop: 56 },
  count: { width: '100%', marginTop: 15, textAlign: 'center' },
  // A long card scrolls beneath it.
  back: {
    position: 'absolute',
    left: 16,
    width: 25,
    height: 25,
    borderRadius: 13,
    backgroundColor: COLORS.white,
  },
  backIcon: { width: 25, height: 25, tintColor: COLORS.black2 },
  skip: { position: 'absolute', right: 16 },
  post: { position: 'absolute', width: '100%', height: 18, alignItems: 'center' },
  cover: { ...StyleSheet.absoluteFill, zIndex: 12, elevation: 12 },
});
