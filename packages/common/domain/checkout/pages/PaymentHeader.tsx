/*
 * Draws the checkout's header: a gradient with the back button, the logo, a name from the checkout
 * state and a small chip of text beneath it. Everything inside is drawn in the dark look, which
 * suits the light texts and status bar. The back button tells the parent first and then dispatches
 * an action, so the header doesn't decide by itself where the payer goes.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EMPTY_STATE } from '../../../shared/constants/EMPTY_STATE';
import { StatusBarView } from '../../../ui/headers/StatusBarView';
import { COMMON_ICONS } from '../../../ui/images/COMMON_ICONS';
import { HeaderBackButton } from '../../../ui/images/HeaderBackButton';
import { KitImage } from '../../../ui/images/KitImage';
import type { PageNavigation } from '../../../ui/pager/createModalStack';
import { Gradient } from '../../../ui/surfaces/Gradient';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { DarkLook } from '../../../ui/theme/DarkLook';
import { checkoutStrings } from '../variant/checkoutStrings';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { GRAD_COLORS, GRAD_COORDS } from './checkoutLook';
import { useCheckout } from './useCheckout';

interface PaymentHeaderProps {
  /**
   * It isn't called here, only passed along in the back action, which needs it to leave the page.
   */
  navigation: PageNavigation;
  /**
   * An extra step for the parent on the way back. It returns nothing, so it can't hold the payer
   * on the page by its result.
   */
  onArrowClick?: () => void;
}

/** Says who pays, and who stands behind the payment. */
export const PaymentHeader = ({ navigation, onArrowClick = EMPTY_STATE.METHOD }: PaymentHeaderProps) => {
  const { actions } = useCheckoutVariant();
  const dispatch = useDispatch();
  const name = useCheckout('getUserName');
  // The status bar is translucent and the gradient reaches beneath it, so the inset is added to
  // the header's own padding: an inset of 47 gives 25 + 47 = 72. Without it, the content would
  // slide under the clock.
  const { top } = useSafeAreaInsets();
  // The order matters to the parent: `onArrowClick` runs while the back action has not been
  // dispatched yet, so it still sees the state from before.
  const goBack = (): void => {
    onArrowClick();
    dispatch(actions.hitHandleNavigationCustomCheckoutFlow({ navigation }));
  };
  return (
    <DarkLook value>
      <Gradient
        {...GRAD_COORDS.GRAD_1}
        colors={GRAD_COLORS.COLOR_1}
        style={[styles.header, { paddingTop: 25 + top }]}
      >
        <StatusBarView backgroundColor={COLORS.white0} barStyle="light-content" translucent />
        <HeaderBackButton image={COMMON_ICONS.fdBackButton} color={COLORS.white} onPress={goBack} />
        <KitImage resizeMode="contain" source={COMMON_ICONS.TavrenoIcon} style={styles.logo} />
        <View style={styles.texts}>
          <RoleText kind="heading" numberOfLines={1}>
            {name}
          </RoleText>
          <View style={styles.chip}>
            <KitImage resizeMode="contain" source={COMMON_ICONS.getRazorPayHeaderIcon} style={styles.mark} />
            <RoleText kind="note" numberOfLines={1}>
              {checkoutStrings.rzr_trsted_buss}
            </RoleText>
          </View>
        </View>
      </Gradient>
    </DarkLook>
  );
};

/**
 * `alignItems: 'flex-start'` lets the chip be only as wide as its text, while `maxWidth` holds it
 * within the column, where a long text is cut to one line.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingBottom: 16, paddingRight: 16 },
  logo: { width: 40, height: 40, marginLeft: 12, borderRadius: 8 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4, marginLeft: 12 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    maxWidth: '100%',
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: COLORS.white20,
  },
  mark: { width: 12, height: 12 },
});
