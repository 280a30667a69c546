/*
 * Shows the coupon field in a sheet, with an error line beneath it when there is something to say.
 * The page owns the coupon, the loading flag and the error; this component only passes presses and
 * edits on to it. Applying a code doesn't close the sheet from here.
 */
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import type { ApplyCouponModalProps } from '../kit/planSheets';
import { PlanSheet } from '../kit/PlanSheet';
import { strings } from '../kit/strings';
import { getErrorRespectiveString } from '../requests/getParseProductsData';
import { NewCouponInput } from './NewCouponInput';

/** Takes a coupon. The page closes it once the coupon counts. */
export const ApplyCouponModal = ({
  visible,
  onClose,
  coupon,
  onApply,
  isInputLoader,
  isCouponError,
  couponMetaInfo,
  resetCouponErrorState,
}: ApplyCouponModalProps) => {
  // An empty string means no error, and the line below the field is then left out altogether.
  const error = getErrorRespectiveString(isCouponError, couponMetaInfo);
  // Closing also clears the error, so the sheet doesn't open again with the complaint about an
  // earlier code.
  const close = (): void => {
    onClose();
    resetCouponErrorState();
  };
  return (
    <PlanSheet onClose={close} testID="tpCouponSheet" visible={visible}>
      <View style={styles.header}>
        <BadgePercent color={COLORS.royalPink} size={20} />
        <BaseText accessibilityRole="header" look={styles.title}>
          {strings.APPLY_COUPON}
        </BaseText>
      </View>
      <NewCouponInput
        isError={isCouponError}
        isLoader={isInputLoader}
        onChange={() => {
          // Editing after a refusal takes the error away. Without an error the page is not
          // bothered on each keystroke.
          if (isCouponError) resetCouponErrorState();
        }}
        onClick={onApply}
        value={coupon}
      />
      {error !== '' && (
        <BaseText accessibilityLiveRegion="polite" look={styles.error}>
          {error}
        </BaseText>
      )}
    </PlanSheet>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 30, marginBottom: 20 },
  title: { ...Titles.t16_500, color: COLORS.white },
  error: { ...SubTitles.s12_400, marginTop: 8, color: COLORS.red8 },
});
