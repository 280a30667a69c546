/*
 * Draws a button whose label holds its text, the price to pay and, struck through, the earlier
 * price. Both prices go through getFormattedPrice with the same flags, so they read alike. What
 * isn't taken out by name, such as style, disabled and testID, goes to PressArea as it came.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';

/**
 * Number(displayPrice) > 0 decides about the struck price, so 0, '' and text that isn't a number,
 * such as '1,299', show the offer alone.
 */
interface InsurancePriceButtonProps {
  text: string;
  /** Rupees before the offer: 0 when there is none. */
  displayPrice: number | string;
  offerPrice: number | string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  testID?: string;
}

/** What it does, for how much, and for how much it was done before. */
export const InsurancePriceButton = ({
  text,
  displayPrice,
  offerPrice,
  onPress = EMPTY_STATE.METHOD,
  ...rest
}: InsurancePriceButtonProps) => (
  <PressArea {...rest} onPress={onPress}>
    <RoleText kind="button" style={styles.text}>
      {`${text} ${getFormattedPrice(offerPrice, true, false)}`}
      {Number(displayPrice) > 0 && (
        <>
          {'   '}
          <RoleText style={styles.struck} tone="quiet">
            {getFormattedPrice(displayPrice, true, false)}
          </RoleText>
        </>
      )}
    </RoleText>
  </PressArea>
);

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  struck: { textDecorationLine: 'line-through' },
});
