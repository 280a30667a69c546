/*
 * Renders one plan as a card with a gradient border, showing its picture, name, a few benefits,
 * its price and, if there is one, a line about its buyers. The first detail record supplies
 * picture, name and benefits, while the tag and the buyers' line are worked out from the whole
 * plan, and '' for either means that it isn't drawn. A tag has two effects that belong together:
 * it adds the ribbon and reserves room for it beside the picture. The card keeps no state, and
 * presses leave it through the callbacks.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import Zap from 'lucide-react-native/icons/zap';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { GradientView } from '@tavreno/common/ui/surfaces/GradientView';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Headings, SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { GRAD_COLORS, GRAD_COORDS } from '../dashboard/dashboardGradients';
import { commonStrings } from '../dashboard/dashboardStrings';
import { TpBlurContainer } from '../dashboard/kit/TpBlurContainer';
import { getBreakedString } from '../kit/planFormats';
import { checkIsPopularValue, isMoneyBack } from '../kit/planRecords';
import { CARD_INNER_CONTENT_PADDING } from '../kit/TpCommonPageStyles';
import { TpEmojiIcon } from '../kit/TpEmojiIcon';
import { TpTickItem } from '../kit/TpTickItem';
import { getBuyersText } from '../planTable/TpPromiseBundlingCell';
import type { TpProduct } from '../state/planTypes';
import { planCardBenefits, type PlanBenefit } from './planCardBenefits';
import { PLAN_ICON_SIZE, TpPlanTag } from './TpPlanTag';
import { TpPlanPriceCard } from './TpPlanPriceCard';

const BORDER = { colors: GRAD_COLORS.GRAD_9, start: GRAD_COORDS.COORD_11, end: GRAD_COORDS.COORD_12 };
/**
 * Stands in when a money-back plan brings no golden tag text of its own.
 */
const MONEYBACK = '100% MoneyBack Guarantee.';
const MOST_POPULAR = 'Most Popular';

/** What is special about a plan. Its last word gets a line of its own. */
const tagOf = (plan: TpProduct): string => {
  // Money-back is asked first, so a plan that is also popular shows its golden tag and not "Most
  // Popular". The ribbon still gets the popular flag separately, and with it the popular colour.
  if (isMoneyBack(plan))
    return getBreakedString(textOf(plan.product_detail?.[0]?.golden_tag), 2) || MONEYBACK;
  return checkIsPopularValue(plan) ? MOST_POPULAR : '';
};

/**
 * The text may shrink, so that a long one wraps beside the icon and doesn't run out of the strip.
 */
const TpSocialProofing = ({ title }: { title: string }) => (
  <TpBlurContainer applyGradient={false} contentStyle={styles.proof} style={styles.proofStrip}>
    <Zap color={COLORS.white} size={13} />
    <BaseText look={[styles.link, styles.proofText]}>{title}</BaseText>
  </TpBlurContainer>
);

interface TpUpgradePlanCardProps {
  item: TpProduct;
  /**
   * Goes on the outermost view, which is also the one that the ribbon is positioned against.
   */
  style?: StyleProp<ViewStyle>;
  onSeeAll: () => void;
  onGstPress: () => void;
  onBuy: () => void;
  /**
   * Gets the benefit whose icon was pressed; a benefit with an empty `info` is given no icon.
   */
  onInfoIconClick: (benefit: PlanBenefit) => void;
}

/** A plan that a buyer could have instead of theirs. */
export const TpUpgradePlanCard = ({
  item,
  style,
  onSeeAll,
  onGstPress,
  onBuy,
  onInfoIconClick,
}: TpUpgradePlanCardProps) => {
  // A plan without details falls back to an empty record, so the card still renders, with these
  // three undefined.
  const { name, icon, benefits_list: benefits } = item.product_detail?.[0] ?? {};
  const tag = tagOf(item);
  const buyers = getBuyersText(item);
  return (
    <View style={style} testID={`upgradePlan_${item.product_id}`}>
      <GradientView gradientProps={BORDER} style={styles.frame}>
        <TpBlurContainer contentStyle={styles.content} style={styles.inside}>
          <View style={[styles.head, tag !== '' && styles.besideTag]}>
            <TpEmojiIcon emojiType={item.priority} size={PLAN_ICON_SIZE} url={textOf(icon)} />
          </View>
          <BaseText accessibilityRole="header" look={styles.name}>
            {textOf(name)}
          </BaseText>
          <View style={styles.benefits}>
            {planCardBenefits(benefits).map((benefit, index) => (
              <TpTickItem
                key={benefit.key || index}
                isInfoIcon={benefit.info !== ''}
                onInfoClick={() => onInfoIconClick(benefit)}
                title={benefit.title}
              />
            ))}
          </View>
          <PressArea hitSlop={10} onPress={onSeeAll} style={styles.seeAll} testID="upgradeSeeAll">
            <BaseText look={styles.link}>{commonStrings.SEE_ALL_FEAT}</BaseText>
            <ChevronDown color={COLORS.white} size={14} />
          </PressArea>
          <TpPlanPriceCard item={item} onGstPress={onGstPress} onPkgBuy={onBuy} />
          {buyers !== '' && <TpSocialProofing title={buyers} />}
        </TpBlurContainer>
      </GradientView>
      {tag !== '' && <TpPlanTag isPopular={checkIsPopularValue(item)} title={tag} />}
    </View>
  );
};

/**
 * The frame's outer corner. The surface inside uses 16 - 1 = 15, less by the border's width, so
 * that the two curves run parallel.
 */
const RADIUS = 16;

/**
 * `besideTag` keeps free the same 55% that the ribbon takes as its width in TpPlanTag; change both
 * together, or the picture can slide under the ribbon.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, borderWidth: 1, borderRadius: RADIUS },
  inside: { flex: 1, alignSelf: 'stretch', borderRadius: RADIUS - 1 },
  content: { flex: 1, gap: 12, padding: CARD_INNER_CONTENT_PADDING },
  head: { flexDirection: 'row' },
  besideTag: { paddingRight: '55%' },
  name: { ...Headings.h18_500, color: COLORS.white },
  benefits: { flexGrow: 1, gap: 10 },
  seeAll: { flexDirection: 'row', alignItems: 'center', gap: 4, alignSelf: 'flex-start' },
  proofStrip: { alignSelf: 'stretch', borderRadius: 8 },
  proof: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, padding: 8 },
  proofText: { flexShrink: 1 },
  link: { ...SubTitles.s12_400, color: COLORS.white },
});
