/*
 * Lays out what stays in place while the steps change: a header with the back icon and the step
 * chips, a progress track, and a badge with the score. The steps come in as children and fill a
 * rounded panel that is drawn over the header's lower edge. The score is read from the store, and
 * presses are handed to whoever renders the frame. STEPS_TOP is exported so that a step can work
 * out how far below the window's top it begins.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ScreenInsets } from '@tavreno/common/ui/theme/ScreenInsets';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getTotalScore } from '../state/uploadPropertySelectors';
import type { UploadScreen } from '../state/UPLOAD_PROPERTY_SCREENS';
import { HeaderBackIcon } from './header/HeaderBackIcon';
import { HeaderNavigationChips } from './header/HeaderNavigationChips';

interface UploadFrameProps {
  onBack: () => void;
  onStepPress: (screen: UploadScreen) => void;
  /** The step in sight. */
  children: ReactNode;
}

/**
 * Without the top inset, which the style adds. With an inset of 24 the header is 174 high and the
 * panel begins at 134, which is STEPS_TOP (110) plus 24.
 */
const HEADER_HEIGHT = 150;
/** So much of the header lies under the panel. */
const OVERLAP = 40;
/** From the window’s top to the steps, without what the phone covers there. */
export const STEPS_TOP = HEADER_HEIGHT - OVERLAP;

/** Stands around the steps of the form, and tells how far one has come. */
export const UploadFrame = ({ onBack, onStepPress, children }: UploadFrameProps) => {
  const insets = useSafeAreaInsets();
  // The bar is 3% wide at a score of 0, so it can be seen from the start; at 100 the track clips
  // the surplus. The badge stops at 87%: on a window 320 wide its left edge is then at 278, and
  // its 40 points just fit.
  const score = useSellerSelector(getTotalScore);
  // The header has already made room for the top inset, so the steps are told that it is 0. The
  // badge stands outside the panel, which would clip it, and comes last so that it is drawn on
  // top.
  return (
    <View style={styles.frame}>
      <View style={[styles.header, { height: HEADER_HEIGHT + insets.top, paddingTop: insets.top }]}>
        <View style={styles.bar}>
          <HeaderBackIcon onPress={onBack} />
          <RoleText kind="heading" style={styles.title}>
            {SELLER_CONSTANTS.UPLOAD_LISTINGS}
          </RoleText>
        </View>
        <HeaderNavigationChips onChipPress={({ screen }) => onStepPress(screen)} />
      </View>
      <View style={styles.panel}>
        <View style={styles.track}>
          <View style={[styles.done, { width: `${score + 3}%` }]} testID="uploadProgress" />
        </View>
        <ScreenInsets first={{ ...insets, top: 0 }}>{children}</ScreenInsets>
      </View>
      <View style={[styles.badge, { top: 104 + insets.top, left: `${Math.min(score + 2, 87)}%` }]}>
        <RoleText style={styles.score} testID="uploadScore">{`${Math.round(score)}%`}</RoleText>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: COLORS.white },
  header: { backgroundColor: COLORS.purple },
  bar: { flexDirection: 'row', alignItems: 'center', height: 56, paddingHorizontal: 8 },
  title: { color: COLORS.white },
  panel: {
    flex: 1,
    marginTop: -OVERLAP,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    overflow: 'hidden',
    backgroundColor: COLORS.white,
  },
  track: { height: 5, borderRadius: 10, overflow: 'hidden', backgroundColor: COLORS.white },
  done: { height: 5, borderRadius: 10, backgroundColor: COLORS.green5 },
  badge: {
    position: 'absolute',
    width: 40,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.green5,
    borderRadius: 10,
    backgroundColor: COLORS.white,
    pointerEvents: 'none',
  },
  score: { ...FONTS.getFontStyle('700'), fontSize: 10, lineHeight: 14 },
});
