/*
 * Shows a list of home types in a sheet with two resting heights. `useSheet` holds the position
 * and the phase, and the backdrop, panel and grip all work on that same object. The sheet opens on
 * mount; pulling it up or scrolling the list brings `place` to 0, and a reaction to that sets
 * `isFullScreen`, which swaps the grip's bar for a header and squares the corners. The close
 * button, the backdrop and the escape handler all go through `close`, and `closeModal` is handed
 * over as `onClosed`.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import Castle from 'lucide-react-native/icons/castle';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import DoorOpen from 'lucide-react-native/icons/door-open';
import House from 'lucide-react-native/icons/house';
import LandPlot from 'lucide-react-native/icons/land-plot';
import Layers from 'lucide-react-native/icons/layers';
import Trees from 'lucide-react-native/icons/trees';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAnimatedReaction, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { PressArea } from '../../../ui/buttons/PressArea';
import { StatusBarView } from '../../../ui/headers/StatusBarView';
import { SheetBackdrop } from '../../../ui/sheets/SheetBackdrop';
import { SheetGrip } from '../../../ui/sheets/SheetGrip';
import { SheetPanel } from '../../../ui/sheets/SheetPanel';
import { SheetStage } from '../../../ui/sheets/SheetStage';
import { SheetWindow } from '../../../ui/sheets/SheetWindow';
import { useSheet } from '../../../ui/sheets/useSheet';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { getHeight } from '../../../ui/theme/dimensions';
import { FONTS } from '../../../ui/theme/FONTS';

/**
 * The rows appear in this order, and each `name` is also the React key, so no name may occur
 * twice.
 */
export const PROPERTY_TYPE_DESCRIPTIONS = [
  {
    name: 'Apartment',
    Icon: Building2,
    text: 'Individual residence, typically on one floor and within a larger building containing a number of such residences',
  },
  {
    name: 'Independent Floor',
    Icon: Layers,
    text: 'A residential unit in a low-rise independent building which is usually three to five-storey high, contains houses of the same configuration',
  },
  {
    name: 'Villa',
    Icon: Trees,
    text: 'Built as groups in a gated community where all the villas have a common gate and each villa has a compound wall separately',
  },
  {
    name: 'Studio Apartment',
    Icon: DoorOpen,
    text: 'A one bedroom apartment features separate spaces for the bedroom area, living room area and the kitchen area',
  },
  {
    name: 'Independent House',
    Icon: House,
    text: 'A residential unit on a piece of land which is independent',
  },
  {
    name: 'Penthouse',
    Icon: Castle,
    text: 'An apartment or unit on the highest floor of an apartment building',
  },
  {
    name: 'Plot',
    Icon: LandPlot,
    text: 'A small piece of land marked out for a purpose such as a building',
  },
] as const;

interface PropertyTypeInfoSheetProps {
  /** Once it is gone. */
  closeModal: () => void;
  /** In a window of its own, over everything. */
  isModal?: boolean;
}

/** So much of the screen stays free over the sheet until it is pulled up. */
const TOP_VIEW_HEIGHT = 160;
/**
 * Goes to the grip as its `closeDistance`.
 */
const SWIPE_DOWN_THRESHOLD = 150;

/** Explains the kinds of homes. It opens by itself, and can be pulled up to fill the screen. */
export const PropertyTypeInfoSheet = ({ closeModal, isModal = false }: PropertyTypeInfoSheetProps) => {
  const { top, bottom } = useSafeAreaInsets();
  // Set when the sheet reaches the top and not set back while this is mounted, so the header and
  // the square corners stay from then on. The list's bottom padding shrinks at the same time: with
  // a bottom inset of 34 it goes from 32 + 34 + 160 = 226 to 66.
  const [isFullScreen, setFullScreen] = useState(false);
  // Read during render, not once at load, so a later render picks up a changed screen height.
  const height = getHeight();
  // The lower resting height comes first, then the full one: on a screen 800 high they are 640 and
  // 800.
  const sheet = useSheet({ snapHeights: [height - TOP_VIEW_HEIGHT, height], onClosed: closeModal });
  const { open, close, place, phase } = sheet;
  useEffect(() => open(), [open]);

  // A plain function of the React side. The reaction below runs on the UI thread and can't set
  // state itself, so it passes this to `scheduleOnRN`.
  const reachTop = (): void => setFullScreen(true);
  // Watches for the moment when the sheet arrives at the top. Comparing with 1 instead of 0
  // accepts a fraction of a point: for places 160, 12 and 0.6 the answers are false, false and
  // true, and `reachTop` runs once.
  useAnimatedReaction(
    () => place.get() < 1,
    (isAtTop, wasAtTop) => {
      // On the first run `wasAtTop` is null. Testing for `false` leaves that run out, so only a
      // real passage from below to the top counts.
      if (isAtTop && wasAtTop === false) scheduleOnRN(reachTop);
    },
  );

  // At full height the header lies under the status bar, so the top inset becomes its padding.
  const renderHeader = () => (
    <View style={[styles.header, { paddingTop: top }]}>
      <StatusBarView backgroundColor={COLORS.grey6} barStyle="dark-content" />
      <PressArea
        accessibilityLabel="Close"
        hitSlop={8}
        onPress={() => close('button')}
        style={styles.back}
        testID="propertyTypeInfoBack"
      >
        <ChevronDown color={COLORS.black54} size={24} />
      </PressArea>
    </View>
  );

  // These are two different components, so changing `isModal` while the sheet is mounted would
  // mount everything inside anew.
  const Stage = isModal ? SheetWindow : SheetStage;
  // This return has to stay below the hooks, which must run in every render. With `isModal` the
  // window is rendered even when closed and gets the phase through `sheet`.
  if (phase === 'closed' && !isModal) return null;
  return (
    <Stage onEscape={() => close('back')} sheet={sheet}>
      <SheetBackdrop sheet={sheet} style={styles.backdrop} onPress={() => close('outside')} />
      <SheetPanel sheet={sheet} style={[styles.panel, isFullScreen && styles.square]}>
        <SheetGrip closeDistance={SWIPE_DOWN_THRESHOLD} sheet={sheet}>
          {isFullScreen ? renderHeader() : <View style={styles.bar} testID="propertyTypeInfoBar" />}
        </SheetGrip>
        <ScrollView
          bounces={false}
          contentContainerStyle={[
            styles.rows,
            // What hangs below the screen's edge.
            { paddingBottom: 32 + bottom + (isFullScreen ? 0 : TOP_VIEW_HEIGHT) },
          ]}
          onScroll={({ nativeEvent }) => {
            // Scrolling the list by more than 8 at the lower height pulls the sheet up. The phase
            // check keeps scroll events during opening or closing from sending it to the top. When
            // `place` nears 0, the reaction above sets `isFullScreen`, and this condition no
            // longer holds.
            if (!isFullScreen && phase === 'open' && nativeEvent.contentOffset.y > 8)
              place.set(withTiming(0, { duration: 200 }));
          }}
          scrollEventThrottle={16}
        >
          {PROPERTY_TYPE_DESCRIPTIONS.map(({ name, Icon, text }) => (
            <View key={name} style={styles.row}>
              <View style={styles.icon}>
                <Icon color={COLORS.purple} size={28} strokeWidth={1.5} />
              </View>
              <View style={styles.texts}>
                <BaseText look={styles.name}>{name}</BaseText>
                <BaseText look={styles.text}>{text}</BaseText>
              </View>
            </View>
          ))}
        </ScrollView>
      </SheetPanel>
    </Stage>
  );
};

/**
 * `overflow` cuts the list off at the panel's round corners. `square` must follow `panel` in the
 * style array to take them away.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: COLORS.black80 },
  panel: {
    overflow: 'hidden',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: COLORS.white,
  },
  square: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  bar: {
    alignSelf: 'center',
    width: 66,
    height: 5,
    marginTop: 10,
    marginBottom: 16,
    borderRadius: 3,
    backgroundColor: COLORS.whiteGrey,
  },
  header: { backgroundColor: COLORS.white },
  back: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', marginLeft: 8 },
  rows: { gap: 32, paddingHorizontal: 24, paddingTop: 16 },
  row: { flexDirection: 'row', gap: 20 },
  icon: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: COLORS.purple3,
  },
  texts: { flex: 1, gap: 6 },
  name: { fontFamily: FONTS.appFontBold, fontSize: 16, lineHeight: 20, color: COLORS.black },
  text: { fontFamily: FONTS.appFont, fontSize: 13, lineHeight: 18, color: COLORS.black80 },
});
