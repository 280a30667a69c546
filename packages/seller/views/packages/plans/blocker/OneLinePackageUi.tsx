/*
 * Shows the plans as a list of cards under the notice that the free enquiries are used up. There
 * is no chosen state: a press hands its plan straight to onBuyClick. Above each card stands a
 * pitch looked up by the package's name, and PriceView works out the price with the discounts that
 * hold now. The props type is shared with the comparison layout, which lets the screen swap one
 * for the other.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_TEST_IDS } from '../../../shared/SELLER_TEST_IDS';
import type { PackagePlan } from '../../owner/packagePlans';
import { BestDiscountHeader } from './BestDiscountHeader';
import { BLOCKER_TEXTS } from './BLOCKER_TEXTS';
import { OwnersSoldClaim } from './OwnersSoldClaim';
import { PriceView } from '../PriceView';

const { FREE_ENQUIRY_LIMIT, POPULAR, UPGRADE_TO_POTENTIAL_BUYERS, VALID_DAYS, VALIDITY } = BLOCKER_TEXTS;

/**
 * Keys must be in capitals, since the name is put in capitals before the lookup: “assisted” and
 * “ASSISTED” both find their pitch. A package without an entry, such as BASIC, gets the general
 * line about the price.
 */
const PITCHES = new Map([
  ['PREMIUM_PLUS', 'Expert Property Photoshoot & higher visibility'],
  ['ASSISTED', 'Support from a Property Expert'],
  ['SUPER_ASSIST', 'All benefits, top slot, designed for fastest results.'],
]);

/** Why an owner would take that package. */
export const onLinerPackagUiHeading = ({ packageName }: PackagePlan): string =>
  PITCHES.get(packageName.toUpperCase()) ?? 'Most affordable choice';

/**
 * Both layouts must keep to these props, as LeadBlockerScreen renders either with the same ones.
 */
export interface BlockerPlansProps {
  /**
   * Each packageName may occur once: it is the React key and part of the test ID here, and the
   * comparison finds its chosen plan by it.
   */
  data: readonly PackagePlan[];
  /**
   * Gets the whole plan, though the screen needs just its packageName to buy.
   */
  onBuyClick: (plan: PackagePlan) => void;
}

/**
 * The pitch stands outside the press area, so a press on it buys nothing; the card below is what
 * reacts.
 */
const OneLinePlanInfoPlan = ({
  item,
  onBuyClick,
}: Pick<BlockerPlansProps, 'onBuyClick'> & { item: PackagePlan }) => (
  <View style={styles.plan}>
    <RoleText kind="note" tone="quiet">
      {onLinerPackagUiHeading(item)}
    </RoleText>
    <PressArea
      activeOpacity={0.7}
      onPress={() => onBuyClick(item)}
      style={styles.card}
      testID={`plan_${item.packageName}`}
    >
      <View style={styles.facts}>
        <View style={styles.title}>
          <RoleText style={styles.name}>{item.displayPackageName}</RoleText>
          {item.isPopular && (
            <RoleText kind="note" style={styles.tag} tone="accent">
              {POPULAR}
            </RoleText>
          )}
        </View>
        <PriceView item={item} />
      </View>
      <View>
        <RoleText kind="note" tone="quiet">
          {VALIDITY}
        </RoleText>
        <RoleText kind="note">{VALID_DAYS(item.validity)}</RoleText>
      </View>
      <ChevronRight color={ROLES.light.accent} size={20} />
    </PressArea>
  </View>
);

/** The packages one below the other: a press buys one. */
export const OneLinePackageUi = ({ data, onBuyClick }: BlockerPlansProps) => (
  <View style={styles.page} testID={SELLER_TEST_IDS.ONE_LINE_PACKAGE_UI}>
    <View style={styles.texts}>
      <RoleText tone="quiet">{FREE_ENQUIRY_LIMIT}</RoleText>
      <RoleText kind="title">{UPGRADE_TO_POTENTIAL_BUYERS}</RoleText>
    </View>
    <BestDiscountHeader />
    {data.map((plan) => (
      <OneLinePlanInfoPlan key={plan.packageName} item={plan} onBuyClick={onBuyClick} />
    ))}
    <OwnersSoldClaim />
  </View>
);

/**
 * The facts take the free width, which keeps the validity and the arrow at the right edge. The
 * title wraps, so the tag moves below a long name instead of squeezing it.
 */
const styles = StyleSheet.create({
  page: { rowGap: 16, padding: 16 },
  texts: { rowGap: 4 },
  plan: { rowGap: 6 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 12,
    backgroundColor: ROLES.light.card,
  },
  facts: { flex: 1, rowGap: 4 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  name: { fontFamily: FONTS.appFontMedium },
  tag: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: ROLES.light.tint },
});
