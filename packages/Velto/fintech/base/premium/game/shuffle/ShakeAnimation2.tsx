/*
 * Runs the shuffle: smoke behind, and cards that travel along their paths while their backs fade
 * out and in again. One shared opacity turns all the cards at once, whereas each card moves on its
 * own with a slightly later start. The last one to rest reports the end.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import type { GameConfig } from '../../state/buyerTypes';
import { cardData, revealData, SHAKES } from '../cardPlaces';
import { CardTable } from '../CardTable';
import { GAME_IMAGES } from '../GAME_IMAGES';
import { GameCardFace } from './GameCardFace';
import { ShakingCard } from './ShakingCard';

/**
 * Card 4 starts after 4 × 100 ms and runs for 5000, so the shuffle lasts 5400 ms in all.
 */
const RUN = 5000;
/** Between two cards. */
const STEP = 100;
/**
 * The fades also run when the device asks for reduced motion. Otherwise they would be skipped, and
 * with them the time to read the offers.
 */
const FADE = { duration: 800, reduceMotion: ReduceMotion.Never };
const SMOKE_SPEED = 3.33;

interface ShakeAnimation2Props {
  configData: Partial<GameConfig>;
  /** The last card rests. */
  onShuffled: () => void;
}

/** Shows what can be won, turns the cards over and mixes them. */
export const ShakeAnimation2 = ({ configData, onShuffled }: ShakeAnimation2Props) => {
  // Where the cards lie doesn't change while they move.
  const [paths] = useState(() => cardData.map(({ id }) => revealData(id)));
  // The opacity of the backs: 1 hides the offers, 0 shows them.
  const back = useSharedValue(1);
  const fading = useAnimatedStyle(() => ({ opacity: back.get() }));
  // The backs begin to fade at 1000 ms and are gone at 1800. They begin to return at 3800 and are
  // closed at 4600, before the last card rests at 5400.
  useEffect(() => {
    const { Never } = ReduceMotion;
    back.set(
      withSequence(
        Never,
        withDelay(1000, withTiming(0, FADE), Never),
        withDelay(2000, withTiming(1, FADE), Never),
      ),
    );
  }, [back]);

  return (
    <>
      <View style={styles.smoke}>
        <LottieAnimation
          autoPlay
          loop={false}
          renderMode="SOFTWARE"
          resizeMode="cover"
          source={GAME_IMAGES.smoke}
          speed={SMOKE_SPEED}
          style={styles.whole}
        />
      </View>
      <CardTable testID="gameShuffle">
        {cardData.map(({ id }, index) => {
          // Paths and offers are matched to the cards by index. An offer that the config lacks
          // leaves `data` undefined.
          const path = paths[index];
          // Ids count from 1, so the last id equals the number of cards. Only that card gets the
          // callback, as its delay is the longest; given to more cards, it would be called several
          // times.
          return (
            path && (
              <ShakingCard
                key={id}
                delay={STEP * id}
                duration={RUN}
                numberOfShake={SHAKES}
                onAnimationFinish={id === cardData.length ? onShuffled : undefined}
                path={path}
              >
                <GameCardFace animatedStyle={fading} data={configData.displayOffers?.[index]} id={id} />
              </ShakingCard>
            )
          );
        })}
      </CardTable>
    </>
  );
};

/**
 * The smoke reaches 25 points past both sides and 50 past the top of the window.
 */
const styles = StyleSheet.create({
  smoke: {
    position: 'absolute',
    bottom: 0,
    left: -25,
    width: WINDOW_WIDTH + 50,
    height: WINDOW_HEIGHT + 50,
    pointerEvents: 'none',
  },
  whole: { width: '100%', height: '100%' },
});
