/*
 * Draws the top of a checkout page for a package: its name, a back button, and a toggle that
 * unfolds the price rows. The order, the sum to pay and whether the rows are open all come from
 * the checkout's slice, so pages that use this header share one open or closed state. Without an
 * order it leaves the drawing to the common PaymentHeader.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GRAD_COLORS, GRAD_COORDS } from '@tavreno/common/domain/checkout/pages/checkoutLook';
import { PaymentHeader } from '@tavreno/common/domain/checkout/pages/PaymentHeader';
import { useCheckoutSelector } from '@tavreno/common/domain/checkout/pages/useCheckout';
import { useCheckoutVariant } from '@tavreno/common/domain/checkout/variant/CheckoutVariant';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { StatusBarView } from '@tavreno/common/ui/headers/StatusBarView';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import type { PageNavigation } from '@tavreno/common/ui/pager/createModalStack';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { PriceRows } from '../order/PriceRows';
import { getPackageTitleName } from '../packageTitles';
import { saveHeaderPayDetailVisibility } from './ownerCheckoutActions';
import {
  getIsHeaderPayDetailVisible,
  getOrderDetailInfo,
  getPackagePayableAmount,
} from './ownerCheckoutState';

interface PackageHeaderProps {
  navigation: PageNavigation;
  /**
   * Runs before the page is left by the header's back button; PaymentHeader gets it too.
   */
  onArrowClick?: () => void;
}

const texts = {
  buying: 'Buying ',
  // The name is the one from getPackageTitleName: "Basic" becomes "Basic Package".
  pkg_title: (name: string): string => `${name} Package`,
  view_details: 'View Details',
  less_details: 'Less Details',
} as const;

/** Says what is bought, and what its sum is made of. */
export const PackageHeader = ({ navigation, onArrowClick = EMPTY_STATE.METHOD }: PackageHeaderProps) => {
  const { actions } = useCheckoutVariant();
  const dispatch = useSellerDispatch();
  // The casts to never silence the compiler on the state's type here and in the two selectors
  // below, so it won't notice when the state no longer fits them.
  const order = useCheckoutSelector((state) => getOrderDetailInfo(state as never));
  const isOpen = useCheckoutSelector((state) => getIsHeaderPayDetailVisible(state as never));
  const payable = useCheckoutSelector((state) => getPackagePayableAmount(state as never));
  // Added to 25 for the padding at the top: an inset of 47 gives 72, which keeps the row below the
  // translucent status bar while the gradient runs beneath it.
  const { top } = useSafeAreaInsets();
  // Must stay below the hooks: they have to run in the same order whether there is an order or
  // not.
  if (!order) return <PaymentHeader navigation={navigation} onArrowClick={onArrowClick} />;

  const goBack = (): void => {
    onArrowClick();
    // The checkout's own action decides where back leads; the header only hands it the navigation.
    dispatch(actions.hitHandleNavigationCustomCheckoutFlow({ navigation }));
  };
  // Turns round the value of the last render and saves it in the store, from where it comes back
  // as isOpen.
  const toggle = (): void =>
    void dispatch(saveHeaderPayDetailVisibility({ isHeaderPayDetailVisible: !isOpen }));
  // Needs its capital letter, as JSX takes a lower-case name for a built-in element.
  const Chevron = isOpen ? ChevronUp : ChevronDown;

  return (
    <View>
      <DarkLook value>
        <Gradient
          {...GRAD_COORDS.GRAD_1}
          colors={GRAD_COLORS.COLOR_1}
          style={[styles.header, { paddingTop: 25 + top }]}
        >
          <StatusBarView backgroundColor={COLORS.white0} barStyle="light-content" translucent />
          <HeaderBackButton color={COLORS.white} image={COMMON_ICONS.fdBackButton} onPress={goBack} />
          <View style={styles.texts}>
            <RoleText kind="note">{texts.buying}</RoleText>
            <RoleText kind="heading" numberOfLines={1}>
              {texts.pkg_title(getPackageTitleName(order.plan.name))}
            </RoleText>
          </View>
          <PressArea
            accessibilityState={{ expanded: isOpen }}
            hitSlop={12}
            onPress={toggle}
            style={styles.toggle}
            testID="checkout_details"
          >
            <RoleText kind="note">{isOpen ? texts.less_details : texts.view_details}</RoleText>
            <Chevron color={COLORS.white} size={16} />
          </PressArea>
        </Gradient>
      </DarkLook>
      {isOpen && (
        <View style={styles.details}>
          <PriceRows order={order} payable={payable} />
        </View>
      )}
    </View>
  );
};

/**
 * The texts take the width that is left, so a long name is cut to one line and the toggle keeps
 * its place. The details lie outside DarkLook and so use the light roles.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingBottom: 16, paddingRight: 16 },
  texts: { flex: 1, gap: 2, marginLeft: 12 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  details: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
});
