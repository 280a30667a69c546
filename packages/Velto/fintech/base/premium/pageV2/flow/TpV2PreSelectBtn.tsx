/*
 * Draws the button that pays with the UPI app: a fuchsia background with the title and, if a time
 * is given, the pill beside it. While loading, a shimmer replaces both and the press handler is
 * withheld, so a press cannot start a payment.
 */
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { ButtonSkeleton } from '@tavreno/common/ui/dark/ButtonSkeleton';
import { HightImpactBackground } from '@tavreno/common/ui/dark/HightImpactBackground';
import { Shimmer } from '@tavreno/common/ui/dark/Shimmer';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Size } from '@tavreno/common/ui/theme/tokens/Size';
import { Buttons } from '@tavreno/common/ui/theme/tokens/typography';
import { TimeLeftPill } from './TimeLeftPill';

interface TpV2PreSelectBtnProps {
  title: string;
  onPress: () => void;
  /**
   * Off unless given. TpPreSelectBtnContent does not set it, as it shows its own shimmers in place
   * of the whole button.
   */
  isLoader?: boolean;
  /** Of the discount, in seconds. */
  timeLeft?: SharedValue<number>;
}

/** Pays at once, while the price lasts. */
export const TpV2PreSelectBtn = ({ title, onPress, isLoader = false, timeLeft }: TpV2PreSelectBtnProps) => (
  <ButtonSkeleton onPress={isLoader ? undefined : onPress} style={styles.button} testID="tpV2PreSelectPay">
    <ButtonSkeleton.BgContent>
      <HightImpactBackground theme="fuchsia" />
    </ButtonSkeleton.BgContent>
    <ButtonSkeleton.Content style={styles.content}>
      {isLoader ? (
        <Shimmer shimmerColors={GLINT} style={styles.loader} />
      ) : (
        <>
          <BoxedText look={styles.title} numberOfLines={1}>
            {title}
          </BoxedText>
          {timeLeft && <TimeLeftPill seconds={timeLeft} />}
        </>
      )}
    </ButtonSkeleton.Content>
  </ButtonSkeleton>
);

/**
 * Clear at both ends, so the glint fades in and out over the fuchsia. It may stand below the
 * component because it is read only on rendering.
 */
const GLINT = [Generic.transparent, Generic.white80, Generic.transparent];

/**
 * The button fills what the app's name leaves of the row, but never less than 80. Only the title
 * shrinks, cut to one line, so the pill stays whole.
 */
const styles = StyleSheet.create({
  button: { height: Size.size_40, minWidth: 80, flex: 1 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Size.size_8,
    paddingHorizontal: Size.size_8,
  },
  title: { ...Buttons.b14_500, flexShrink: 1, color: Generic.white100 },
  loader: { width: '100%', height: 30 },
});
