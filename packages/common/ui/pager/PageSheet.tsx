import { useEffect, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseArea } from '../sheets/CloseArea';
import { COLORS } from '../theme/COLORS';
import { getHeight } from '../theme/dimensions';
import { useRoles } from '../theme/DarkLook';

interface PageSheetProps {
  /** A press above the sheet. Without it nothing happens there. */
  onPressOutside?: () => void;
  /** Of the sheet. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

const RISE = { duration: 200, easing: Easing.out(Easing.cubic) };

/** A page that rises from below and leaves the one beneath in sight. Its entry in the list of pages says `isSheet`. */
export const PageSheet = ({ onPressOutside, style, testID, children }: PageSheetProps) => {
  const { top, bottom } = useSafeAreaInsets();
  const { card } = useRoles();
  const height = getHeight();
  /** 1 in its place, 0 out of sight. */
  const risen = useSharedValue(0);
  useEffect(() => {
    risen.set(withTiming(1, RISE));
    return () => cancelAnimation(risen);
  }, [risen]);
  const place = useAnimatedStyle(() => ({
    opacity: risen.get(),
    transform: [{ translateY: (1 - risen.get()) * height }],
  }));

  return (
    <View style={[styles.page, { paddingTop: top + 24 }]}>
      {onPressOutside && <CloseArea onPress={onPressOutside} />}
      <Animated.View style={[styles.sheet, { backgroundColor: card }, style, place]} testID={testID}>
        <ScrollView
          contentContainerStyle={[styles.content, { paddingBottom: 20 + bottom }]}
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', backgroundColor: COLORS.black60 },
  sheet: { flexShrink: 1, borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  content: { paddingTop: 24, paddingHorizontal: 20 },
});
