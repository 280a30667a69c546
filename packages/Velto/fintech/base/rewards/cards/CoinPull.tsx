/*
 * Shows a coin that follows the finger downwards and tells its parent when it is let go far
 * enough. A touch runs from grab through move to letGo, which share the finger's origin and the
 * pulled distance in refs, as neither needs a render. After a release the coin stays where it is,
 * and the parent brings it back by setting isHeld and then clearing it. Entrance, pull and size
 * are separate animated values, so one can run without disturbing the others.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { giftCardStrings } from '@tavreno/common/shared/strings/giftCardStrings';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { REWARD_CARD_IMAGES } from './REWARD_CARD_IMAGES';

export const CoinStatus = { Pull: 'Pull', Release: 'Release', Move: '' } as const;
type Status = (typeof CoinStatus)[keyof typeof CoinStatus];

interface CoinPullProps {
  /** How far the coin has to be pulled, for a release to count. */
  releasePosition: number;
  onCoinRelease?: () => void;
  onCoinMove?: (distance: number) => void;
  /** It was released, and waits below. Once that is over it comes back. */
  isHeld?: boolean;
  /** Before it comes in, in milliseconds. */
  delay?: number;
  animationDuration?: number;
}

// The finger is followed in the script.
const IN_SCRIPT = { useNativeDriver: false };
const SPRING = { friction: 7, tension: 40, ...IN_SCRIPT };
/**
 * How far below its place the coin starts; the status text rises with it.
 */
const BENEATH = 300;

const CoinStatusInfo = ({ status }: { status: Status }) => {
  const [opacity] = useState(() => new Animated.Value(0));
  // Fades in for a second and out for a second, until it is unmounted.
  useEffect(() => {
    const fade = (toValue: number) => Animated.timing(opacity, { toValue, duration: 1000, ...IN_SCRIPT });
    const blinking = Animated.loop(Animated.sequence([fade(1), fade(0)]));
    blinking.start();
    return () => blinking.stop();
  }, [opacity]);
  return <Animated.Text style={[styles.status, { opacity }]}>{status}</Animated.Text>;
};

/** A coin that is pulled down with the finger, and let go. */
export const CoinPull = ({
  releasePosition,
  onCoinRelease,
  onCoinMove,
  isHeld = false,
  delay = 500,
  animationDuration = 500,
}: CoinPullProps) => {
  const [status, setStatus] = useState<Status>(CoinStatus.Pull);
  const [entrance] = useState(() => new Animated.Value(BENEATH));
  const [coin] = useState(() => new Animated.Value(0));
  const [size] = useState(() => new Animated.Value(1));
  /** Where the finger would be if the coin hung at its start. */
  const origin = useRef(0);
  // The pull as the finger made it, not cut to the range in which the coin can move.
  const distance = useRef(0);
  const wasHeld = useRef(false);

  useEffect(() => {
    const easing = Easing.inOut(Easing.ease);
    const coming = Animated.timing(entrance, {
      toValue: 0,
      delay,
      duration: animationDuration,
      easing,
      ...IN_SCRIPT,
    });
    coming.start();
    return () => coming.stop();
  }, [entrance, delay, animationDuration]);

  // The coin swells to 1.14 when a release would count, and shrinks back when it no longer would.
  const click = (isIn: boolean): void =>
    Animated.spring(size, { toValue: isIn ? 1.14 : 1, friction: 4, tension: 160, ...IN_SCRIPT }).start();

  // Also tells the parent 0 at once, while the coin is still springing home.
  const comeBack = (): void => {
    setStatus(CoinStatus.Pull);
    click(false);
    Animated.spring(coin, { toValue: 0, ...SPRING }).start();
    onCoinMove?.(0);
  };

  // An effect event sees the latest props, so the effect below can depend on isHeld alone and a
  // new onCoinMove doesn't run it again.
  const returnCoin = useEffectEvent(comeBack);
  useEffect(() => {
    // Only the change from held to free brings the coin back; on mount wasHeld is false, so
    // nothing happens.
    if (wasHeld.current && !isHeld) returnCoin();
    wasHeld.current = isHeld;
  }, [isHeld]);

  const grab = ({ nativeEvent }: GestureResponderEvent): void => {
    // Stopping tells where the coin is, so it can be caught on its way home without a jump. Caught
    // at 20 with the finger at 500, the origin is 480, and a finger at 560 then means a pull of
    // 80.
    coin.stopAnimation((place) => {
      origin.current = nativeEvent.pageY - place;
      distance.current = place;
    });
  };

  const move = ({ nativeEvent }: GestureResponderEvent): void => {
    const pulled = nativeEvent.pageY - origin.current;
    const next = pulled > releasePosition ? CoinStatus.Release : CoinStatus.Move;
    // Only a change of status starts the spring, not every move of the finger.
    if (next !== status) {
      setStatus(next);
      click(next === CoinStatus.Release);
    }
    distance.current = pulled;
    // The coin stays between its start and releasePosition, and the parent hears this bounded
    // place. With a releasePosition of 100, a pull of 130 gives 100 and one of -15 gives 0.
    const place = Math.min(releasePosition, Math.max(0, pulled));
    coin.setValue(place);
    onCoinMove?.(place);
  };

  const letGo = (): void => {
    // A touch without a move leaves the distance at the coin's place, so a mere tap near the start
    // sends it home and releases nothing.
    if (distance.current < releasePosition) return comeBack();
    setStatus(CoinStatus.Move);
    return onCoinRelease?.();
  };

  // A screen reader's activate action calls onCoinRelease directly, as pulling isn't possible
  // there. While isHeld is set the coin takes no new touch, and it refuses to hand a running one
  // over when asked.
  return (
    <>
      <Animated.View pointerEvents="none" style={[styles.info, { transform: [{ translateY: entrance }] }]}>
        <CoinStatusInfo status={status} />
      </Animated.View>
      <Animated.View
        accessibilityActions={[{ name: 'activate' }]}
        accessibilityLabel={giftCardStrings.animatedBreakCardScreen.initialInfoText}
        accessibilityRole="button"
        accessible
        onAccessibilityAction={() => onCoinRelease?.()}
        onMoveShouldSetResponder={() => !isHeld}
        onResponderGrant={grab}
        onResponderMove={move}
        onResponderRelease={letGo}
        onResponderTerminate={letGo}
        onResponderTerminationRequest={() => false}
        onStartShouldSetResponder={() => !isHeld}
        style={[styles.coin, { transform: [{ translateY: Animated.add(entrance, coin) }, { scale: size }] }]}
        testID="pull_coin"
      >
        <View pointerEvents="none">
          <KitImage source={REWARD_CARD_IMAGES.giftCardCoin} style={styles.picture} />
        </View>
      </Animated.View>
    </>
  );
};

/**
 * Coin and text are both placed from the bottom of the parent, the text higher up, so the coin
 * moves away from it when pulled.
 */
const styles = StyleSheet.create({
  info: { position: 'absolute', bottom: 237, alignSelf: 'center' },
  status: { color: COLORS.aquaBlue_08, fontFamily: FONTS.appFontMedium, fontSize: 18, lineHeight: 22 },
  coin: { position: 'absolute', bottom: 150, alignSelf: 'center', cursor: 'pointer' },
  picture: { width: 65, height: 67 },
});
