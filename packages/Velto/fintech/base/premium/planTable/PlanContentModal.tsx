/*
 * Shows one plan in full inside the shared sheet: its emoji, its name, a ticked list of benefits
 * and its price. The benefits are derived from the plan, and the price comes from the page's
 * pricing function, so this sheet does no sums of its own. The item may be absent, and is read
 * with that in mind. Each benefit's text is also its list key, so the texts within a plan have to
 * differ.
 */
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Headings } from '@tavreno/common/ui/theme/tokens/typography';
import { PlanDetailModal } from '../kit/PlanDetailModal';
import { GRADIENT_COLORS } from '../kit/planGradients';
import type { PricedSheetProps } from '../kit/planSheets';
import { TpEmojiIcon } from '../kit/TpEmojiIcon';
import { TpTickItem } from '../kit/TpTickItem';
import { useTP } from '../kit/useTP';
import { planBenefitsOf } from './planBenefits';
import { TPPriceStructure4 } from './TPPriceStructure4';

/** All that a plan brings. */
export const PlanContentModal = ({ visible, onClose, item }: PricedSheetProps) => {
  const { priceOf } = useTP();
  return (
    <PlanDetailModal onClose={onClose} testID="tpPlanSheet" visible={visible}>
      <TpEmojiIcon emojiType={item?.priority} size={56} />
      <BaseText accessibilityRole="header" look={styles.name}>
        {textOf(item?.product_detail?.[0]?.name)}
      </BaseText>
      <View style={styles.benefits}>
        {planBenefitsOf(item).map((benefit) => (
          <TpTickItem key={benefit} title={benefit} />
        ))}
      </View>
      <Gradient colors={GRADIENT_COLORS.COLOR_LAYER} style={styles.price}>
        <TPPriceStructure4 isRow price={priceOf(item)} />
      </Gradient>
    </PlanDetailModal>
  );
};

/**
 * The vertical margin belongs to the list's box, so the name and the price keep their distance
 * even when the list is empty.
 */
const styles = StyleSheet.create({
  name: { ...Headings.h22_500, marginTop: 12, color: COLORS.white },
  benefits: { gap: 12, marginVertical: 16 },
  price: { padding: 14, borderRadius: 12 },
});
