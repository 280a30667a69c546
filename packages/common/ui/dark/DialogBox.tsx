/*
 * Lays out a full-screen dialog: a bar with an optional title and a close button, and the caller's
 * view below it. It holds no state, so closing is wholly up to `onCloseModal`, which is called
 * without the press event.
 */
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BackButton } from '../buttons/BackButton';
import { COMMON_ICONS } from '../images/COMMON_ICONS';
import { AppText } from '../text/AppText';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { scale } from '../theme/wholeScaling';

interface DialogBoxProps {
  onCloseModal: () => void;
  /**
   * Without it, or with an empty one, the bar keeps its height and its close button.
   */
  title?: string;
  /**
   * Stands straight in the screen's column, so a view that is to fill the rest needs a flex of its
   * own.
   */
  view: ReactNode;
}

/** Shows any view on the whole screen, under a bar with a close button. */
export const DialogBox = ({ onCloseModal, title, view }: DialogBoxProps) => (
  <SafeAreaView style={styles.screen}>
    <StatusBar animated backgroundColor={VELTO_COLORS.black0} barStyle="light-content" />
    <View style={styles.bar}>
      {title ? (
        <AppText
          accessibilityRole="header"
          align="center"
          color={VELTO_COLORS.white}
          lineHeight={24}
          numberOfLines={1}
          size={20}
        >
          {title}
        </AppText>
      ) : null}
      <BackButton
        accessibilityLabel="Close"
        hitSlop={12}
        iconImage={COMMON_ICONS.closeWhite}
        imageStyle={styles.icon}
        onPress={() => onCloseModal()}
        style={[styles.icon, styles.close]}
      />
    </View>
    {view}
  </SafeAreaView>
);

/**
 * The close button is out of the flow, so the title centres on the whole bar. The side padding of
 * 56 is the button's 16 + 24 and 16 more, which keeps a long title off it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: VELTO_COLORS.purple },
  bar: { height: 56, paddingTop: scale(24), paddingHorizontal: 56 },
  close: { position: 'absolute', left: 16, top: scale(24), zIndex: 1 },
  icon: { width: 24, height: 24 },
});
