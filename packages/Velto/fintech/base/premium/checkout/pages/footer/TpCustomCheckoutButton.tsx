/*
 * A gradient pay button that swaps its title for a spinner while loading. Loading also disables
 * the press area, so a second press can't start another payment from here, and tells a screen
 * reader that the button is busy. The caller owns the loading flag and must clear it to make the
 * button usable again.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { CheckoutButtonProps } from '@tavreno/common/domain/checkout/pages/CheckoutButton';
import { GRAD_COLORS, GRAD_COORDS } from '@tavreno/common/domain/checkout/pages/checkoutLook';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';

/** Pays the plan. */
export const TpCustomCheckoutButton = ({
  title = '',
  onPress = EMPTY_STATE.METHOD,
  isLoading = false,
  style,
  testID,
}: CheckoutButtonProps) => (
  <PressArea
    accessibilityState={{ busy: isLoading, disabled: isLoading }}
    disabled={isLoading}
    onPress={onPress}
    style={style}
    testID={testID}
  >
    <Gradient {...GRAD_COORDS.GRAD_1} colors={GRAD_COLORS.COLOR_1} style={styles.pill}>
      {isLoading ? (
        <ActivityIndicator color={COLORS.white} />
      ) : (
        <BaseText look={styles.title} numberOfLines={1}>
          {title}
        </BaseText>
      )}
    </Gradient>
  </PressArea>
);

/**
 * The fixed height keeps the button from changing size when the spinner replaces the title; the
 * radius is half of it, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  pill: { height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 24 },
  title: { ...TEXT_STYLES.button, color: COLORS.white },
});
