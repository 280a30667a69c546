/*
 * Shows the info text of one benefit's webBenefit record in a PlanDetailModal and hands visibility
 * and closing straight through; without a webBenefit the sheet still opens, but with no text in
 * it.
 */
import { StyleSheet } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { PlanDetailModal } from '../kit/PlanDetailModal';
import type { RmInfoModalProps } from '../kit/planSheets';

/** Explains a row of the table. */
export const RmInfoModal = ({ visible, onClose, item: { webBenefit } }: RmInfoModalProps) => (
  <PlanDetailModal onClose={onClose} testID="tpBenefitSheet" visible={visible}>
    <BaseText look={styles.text}>{webBenefit?.info}</BaseText>
  </PlanDetailModal>
);

const styles = StyleSheet.create({
  text: { ...Titles.t16_500, lineHeight: 24, marginRight: 30, color: COLORS.white },
});
