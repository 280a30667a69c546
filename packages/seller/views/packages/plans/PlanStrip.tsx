import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { PackagePlan } from '../owner/packagePlans';
import { LEAST_CARD_WIDTH } from './PlanCard';

interface PlanStripProps {
  plans: readonly PackagePlan[];
  /** The key of the chosen one: it stands in sight. */
  chosen?: string;
  renderPlan: (plan: PackagePlan) => ReactNode;
}

/** Plan cards in a row, which scrolls where they don’t fit. */
export const PlanStrip = ({ plans, chosen, renderPlan }: PlanStripProps) => {
  const strip = useRef<ScrollView>(null);
  const showChosen = (): void => {
    const place = plans.findIndex(({ packageName }) => packageName === chosen);
    // Its neighbour shows that there are others.
    if (place > 1) strip.current?.scrollTo({ x: (place - 1) * LEAST_CARD_WIDTH, animated: false });
  };
  return (
    <ScrollView
      ref={strip}
      accessibilityRole="radiogroup"
      contentContainerStyle={styles.cards}
      horizontal
      onContentSizeChange={showChosen}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {plans.map(renderPlan)}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ strip: { flexGrow: 0 }, cards: { flexGrow: 1 } });
