/*
 * Shows a price in one row: a small rupee sign, the whole rupees with commas, and the paise only
 * if there are some. separateIntegerAndDecimal does the reading, so numbers and strings are taken
 * alike. It strips the trailing zeros of the paise, and the row pads them to two digits again.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { separateIntegerAndDecimal } from './separateIntegerAndDecimal';

interface InsurancePriceAmountProps {
  price?: number | string;
  style?: StyleProp<ViewStyle>;
  priceStyle?: StyleProp<TextStyle>;
  /** Of the rupees, without their sign and the paise. */
  testID?: string;
}

/** A price, its rupees large. */
export const InsurancePriceAmount = ({ price, style, priceStyle, testID }: InsurancePriceAmountProps) => {
  // 199.5 gives '199' and '5', which padEnd turns into .50, while '199.00' leaves decimal empty
  // and no point is drawn.
  const { integer, decimal } = separateIntegerAndDecimal(price);
  return (
    <View style={[styles.row, style]}>
      <RoleText kind="note">{'₹ '}</RoleText>
      <RoleText kind="title" style={[styles.price, priceStyle]} testID={testID}>
        {numberWithCommas(integer)}
      </RoleText>
      {decimal !== '' && <RoleText kind="note">{`.${decimal.padEnd(2, '0')}`}</RoleText>}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center' },
  price: { lineHeight: 22 },
});
