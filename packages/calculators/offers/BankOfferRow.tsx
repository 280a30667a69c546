/*
 * Draws one bank of a list: its logo and, beside it, its name and its range of rates. Both texts
 * share one look, so a selected bank turns medium in both at once. A bank without a logo gets the
 * stock picture.
 */
import { StyleSheet, View } from 'react-native';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import type { BankOffer } from './bankOffers';

interface BankOfferRowProps {
  item: BankOffer;
  isSelected: boolean;
}

/** From the bank's first rate to its last: 8.5% - 10.2%. */
const rateRange = ({ interest_rates: rates }: BankOffer): string =>
  rates.length ? `${rates[0]?.interest_rate}% - ${rates.at(-1)?.interest_rate}%` : '';

export const BankOfferRow = ({ item, isSelected }: BankOfferRowProps) => {
  const look = {
    fontType: isSelected ? 'medium' : 'normal',
    numberOfLines: 1,
    style: styles.text,
    type: textTypes.regular,
  } as const;
  // The first and the last rate are taken as they come, not the lowest and the highest: 10.2, 8.5,
  // 9.1 reads 10.2% - 9.1%. Without rates this is empty, and the second text is left out.
  const range = rateRange(item);
  return (
    <View style={styles.row}>
      <KitImage
        cacheImage
        resizeMode="contain"
        source={item.bank_logo || COMMON_ICONS.defultBankLogo}
        style={styles.logo}
      />
      <View style={styles.texts}>
        <SimpleText {...look}>{item.bank}</SimpleText>
        {range !== '' && <SimpleText {...look}>{range}</SimpleText>}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: 30, height: 30, marginRight: 18 },
  texts: { flexShrink: 1 },
  text: { letterSpacing: 0.16 },
});
