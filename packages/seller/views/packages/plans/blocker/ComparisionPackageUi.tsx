/*
 * Lays the plans side by side and lists the benefits of the chosen one. A press on a card stores
 * just its packageName; from that name and data each render finds the plan, which feeds the marked
 * card, the feature rows and the button. As all three read the same plan, the button buys the one
 * whose benefits are on show. The strip gets the name too, to bring that card into sight.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_TEST_IDS } from '../../../shared/SELLER_TEST_IDS';
import { BestDiscountHeader } from './BestDiscountHeader';
import { BLOCKER_TEXTS } from './BLOCKER_TEXTS';
import type { BlockerPlansProps } from './OneLinePackageUi';
import { OwnersSoldClaim } from './OwnersSoldClaim';
import { PlanCard, type PlanCardProps } from '../PlanCard';
import { PlanFeatureRow } from './PlanFeatureRow';
import { PlanStrip } from '../PlanStrip';

const { FREE_ENQUIRY_LIMIT, INTERESTED_BUYERS, POPULAR, UPGRADE_TO_BUYERS, VALID_DAYS } = BLOCKER_TEXTS;

const ComparisionHeader = () => (
  <View style={styles.header}>
    <RoleText kind="note" style={styles.centred}>
      {FREE_ENQUIRY_LIMIT}
    </RoleText>
    <RoleText kind="heading" style={styles.centred}>
      {INTERESTED_BUYERS}
    </RoleText>
  </View>
);

/**
 * The badge text goes to every card alike; isPopular is not looked at here.
 */
const ComparisionPlanCard = (props: Pick<PlanCardProps, 'item' | 'selected' | 'onSelect'>) => (
  <PlanCard {...props} badge={POPULAR} numberOfCards={4}>
    <RoleText kind="note">{VALID_DAYS(props.item.validity)}</RoleText>
  </PlanCard>
);

/** The packages beside each other, and what the chosen one brings. */
export const ComparisionPackageUi = ({ data, onBuyClick }: BlockerPlansProps) => {
  // Undefined until the first press. A name is kept rather than a plan, so that fresh data brings
  // a fresh plan.
  const [chosenName, setChosenName] = useState<string>();
  // Without a popular plan nothing is chosen at first: no features are listed and the button stays
  // disabled until a card is pressed.
  const first = data.find(({ isPopular }) => isPopular)?.packageName;
  const name = chosenName ?? first;
  // Undefined too when data no longer holds a pressed name; there is no way back to the popular
  // plan then.
  const chosen = data.find(({ packageName }) => packageName === name);
  // Goes on top of the footer's own 16: an inset of 34 makes 50 below the claim.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page} testID={SELLER_TEST_IDS.COMPARISION_PACKAGE_UI}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <ComparisionHeader />
        <View style={styles.discounts}>
          <BestDiscountHeader />
        </View>
        <PlanStrip
          chosen={name}
          plans={data}
          renderPlan={(plan) => (
            <ComparisionPlanCard
              key={plan.packageName}
              item={plan}
              onSelect={({ packageName }) => setChosenName(packageName)}
              selected={plan === chosen}
            />
          )}
        />
        <View style={styles.features}>
          {chosen?.featuresV2.map((feature, index) => (
            <PlanFeatureRow key={index} feature={feature} selectedPlanData={chosen} />
          ))}
        </View>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: 16 + bottom }]}>
        <PrimaryButton
          // A press that was meant for another package buys nothing.
          key={name}
          disabled={!chosen}
          onPress={() => chosen && onBuyClick(chosen)}
          testID="buyPlan"
          title={UPGRADE_TO_BUYERS}
        />
        <OwnersSoldClaim />
      </View>
    </View>
  );
};

/**
 * The page has to fill the height, so that the plans scroll above a footer that stays in place.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { rowGap: 16, paddingBottom: 16 },
  header: { rowGap: 4, paddingTop: 10, paddingHorizontal: 16 },
  discounts: { rowGap: 8, paddingHorizontal: 16 },
  centred: { textAlign: 'center', fontFamily: FONTS.appFont },
  features: { rowGap: 8, paddingHorizontal: 16 },
  footer: {
    rowGap: 8,
    padding: 16,
    backgroundColor: ROLES.light.card,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
});
