/*
 * Joins the expiry line with a button that opens the subscription sheet, for both the active and
 * the expired card. The caller chooses the words on the button, while the event passed to the
 * sheet follows `isExpired`.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ExpiryLine } from './ExpiryLine';
import { EA } from './promoEvents';
import { useSubscription } from './useSubscription';
import { useSubscriptionSheet, type SubscriptionCardProps } from './useSubscriptionSheet';

const COLOURS = [COLORS.violet90, COLORS.violet78];

interface DuruvoZivoRenewBlockProps extends SubscriptionCardProps {
  title: string;
}

/**
 * `title` is taken out, so the sheet's hook gets the card's props only.
 */
export const DuruvoZivoRenewBlock = ({ title, ...card }: DuruvoZivoRenewBlockProps) => {
  // Separates a renewal after the end from one in advance, whatever the title says.
  const { isExpired } = useSubscription();
  const openSheet = useSubscriptionSheet(card);
  // The expiry line may render nothing, and the button then stands alone in the block. The
  // debounce of 500 keeps a quick double tap from opening the sheet twice.
  return (
    <View style={styles.block}>
      <ExpiryLine style={styles.expiry} />
      <PressArea
        activeOpacity={0.7}
        debounceTime={500}
        onPress={() => openSheet(isExpired ? EA.RENEW_CLICKED : EA.RENEW_ADVANCE_CLICKED)}
        testID="renew_subscription"
      >
        <Gradient colors={COLOURS} end={{ x: 0, y: 1 }} start={{ x: 1, y: 0 }} style={styles.button}>
          <BaseText look={styles.title}>{title}</BaseText>
        </Gradient>
      </PressArea>
    </View>
  );
};

const styles = StyleSheet.create({
  block: { borderRadius: 8, backgroundColor: COLORS.black18 },
  expiry: { justifyContent: 'center', padding: 4 },
  button: { alignItems: 'center', paddingVertical: 8, borderRadius: 8 },
  title: {
    fontFamily: FONTS.appFontMedium,
    fontSize: 10,
    lineHeight: 16,
    letterSpacing: 0.2,
    color: COLORS.white,
  },
});
