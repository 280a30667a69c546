/*
 * Offers plans as cards of a fixed width below a heading. The carousel hands PlanList the card as
 * its Item together with the handlers, and the card expects to get them back with one plan. From
 * there two ways lead on: to the details of the plan, or straight to buying it.
 */
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { InsurancePriceButton } from './InsurancePriceButton';
import { INSURANCE_PRODUCT_TEST_IDS as ids } from './insurancePlanTestIds';
import type { PlanHandlers, PlanItemProps } from './planHandlers';
import { getBackColors, insuranceSubtitleMapper } from './planLooks';
import { PlanList } from './PlanList';
import { sectionStyles } from './sectionStyles';

/** A plan, for somebody who knows what protections are. */
export const InsurancePlanCard = ({ plan, openInsuranceDetailsModal, handleBuyInsurance }: PlanItemProps) => {
  const { card, line, tint } = useRoles();
  // The details get only the type and the id, under these short names, so whoever opens them has
  // to find the plan by those. Buying gets the plan itself.
  const { insurancePlanId: id, orderType: type, displayPrice, offerPrice } = plan;
  // These looks only fill gaps: a title or picture of the plan goes first, and an empty one counts
  // as missing.
  const { heading, image } = getBackColors(type);
  // Buying needs an offer price above 0. At 0 the card keeps its way to the details and loses the
  // button, so a plan without a price can't be bought from here.
  return (
    <View style={[styles.card, { backgroundColor: card, borderColor: line }]}>
      <View style={styles.row}>
        <KitImage resizeMode="contain" source={plan.tileImageUrl || image} style={styles.icon} />
        <View style={styles.fill}>
          <RoleText kind="heading" numberOfLines={1} testID={ids.INSURANCE_TITLE}>
            {plan.tileTitleText || heading}
          </RoleText>
          <RoleText kind="note" testID={ids.INSURANCE_PLAN_TYPE} tone="accent">
            {insuranceSubtitleMapper[plan.policyType]}
          </RoleText>
        </View>
      </View>
      <RoleText numberOfLines={3} style={styles.fill} testID={ids.INSURANCES_SUBTITLE} tone="quiet">
        {plan.tileSubTitleText}
      </RoleText>
      <View style={styles.row}>
        <PressArea
          onPress={() => openInsuranceDetailsModal({ type, id })}
          style={styles.more}
          testID={ids.KNOW_MORE(id)}
        >
          <RoleText tone="accent">{otherServicesStrings.knowMore}</RoleText>
        </PressArea>
        {offerPrice > 0 && (
          <InsurancePriceButton
            displayPrice={displayPrice}
            offerPrice={offerPrice}
            onPress={() => handleBuyInsurance(plan)}
            style={[styles.buy, { backgroundColor: tint }]}
            testID={ids.BUY(id)}
            text="Buy"
          />
        )}
      </View>
    </View>
  );
};

/** What else can be bought, for somebody who has a policy. */
export const InsurancePlanCarousel = (handlers: PlanHandlers) => (
  <View style={sectionStyles.section}>
    <RoleText kind="heading" style={[sectionStyles.heading, styles.heading]}>
      {otherServicesStrings.weGotYouCovered}
    </RoleText>
    <PlanList {...handlers} Item={InsurancePlanCard} testID="insurance_plan_cards" />
  </View>
);

/**
 * fill works in two directions: in the row it gives the title the width beside the icon, and in
 * the card it gives the text the height that is left, which keeps the buttons at the foot.
 */
const styles = StyleSheet.create({
  heading: { marginHorizontal: 24 },
  card: { width: 294, gap: 12, padding: 16, borderWidth: 1, borderRadius: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  icon: { width: 44, height: 44 },
  fill: { flex: 1 },
  more: { justifyContent: 'center', minHeight: 44 },
  buy: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 16, borderRadius: 8 },
});
