/*
 * Draws the consent box with its sentence and a link to the terms. The consent itself belongs to
 * the caller: this component toggles it, reacts when it is marked as missed, and takes that mark
 * back after a while. A press on the sentence toggles the box too, while the link inside it opens
 * the terms.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { CheckBox } from '@tavreno/common/ui/choices/CheckBox';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { CHECKOUT_TEST_IDS } from '../shared/CHECKOUT_TEST_IDS';
import type { Consent } from './useConsent';

/**
 * Keeps what stands before the words for the terms, because those are drawn separately as a link.
 * Text after them would be dropped, and if the sentence lacks them it is kept whole with the link
 * behind it.
 */
const [SENTENCE = ''] = otherServicesStrings.byAgreeing.split(otherServicesStrings.termsAndConditions);
const ERROR_SHOWN = 4000;
/**
 * The shake has five moves of 60 ms, so it lasts 300 ms.
 */
const STEP = { duration: 60 };

/** The consent that a payment needs. It shakes when the payer wants to go on without it. */
export const UserTerms = ({ consent }: { consent: Consent }) => {
  const navigation = useSuiteNavigation();
  // With reduced motion the shake is left out, but the red box and the message still appear.
  const isStill = useReducedMotion();
  const place = useSharedValue(0);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: place.get() }] }));
  const { isGiven, isMissed, setMissed, toggle } = consent;

  useEffect(() => {
    if (!isMissed) return undefined;
    // The offsets shrink and end at 0, which puts the row back in its place.
    if (!isStill) place.set(withSequence(...[6, -6, 4, -4, 0].map((x) => withTiming(x, STEP))));
    // The mark has to return to false: the effect runs when it changes, so a later miss can shake
    // the row again only after that.
    const timer = setTimeout(() => setMissed(false), ERROR_SHOWN);
    // Stops the timer if the row goes away or the mark is cleared earlier.
    return () => clearTimeout(timer);
  }, [isMissed, isStill, place, setMissed]);

  return (
    <Animated.View style={moved}>
      <View style={styles.row}>
        <PressArea
          accessibilityLabel={otherServicesStrings.byAgreeing}
          accessibilityRole="checkbox"
          accessibilityState={{ checked: isGiven }}
          hitSlop={12}
          onPress={toggle}
          testID={CHECKOUT_TEST_IDS.UNDER_TAKING_CHECKBOX}
        >
          <CheckBox isActive={isGiven} size={20} style={isMissed && styles.missed} />
        </PressArea>
        <RoleText kind="note" onPress={toggle} style={styles.text} tone="quiet">
          {SENTENCE}
          <RoleText
            accessibilityRole="link"
            kind="note"
            onPress={() => navigation.navigate('IN_APP_WEB_VIEW', { url: otherServicesStrings.pocTncUrl })}
            tone="accent"
          >
            {otherServicesStrings.termsAndConditions}
          </RoleText>
        </RoleText>
      </View>
      {isMissed && (
        <RoleText accessibilityRole="alert" kind="note" style={styles.error} tone="danger">
          Please tick the box to go on
        </RoleText>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  missed: { borderWidth: 1.5, borderColor: VELTO_COLORS.redEA },
  text: { flex: 1 },
  error: { paddingBottom: 6 },
});
