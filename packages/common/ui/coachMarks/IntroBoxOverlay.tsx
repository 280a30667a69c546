/*
 * Draws nothing until a request is open and its target is measured, then lays the backdrop and,
 * above it, the coach mark over the screens. Mounting the backdrop hands its ref to the desk,
 * which opens it.
 */
import { StyleSheet, View } from 'react-native';
import { BackHandler } from '../sheets/BackHandler';
import { BackSplashDrop } from './BackSplashDrop';
import type { IntroBoxContext } from './IntroductionBoxContext';

/** Lies over the screens, and shows the coach mark whose turn it is. */
export const IntroBoxOverlay = ({ ctx }: { ctx: IntroBoxContext }) => {
  if (!ctx.isBoxOpen() || !ctx.isInitialized()) return null;
  return (
    <View
      aria-modal
      role="dialog"
      style={[StyleSheet.absoluteFill, styles.clipped]}
      onAccessibilityEscape={ctx.close}
    >
      <BackHandler onBackPress={ctx.close} />
      <BackSplashDrop ref={ctx.onBackdropRef} isRotate={ctx.isTargetInLowerHalf()} />
      {ctx.makeIntroBox()}
    </View>
  );
};

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
