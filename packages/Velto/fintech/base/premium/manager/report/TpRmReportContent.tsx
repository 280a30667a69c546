/*
 * Draws the card of the report modal, which slides up from below when it becomes visible. The same
 * layout serves two moments: given an `action` it asks, with that text on the button; without one
 * it adds a thumb badge and a plain continue button. One shared value drives the slide on the UI
 * thread, and the effect that starts it also resets it. What the buttons lead to is up to the
 * parent.
 */
import X from 'lucide-react-native/icons/x';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Paragraphs, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { HightImpactBtn } from '../../kit/HightImpactBtn';
import { TP_TEST_IDS } from './TP_TEST_IDS';
import { TpThumbEmojiBadge } from './TpThumbEmojiBadge';

interface TpRmReportContentProps {
  title?: string;
  description?: string;
  /** What the button does. With it the card asks; without it, it confirms. */
  action?: string;
  onContinue?: () => void;
  onCross?: () => void;
  visible?: boolean;
}

/**
 * Kept outside the component, so each rise uses the same object.
 */
const RISE = { duration: 300, easing: Easing.inOut(Easing.ease) };

/** Asks whether a report shall go out, or confirms that it has. */
export const TpRmReportContent = ({
  title = '',
  description = '',
  action,
  onContinue = EMPTY_STATE.METHOD,
  onCross = EMPTY_STATE.METHOD,
  visible = false,
}: TpRmReportContentProps) => {
  // The inset is added to the card's own 24 of padding, so an inset of 34 gives 58 and the button
  // stays clear of the system's bottom bar.
  const { bottom } = useDeviceInsets();
  // 0 is fully below, 1 is in place. It starts at 0, so the first frame never shows the card at
  // rest.
  const progress = useSharedValue(0);
  // The cleanup cancels the animation before it resets the value. It runs when `visible` changes
  // and on unmount, so hiding the card is a jump and not a slide, and the next showing starts from
  // below again.
  useEffect(() => {
    if (visible) progress.set(withTiming(1, RISE));
    return () => {
      cancelAnimation(progress);
      progress.set(0);
    };
  }, [visible, progress]);
  const height = getHeight();
  // With a height of 800, progress 0 shifts the card down by 800, 0.25 by 600, and 1 by nothing.
  const risen = useAnimatedStyle(() => ({ transform: [{ translateY: (1 - progress.get()) * height }] }));

  return (
    <Animated.View
      accessibilityLiveRegion="polite"
      style={[styles.card, { paddingBottom: 24 + bottom }, risen]}
    >
      {!action && <TpThumbEmojiBadge testID={TP_TEST_IDS.tpThumbEmojiView} />}
      <BaseText accessibilityRole="header" look={styles.title}>
        {title}
      </BaseText>
      <BaseText look={styles.description}>{description}</BaseText>
      <HightImpactBtn
        long
        onPress={onContinue}
        testID={TP_TEST_IDS.highImpactBtn}
        theme="fuchsia"
        title={action ?? BUTTONS_TXT.CONTINUE}
        variant="default"
      />
      <PressArea
        accessibilityLabel="Close"
        hitSlop={10}
        onPress={onCross}
        style={styles.cross}
        testID={TP_TEST_IDS.crossTpRmReport}
      >
        <X color={COLORS.white} size={12} strokeWidth={3} />
      </PressArea>
    </Animated.View>
  );
};

/**
 * The close button is taken out of the flow, so it doesn't push the centred texts aside. It ends
 * 42 below the card's top (16 + 26), and the title's margin of 55 keeps clear of it when there is
 * no badge.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    paddingHorizontal: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Generic.bgMedImpact,
  },
  title: { ...Titles.t18_500, marginTop: 55, color: Generic.white100, textAlign: 'center' },
  description: {
    ...Paragraphs.p12_20_400,
    marginTop: 15,
    marginHorizontal: 10,
    marginBottom: 24,
    color: Generic.white70,
    textAlign: 'center',
  },
  cross: {
    position: 'absolute',
    top: 16,
    right: 16,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: COLORS.black30,
  },
});
