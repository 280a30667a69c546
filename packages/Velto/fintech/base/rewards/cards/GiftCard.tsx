import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { GIFT_CARD_TYPES, isExpired, isUnclaimed, isValidAmountToClaim } from '../rewardCards';
import { GiftCardInfo } from './GiftCardInfo';
import { openedTexts, type GiftCardType } from './giftCardTexts';
import { customBgStylesForCashbackRewardsPage, UnclaimedCouponFace } from './UnclaimedCouponFace';
import { UnclaimedGiftCard } from './UnclaimedGiftCard';

interface OpenedFaceProps {
  orderId: number | string;
  couponId?: number | string;
  /** Rupees. */
  amount?: number;
  status?: string;
  cardType: GiftCardType;
  /** A tile of a grid. Else it goes across the page. */
  isSquare?: boolean;
  /** The page of all cards shows opened ones as they were, with what they held laid over them. */
  isOnCardsPage?: boolean;
  /** The payee has the money of the payment. */
  isPaidOut?: boolean;
  /** How the page calls the payment's state. */
  orderStatusLabel?: string;
  isStatusClaimed?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  customImageProps?: StyleProp<ImageStyle>;
}

export const OpenedFace = ({
  orderId,
  couponId = 0,
  amount = 0,
  status,
  cardType,
  isSquare = false,
  isOnCardsPage = false,
  isPaidOut = false,
  orderStatusLabel,
  isStatusClaimed = false,
  containerStyle,
  customImageProps,
}: OpenedFaceProps) => {
  if (isOnCardsPage)
    return (
      <UnclaimedCouponFace
        couponId={couponId}
        giftBgCustomStyles={customBgStylesForCashbackRewardsPage}
        orderId={orderId}
      />
    );
  if (orderStatusLabel === otherServicesStrings.payoutFailed) return null;
  return (
    <GiftCardInfo
      cardType={cardType}
      containerStyle={containerStyle}
      couponId={couponId}
      customImageProps={customImageProps}
      isSquare={isSquare}
      isStatusClaimed={isStatusClaimed || (cardType === GIFT_CARD_TYPES.NORMAL && isExpired(status))}
      orderId={orderId}
      texts={openedTexts({ cardType, amount, isSquare, isPaidOut })}
    />
  );
};

export interface GiftCardProps extends OpenedFaceProps {
  /** It shows what it held, though its status says that it is closed. */
  isOpened?: boolean;
  onOpen?: () => void;
  /** For a card that has won. */
  onDetail?: () => void;
}

/** A card with cashback: closed until the payer opens it, then with what it held. */
export const GiftCard = ({ isOpened = false, onOpen, onDetail, ...face }: GiftCardProps) => {
  const { orderId, couponId, status, amount = 0, isSquare = false } = face;
  if (!status) return null;
  if (!isOpened && (isUnclaimed(status) || isExpired(status)))
    return (
      <UnclaimedGiftCard
        couponId={couponId}
        isSquare={isSquare}
        onPress={isUnclaimed(status) ? onOpen : undefined}
        orderId={orderId}
      />
    );
  const canShowMore = onDetail && isValidAmountToClaim(amount);
  return canShowMore ? (
    <PressArea activeOpacity={0.7} onPress={onDetail} style={styles.card} testID={`opened_card_${couponId}`}>
      <OpenedFace {...face} />
    </PressArea>
  ) : (
    <View style={styles.card} testID={`opened_card_${couponId}`}>
      <OpenedFace {...face} />
    </View>
  );
};

const styles = StyleSheet.create({ card: { minHeight: 1 } });
