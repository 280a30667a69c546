/*
 * Draws the end of the thanks: two texts from the store, then a button to share a requirement and
 * a link to the plan. It keeps no state and doesn't navigate itself, but leaves both presses to
 * the callbacks of its parent.
 */
import { StyleSheet, View } from 'react-native';
import { LowImpactBtn } from '@tavreno/common/ui/dark/LowImpactBtn';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { HightImpactBtn } from '../kit/HightImpactBtn';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { purchaseStrings as texts } from './purchaseStrings';

/**
 * Both are required, as neither press does anything here beyond calling its callback.
 */
interface TpPlanAckActionsProps {
  /** To the plan. */
  onButtonPress: () => void;
  /** The buyer says what home they look for. */
  onRequirementCtaClick: () => void;
}

/** Where a buyer goes on from the thanks. */
export const TpPlanAckActions = ({ onButtonPress, onRequirementCtaClick }: TpPlanAckActionsProps) => {
  // The texts come ready to show from one selector and are drawn without a check for empty ones.
  const { title, subTitle } = useSuiteSelector(TpPlanSelectors.getFormatedFooterTitles);
  return (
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
  );
};

/**
 * The button's margin of 8 adds to the gap of 8, so it stands 16 below the subtitle, while the
 * link's box begins 8 below the button.
 */
const styles = StyleSheet.create({
  actions: { alignItems: 'center', gap: 8, paddingHorizontal: 24, paddingVertical: 16 },
  title: { ...Titles.t14_500, lineHeight: 18, color: COLORS.white, textAlign: 'center' },
  text: { ...SubTitles.s12_400, color: Generic.white80, textAlign: 'center' },
  button: { marginTop: 8 },
  link: { paddingVertical: 12 },
});
