/*
 * Lays out the card that announces a gift: faint confetti at the back, the gift box on the left,
 * and the texts with a button on the right. The type goes to the wrapper and also picks the
 * button. The card keeps no state and reads nothing from the store: its owner passes the texts and
 * decides what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { GIFT_BUTTON_BORDER, GiftCardWrapper } from '../dashboard/kit/GiftCardWrapper';
import { GradientBorderButton } from '../dashboard/kit/GradientBorderButton';
import { TpThemeCta } from '../dashboard/kit/TpThemeCta';
import { PREMIUM_PLAN_IMAGES } from '../kit/PREMIUM_PLAN_IMAGES';
import { GIFT_IMAGES } from './GIFT_IMAGES';

interface SurpriseGiftCardProps {
  /** "1" on the dashboard, "2" on the thanks for a plan. Any other one has no button. */
  type: string;
  /** What stands on it. */
  item?: { readonly header?: string; readonly subHeader?: string; readonly ctaText?: string };
  /**
   * Called by the button alone; a press elsewhere on the card does not reach it. Without it the
   * button shows but has no effect.
   */
  onPress?: () => void;
  /**
   * Marks the row inside the wrapper. The button has its own fixed id, "tpGiftOpen", the same for
   * both types, so a test can press it without knowing the type.
   */
  testID?: string;
}

/** Tells a buyer that a gift is waiting. */
export const SurpriseGiftCard = ({
  type,
  item: { header = '', subHeader = '', ctaText = '' } = {},
  onPress = EMPTY_STATE.METHOD,
  testID,
}: SurpriseGiftCardProps) => {
  const renderButton = () => {
    // Both kinds of button share the title and its style. This one has a fixed height of 30, and
    // its inner content fills that height, so the padding at the sides sits on the content and not
    // on the button.
    if (type === '1')
      return (
        <GradientBorderButton
          colors={GIFT_BUTTON_BORDER}
          contentStyle={styles.content}
          onPress={onPress}
          style={styles.button}
          testID="tpGiftOpen"
          title={ctaText}
          titleStyle={styles.buttonText}
        />
      );
    // For another type this gives `false`, which React draws as nothing, so the texts stand alone.
    return (
      type === '2' && (
        <TpThemeCta
          onPress={onPress}
          rightIcon={null}
          style={styles.themeButton}
          testID="tpGiftOpen"
          title={ctaText}
          titleStyle={styles.buttonText}
        />
      )
    );
  };
  // The confetti comes first and therefore lies beneath the row. Its frame takes no touches.
  return (
    <GiftCardWrapper type={type}>
      <View style={styles.frame}>
        <KitImage resizeMode="cover" source={PREMIUM_PLAN_IMAGES.confetti} style={styles.confetti} />
      </View>
      <View style={styles.row} testID={testID}>
        <View style={styles.boxArea}>
          <KitImage resizeMode="contain" source={GIFT_IMAGES.giftBox} style={styles.box} />
        </View>
        <View style={styles.texts}>
          <BaseText look={styles.title}>{header}</BaseText>
          <BaseText look={styles.text}>{subHeader}</BaseText>
          {renderButton()}
        </View>
      </View>
    </GiftCardWrapper>
  );
};

/**
 * The frame and the row both clip at a radius of 14, so neither the confetti nor the leaning box
 * sticks out of the card's corners. The box area is 130 wide with a margin of -14, so the texts
 * begin 116 points from the left.
 */
const styles = StyleSheet.create({
  frame: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: 14,
    pointerEvents: 'none',
  },
  confetti: { width: '90%', height: '100%', opacity: 0.4 },
  row: { flexDirection: 'row', overflow: 'hidden', borderRadius: 14 },
  // The box leans out of its area, and leaves room.
  boxArea: { width: 130, height: 135, marginRight: -14 },
  box: {
    width: '100%',
    height: '100%',
    transform: [{ translateX: -15 }, { translateY: 30 }, { rotate: '13deg' }],
  },
  texts: {
    flex: 1,
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 14,
    paddingRight: 14,
  },
  title: { ...Titles.t14_500, lineHeight: 18, color: COLORS.white },
  text: { ...SubTitles.s14_400, lineHeight: 18, color: Generic.white70 },
  button: { height: 30, maxWidth: '100%', marginTop: 8, paddingHorizontal: 0, borderRadius: 8 },
  content: {
    height: '100%',
    justifyContent: 'center',
    paddingHorizontal: 30,
    borderRadius: 8,
    backgroundColor: Generic.white20,
  },
  themeButton: { marginTop: 8, paddingHorizontal: 30, paddingVertical: 8 },
  buttonText: { ...Titles.t12_500, color: COLORS.white },
});
