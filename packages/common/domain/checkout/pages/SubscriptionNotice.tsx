/*
 * Tells the payer of a subscription what is charged now, and what is charged each month from which
 * date. Amount, first name and the number of months come from the subscription data, and the date
 * is reckoned from the present moment while drawing. It hides without a subscription id.
 */
import { StyleSheet, View } from 'react-native';
import Info from 'lucide-react-native/icons/info';
import { parseDateForDtMonYrNotComma } from '../../../shared/dates/formatDate';
import { instant } from '../../../shared/dates/instant';
import { useIsKeyboardVisible } from '../../../ui/screens/useIsKeyboardVisible';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';
import { COURRENCY } from '../variant/checkoutStrings';
import { checkoutColors } from './checkoutLook';
import { formatPriceWithCommas } from './formatPriceWithCommas';
import { strings } from './subscriptionStrings';
import { useCheckout } from './useCheckout';

/** Says what a payment that repeats itself charges now and later. */
export const SubscriptionNotice = () => {
  // `month` is how far off the monthly charge is. With 1, a notice drawn on 10 March names 10
  // April. When it is missing, 0 names the current day.
  const { subScriptionId, amount, month = 0, firstName } = useCheckout('getSubcriptionData');
  const isKeyboardVisible = useIsKeyboardVisible();
  // The band also gives way while the keyboard is open, which leaves that room to the fields being
  // typed in.
  if (!subScriptionId || isKeyboardVisible) return null;
  // One amount serves both parts of the sentence, so the first payment and the monthly ones are
  // stated as equal.
  const price = formatPriceWithCommas(amount);
  // On a day that the month lacks, its last one takes the place.
  const firstCharge = parseDateForDtMonYrNotComma(instant().add(month, 'month').valueOf());
  // The bold pieces are nested in one text, so the sentence wraps as a whole. The first name
  // brings its own comma and space, and without a name both are left out.
  return (
    <View style={styles.band}>
      <Info color={checkoutColors.gold} size={12} />
      <BaseText look={styles.text}>
        {strings.TO_BEGIN_YOUR_SUBSCRIPTION}
        <BaseText look={styles.bold}>{`${strings.PAYMENT_OF}${price} ${strings.WILL_BE_CHARGED}`}</BaseText>
        {` ${firstName ? `${firstName}, ` : ''}${strings.WILL_THEN_CHARGE} `}
        <BaseText look={styles.bold}>
          {`${COURRENCY.ruppee}${price} ${strings.EVERY_MONTH} ${firstCharge}`}
        </BaseText>
      </BaseText>
    </View>
  );
};

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: checkoutColors.yellow,
    backgroundColor: checkoutColors.paleYellow,
  },
  text: { ...FONTS.getFontStyle(), flex: 1, fontSize: 10, lineHeight: 12, color: COLORS.black2 },
  bold: { ...FONTS.getFontStyle('500'), fontSize: 10, lineHeight: 12 },
});
