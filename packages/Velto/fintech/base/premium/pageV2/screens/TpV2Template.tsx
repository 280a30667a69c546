/*
 * Lays out the started page: a scrolling list of sections, a header that floats over it, and the
 * bar for buying beneath both. Scrolling feeds two listeners. The shared offset goes to the
 * header, and the scroll watch reaches the sections through its context, so that they can follow
 * what comes into sight.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Section } from '@tavreno/common/ui/screens/Section';
import { createScrollWatch, ScrollWatchContext } from '@tavreno/common/ui/screens/ScrollWatch';
import { TpV2BottomBar } from '../flow/TpV2BottomBar';
import { PlanPaymentNotices } from '../../purchase/PlanPaymentNotices';
import { TP_REVAMP_V2_SECTIONS } from '../sections/TP_REVAMP_V2_SECTIONS';
import { HEADER_HEIGHT, TpV2TopHeader } from '../sections/TpV2TopHeader';
import type { TpV2SectionKey } from '../state/pageV2Constants';

interface TpV2TemplateProps {
  /** From the top. */
  sections: readonly TpV2SectionKey[];
}

/** The page of the shop: its sections, under a header that stays, and the way to buy. */
export const TpV2Template = ({ sections }: TpV2TemplateProps) => {
  const offsetY = useSharedValue(0);
  // Passed as an initializer, so one watch is made per mount. A new one on each render would
  // change the context's value for all sections.
  const [watch] = useState(createScrollWatch);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offsetY.set(contentOffset.y);
    // The handler runs on the UI thread, where the offset can be set directly. The watch is plain
    // JavaScript and has to be called on the React Native thread.
    scheduleOnRN(watch.scrolled);
  });
  // The inner view bounds the floating header and the list, while the bar takes its own room below
  // them, so it covers no section.
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        <Animated.ScrollView
          bounces={false}
          contentContainerStyle={styles.content}
          onContentSizeChange={watch.resized}
          onScroll={onScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          style={styles.fill}
        >
          <PlanPaymentNotices />
          <ScrollWatchContext value={watch}>
            {sections.map((key) => {
              // The header is drawn once below, outside the list, and would otherwise scroll away
              // with the sections.
              if (key === 'tp_header') return null;
              const { render, height } = TP_REVAMP_V2_SECTIONS[key];
              return (
                <Section key={key} name={key} waitsWithHeight={height}>
                  {render}
                </Section>
              );
            })}
          </ScrollWatchContext>
        </Animated.ScrollView>
        <View style={styles.header}>
          <TpV2TopHeader offsetY={offsetY} />
        </View>
      </View>
      <TpV2BottomBar />
    </View>
  );
};

/**
 * An absolute header takes up no room, so the content makes its own: HEADER_HEIGHT plus 8 at the
 * top.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Under the header from the start.
  content: { gap: 24, paddingTop: HEADER_HEIGHT + 8, paddingBottom: 32 },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
});
