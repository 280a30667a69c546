import { use, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { DarkLook } from '../theme/DarkLook';
import { getHeight } from '../theme/dimensions';
import { ROLES } from '../theme/roles';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { DragHandle } from './DragHandle';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetGrip } from './SheetGrip';
import { SheetPanel } from './SheetPanel';
import { SheetWindow } from './SheetWindow';
import { useDeviceInsets } from './useDeviceInsets';
import type { SheetState } from './useSheet';

interface SheetProps {
  /** From `useSheet`: it opens and closes the sheet, and tells who closed it. */
  sheet: SheetState;
  /** By default the sheet looks as what it stands in. */
  dark?: boolean;
  /** Stands under the handle. The finger takes hold of both. */
  header?: ReactNode;
  /** Scrolls where it is higher than the window. */
  children: ReactNode;
  /** Stays in sight below the content. */
  footer?: ReactNode;
  /** False for what is short, or scrolls by itself: the sheet can then be dragged by all of it. */
  scrolls?: boolean;
  /** The sheet's height, where its content doesn't decide. */
  height?: number;
  /** Lies behind all of it, in place of the plain colour. */
  background?: ReactNode;
  closeOnPressOutside?: boolean;
  avoidsKeyboard?: boolean;
  /** How dark the screen beneath gets. */
  dim?: number;
  style?: StyleProp<ViewStyle>;
  handleStyle?: StyleProp<ViewStyle>;
  /** Of the handle with the header. */
  headerStyle?: StyleProp<ViewStyle>;
}

const CLOSE_DISTANCE = 80;
const LOOKS = {
  light: { dim: 0.54, handle: VELTO_COLORS.lightGrey7 },
  dark: { dim: 0.75, handle: VELTO_COLORS.white35 },
};

/** What rises over a screen, in a window of its own. It keeps clear of the system's bars. */
export const Sheet = ({
  sheet,
  dark: ownLook,
  header,
  children,
  footer,
  scrolls = true,
  height,
  background,
  closeOnPressOutside = true,
  avoidsKeyboard,
  dim,
  style,
  handleStyle,
  headerStyle,
}: SheetProps) => {
  const { bottom } = useDeviceInsets();
  const isAroundDark = use(DarkLook);
  const look = (ownLook ?? isAroundDark) ? 'dark' : 'light';
  const grip = (
    <>
      <DragHandle color={LOOKS[look].handle} style={handleStyle} />
      {header}
    </>
  );
  return (
    <SheetWindow avoidsKeyboard={avoidsKeyboard} sheet={sheet}>
      <DarkLook value={look === 'dark'}>
        <SheetBackdrop
          onPress={closeOnPressOutside ? () => sheet.close('outside') : undefined}
          opacity={dim ?? LOOKS[look].dim}
          sheet={sheet}
          style={styles.backdrop}
        />
        <SheetPanel
          sheet={sheet}
          style={[
            styles.panel,
            { maxHeight: 0.9 * getHeight(), backgroundColor: ROLES[look].card },
            height !== undefined && { height },
            style,
          ]}
        >
          {background && <View style={styles.background}>{background}</View>}
          {scrolls ? (
            <>
              <SheetGrip closeDistance={CLOSE_DISTANCE} sheet={sheet} style={headerStyle}>
                {grip}
              </SheetGrip>
              <ScrollView
                bounces={false}
                contentContainerStyle={[styles.content, { paddingBottom: footer ? 0 : bottom }]}
                keyboardShouldPersistTaps="handled"
                style={height === undefined ? styles.asHighAsContent : undefined}
              >
                {children}
              </ScrollView>
              {footer && <View style={{ paddingBottom: bottom }}>{footer}</View>}
            </>
          ) : (
            <SheetGrip holdsContent closeDistance={CLOSE_DISTANCE} sheet={sheet} style={styles.held}>
              <View style={headerStyle}>{grip}</View>
              {children}
              {footer}
              <View style={{ height: bottom }} />
            </SheetGrip>
          )}
        </SheetPanel>
      </DarkLook>
    </SheetWindow>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: VELTO_COLORS.pureBlack },
  panel: { borderTopLeftRadius: 24, borderTopRightRadius: 24, overflow: 'hidden' },
  background: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  content: { flexGrow: 1 },
  asHighAsContent: { flexGrow: 0, flexShrink: 1 },
  held: { flexShrink: 1 },
});
