/*
 * Fades a small tag in and out above its parent, and records in the store that the news was seen
 * once it unmounts. One effect starts the fades, and its cleanup stops them and dispatches.
 * Nothing is dispatched while the tag is mounted, even after the last fade.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { GlobalPersistActions } from '@tavreno/common/domain/shell/globalPersist';
import { USE_NATIVE_DRIVER } from '@tavreno/common/platform/nativeDriver';
import { AppText } from '@tavreno/common/ui/text/AppText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSellerDispatch } from './state/useSellerDispatch';

/** Shows twice above what it stands in, and then no more. Whoever has had it before them knows the news. */
export const SaveBrokerageTag = () => {
  const dispatch = useSellerDispatch();
  const [opacity] = useState(() => new Animated.Value(0));
  // As an effect event it needn't be a dependency. Otherwise a changed `dispatch` would run the
  // cleanup, mark the news as seen too early and restart the fades.
  const markSeen = useEffectEvent(() => {
    dispatch(GlobalPersistActions.toggleTavrenoPremiumToolTip(false));
  });

  useEffect(() => {
    const fade = (toValue: number, delay: number) =>
      Animated.timing(opacity, { toValue, delay, duration: 200, useNativeDriver: USE_NATIVE_DRIVER });
    // Each delay counts from the end of the fade before: in by 0.2 s, out from 10.2 s, in again
    // from 15.4 s, and gone for good at 20.8 s.
    const showing = Animated.sequence([fade(1, 0), fade(0, 10_000), fade(1, 5000), fade(0, 5000)]);
    showing.start();
    return () => {
      showing.stop();
      markSeen();
    };
  }, [opacity]);

  return (
    <Animated.View pointerEvents="none" style={[styles.tag, { opacity }]} testID="saveBorkerage_tag">
      <View style={styles.needle} />
      <View style={styles.body}>
        <AppText color={COLORS.black2} letterSpacing={1} lineHeight={14} size={10}>
          SAVE BROKERAGE
        </AppText>
      </View>
    </Animated.View>
  );
};

/**
 * With a height of 32, a top of -33 leaves a gap of 1 above the parent.
 */
const styles = StyleSheet.create({
  tag: { position: 'absolute', top: -33, alignSelf: 'center', width: 140, height: 32 },
  body: {
    height: 26,
    paddingTop: 6,
    alignItems: 'center',
    borderRadius: 6,
    backgroundColor: COLORS.yellowShadow,
  },
  // The corner of a square, below the body.
  needle: {
    position: 'absolute',
    bottom: 2,
    alignSelf: 'center',
    width: 10,
    height: 10,
    transform: [{ rotate: '45deg' }],
    backgroundColor: COLORS.yellowShadow,
  },
});
