/*
 * Draws one figure of the credit summary with its description, and optionally a link for earning
 * more. The value, sign and total together decide the text, while `cta` alone decides whether the
 * link appears. Pressing the link closes the modal and leads on to the unverified listings.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { hideModal } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SV_SOURCES } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { openUnverifiedListings } from './openUnverifiedListings';

interface CreditSummaryItemProps {
  value: number;
  description: string;
  textColor?: string;
  /** It was added. */
  sign?: boolean;
  total?: number;
  /** Leads to more of them. */
  cta?: boolean;
}

/**
 * A total above 0 wins over the sign: 5 with `sign` reads "+5", but 5 with a total of 20 reads
 * "5/20", signed or not. Without a total the default of 0 leaves the second part out.
 */
export const CreditSummaryItem = ({
  value,
  description,
  textColor = VELTO_COLORS.black2,
  sign = false,
  total = 0,
  cta = false,
}: CreditSummaryItemProps) => {
  const dispatch = useSellerDispatch();
  // The dispatch is handed to `hideModal` as its callback, not run beside it.
  const earnMore = (): void =>
    hideModal({ whenGone: () => void dispatch(openUnverifiedListings(SV_SOURCES.CREDITS_SUMMARY)) });
  return (
    <View style={styles.item}>
      <RoleText kind="title" style={{ color: textColor }}>
        {sign && total <= 0 ? `+${value}` : value}
        {total > 0 && (
          <RoleText kind="note" tone="quiet">
            {`/${total}`}
          </RoleText>
        )}
      </RoleText>
      <RoleText kind="note" tone="quiet">
        {description}
      </RoleText>
      {cta && (
        <PressArea hitSlop={12} onPress={earnMore} style={styles.more} testID="earnMoreCredits">
          <RoleText tone="accent">{SELLER_CONSTANTS.EARN_MORE_CREDITS}</RoleText>
        </PressArea>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  item: { rowGap: 2 },
  more: { alignSelf: 'flex-start', marginTop: 4 },
});
