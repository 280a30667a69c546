/*
 * Puts a plan's name and its price break-up into the shared plan sheet. The price comes from the
 * page's own pricing function, so the sheet agrees with what the page works out for the same plan.
 * The item may be absent; the name is read with optional steps, and the pricing function is then
 * called without a plan.
 */
import { StyleSheet } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { PlanDetailModal } from '../kit/PlanDetailModal';
import type { PricedSheetProps } from '../kit/planSheets';
import { useTP } from '../kit/useTP';
import { GstBreakUp } from './GstBreakUp';

/** What a plan costs in the end, and the button that buys it. */
export const GstInfoModal = ({ visible, onClose, item }: PricedSheetProps) => (
  <PlanDetailModal onClose={onClose} testID="tpGstSheet" visible={visible}>
    <BaseText accessibilityRole="header" look={styles.title}>
      {textOf(item?.product_detail?.[0]?.name)}
    </BaseText>
    <GstBreakUp price={useTP().priceOf(item)} />
  </PlanDetailModal>
);

const styles = StyleSheet.create({
  title: { ...Titles.t16_500, marginRight: 30, marginBottom: 20, color: COLORS.white },
});
