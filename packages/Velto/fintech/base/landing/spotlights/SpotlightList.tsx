/*
 * Draws a titled horizontal row of spotlight cards, and a scroll indicator below it when the row
 * calls for one. At first only the leading cards are mounted, and an empty block holds the width
 * of the others. A touch, a focus or the first scroll movement switches to the whole list, and
 * nothing switches back until the component mounts anew. The scroll offset lives in a shared value
 * that the scroll handler writes and the reaction reads, so scrolling by itself doesn't render the
 * component again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getProfileUuid } from '@tavreno/common/domain/accounts/UserSelectors';
import { ServiceSelectors } from '@tavreno/common/domain/search/ServiceSelectors';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { EA, EC, EL } from '@tavreno/common/frame/analytics/suiteEvents';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { getWindowWith } from '@tavreno/common/ui/theme/dimensions';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { gaEventUtility, spotlightEventUtility, trackEvent } from '../../shared/analytics';
import { InstantLoanUtils } from '../../shared/InstantLoanUtils';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { VeltoService } from '../landingContent';
import { Appear } from '../parts/Appear';
import { pressService, type OnServicePress } from '../services/onVeltoServiceClick';
import { ScrollIndicator } from './ScrollIndicator';
import type { Spotlight } from './spotlightActions';
import { SpotlightCard } from './SpotlightCard';
import { checkIndicatorExist, DELAY, SPOTLIGHT_MARGIN_SIZE, TOTAL_ITEM_SIZE } from './spotlightGeometry';
import { SPOTLIGHT } from './spotlightThemes';

/** Up to the first card that isn't whole: a screen reader that reaches it moves the row. */
const FIRST_DRAWN = Math.floor(getWindowWith() / TOTAL_ITEM_SIZE) + 1;

interface SpotlightListProps {
  data?: readonly Spotlight[];
  /**
   * Goes to pressService unchanged, together with the pressed service and this row as the source.
   */
  onClickHandler: OnServicePress;
  style?: StyleProp<ViewStyle>;
}

/**
 * Without data the title still stands, over an empty row.
 */
export const SpotlightList = ({ data = EMPTY_STATE.ARRAY, onClickHandler, style }: SpotlightListProps) => {
  const service = useSuiteSelector(ServiceSelectors.getServiceName);
  const profileUuid = useSuiteSelector(getProfileUuid);
  const scrolled = useSharedValue(0);
  // A worklet on the UI thread; it keeps the horizontal offset alone.
  const follow = useAnimatedScrollHandler(({ contentOffset }) => {
    scrolled.set(contentOffset.x);
  });
  // What lies beyond the window's edge is drawn when a finger or a keyboard comes near, or when the row moves by itself.
  const [isWhole, setWhole] = useState(false);
  // Touch, focus and scrolling may all call this. After the first call the state is true already,
  // so further calls change nothing.
  const drawAll = (): void => setWhole(true);
  useAnimatedReaction(
    () => scrolled.get() > 0,
    (isMoving, wasMoving) => {
      // The reaction runs on the UI thread, where a React setter can't be called, hence the
      // scheduling. Only the step from rest to movement counts: offsets of 0, 12 and 30 schedule
      // one call, at 12.
      if (isMoving && !wasMoving) scheduleOnRN(drawAll);
    },
  );
  // An effect event reads the service of the latest render without becoming a dependency of the
  // effect.
  const tellSeen = useEffectEvent(() =>
    gaEventUtility(SOURCES.VELTO_LANDING_SPOTLIGHT, EA.SECTION_SEEN, service),
  );
  // With no dependencies, a later change of service doesn't report the section as seen again.
  useEffect(() => tellSeen(), []);

  // The lending event, for the order types that count as redirections, goes out before the press
  // is handed on, and the spotlight event after it. If the press throws, the spotlight event isn't
  // sent.
  const open = (ordered: VeltoService): void => {
    const { id, orderType } = ordered;
    if (InstantLoanUtils.isOrderTypeForRedirectionEvent(orderType))
      trackEvent(EC.LENDING_REDIRECTION, EA.CTA_CLICK, { [EL.PRODUCT]: orderType, profileUuid });
    pressService(onClickHandler, ordered, SOURCES.VELTO_LANDING_SPOTLIGHT);
    spotlightEventUtility(id, service);
  };

  // On a window 390 wide, FIRST_DRAWN is floor(390 / 126) + 1 = 4. Of 10 cards 4 are drawn, and
  // the block at the end is 6 * 126 = 756 wide, so the row's length stays the same when the rest
  // arrive. The first cards enter 50 ms apart, those drawn later without delay.
  const shown = isWhole ? data : data.slice(0, FIRST_DRAWN);
  return (
    <View style={style} onFocus={drawAll}>
      <BaseText accessibilityRole="header" look={styles.title}>
        {otherServicesStrings.inTheSpotlight}
      </BaseText>
      <Animated.ScrollView
        contentContainerStyle={styles.row}
        horizontal
        onScroll={follow}
        onTouchStart={drawAll}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={styles.list}
      >
        {shown.map((item, index) => (
          <Appear key={item.masterOrder.orderType || item.priority} delay={isWhole ? 0 : index * DELAY}>
            <SpotlightCard
              item={item}
              onPress={() => open(item.masterOrder)}
              theme={SPOTLIGHT[item.masterOrder.orderType]}
            />
          </Appear>
        ))}
        <View style={{ width: (data.length - shown.length) * TOTAL_ITEM_SIZE }} />
      </Animated.ScrollView>
      {checkIndicatorExist(data.length) && <ScrollIndicator count={data.length} scrolled={scrolled} />}
    </View>
  );
};

/**
 * The list's flexGrow of 0 keeps the ScrollView from taking spare height from its parent.
 */
const styles = StyleSheet.create({
  title: {
    ...FONTS.getFontStyle('500'),
    marginLeft: SPOTLIGHT_MARGIN_SIZE,
    marginBottom: 10,
    fontSize: 15,
    lineHeight: 20,
    color: VELTO_COLORS.white,
  },
  list: { height: 120, flexGrow: 0 },
  // The last card has its margin already.
  row: { alignItems: 'center', paddingLeft: SPOTLIGHT_MARGIN_SIZE },
});
