/*
 * Lays out the thanks as a card: content that scrolls, and below it a footer with two ways to go
 * on. The footer's texts come from the store and its presses go to the parent's callbacks, while
 * `closeSuccessModal` is passed through to the content. The backdrop is exported on its own and
 * isn't drawn by the card, so whoever shows the card has to place it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { LowImpactBtn } from '@tavreno/common/ui/dark/LowImpactBtn';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { HightImpactBtn } from '../kit/HightImpactBtn';
import { COLUMN_GRADIENT, GRADIENT_CONST } from '../kit/planGradients';
import { PREMIUM_PLAN_IMAGES } from '../kit/PREMIUM_PLAN_IMAGES';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { purchaseStrings as texts } from './purchaseStrings';
import { TpPlanAckContent, type CloseThanks } from './TpPlanAckContent';

/**
 * Later children lie over earlier ones, so the confetti covers the arch. The arch is positioned
 * absolutely and takes up no room, which lets the confetti begin at the top edge.
 */
export const TpPlanAckBackground = () => (
  <Gradient
    colors={COLUMN_GRADIENT.MODAL_COLORS}
    end={GRADIENT_CONST.XY_15}
    start={GRADIENT_CONST.XY_05}
    style={styles.background}
  >
    <View style={styles.arch} testID="top-background-image">
      <Gradient colors={['rgba(244, 49, 147, 0.6)', 'rgba(244, 49, 147, 0.05)']} style={styles.light} />
    </View>
    <KitImage
      resizeMode="cover"
      source={PREMIUM_PLAN_IMAGES.confetti}
      style={styles.confetti}
      testID="confetti-image"
    />
  </Gradient>
);

interface TpPlanAckCardProps {
  /** To the plan. */
  onButtonPress: () => void;
  /** The buyer says what home they look for. */
  onRequirementCtaClick: () => void;
  /**
   * Not for the footer: the content calls it with what is to follow once the thanks are gone.
   */
  closeSuccessModal: CloseThanks;
}

export const TpPlanAckCard = ({
  onButtonPress,
  onRequirementCtaClick,
  closeSuccessModal,
}: TpPlanAckCardProps) => {
  const { title, subTitle } = useSuiteSelector(TpPlanSelectors.getFormatedFooterTitles);
  // The footer stands outside the ScrollView, so both buttons stay in place while a long content
  // scrolls.
  return (
    <View style={styles.card} testID="main-container">
      <ScrollView showsVerticalScrollIndicator={false} style={styles.grows}>
        <TpPlanAckContent closeSuccessModal={closeSuccessModal} />
      </ScrollView>
      <View style={styles.actions}>
        <BaseText look={styles.title}>{title}</BaseText>
        <BaseText look={styles.text}>{subTitle}</BaseText>
        <HightImpactBtn
          long
          onPress={onRequirementCtaClick}
          style={styles.button}
          testID="tpAckRequirement"
          theme="fuchsia"
          title={texts.shareRequirement}
        />
        <LowImpactBtn onPress={onButtonPress} style={styles.link} title={texts.goToPlan} />
      </View>
    </View>
  );
};

/**
 * `card` and `grows` may both shrink: when height is short, the scrolling part gives way and the
 * footer keeps its size, as views in React Native don't shrink by default. Without this, long
 * content could push the buttons out of the card. Of the arch, 260 high and moved up by 150, the
 * lower 110 lie within the backdrop, and its 140% width leaves 20% over on either side.
 */
const styles = StyleSheet.create({
  card: { flexShrink: 1 },
  background: { flex: 1 },
  arch: {
    position: 'absolute',
    top: -150,
    left: '-20%',
    width: '140%',
    height: 260,
    borderBottomLeftRadius: 999,
    borderBottomRightRadius: 999,
    overflow: 'hidden',
  },
  light: { flex: 1 },
  confetti: { width: '100%', height: 180 },
  grows: { flexShrink: 1 },
  actions: { alignItems: 'center', gap: 8, paddingHorizontal: 24, paddingVertical: 16 },
  title: { ...Titles.t14_500, lineHeight: 18, color: COLORS.white, textAlign: 'center' },
  text: { ...SubTitles.s12_400, color: Generic.white80, textAlign: 'center' },
  button: { marginTop: 8 },
  link: { paddingVertical: 12 },
});
