/*
 * Shows a strip with a listing's number of views, which a card can make pressable. An effect runs
 * on mount and whenever the listing or its insight changes: it tracks an event and, if no insight
 * is known, asks for one. The answer comes back through the store and the selector. The effect
 * runs even while the strip renders nothing, and that is how the first number gets there.
 */
import ChartColumn from 'lucide-react-native/icons/chart-column';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { MaybePressArea } from '@tavreno/common/ui/buttons/MaybePressArea';
import { LinearGradientView } from '@tavreno/common/ui/surfaces/LinearGradientView';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { ListingExtraSelectors } from '../extras/listingExtras';
import { getPropertInsiteData } from '../listingActions';

interface PropertyInsightCtaProps {
  listingId: number;
  service: string;
  /** What a press does is the card's to decide. */
  onPress?: () => void;
}

const { PROPERTY_VIEWS, VIEW_ANALYTICS, SERVICE_RENT } = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;

/** How many people have seen a listing. Nothing, until somebody has. */
export const PropertyInsightCta = ({ listingId, service, onPress }: PropertyInsightCtaProps) => {
  const dispatch = useSellerDispatch();
  const insight = useSellerSelector((state) => ListingExtraSelectors.getPropertyInsight(state)[listingId]);
  const total = numberOf(fieldsOf(insight).total);
  // As an effect event it can use the current dispatch without being a dependency of the effect.
  // The listing and its insight are passed in, since those are what the effect reacts to.
  const look = useEffectEvent((id: number, known: unknown) => {
    // A listing id of 0 asks for nothing, nor does an insight that is already in the store, as
    // when a card is mounted again.
    if (id && isEmpty(known)) dispatch(getPropertInsiteData({ listingId: id }));
    trackEvent(EVENT_CATEGORY.OWNER_PAYMENT, EVENT_ACTION.PROP_INSIGHTS_SEEN);
  });
  // look returns nothing, so the effect has no cleanup.
  useEffect(() => look(listingId, insight), [listingId, insight]);

  // Has to stay below the hooks: React needs them called in the same order in every render, and
  // the effect above must run for the total to come.
  if (!total) return null;
  return (
    <MaybePressArea onPress={onPress} testID="propertyInsightCta">
      <LinearGradientView colors={['#4a1a8c', '#7b3fd1']} style={styles.strip} vertical={false}>
        <ChartColumn color={COLORS.white} size={16} />
        <BaseText look={[styles.text, styles.views]} numberOfLines={2}>
          {PROPERTY_VIEWS(total, service === SERVICE_RENT)}
        </BaseText>
        <View style={styles.dot} />
        <BaseText look={styles.text} numberOfLines={1}>
          {VIEW_ANALYTICS}
        </BaseText>
        <ChevronDown color={COLORS.white} size={14} />
      </LinearGradientView>
    </MaybePressArea>
  );
};

/**
 * The views take the width that the icons, the dot and the label leave over, and may wrap into a
 * second line there.
 */
const styles = StyleSheet.create({
  strip: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 6,
    paddingHorizontal: 12,
  },
  views: { flex: 1 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: COLORS.white },
  text: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 16, color: COLORS.white },
});
