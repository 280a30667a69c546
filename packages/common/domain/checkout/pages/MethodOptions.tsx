/*
 * Lists payment modes as rows and turns a press into navigation. The press reaches `open`, which
 * looks up the mode's code in the variant's `modeRoutes`, reports the choice, and then navigates
 * with the sub-modes as params.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import type { PageNavigation } from '../../../ui/pager/createModalStack';
import type { PaymentMode } from '../variant/checkoutState';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { checkoutEvents } from './checkoutEvents';
import { OptionView } from './OptionView';

interface MethodOptionsProps {
  style?: StyleProp<ViewStyle>;
  modes?: readonly PaymentMode[];
  navigation: PageNavigation;
  /** With the dark icons. */
  useExtraField?: boolean;
}

/** The ways to pay; each leads to its page. */
export const MethodOptions = ({ style, modes = [], navigation, useExtraField }: MethodOptionsProps) => {
  const { getPages, track } = useCheckoutVariant();
  const open = ({ code = '', subPaymentModes = [] }: PaymentMode): void => {
    const route = getPages().modeRoutes[code];
    // The check stands before the tracking, so a mode that this variant has no route for neither
    // navigates nor counts as a click.
    if (!route) return;
    track(checkoutEvents.CUSTOM_CHECKOUT, checkoutEvents.PAYMENT_OPTIONS_CLICK, { option_name: code });
    navigation.navigate(route, { subPaymentModes });
  };
  // Only the last row loses its line: with three modes that is index 2, equal to 3 - 1.
  return (
    <View style={style}>
      {modes.map((mode, index) => (
        <OptionView
          key={mode.code ?? index}
          item={mode}
          onPress={() => open(mode)}
          removeBottomLine={index === modes.length - 1}
          useExtraField={useExtraField}
        />
      ))}
    </View>
  );
};
