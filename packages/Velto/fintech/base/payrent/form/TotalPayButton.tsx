import { StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';

/** Rupees. */
export interface PayableAmounts {
  readonly totalPayableAmount: number;
  /** What paying costs beside the amount. It is part of the total. */
  readonly convFee?: number;
  /** Of the protection that is bought with it: also part of the total, and nobody pays it unseen. */
  readonly premium?: number;
  /** The same of the fee subscription. */
  readonly subscription?: number;
  /** What discounts have taken off the total. */
  readonly totalSavings?: number;
}

interface TotalPayButtonProps {
  data: PayableAmounts;
  onPress: () => void;
  /** Opens what the total is made of; in the sheet that shows it, closes it. */
  onArrowPress: () => void;
  /** It stands in that sheet. */
  fromRetScreen?: boolean;
  disabled?: boolean;
  /** It looks disabled, but takes the press, which then says what is missing. */
  isDimmed?: boolean;
  /** Something is still asked or checked: nothing can be pressed. */
  loader?: boolean;
  testID?: string;
  loaderTestID?: string;
  /** Of the line above the button. */
  convFeeTestID?: string;
}

const price = (rupees: number): string => getFormattedPrice(rupees, true, false);

const noteOf = ({ convFee = 0, premium = 0, subscription = 0, totalSavings = 0 }: PayableAmounts): string => {
  const included = [
    convFee > 0 && `${price(convFee)} fee`,
    premium > 0 && `${price(premium)} protection`,
    subscription > 0 && `${price(subscription)} plan`,
  ]
    .filter(Boolean)
    .join(', ');
  return [included && `Includes ${included}`, totalSavings > 0 && `You save ${price(totalSavings)}`]
    .filter(Boolean)
    .join(' · ');
};

/** Pays the sum that it names. The line above it leads to what the sum is made of. */
export const TotalPayButton = ({
  data,
  onPress,
  onArrowPress,
  fromRetScreen = false,
  disabled = false,
  isDimmed = false,
  loader = false,
  testID,
  loaderTestID,
  convFeeTestID,
}: TotalPayButtonProps) => {
  const { inset, quiet } = useRoles();
  const { totalPayableAmount: total } = data;
  return (
    <View>
      {total > 0 && (
        <PressArea
          accessibilityLabel={fromRetScreen ? 'Hide payment details' : 'Show payment details'}
          onPress={onArrowPress}
          style={styles.line}
        >
          <RoleText kind="note" numberOfLines={2} style={styles.note} testID={convFeeTestID} tone="quiet">
            {!fromRetScreen && noteOf(data)}
          </RoleText>
          <RoleText kind="note">{fromRetScreen ? 'Hide details' : 'Details'}</RoleText>
          <KitImage
            source={COMMON_ICONS.arrowGreyDown}
            style={[styles.arrow, !fromRetScreen && styles.up]}
            tintColor={quiet}
          />
        </PressArea>
      )}
      <View testID={loader ? loaderTestID : undefined}>
        <PrimaryButton
          disabled={disabled}
          isBusy={loader}
          onPress={onPress}
          style={isDimmed && { backgroundColor: inset }}
          testID={testID}
          title={total > 0 ? `Pay ${price(total)}` : 'Pay'}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 36, paddingBottom: 4 },
  note: { flex: 1 },
  arrow: { width: 12, height: 12 },
  up: { transform: [{ rotate: '180deg' }] },
});
