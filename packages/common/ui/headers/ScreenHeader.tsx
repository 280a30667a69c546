/*
 * Lays out a row of left side, title and right side under a status bar strip, inside a safe area
 * of the same colour as the strip. In each place the caller's own element wins over the built-in
 * arrow or text. The arrow's press runs through `goBack`, which tells the caller first and then
 * picks one way to leave. When animated, the row takes its height and opacity from the caller in
 * place of its fixed height.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { StatusBarStyle, StyleProp, TextStyle, ViewProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useNavigation } from '@react-navigation/native';
import { backPress } from '../../frame/navigation/backPress';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import { SAFE_AREA_EDGES } from '../../shared/constants/layout';
import { HeaderBackButton } from '../images/HeaderBackButton';
import { AppText } from '../text/AppText';
import { COLORS } from '../theme/COLORS';
import { HeaderRightText } from './HeaderRightText';
import { StatusBarView } from './StatusBarView';

/**
 * The row's height at rest, without the strip and the safe area's inset above it.
 */
export const HEADER_HEIGHT = 50;

interface ScreenHeaderProps {
  /** Takes the back button's place. */
  headerLeft?: ReactNode;
  /**
   * When false, the left side stays as an empty room, so the title doesn't shift. A `headerLeft`
   * is drawn either way.
   */
  showBackButton?: boolean;
  headerLeftStyle?: StyleProp<ViewStyle>;
  headerTitle?: string;
  /** Takes the title's place. */
  headerTitleView?: ReactNode;
  headerTitleStyle?: StyleProp<TextStyle>;
  /**
   * Replaces the default `centred` instead of adding to it, so a style without `alignItems` gives
   * up the centring. `headerTitleStyle` likewise replaces the bold, and `headerStyle` the purple.
   */
  headerTitleContainerStyle?: StyleProp<ViewStyle>;
  headerTitleSize?: number;
  headerRight?: ReactNode;
  /** Becomes a text button when there is no `headerRight`. */
  headerRightTitle?: string;
  headerRightTestId?: string;
  onHeaderRightPress?: () => void;
  /** Of the arrow and both texts. */
  headerTintColor?: string;
  headerStyle?: StyleProp<ViewStyle>;
  /**
   * Fills the safe area as well as the strip; empty means purple. The row's own colour comes from
   * `headerStyle`, so a new colour for the whole header needs both.
   */
  statusBarColor?: string;
  statusBarStyle?: StatusBarStyle;
  /** For a screen that the system already keeps below its status bar. */
  showStatusBar?: boolean;
  /** Called on every press of the arrow, before anything else happens. */
  onBackPress?: () => void;
  /** Takes the place of going back. */
  backAction?: () => void;
  /**
   * False leaves the arrow with `onBackPress` alone. It has no say over `backAction`, which is
   * tried first.
   */
  shouldGoBack?: boolean;
  /**
   * Gets the height of strip and row together at each layout, so it is called again while an
   * animation changes the row's height.
   */
  onHeaderHeightCalculated?: (height: number) => void;
  /** Lets `headerHeight` and `opacity` rule the row, once both are given. */
  isAnimated?: boolean;
  headerHeight?: number | SharedValue<number>;
  opacity?: number | SharedValue<number>;
}

/**
 * `isAnimated` is taken out before the rest is spread, so that it doesn't reach the view as a
 * prop.
 */
type RowProps = ComponentProps<typeof Animated.View> & { isAnimated: boolean };

/** Loads the engine for animations only where the header moves. */
const Row = ({ isAnimated, ...rest }: RowProps) =>
  isAnimated ? <Animated.View {...rest} /> : <View {...(rest as ViewProps)} />;

/** The app bar of a screen. */
export const ScreenHeader = ({
  headerLeft,
  showBackButton = true,
  headerLeftStyle,
  headerTitle,
  headerTitleView,
  headerTitleStyle = styles.title,
  headerTitleContainerStyle = styles.centred,
  headerTitleSize = 20,
  headerRight,
  headerRightTitle,
  headerRightTestId,
  onHeaderRightPress,
  headerTintColor,
  headerStyle = styles.purple,
  statusBarColor,
  statusBarStyle = 'light-content',
  showStatusBar = false,
  onBackPress = EMPTY_STATE.METHOD,
  backAction,
  shouldGoBack = true,
  onHeaderHeightCalculated = EMPTY_STATE.METHOD,
  isAnimated = false,
  headerHeight,
  opacity,
}: ScreenHeaderProps) => {
  const navigation = useNavigation();
  const tint = headerTintColor || COLORS.white;
  const barColor = statusBarColor || COLORS.purple;

  // `onBackPress` only listens and can't hold the press back. With a `backAction` the navigation
  // is left alone, even if `shouldGoBack` is true.
  const goBack = (): void => {
    onBackPress();
    if (backAction) backAction();
    else if (shouldGoBack) backPress(navigation);
  };

  // With nothing to show, an empty view as wide as the left side balances the row and keeps the
  // title in the middle. A caller's element comes unwrapped and brings its own width.
  const renderRight = () => {
    if (headerRight) return headerRight;
    if (!headerRightTitle) return <View style={styles.side} />;
    return (
      <HeaderRightText
        fontColor={tint}
        onPress={onHeaderRightPress}
        testId={headerRightTestId}
        title={headerRightTitle}
      />
    );
  };

  // Both values are needed; one alone leaves the row at rest. A shared value counts as given
  // whatever it holds, being an object, while a plain 0 counts as missing. This stands last in the
  // row's styles, so its height beats `HEADER_HEIGHT`, and the clipping hides what a lower row
  // can't hold.
  const moving =
    isAnimated && headerHeight && opacity
      ? { height: headerHeight, opacity, overflow: 'hidden' as const }
      : undefined;

  return (
    <SafeAreaView
      edges={showStatusBar ? SAFE_AREA_EDGES.HORIZONTAL_EDGES : SAFE_AREA_EDGES.EXCLUDE_BOTTOM_EDGES}
      style={{ backgroundColor: barColor }}
    >
      <View onLayout={({ nativeEvent }) => onHeaderHeightCalculated(nativeEvent.layout.height)}>
        <StatusBarView animated backgroundColor={barColor} barStyle={statusBarStyle} />
        <Row isAnimated={isAnimated} style={[styles.row, headerStyle, moving]}>
          <View style={[styles.side, headerLeftStyle]}>
            {headerLeft || (showBackButton && <HeaderBackButton color={tint} onPress={goBack} />)}
          </View>
          <View style={[styles.middle, headerTitleContainerStyle]}>
            {headerTitleView ||
              (headerTitle ? (
                <AppText
                  accessibilityRole="header"
                  color={tint}
                  ellipsizeMode="tail"
                  lineHeight={22}
                  numberOfLines={1}
                  size={headerTitleSize}
                  style={headerTitleStyle}
                >
                  {headerTitle}
                </AppText>
              ) : null)}
          </View>
          {renderRight()}
        </Row>
      </View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  row: {
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  purple: { backgroundColor: COLORS.purple },
  side: { flex: 1 },
  middle: { flex: 4 },
  centred: { alignItems: 'center' },
  title: { fontWeight: 'bold' },
});
