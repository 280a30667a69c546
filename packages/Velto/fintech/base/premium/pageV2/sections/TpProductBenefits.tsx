/*
 * Lists the benefits shared by all plans and marks which of them the selected plan includes. The
 * shared list sets the rows and their order, and the plan's own entries replace the shared ones
 * that have the same key. Loading state from the store decides between placeholders, nothing and
 * the list. A benefit that carries an explanation gets an info icon, which opens the info modal
 * with that text.
 */
import Check from 'lucide-react-native/icons/check';
import Info from 'lucide-react-native/icons/info';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Shimmer } from '@tavreno/common/ui/dark/Shimmer';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import type { TpProduct } from '../../state/planTypes';
import { usePageV2Navigation } from '../flow/usePageV2Navigation';
import { STRINGS } from '../state/STRINGS';
import {
  checkTpBenefitIncluded,
  detailOf,
  getDefaultSelectedProduct,
  tpV2Selectors,
} from '../state/tpV2Selectors';
import { sectionStyles } from './sectionStyles';

interface TpProductBenefitItemProps {
  title: string;
  /**
   * Picks the check or the cross, and dims the title when false.
   */
  benefitIncluded: boolean;
  /** For a benefit that has to be explained. */
  onInfoIcon?: () => void;
}

/**
 * The icons carry accessibility labels because the check or cross is otherwise the only sign of
 * whether the benefit is included. Without an info handler the row has nothing to press.
 */
const TpProductBenefitItem = ({ title, benefitIncluded, onInfoIcon }: TpProductBenefitItemProps) => (
  <View style={styles.row}>
    {benefitIncluded ? (
      <Check accessibilityLabel="Included" color={Generic.white100} size={12} />
    ) : (
      <X accessibilityLabel="Not included" color={Generic.white100} opacity={0.35} size={12} />
    )}
    <BaseText look={[styles.title, !benefitIncluded && styles.missing]}>{title}</BaseText>
    {onInfoIcon && (
      <PressArea accessibilityLabel={`About: ${title}`} hitSlop={14} onPress={onInfoIcon}>
        <Info color={Generic.white70} size={12} />
      </PressArea>
    )}
  </View>
);

/** The chosen plan's own words go before those of all plans. */
const benefitsOf = (benefits: readonly AnswerFields[], product: TpProduct | undefined): AnswerFields[] => {
  // The product may be undefined, so detailOf has to return something that can be destructured
  // even then.
  const { benefits_list } = detailOf(product);
  // The plan's list is loosely typed answer data, so anything but an array counts as no entries of
  // its own.
  const own: readonly AnswerFields[] = Array.isArray(benefits_list) ? benefits_list.map(fieldsOf) : [];
  // With shared keys a and b and own keys b and c, the result is the shared a and the plan's b; c
  // is dropped. An own entry replaces the shared one whole, so fields it lacks, such as info, are
  // not filled in from the shared entry.
  return benefits.map((benefit) => own.find(({ key }) => key === benefit.key) ?? benefit);
};

/**
 * Four placeholder rows; the values serve only as React keys.
 */
const PLACES = [0, 1, 2, 3];

const Loader = () => (
  <View style={sectionStyles.section}>
    <Shimmer style={[styles.loader, styles.headingLoader]} />
    <View style={styles.list}>
      {PLACES.map((place) => (
        <Shimmer key={place} style={[styles.loader, styles.rowLoader]} />
      ))}
    </View>
  </View>
);

/** What the chosen plan brings, and what it doesn't. */
export const TpProductBenefits = () => {
  const navigation = usePageV2Navigation();
  const product = useSuiteSelector(getDefaultSelectedProduct);
  // Merged anew on each render, so the wording follows a change of plan. All selector hooks run
  // before the early returns below, which keeps their order the same on every render.
  const benefits = benefitsOf(useSuiteSelector(tpV2Selectors.getTpBenefitsForTpV2), product);
  const isLoaded = useSuiteSelector(tpV2Selectors.getTpV2ProductLoaded);
  const isFetching = useSuiteSelector(tpV2Selectors.getTpV2ProductFetching);
  // Placeholders appear only during a fetch with nothing loaded yet. A later refetch keeps the
  // current list on screen.
  if (isFetching && !isLoaded) return <Loader />;
  // Not loaded and not fetching, as well as an empty list, leaves no heading behind.
  if (!isLoaded || !benefits.length) return null;
  return (
    <View style={sectionStyles.section}>
      <BaseText accessibilityRole="header" look={sectionStyles.heading}>
        {STRINGS.BENEFITS_U_ACC}
      </BaseText>
      <View style={styles.list}>
        {benefits.map(({ key, text, mobileText, info }) => {
          // The mobile wording wins when it isn't empty, otherwise the general text is used. The
          // title also stands in as the React key if the benefit has no key.
          const title = textOf(mobileText) || textOf(text);
          return (
            <TpProductBenefitItem
              key={textOf(key) || title}
              benefitIncluded={checkTpBenefitIncluded(textOf(key), product)}
              onInfoIcon={
                textOf(info) ? () => navigation.navigate('TP_V2_PACKAGE_INFO_MODAL', { info }) : undefined
              }
              title={title}
            />
          );
        })}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...SubTitles.s12_400, flexShrink: 1, color: Generic.white100 },
  missing: { color: Generic.white60, opacity: 0.8 },
  loader: { backgroundColor: Generic.white20 },
  headingLoader: { width: '40%', height: 12, marginBottom: 12 },
  rowLoader: { width: '80%', height: 16 },
});
