import { StyleSheet } from 'react-native';
import { COURRENCY } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';

interface TpExpSavingsBannerProps {
  /** What the buyer saves. */
  config?: { totalSaving?: string; savingAmount?: number | string };
  /** Takes its place: a text between two pictures. */
  titleConfig?: { leftIcon?: string; rightIcon?: string; rzpDetails?: string };
}

/** What speaks for buying now. */
export const TpExpSavingsBanner = ({ config = {}, titleConfig = {} }: TpExpSavingsBannerProps) => {
  const { totalSaving, savingAmount } = config;
  const { leftIcon, rightIcon, rzpDetails } = titleConfig;
  return (
    <Gradient
      colors={[COLORS.white20, COLORS.white10]}
      end={{ x: 1, y: 0 }}
      start={{ x: 0, y: 0 }}
      style={styles.card}
      testID="checkout_savings"
    >
      {isEmpty(titleConfig) ? (
        Boolean(totalSaving && savingAmount) && (
          <HighlightedText
            highlightStyle={styles.strong}
            style={[TEXT_STYLES.note, styles.text]}
            text={totalSaving}
            wordsToHighlight={[`${COURRENCY.ruppee}${savingAmount}`]}
          />
        )
      ) : (
        <>
          {Boolean(leftIcon) && <KitImage resizeMode="contain" source={leftIcon} style={styles.icon} />}
          <BaseText look={[TEXT_STYLES.note, styles.text]}>{rzpDetails}</BaseText>
          {Boolean(rightIcon) && <KitImage resizeMode="contain" source={rightIcon} style={styles.icon} />}
        </>
      )}
    </Gradient>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 32,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  text: { flexShrink: 1, textAlign: 'center', color: COLORS.white },
  strong: { fontFamily: FONTS.appFontMedium, color: COLORS.light_yellow },
  icon: { width: 20, height: 20 },
});
