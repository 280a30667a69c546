/*
 * Draws the bar at the top of the shop: a button that leads back, an image and the link of
 * WhatsPremium. The store decides between an arrow on the landing page and a cross elsewhere,
 * while both call the same back handler. The scroll position comes in as a shared value and is
 * read inside the animated style, so the ground changes colour without a new render of the
 * component.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import X from 'lucide-react-native/icons/x';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { TpHeaderImage } from '../../planPage/header/TpHeaderImage';
import { useTpV2BackHandlerCallback } from '../flow/useTpV2BackHandlerCallback';
import { getTpRevampV2IsPg, getTpRevampV2Landing } from '../state/tpV2Selectors';
import { PAGE_SIDE } from './sectionStyles';
import { WhatsPremium } from './WhatsPremium';

/**
 * Also the scroll distance over which the ground fills in, so a change here moves both.
 */
export const HEADER_HEIGHT = 64;

/** The same colour, without light: a plain "transparent" would turn grey on the way. */
const CLEAR = 'rgba(34, 34, 34, 0)';

interface TpV2TopHeaderProps {
  /** How far the page has scrolled. What scrolls under the header must not shine through it. */
  offsetY?: SharedValue<number>;
}

export const TpV2TopHeader = ({ offsetY }: TpV2TopHeaderProps) => {
  const isLanding = useSuiteSelector(getTpRevampV2Landing);
  const isPg = useSuiteSelector(getTpRevampV2IsPg);
  const goBack = useTpV2BackHandlerCallback();
  // Hooks must run in the same order at each render, so this one is made even when offsetY is
  // given. It stays 0, which keeps the ground clear.
  const still = useSharedValue(0);
  const offset = offsetY ?? still;
  // At offset 32 of 64 the colour is halfway between the two. interpolateColor clamps, so 200
  // looks like 64, and a pull below 0 stays clear.
  const ground = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(offset.get(), [0, HEADER_HEIGHT], [CLEAR, Generic.bgMedImpact]),
  }));

  return (
    <Animated.View style={[styles.header, ground]}>
      <PressArea
        accessibilityLabel={isLanding ? 'Back' : 'Close'}
        hitSlop={12}
        onPress={goBack}
        style={styles.button}
        testID="tpV2Back"
      >
        {isLanding ? (
          <ArrowLeft color={Generic.white80} size={24} />
        ) : (
          <X color={Generic.white80} size={20} />
        )}
      </PressArea>
      <TpHeaderImage isPgService={isPg} />
      <WhatsPremium />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  header: {
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: PAGE_SIDE,
  },
  button: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
