/*
 * Draws the notice held in the toastV1 state on the top layer and lets it spring up from below the
 * screen. The store decides whether it is there, and a shared value decides how high it stands. No
 * timer runs here: the cross dispatches the action that hides it.
 */
import { useEffect } from 'react';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View, type ImageURISource } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { moderateScale } from '@tavreno/common/ui/theme/scaling';
import { hideToastAdvanceComponent } from '@tavreno/common/ui/toasts/toastActions';
import { OnTop } from '@tavreno/common/ui/topLayer/OnTop';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';

/**
 * How far above the bottom edge the top of the notice comes to rest. With a height of 800 and a
 * rise of 150, the offset ends at 650.
 */
const RISE = moderateScale(150);
/**
 * The damping is low for this stiffness, so the notice shoots past its place and swings before it
 * rests.
 */
const SPRING = { damping: 8, stiffness: 100 };

/** A notice of two lines that stays until it is closed. */
export const ToastAdvance = () => {
  const dispatch = useSellerDispatch();
  const {
    isAdvanceVisible = false,
    heading1 = '',
    heading2 = '',
    image,
    containerStyle,
    heading1Style,
    heading2Style,
  } = useSellerSelector(({ toastV1 }) => toastV1);
  // A whole screen height down, which puts the notice out of sight until the spring starts.
  const offset = useSharedValue(getHeight());
  // Reads the shared value inside the style, so the spring moves the notice without rendering the
  // component again.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  // An empty first heading doesn’t set off the rise.
  const rises = isAdvanceVisible && heading1 !== '';
  // Hangs on a boolean and not on the texts: new texts in an open notice change in place, without
  // a second rise.
  useEffect(() => {
    if (!rises) return;
    // After an earlier notice the offset still stands at its resting height. Without this step the
    // next one would appear there at once and not come up from below.
    offset.set(getHeight());
    offset.set(withSpring(getHeight() - RISE, SPRING));
  }, [rises, offset]);

  return (
    <OnTop>
      {isAdvanceVisible ? (
        <Animated.View
          accessibilityLiveRegion="polite"
          style={[styles.box, containerStyle, moved]}
          testID="toastAdvance"
        >
          {image ? (
            <KitImage
              source={image as number | string | ImageURISource}
              style={styles.icon}
              tintColor={COLORS.white}
            />
          ) : (
            <CircleAlert color={COLORS.white} size={20} />
          )}
          <View style={styles.texts}>
            <BaseText look={[styles.heading1, heading1Style]}>{heading1}</BaseText>
            <BaseText look={[styles.heading2, heading2Style]}>{heading2}</BaseText>
          </View>
          <PressArea
            accessibilityLabel="Close"
            hitSlop={12}
            onPress={() => dispatch(hideToastAdvanceComponent())}
          >
            <X color={COLORS.white70} size={20} />
          </PressArea>
        </Animated.View>
      ) : null}
    </OnTop>
  );
};

/**
 * The box hangs from the top edge, so translateY alone gives its height; another top would shift
 * the resting place. A caller’s containerStyle can override the box, but the moving transform
 * comes after both.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 0,
    left: 20,
    right: 20,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 16,
    borderRadius: 10,
    elevation: 8,
    backgroundColor: COLORS.black85,
  },
  icon: { width: 20, height: 20 },
  texts: { flex: 1 },
  heading1: { fontFamily: FONTS.appFont, fontSize: 14, lineHeight: 16, color: COLORS.white },
  heading2: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 16, color: COLORS.white70 },
});
