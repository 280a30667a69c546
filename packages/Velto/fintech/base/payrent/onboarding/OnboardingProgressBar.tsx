import { StyleSheet, View } from 'react-native';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';

interface OnboardingProgressBarProps {
  currStep: number;
  finalStep: number;
  progressBarColor?: string;
}

/** How far the payer has come, for the eye: the header says it in words. */
export const OnboardingProgressBar = ({
  currStep,
  finalStep,
  progressBarColor = VELTO_COLORS.green_27_AA,
}: OnboardingProgressBarProps) => (
  <View style={styles.track}>
    <View
      style={[styles.fill, { width: `${(100 * currStep) / finalStep}%`, backgroundColor: progressBarColor }]}
    />
  </View>
);

const styles = StyleSheet.create({
  track: { height: scale(4), backgroundColor: VELTO_COLORS.grey43 },
  fill: { height: '100%' },
});
