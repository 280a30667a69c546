import type { ReactNode, Ref } from 'react';
import { use, useEffect, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationContext } from '@react-navigation/native';
import { leaveScreen } from '../../frame/start/BackHandlerWrapper';
import { onBackPress } from '../../platform/backButton';
import { isAndroid } from '../../platform/platform';
import { Generic } from '../theme/tokens/Generic';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { scale, verticalScale } from '../theme/wholeScaling';
import { Dragger } from './Dragger';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetGrip } from './SheetGrip';
import { SheetPanel } from './SheetPanel';
import { SheetStage } from './SheetStage';
import { useDeviceInsets } from './useDeviceInsets';
import { useSheet } from './useSheet';

export interface DraggableBottomSheetHandle {
  /** As if the user had closed it. What follows the sheet, such as a route or another sheet, begins in `whenGone`. */
  closeModal: (whenGone?: () => void) => void;
  /** Not while it slides out. */
  isOpen: () => boolean;
}

interface DraggableBottomSheetProps {
  ref?: Ref<DraggableBottomSheetHandle>;
  children: ReactNode;
  isModalOpen?: boolean;
  /** Without it the sheet is as high as its content. */
  fixedHeight?: number;
  closeOnPressOutside?: boolean;
  closeOnAndroidBack?: boolean;
  /** Closes when its screen is left. */
  closeOnNavigate?: boolean;
  /** Keeps `headerHeight` free at the top. */
  showHeader?: boolean;
  headerHeight?: number;
  /** Lies in the header, under the arrow. */
  extraView?: ReactNode;
  backgroundColor?: string;
  draggerColor?: string;
  /** Once the user has closed it, or left its screen. */
  onModalClose?: () => void;
  useBottomInset?: boolean;
  adjustHeightBasedOnKeyboard?: boolean;
}

const CLOSE_DISTANCE = 100;
/** So far the sheet reaches out of the screen on Android, where the window may end above the screen's edge. */
const OVERHANG = isAndroid() ? verticalScale(27) : 0;

/**
 * A dark sheet in its screen's own tree, open from the start unless `isModalOpen` says otherwise. One that is all of a
 * route, with neither `isModalOpen` nor `onModalClose`, goes back when it closes.
 */
export const DraggableBottomSheet = ({
  ref,
  children,
  isModalOpen,
  fixedHeight,
  closeOnPressOutside = true,
  closeOnAndroidBack = true,
  closeOnNavigate = false,
  showHeader = false,
  headerHeight = scale(40),
  extraView,
  backgroundColor,
  draggerColor,
  onModalClose,
  useBottomInset = false,
  adjustHeightBasedOnKeyboard = false,
}: DraggableBottomSheetProps) => {
  const navigation = use(NavigationContext);
  const insets = useDeviceInsets();
  const isRoute = isModalOpen === undefined && !onModalClose;
  const sheet = useSheet({
    isOpen: isModalOpen ?? true,
    onClosed: (closer) => {
      if (closer === 'caller') return;
      onModalClose?.();
      if (isRoute && navigation?.isFocused()) leaveScreen(navigation);
    },
  });
  const { close, isOpen } = sheet;
  useImperativeHandle(ref, () => ({ closeModal: (whenGone) => close('button', whenGone), isOpen }), [
    close,
    isOpen,
  ]);

  const closesOnLeaving = closeOnNavigate && !isRoute;
  useEffect(
    () => (closesOnLeaving ? navigation?.addListener('blur', () => close('leaving')) : undefined),
    [closesOnLeaving, navigation, close],
  );

  const isOnScreen = sheet.phase !== 'closed';
  useEffect(() => {
    if (!isOnScreen || !closeOnAndroidBack) return undefined;
    return onBackPress(() => {
      // Under another screen it is out of sight, and the press is that one's.
      if (navigation && !navigation.isFocused()) return false;
      close('back');
      return true;
    });
  }, [isOnScreen, closeOnAndroidBack, navigation, close]);

  if (!isOnScreen) return null;
  return (
    <SheetStage
      avoidsKeyboard={adjustHeightBasedOnKeyboard}
      onEscape={closeOnAndroidBack ? () => close('back') : undefined}
    >
      <SheetBackdrop
        sheet={sheet}
        style={styles.backdrop}
        onPress={closeOnPressOutside ? () => close('outside') : undefined}
      />
      <SheetPanel
        sheet={sheet}
        style={[
          styles.sheet,
          { backgroundColor: backgroundColor || Generic.bgMedImpact, height: fixedHeight },
        ]}
      >
        <SheetGrip holdsContent closeDistance={CLOSE_DISTANCE} sheet={sheet} style={styles.grip}>
          <View style={[styles.header, { minHeight: showHeader || extraView ? headerHeight : 0 }]}>
            {extraView}
            <Dragger color={draggerColor || Generic.white35} containerStyle={styles.handle} />
          </View>
          <View style={styles.content}>{children}</View>
          {useBottomInset && <View style={{ height: insets.bottom }} />}
        </SheetGrip>
      </SheetPanel>
    </SheetStage>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: VELTO_COLORS.black75 },
  sheet: {
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    boxShadow: '0px -2px 10px rgba(0, 0, 0, 0.2)',
    overflow: 'hidden',
    marginBottom: -OVERHANG,
    paddingBottom: OVERHANG,
  },
  grip: { flexGrow: 1, flexShrink: 1 },
  header: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    zIndex: 1,
  },
  handle: { width: scale(20), height: scale(10), marginVertical: 12, paddingTop: 0, paddingBottom: 0 },
  content: { flexGrow: 1, flexShrink: 1 },
});
