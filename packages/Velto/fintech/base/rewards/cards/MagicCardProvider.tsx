/*
 * Holds the state of a coin card's reveal and hands it to the page and the overlay through the
 * context. What moves lives in shared values and refs, which change without a render; only the
 * shown flag and the amount are React state. The overlay is mounted over the page just while that
 * flag is set.
 */
import { memo, useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { CARD_HT } from './cardSizes';
import { coinsReference } from './coinsReference';
import { MagicCardContext, type ScrollCoords, type ScrollTarget } from './MagicCardContext';
import { MagicCardOverlay } from './MagicCardOverlay';
import { scrollCoordsOf } from './scrollCoordsOf';

/**
 * In force until the first calculation. A reset does not bring it back.
 */
const NOWHERE: ScrollCoords = { isScrollY: 0, y_positive: 0, y_negative: 0 };

/** The page doesn't draw anew when a reveal goes on. */
const Page = memo(({ children }: { children: ReactNode }) => children);
Page.displayName = 'Page';

/** Around a page on which a coin card is revealed. */
export const MagicCardProvider = ({ children }: { children: ReactNode }) => {
  // This ref and the next start out empty and are filled by whoever takes them from the context.
  const scrollListRef = useRef<ScrollTarget>(null);
  const scrollContentRef = useRef<View>(null);
  const scrollContentHeight = useRef<Partial<LayoutRectangle>>({});
  const scrollYUpMoveOffset = useRef(0);
  const mainViewLayout = useSharedValue<LayoutRectangle | null>(null);
  const magicCardLayout = useSharedValue<LayoutRectangle | null>(null);
  const scrollCoords = useSharedValue(NOWHERE);
  const blackOverlayValue = useSharedValue(0);
  const lightLottieValue = useSharedValue(0);
  const blastParticalLottieValue = useSharedValue(0);
  const coinCardHt = useSharedValue(CARD_HT);
  const cardCoinScale = useSharedValue(0);
  const particleState = useSharedValue(0);
  const magicCardTargetPosition = useSharedValue(0);
  const originalCardScale = useSharedValue(0);
  // Changing this or the amount renders the provider, but `children` stays the same object, so the
  // memoised page is skipped and only users of the context draw anew.
  const [toggleSplash, setToggleSplash] = useState(false);
  const [cashbackAmount, setCashbackAmount] = useState(0);

  // The empty list keeps this to unmounting, so the references last for the provider's whole life.
  useEffect(() => () => coinsReference.clearRefs(), []);

  // Works from the layouts as they are at the call, so the page, its content and the card should
  // be measured first. What is missing is passed on as undefined.
  const scrollValuesCalculate = (): void => {
    const { coords, moveUp } = scrollCoordsOf({
      screenHeight: mainViewLayout.get()?.height,
      cardY: magicCardLayout.get()?.y,
      contentHeight: scrollContentHeight.current.height,
    });
    scrollYUpMoveOffset.current = moveUp;
    scrollCoords.set(coords);
  };

  // Setting a shared value also cancels an animation still running on it. The measured page, the
  // scroll coordinates, the amount and the shown flag keep their values.
  const resetValues = (): void => {
    const moving = [
      blackOverlayValue,
      lightLottieValue,
      blastParticalLottieValue,
      cardCoinScale,
      particleState,
      magicCardTargetPosition,
      originalCardScale,
    ];
    for (const value of moving) value.set(0);
    // Apart from the loop because its resting value is the full card height, not 0.
    coinCardHt.set(CARD_HT);
    // Forgets the old place, so the next card waits in the middle until it is measured. Calculate
    // the scroll values before this, or they have no card position.
    magicCardLayout.set(null);
    scrollYUpMoveOffset.current = 0;
  };

  return (
    <MagicCardContext
      value={{
        isDarkTheme: true,
        scrollListRef,
        scrollContentRef,
        scrollContentHeight,
        scrollYUpMoveOffset,
        mainViewLayout,
        magicCardLayout,
        scrollCoords,
        blackOverlayValue,
        lightLottieValue,
        blastParticalLottieValue,
        coinCardHt,
        cardCoinScale,
        particleState,
        magicCardTargetPosition,
        originalCardScale,
        toggleSplash,
        setToggleSplash,
        cashbackAmount,
        setCashbackAmount,
        scrollValuesCalculate,
        resetValues,
      }}
    >
      <View style={styles.page}>
        <Page>{children}</Page>
        {toggleSplash && <MagicCardOverlay />}
      </View>
    </MagicCardContext>
  );
};

/**
 * Fills the parent, so the overlay, which is positioned absolutely inside, covers the same area as
 * the page.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });
