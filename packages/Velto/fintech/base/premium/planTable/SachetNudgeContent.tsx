/*
 * Offers the sachet products to the user, fetching them first when the store holds none at mount.
 * The product list and header copy come from selectors, while a local status decides between
 * spinner, error text and content. A fetch only moves that status: the products it brings are read
 * from the store, not from the promise. Once shown, the presses are left to TrialPlansContent,
 * which gets the caller's handlers.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { TP_PKG_PRODUCT_TYPE } from '@tavreno/common/shared/constants/premiumPlan';
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { SachetNudgeContentProps } from '../kit/planSheets';
import { strings } from '../kit/strings';
import { fetchTPProducts } from '../premiumPlanActions';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { TrialPlansContent } from './TrialPlansContent';

/** Offers who leaves the plans a smaller one. */
export const SachetNudgeContent = ({ discounts, onPress, onViewPlan, onBuy }: SachetNudgeContentProps) => {
  const dispatch = useSuiteDispatch();
  // The products are kept as a keyed record, so they are turned into a list here; a missing record
  // counts as empty.
  const products = Object.values(useSuiteSelector(TpPlanSelectors.getSachetProducts).products ?? {});
  const header = textOf(useSuiteSelector(TpPlanSelectors.getSachetHeaderCopy));
  // Frozen at the first render, so products arriving later don't change the effect's dependencies.
  // It also picks the first status: with products at hand no spinner flashes up.
  const [isDue] = useState(products.length === 0);
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>(isDue ? 'loading' : 'shown');

  useEffect(() => {
    if (!isDue) return;
    const urlParams = { productType: TP_PKG_PRODUCT_TYPE.TRIAL };
    // Rejection has its own handler, so a failed fetch ends in the error text rather than in an
    // endless spinner.
    createPromiseDispatch(fetchTPProducts, dispatch, { urlParams }).then(
      () => setStatus('shown'),
      () => setStatus('failed'),
    );
  }, [dispatch, isDue]);

  if (status !== 'shown')
    return (
      <View style={styles.box}>
        {status === 'loading' ? (
          <ActivityIndicator accessibilityLabel="Loading" color={COLORS.white} size="small" />
        ) : (
          <BaseText look={styles.error}>{PHRASES.SOMETHING_WENT_WRONG}</BaseText>
        )}
      </View>
    );
  // An empty header copy falls back to the fixed string as well, because of the || operator.
  return (
    <>
      <BaseText accessibilityRole="header" look={styles.header}>
        {header || strings.SACHET_LP_NUDGE_HEADER1}
      </BaseText>
      <TrialPlansContent
        discounts={discounts}
        onBuy={onBuy}
        onFaqClick={onPress}
        onViewPlanToTp={onViewPlan}
        products={products}
      />
    </>
  );
};

const styles = StyleSheet.create({
  box: { height: 300, alignItems: 'center', justifyContent: 'center' },
  error: { ...Titles.t16_500, color: COLORS.red8 },
  header: { ...Titles.t16_500, lineHeight: 22, marginVertical: 16, color: COLORS.white, textAlign: 'center' },
});
