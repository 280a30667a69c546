/*
 * Shows the tour as a see-through window over the tabs, one step at a time. A caller hands the
 * steps in through the ref, and the index then moves on with each press until it falls back to
 * idle. For each step a copy of the tab's element is drawn above the dimmed screen with the intro
 * box over it. The first step to appear also records that the tour has been seen.
 */
import { isValidElement, useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import type { OwnerIntroStep } from './getStepsInOrder';
import { OwnerIntroBox } from './OwnerIntroBox';
import { setOwnerIntroBoxShow } from './ownerIntroTour';

export interface WalkThroughHandle {
  startWalkThrough: (steps?: readonly OwnerIntroStep[]) => void;
}

/**
 * No array has an item at -1, so an idle tour finds no step and draws nothing.
 */
const IDLE = -1;
/** The tour ends by its own buttons alone. */
const stay = (): void => {};

/** Leads from tab to tab: all else is dimmed. */
export const OwnerIntroWalkThrough = ({ ref }: { ref?: Ref<WalkThroughHandle> }) => {
  const dispatch = useSellerDispatch();
  const { bottom } = useSafeAreaInsets();
  const [steps, setSteps] = useState<readonly OwnerIntroStep[]>([]);
  const [index, setIndex] = useState(IDLE);
  useImperativeHandle(
    ref,
    () => ({
      // A tour already under way keeps its place and only gets the new steps; an idle one begins
      // at 0. Without an argument there are no steps, so nothing is shown.
      startWalkThrough: (next = []) => {
        setIndex((current) => (current === IDLE ? 0 : current));
        setSteps(next);
      },
    }),
    [],
  );

  const { contentInfo, tabConfig } = steps[index] ?? {};
  // A step is drawn only if its tab brought an element that can be rendered.
  const isShown = isValidElement(tabConfig?.element);
  // Runs when a step really appears, not when the tour is asked for, so a tour that showed nothing
  // isn't marked as seen. It stands above the early return because hooks may not be skipped.
  useEffect(() => {
    if (isShown) dispatch(setOwnerIntroBoxShow);
  }, [isShown, dispatch]);
  if (!contentInfo || !isShown) return null;

  const { width, height, pageX = 0, pageY = 0 } = tabConfig?.layoutConfig ?? {};
  const end = (): void => setIndex(IDLE);
  // Of three steps the index goes 0, 1, 2 and then idle. The length is checked too, because the
  // last step can still name a next one when the steps lead back to an earlier tab.
  const goOn = (): void => setIndex(contentInfo.next && index + 1 < steps.length ? index + 1 : IDLE);
  // The key makes a new box for each step, so its height is measured afresh and not carried over
  // from the step before. The drawn tab takes no touches and is hidden from screen readers.
  return (
    <ModalWindow animationType="none" onClose={stay} statusBarTranslucent transparent>
      <View style={styles.dimmed}>
        {/* The tabs stand above the phone's own bar. */}
        <View style={[styles.ground, { bottom }]}>
          <OwnerIntroBox
            key={index}
            content={contentInfo}
            highLightedNodeLayout={tabConfig?.layoutConfig}
            onNext={goOn}
            onSkip={end}
            visible
          />
          <View
            aria-hidden
            importantForAccessibility="no-hide-descendants"
            style={[styles.tab, { width, height, left: pageX, bottom: pageY }]}
          >
            {tabConfig?.element}
          </View>
        </View>
      </View>
    </ModalWindow>
  );
};

const styles = StyleSheet.create({
  dimmed: { flex: 1, backgroundColor: '#000000bd' },
  ground: { position: 'absolute', top: 0, left: 0, right: 0 },
  tab: { position: 'absolute', borderRadius: 8, backgroundColor: COLORS.white, pointerEvents: 'none' },
});
