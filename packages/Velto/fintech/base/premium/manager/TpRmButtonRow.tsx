/*
 * Lays out two equal-styled buttons, a plain one with a message icon and a gradient one with a
 * call icon. It holds no state: titles, loaders and handlers come from the caller, and a handler
 * left out falls back to a shared default.
 */
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { TpGradientButton } from '../dashboard/kit/TpGradientButton';
import { PREMIUM_PLAN_IMAGES } from '../kit/PREMIUM_PLAN_IMAGES';

interface TpRmButtonRowProps {
  onBtn1?: () => void;
  onBtn2?: () => void;
  title1?: string;
  title2?: string;
  /** Only looks so. */
  isButton2Disable?: boolean;
  /**
   * Changes nothing but the margin below the row; the handlers stay connected.
   */
  isDummy?: boolean;
  isLoader1?: boolean;
  isLoader2?: boolean;
}

/** Writes to a manager, or asks for their call. */
export const TpRmButtonRow = ({
  onBtn1 = EMPTY_STATE.METHOD,
  onBtn2 = EMPTY_STATE.METHOD,
  title1 = '',
  title2 = '',
  isButton2Disable = false,
  isDummy = false,
  isLoader1 = false,
  isLoader2 = false,
}: TpRmButtonRowProps) => (
  <View style={[styles.row, isDummy && styles.dummy]}>
    <TpGradientButton
      isLoader={isLoader1}
      leftIcon={PREMIUM_PLAN_IMAGES.message}
      onPress={onBtn1}
      style={styles.button}
      titleStyle={styles.title}
      testID="rmWhatsapp"
      title={title1}
    />
    <TpGradientButton
      gradientLayerStyle={isButton2Disable && styles.disabled}
      isGradient
      isLoader={isLoader2}
      leftIcon={PREMIUM_PLAN_IMAGES.call}
      leftTintColor={COLORS.white}
      onPress={onBtn2}
      style={styles.button}
      titleStyle={styles.title}
      testID="rmCallback"
      title={title2}
    />
  </View>
);

/**
 * Both buttons grow and shrink at the same rate, starting from the width of their content.
 * `disabled` fades the gradient layer alone, so the title keeps its full strength and a press
 * still reaches `onBtn2`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginTop: 16 },
  dummy: { marginBottom: 8 },
  button: { flexGrow: 1, flexShrink: 1, gap: 6, paddingHorizontal: 6 },
  // Two of them stand side by side on the narrowest phones.
  title: Titles.t12_500,
  disabled: { opacity: 0.4 },
});
