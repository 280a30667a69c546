/*
 * A sheet that shows a failed payment's title and description, both taken from the route params.
 * The button and the page's back handler share one close function, which dispatches a checkout
 * action instead of calling navigation itself. Opening and closing are tracked by mount and
 * unmount.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CheckoutButton } from '@tavreno/common/domain/checkout/pages/CheckoutButton';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { useCheckoutVariant } from '@tavreno/common/domain/checkout/variant/CheckoutVariant';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import type { PageProps } from '@tavreno/common/ui/pager/createModalStack';
import { usePageBack } from '@tavreno/common/ui/pager/PageFocus';
import { PageSheet } from '@tavreno/common/ui/pager/PageSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { tpCheckoutEvents, trackTpCheckout } from '../../trackTpCheckout';

/**
 * Shared by the open and close events, so that the two can be matched by the same modal_type.
 */
const SHEET = { modal_type: 'gateway_error' };

/** Says why a payment failed. The page beneath is ready for another try. */
export const TpExpErrorSheet = ({ navigation, routes: { params = {} } }: PageProps) => {
  const { actions } = useCheckoutVariant();
  const dispatch = useDispatch();
  // The navigation object travels in the action, which leaves the way back to whatever handles it.
  // The void drops dispatch's result, as the handlers expect none.
  const close = (): void => void dispatch(actions.hitHandleNavigationCustomCheckoutFlow({ navigation }));
  // Without this, going back would not run the same action as the button.
  usePageBack(close);

  // The empty dependency list ties the events to the sheet's lifetime: one open on mount and one
  // close in the cleanup, whichever way the sheet goes away.
  useEffect(() => {
    trackTpCheckout(tpCheckoutEvents.MODAL_OPEN, SHEET);
    return () => trackTpCheckout(tpCheckoutEvents.MODAL_CLOSE, SHEET);
  }, []);

  return (
    <PageSheet testID="checkout_error">
      <View accessibilityLiveRegion="polite" role="alert" style={styles.content}>
        <KitImage resizeMode="contain" source={COMMON_ICONS.redCircleExclamationMark} style={styles.icon} />
        <RoleText kind="title" style={styles.text}>
          {textOf(params.title)}
        </RoleText>
        <RoleText style={styles.text} tone="quiet">
          {textOf(params.description)}
        </RoleText>
      </View>
      <CheckoutButton onPress={close} title={checkoutStrings.close_and_try_again} />
    </PageSheet>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8, marginBottom: 24 },
  icon: { width: 48, height: 48, marginBottom: 8 },
  text: { textAlign: 'center' },
});
