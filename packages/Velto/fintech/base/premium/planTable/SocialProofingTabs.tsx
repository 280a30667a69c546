/*
 * Shows two tabs, testimonials and press articles, above one horizontal strip of cards. Both lists
 * are read from the store and cleaned into records, and nothing is drawn until both hold at least
 * one entry. The selected index links the parts: it marks the tab, picks the list and keys the
 * strip. A press on a tab animates the change, stores the index and reports the event with the
 * variant.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { configureLayoutAnimation } from '@tavreno/common/platform/configureLayoutAnimation';
import { getFromattedDate } from '@tavreno/common/shared/dates/formatDate';
import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { FeaturedArticle } from '../kit/FeaturedArticle';
import { strings } from '../kit/strings';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { planTableEvents as events } from './planTableEvents';
import { PraiseCard } from './PraiseCard';
import { TestimonialCard } from './TestimonialCard';

/**
 * The order matters: index 0 is tied to the testimonials further down, and the other index to the
 * articles. A third entry here would show the articles again unless the choice of list grows with
 * it.
 */
const TABS = [
  { title: strings.TESTIMONIALS, event: events.TESTIMONIALS_CLICKED },
  { title: strings.FEATURED_IN, event: events.FEATURED_IN_CLICKED },
] as const;

/**
 * Takes whatever the store holds: anything but an array becomes an empty list, and null or other
 * falsy entries are dropped before fieldsOf. So [null, a] gives one record, and the length checks
 * count real entries only.
 */
const recordsIn = (list: unknown): AnswerFields[] =>
  Array.isArray(list) ? list.filter(Boolean).map(fieldsOf) : [];

/** What customers and newspapers say of the plan. */
export const SocialProofingTabs = ({ variant }: { variant?: string }) => {
  const testimonials = recordsIn(useSuiteSelector(TpPlanSelectors.getTestimonials));
  const articles = recordsIn(useSuiteSelector(TpPlanSelectors.getFeaturedIn));
  const [selected, select] = useState(0);
  // Must stay below the hooks above, since React needs the same hooks on each render and the lists
  // may fill later. One empty list hides both tabs, so no tab can open onto an empty strip.
  if (!testimonials.length || !articles.length) return null;

  // The animation is set up before the state changes, because React Native applies a layout
  // animation to the next layout. A press on the tab already open is tracked too.
  const open = (index: number, event: string): void => {
    configureLayoutAnimation();
    select(index);
    trackEvent(events.SOCIAL_PROOFING, event, { variant });
  };
  // The strip below is keyed by the selected tab, so a change mounts a new ScrollView that starts
  // at its left edge instead of keeping the other list's scroll offset.
  return (
    <View testID="tpSocialProofing">
      <View role="tablist" style={styles.tabs}>
        {TABS.map(({ title, event }, index) => (
          <PressArea
            key={title}
            accessibilityState={{ selected: index === selected }}
            activeOpacity={0.8}
            onPress={() => open(index, event)}
            role="tab"
            style={[styles.tab, index > 0 && styles.divided]}
          >
            <BaseText look={[styles.title, index !== selected && styles.pale]}>{title}</BaseText>
            <View style={[styles.line, index === selected && styles.chosen]} />
          </PressArea>
        ))}
      </View>
      <ScrollView
        key={selected}
        contentContainerStyle={styles.cards}
        horizontal
        showsHorizontalScrollIndicator={false}
      >
        {selected === 0
          ? testimonials.map((item, index) => <TestimonialCard key={index} item={item} />)
          : articles.map((item, index) => (
              <PraiseCard key={index}>
                <FeaturedArticle item={item} writeDate={getFromattedDate} />
              </PraiseCard>
            ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', paddingTop: 20 },
  tab: { flex: 1, gap: 12 },
  divided: { borderLeftWidth: 1, borderLeftColor: Generic.white10 },
  title: { ...Titles.t14_500, color: COLORS.white, textAlign: 'center' },
  pale: { opacity: 0.4 },
  line: { height: 2, backgroundColor: Generic.white10 },
  chosen: { backgroundColor: COLORS.royalPink },
  cards: { gap: 16, paddingTop: 32, paddingBottom: 8, paddingHorizontal: 16 },
});
