/*
 * Shows the chosen package on a review card: its title, one line on its benefit with a fitting
 * icon, and how long it is valid. The plan comes from the parent, the benefits from the store, and
 * `getOwnerReviewPaymentInfo` joins the two. The link to change the package is drawn only if
 * `onChange` is given.
 */
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { OwnerOrderReviewSelectors } from '../owner/ownerOrderReview';
import { getPackageTitleName } from '../packageTitles';
import type { OwnerOrderPlan } from '../pricing/orderPrice';
import { getValidityText } from '../pricing/packageTexts';
import { getOwnerReviewPaymentInfo } from './packageBenefit';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';
import { ReviewCard } from './ReviewCard';

interface SelectedPackageCardProps {
  /**
   * `name` decides the title and the icon, `data` the benefits and the validity. `data` may be
   * undefined, and `getValidityText` is then called with undefined.
   */
  plan: OwnerOrderPlan;
  /** Where another package can be had. */
  onChange?: () => void;
}

/** The package that is bought: what it brings, and until when. */
export const SelectedPackageCard = ({ plan, onChange }: SelectedPackageCardProps) => {
  const benefits = useSellerSelector(OwnerOrderReviewSelectors.getBenefits);
  // As long as the store holds no benefits, an empty object takes their place. The lookup by
  // package id then finds no contacts, and a matching-buyers package falls back to 'Get contacts
  // of people who look for a home like yours'.
  const { Icon, text } = getOwnerReviewPaymentInfo(plan, benefits.benefitsData ?? EMPTY_STATE.OBJECT);
  return (
    <ReviewCard
      extra={
        onChange && (
          <PressArea hitSlop={12} onPress={onChange} testID="changePackage">
            <RoleText tone="accent">{REVIEW_TEXTS.CHANGE_PACKAGE}</RoleText>
          </PressArea>
        )
      }
      testID="selectedPackage"
      title={`${getPackageTitleName(plan.name)} package`}
    >
      <View style={styles.row}>
        <View style={styles.benefit}>
          <Icon color={ROLES.light.accent} size={25} style={styles.icon} />
          <RoleText kind="note" style={styles.text}>
            {text}
          </RoleText>
        </View>
        <RoleText kind="note" style={styles.validity}>
          {getValidityText(plan.data?.promotedDays)}
        </RoleText>
      </View>
    </ReviewCard>
  );
};

/**
 * The benefit is at most 138 wide, and both texts may shrink, so long ones wrap within the row.
 * The icon has `flexShrink: 0`, as it would otherwise be squeezed by the text beside it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    columnGap: 12,
    padding: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.grey30,
    borderRadius: 8,
  },
  benefit: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', columnGap: 8, maxWidth: 138 },
  icon: { flexShrink: 0 },
  text: { flexShrink: 1 },
  validity: { flexShrink: 1, textAlign: 'right' },
});
