import type { ReactNode, Ref } from 'react';
import { useImperativeHandle, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityIndicator, KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusedBack } from '../../frame/navigation/useFocusedBack';
import { SAFE_AREA_EDGES } from '../../shared/constants/layout';
import { ScreenHeader } from '../headers/ScreenHeader';
import { StatusBarView } from '../headers/StatusBarView';
import { Loading } from '../loaders/Loading';
import { Notice } from '../notices/Notice';
import { SheetGround, useIsUnderSheet } from '../sheets/SheetGround';
import { COLORS } from '../theme/COLORS';
import { DarkLook } from '../theme/DarkLook';
import { FONTS } from '../theme/FONTS';
import { getTheme } from '../theme/THEMES';
import { createScrollWatch, ScrollWatchContext } from './ScrollWatch';
import { useRevealedField } from './useRevealedField';

interface ScreenProps {
  title?: string;
  /** Takes the place of the header with its title and back arrow. `null` leaves it out. */
  header?: ReactNode;
  headerRight?: ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
  /** White on purple. */
  purpleHeader?: boolean;
  /** Takes the place of going back one screen, for the arrow and the phone's back button alike. */
  onBack?: () => void;
  /** Stays in sight beneath the content, also above the keyboard. */
  footer?: ReactNode;
  /** While it holds, it stands in place of the content: `true` for a spinner, or grey places of the screen's own. */
  loading?: ReactNode;
  /** What "Try again" does. While it is given, the screen says that it didn't load. */
  failed?: (() => void) | false;
  /** For a content that is a list, or has its own way to scroll. */
  scroll?: boolean;
  scrollView?: Ref<ScrollView | null>;
  dark?: boolean;
  /** How far beneath the window's top it begins, where it is a part of another page. */
  windowTop?: number;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

const LOOKS = {
  light: { bar: COLORS.white, tint: COLORS.black2, barStyle: 'dark-content' },
  dark: { bar: getTheme(true).background.primary, tint: COLORS.white, barStyle: 'light-content' },
  purple: { bar: COLORS.purple, tint: COLORS.white, barStyle: 'light-content' },
} as const;

/** As the first part of its screen it begins to listen before the others: what lies within hears a press first. */
const WayOut = ({ onBack }: Pick<ScreenProps, 'onBack'>) => {
  useFocusedBack(onBack);
  return null;
};

/**
 * The frame of a screen: its header, the system's bars, the keyboard, and what stands there while there is nothing to
 * show yet.
 */
export const Screen = ({
  title,
  header,
  headerRight,
  headerStyle,
  purpleHeader = false,
  onBack,
  footer,
  loading,
  failed,
  scroll = true,
  scrollView,
  dark = false,
  windowTop,
  style,
  contentStyle,
  testID,
  children,
}: ScreenProps) => {
  const { bottom } = useSafeAreaInsets();
  const scroller = useRevealedField();
  const [watch] = useState(createScrollWatch);
  const isUnderSheet = useIsUnderSheet();
  const look = dark ? 'dark' : 'light';
  const { bar, tint, barStyle } = LOOKS[purpleHeader ? 'purple' : look];
  useImperativeHandle<ScrollView | null, ScrollView | null>(scrollView, () => scroller.scrollView.current);

  const renderHeader = () =>
    header === undefined ? (
      <ScreenHeader
        backAction={onBack}
        headerRight={headerRight}
        headerStyle={[{ backgroundColor: bar }, headerStyle]}
        headerTintColor={tint}
        headerTitle={title}
        headerTitleSize={18}
        headerTitleStyle={styles.title}
        statusBarColor={bar}
        statusBarStyle={barStyle}
      />
    ) : (
      <SafeAreaView edges={SAFE_AREA_EDGES.EXCLUDE_BOTTOM_EDGES} style={{ backgroundColor: bar }}>
        <StatusBarView backgroundColor={bar} barStyle={barStyle} />
        {header}
      </SafeAreaView>
    );

  const renderFailure = (tryAgain: () => void) => (
    <Notice onPress={tryAgain} text="Check your connection and try again." title="This page didn’t load" />
  );

  const renderContent = () => {
    if (failed) return <View style={styles.middle}>{renderFailure(failed)}</View>;
    if (loading === true)
      return (
        <Loading style={styles.middle}>
          <ActivityIndicator color={dark ? COLORS.white : COLORS.purple} size="large" />
        </Loading>
      );
    if (loading) return <View style={styles.fill}>{loading}</View>;
    // The footer keeps clear of the system's bar by itself.
    const room = footer ? 16 : 16 + bottom;
    return scroll ? (
      <ScrollView
        ref={scroller.scrollView}
        contentContainerStyle={[styles.content, { paddingBottom: room }, contentStyle]}
        innerViewRef={scroller.innerView}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={watch.resized}
        onLayout={scroller.onLayout}
        onScroll={watch.scrolled}
        scrollEventThrottle={100}
        style={styles.fill}
      >
        <ScrollWatchContext value={watch}>{children}</ScrollWatchContext>
      </ScrollView>
    ) : (
      <View style={[styles.fill, contentStyle]}>{children}</View>
    );
  };

  return (
    <DarkLook value={dark}>
      <KeyboardAvoidingView
        aria-hidden={isUnderSheet}
        behavior="padding"
        keyboardVerticalOffset={windowTop}
        style={[styles.fill, { backgroundColor: LOOKS[look].bar }, style]}
        testID={testID}
      >
        <WayOut onBack={onBack} />
        <View style={styles.header}>{renderHeader()}</View>
        <SheetGround>{renderContent()}</SheetGround>
        {footer && !failed && !loading && <View style={{ paddingBottom: bottom }}>{footer}</View>}
      </KeyboardAvoidingView>
    </DarkLook>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Over the content, for its shadow.
  header: { zIndex: 1 },
  content: { flexGrow: 1 },
  middle: { flex: 1, justifyContent: 'center' },
  title: FONTS.getFontStyle('500'),
});
