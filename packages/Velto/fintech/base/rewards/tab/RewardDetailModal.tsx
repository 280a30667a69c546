/*
 * Shows one card over the whole screen, with a line below it saying where its money is. The caller
 * owns both the open flag and the coupon id; the window and the close button merely call onClose.
 * The modal and the CashbackCardView inside it each read the store by that same id, so card and
 * line describe one record. moneyLine is a plain function of the record and can be used apart from
 * the modal.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import X from 'lucide-react-native/icons/x';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { REWARD_CARD_IMAGES } from '../cards/REWARD_CARD_IMAGES';
import { CouponSelector } from '../coupons/CouponSelector';
import { isExpired, isRedeemed, type CouponCardRecord } from '../rewardCards';
import { CashbackCardView } from './CashbackCardView';

interface RewardDetailModalProps {
  /**
   * The component stays mounted while this is false, so its hooks and the store lookup run for a
   * closed modal too.
   */
  openGiftCardDetailsModal: boolean;
  onClose: () => void;
  /** The id of the card's coupon. */
  selectedGiftCardOrderId: number | string;
}

const { moneyRefunded, moneyWillBeRefunded, couponAdded, couponWillBe } = otherServicesStrings;

/** Where the card's money is. */
export const moneyLine = ({ status, jackpotCard }: CouponCardRecord): string => {
  // Expiry is tested first and wins over everything else: an expired card gets an empty line,
  // whether or not it was a jackpot.
  if (isExpired(status)) return '';
  // Jackpot cards speak of a refund and the others of a coupon. In both pairs a redeemed status
  // picks the sentence for what has happened, and any other status the one for what will happen.
  if (jackpotCard) return isRedeemed(status) ? moneyRefunded : moneyWillBeRefunded;
  return isRedeemed(status) ? couponAdded : couponWillBe;
};

/** A card that has the screen for itself. */
export const RewardDetailModal = ({
  openGiftCardDetailsModal,
  onClose,
  selectedGiftCardOrderId: couponId,
}: RewardDetailModalProps) => {
  const { top } = useSafeAreaInsets();
  // The live window width is used, so the box follows a rotation. The 72 taken off below is the
  // box's margin of 36 on each side: a window 360 wide gives a box of 288.
  const { width } = useWindowDimensions();
  // shallowEqual compares the record field by field, so a new object with the same values does not
  // render the modal again.
  const card = useSuiteSelector(
    (state) => CouponSelector.getCouponGiftCardDataForOrderId(state, couponId),
    shallowEqual,
  );
  // The window reaches under the status bar, so the close button is moved down by the safe inset
  // plus 24: an inset of 40 puts it at 64.
  return (
    <ModalWindow
      animationType="fade"
      onClose={onClose}
      statusBarTranslucent
      transparent
      visible={openGiftCardDetailsModal}
    >
      <DarkLook value>
        <View style={styles.screen} testID="reward_detail">
          <KitImage resizeMode="stretch" source={REWARD_CARD_IMAGES.stage} style={styles.background} />
          <View style={[styles.box, { width: width - 72 }]}>
            <CashbackCardView couponId={couponId} />
          </View>
          <SimpleText
            numberOfLines={2}
            style={[styles.line, card.jackpotCard && styles.apart]}
            text={moneyLine(card)}
            type={textTypes.small}
          />
          <PressArea
            accessibilityLabel="Close"
            hitSlop={12}
            onPress={onClose}
            style={[styles.close, { top: top + 24 }]}
            testID="reward_detail_close"
          >
            <X color={COLORS.white} size={12} />
          </PressArea>
        </View>
      </DarkLook>
    </ModalWindow>
  );
};

/**
 * The background is absolute and drawn first, so it lies behind the rest and takes no part in the
 * centring.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.black },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  close: {
    position: 'absolute',
    left: 22,
    padding: 6,
    borderWidth: 1,
    borderColor: COLORS.white,
    borderRadius: 30,
  },
  box: { marginHorizontal: 36, borderRadius: 16, backgroundColor: COLORS.black37, overflow: 'hidden' },
  line: { marginHorizontal: 36, color: COLORS.white, textAlign: 'center' },
  apart: { marginTop: 24 },
});
