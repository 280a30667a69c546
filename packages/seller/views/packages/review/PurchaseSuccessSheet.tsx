/*
 * Shows a picture, a heading and a line of text about a finished purchase in the app's modal box,
 * with one button to close it. `showPurchaseSuccess` is the way in: it hands the sheet to
 * `showModal` and decides what follows. A given `next` is tied to the closing of the modal, while
 * the default step is tied to the Done button.
 */
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { moderateScale } from '@tavreno/common/ui/theme/wholeScaling';
import { hideModal, showModal } from '../../shared/modalBox';
import { navigateToRequiredScreenSeller } from '../../shared/navigateToRequiredScreenSeller';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { successModalData } from '../successModalData';

interface PurchaseSuccessSheetProps {
  productName?: string;
  /** Once the sheet is gone. */
  onDone?: () => void;
}

/** What has been bought for a listing besides its package now works for it. */
export const PurchaseSuccessSheet = ({ productName, onDone }: PurchaseSuccessSheetProps) => {
  // Read here and not passed in, so callers need only the product's name; `successModalData` gets
  // both.
  const userName = useSellerSelector(UserSelectors.getUserName);
  // Picture and texts come from one call, so they can't belong to different products.
  // `productName` may be undefined: both callers in afterPurchase leave it out for a boost.
  const { image, heading, info } = successModalData({ productName, userName });
  return (
    <View style={styles.sheet} testID="purchaseSuccess">
      <KitImage resizeMode="contain" source={image} style={styles.picture} />
      <RoleText kind="heading" style={styles.text}>
        {heading}
      </RoleText>
      <RoleText style={styles.text} tone="quiet">
        {info}
      </RoleText>
      <ActionButton
        backgroundColor={ROLES.light.inset}
        containerStyle={styles.button}
        onPress={() => hideModal({ whenGone: onDone })}
        testID="purchaseDone"
        title={SELLER_CONSTANTS.DONE}
        titleColor={ROLES.light.quiet}
      />
    </View>
  );
};

/** Shows it over whatever is open. Something else may follow it, however it is closed. */
export const showPurchaseSuccess = (productName?: string, next?: () => void): void =>
  showModal({
    disableSafeArea: true,
    onModalClose: next,
    // With a `next`, the sheet gets no `onDone`, because `onModalClose` already carries that step
    // and a second path could run it twice. Without one, only Done leads to
    // `navigateToRequiredScreenSeller`.
    renderedComponent: () => (
      <PurchaseSuccessSheet
        onDone={next ? undefined : navigateToRequiredScreenSeller}
        productName={productName}
      />
    ),
  });

const styles = StyleSheet.create({
  sheet: { rowGap: 12, padding: 24, paddingTop: 40 },
  picture: { alignSelf: 'center', width: moderateScale(156), height: moderateScale(112) },
  text: { textAlign: 'center' },
  button: { height: 48, marginTop: 8, borderRadius: 10 },
});
