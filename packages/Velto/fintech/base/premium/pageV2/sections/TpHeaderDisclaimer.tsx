/*
 * Shows the opening text of the page with an optional header and discount line, all read from the
 * store. What is drawn depends on two flags: text once the product is loaded, a shimmer during the
 * first load, and nothing when neither holds.
 */
import { StyleSheet, View } from 'react-native';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { DEFAULT_STRING } from '@tavreno/common/shared/strings/premiumPlanStrings';
import { Shimmer } from '@tavreno/common/ui/dark/Shimmer';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Paragraphs, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import type { PremiumState } from '../../state/PremiumState';
import { tpV2Selectors } from '../state/tpV2Selectors';
import { sectionStyles } from './sectionStyles';

/**
 * Picks the main text. Outside the isPg case the selector supplies it. Within it there are two
 * fixed texts: the first needs fromLead and a page other than deep links, so fromLead together
 * with SOURCES.DEEP_LINKS gives PG_TEXT2, just as a missing fromLead does.
 */
const getCopy = (state: PremiumState): string => {
  const { isPg, fromPage, fromLead } = state.tpRevampV2;
  if (!isPg) return tpV2Selectors.getStaticHeroCopy(state);
  return fromLead && fromPage !== SOURCES.DEEP_LINKS ? DEFAULT_STRING.PG_TEXT1 : DEFAULT_STRING.PG_TEXT2;
};

/** What the plan does for its reader, and which discount counts. */
export const TpHeaderDisclaimer = () => {
  const copy = useSuiteSelector(getCopy);
  const header = useSuiteSelector(tpV2Selectors.getHeaderText);
  const discount = useSuiteSelector(tpV2Selectors.getDiscountText);
  const isLoaded = useSuiteSelector(tpV2Selectors.getTpV2ProductLoaded);
  const isFetching = useSuiteSelector(tpV2Selectors.getTpV2ProductFetching);
  // Leaves no empty section with its spacing on the page. It stands after the selectors because
  // hooks may not follow an early return.
  if (!isLoaded && !isFetching) return null;
  // A repeated fetch keeps the text in place, since the shimmer also needs isLoaded to be false.
  // The header is nested in the same text and ends with a line break, so header and copy form one
  // paragraph.
  return (
    <View style={sectionStyles.section}>
      {isLoaded && (
        <BaseText look={styles.copy}>
          {header !== '' && <BaseText look={styles.header}>{`${header}\n`}</BaseText>}
          {copy}
        </BaseText>
      )}
      {isLoaded && discount !== '' && (
        <BaseText look={styles.discount} testID="tpV2Discount">
          {discount}
        </BaseText>
      )}
      {isFetching && !isLoaded && <Shimmer style={styles.shimmer} />}
    </View>
  );
};

/**
 * Header and copy share a line height of 20, which keeps the lines evenly spaced where one runs
 * into the other.
 */
const styles = StyleSheet.create({
  copy: { ...Paragraphs.p14_400, lineHeight: 20, color: Generic.white100 },
  header: { ...Titles.t14_500, lineHeight: 20, color: Generic.white100 },
  discount: { ...Paragraphs.p14_400, lineHeight: 18, marginTop: 9, color: Generic.warning },
  shimmer: { height: 25, backgroundColor: Generic.white20 },
});
