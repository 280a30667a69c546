import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { REWARD_ANIMATIONS } from './REWARD_ANIMATIONS';

/** Until the card has burst, in milliseconds. The jackpot takes its time. */
const BURST = 350;
const GOLDEN_BURST = 1300;

/** Flies over the whole stage when a card has won. */
export const Confetti = ({ isGolden }: { isGolden: boolean }) => {
  const [isFlying, setFlying] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setFlying(true), isGolden ? GOLDEN_BURST : BURST);
    return () => clearTimeout(timer);
  }, [isGolden]);
  if (!isFlying) return null;
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <LottieAnimation
        autoPlay
        loop={false}
        resizeMode="cover"
        source={REWARD_ANIMATIONS[isGolden ? 'confettiGold' : 'confetti']}
        style={styles.fill}
      />
    </View>
  );
};

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
