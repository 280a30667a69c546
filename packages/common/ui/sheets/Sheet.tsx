import { use, useState, type ReactNode } from 'react';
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
  /** Stands under the handle, above what scrolls. */
  header?: ReactNode;
  /** Scrolls where it is higher than the window. */
  children: ReactNode;
  /** Stays in sight below the content. */
  footer?: ReactNode;
  /** The sheet's height, where its content doesn't decide. */
  height?: number;
  /** It is at least so high, and higher where its content is. */
  minHeight?: number;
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

/**
 * What rises over a screen, in a window of its own. It can be dragged down by its header, and by content that needn't
 * scroll. It keeps clear of the system's bars.
 */
export const Sheet = ({
  sheet,
  dark: ownLook,
  header,
  children,
  footer,
  height,
  minHeight,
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
  const [heights, setHeights] = useState({ content: 0, room: 0 });
  // Parts of a point are no reason to scroll.
  const overflows = heights.content > heights.room + 1;
  const most = 0.9 * getHeight();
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
            { minHeight: Math.min(minHeight ?? 0, most), maxHeight: most, backgroundColor: ROLES[look].card },
            height !== undefined && { height },
            style,
          ]}
        >
          {background && <View style={styles.background}>{background}</View>}
          <SheetGrip closeDistance={CLOSE_DISTANCE} sheet={sheet} style={headerStyle}>
            <DragHandle color={LOOKS[look].handle} style={handleStyle} />
            {header}
          </SheetGrip>
          <SheetGrip
            holdsContent
            closeDistance={CLOSE_DISTANCE}
            enabled={!overflows}
            sheet={sheet}
            style={[styles.shrinks, (height ?? minHeight) !== undefined && styles.grows]}
          >
            <ScrollView
              bounces={false}
              contentContainerStyle={[styles.grows, !footer && { paddingBottom: bottom }]}
              keyboardShouldPersistTaps="handled"
              onContentSizeChange={(_width, content) => setHeights((last) => ({ ...last, content }))}
              onLayout={({ nativeEvent }) => {
                const room = nativeEvent.layout.height;
                setHeights((last) => ({ ...last, room }));
              }}
              scrollEnabled={overflows}
              style={[styles.shrinks, height === undefined && styles.asHighAsContent]}
            >
              {children}
            </ScrollView>
          </SheetGrip>
          {footer && <View style={{ paddingBottom: bottom }}>{footer}</View>}
        </SheetPanel>
      </DarkLook>
    </SheetWindow>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: VELTO_COLORS.pureBlack },
  panel: { borderTopLeftRadius: 24, borderTopRightRadius: 24, overflow: 'hidden' },
  background: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  grows: { flexGrow: 1 },
  shrinks: { flexShrink: 1 },
  asHighAsContent: { flexGrow: 0 },
});
