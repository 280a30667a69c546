/*
 * Draws one photoshoot as a banner, in a common frame with an icon, a heading and the title of the
 * item. A scheduled one adds its time and two actions: moving leads to another screen, while
 * cancelling first asks in a sheet and dispatches only when that is accepted. Those that are over
 * offer no action.
 */
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import CalendarX from 'lucide-react-native/icons/calendar-x';
import Camera from 'lucide-react-native/icons/camera';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { writeTime } from '@tavreno/common/shared/dates/instant';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { CancelPhotoshootSheet } from './CancelPhotoshootSheet';
import { cancleLR, PHOTOSHOOT_CANCELLED, type PhotoshootRequest } from './photoshootActions';
import { PHOTOSHOOT_TEXTS } from './PHOTOSHOOT_TEXTS';

const { CANCEL, CANCELLED, COMPLETED, COMPLETED_TEXT, RESCHEDULE, SCHEDULED } = PHOTOSHOOT_TEXTS;

interface BannerProps {
  item: PhotoshootRequest;
}

interface FrameProps extends BannerProps {
  /**
   * The type of one icon stands for them all, since the icons of this library share it.
   */
  Icon: typeof Camera;
  color: string;
  heading: string;
  /**
   * Goes below the title; a cancelled photoshoot has none.
   */
  children?: ReactNode;
}

/**
 * The testID is built from bannerType, so the banners of different states can be told apart. An
 * empty title is left out entirely, as an empty text would still take up a row and its gap.
 */
const Frame = ({ item, Icon, color, heading, children }: FrameProps) => (
  <View style={styles.banner} testID={`photoshoot_${item.bannerType}`}>
    <Icon color={color} size={28} strokeWidth={1.6} />
    <View style={styles.texts}>
      <RoleText kind="heading">{heading}</RoleText>
      {item.title !== '' && <RoleText numberOfLines={2}>{item.title}</RoleText>}
      {children}
    </View>
  </View>
);

/** Monday, 5 January, 10:00 AM – 12:00 PM */
const timeOf = ({ visit_start_time: start, visit_end_time: end }: PhotoshootRequest): string =>
  [writeTime(start, 'dddd, D MMMM, h:mm A'), writeTime(end, 'h:mm A')].filter(Boolean).join(' – ');

export const ScheduledPhotoshootBanner = (props: BannerProps) => {
  const dispatch = useSellerDispatch();
  const sheet = useSheet();
  // The whole item travels to the screen for moving, while cancelling needs only its lrId.
  const { navigate } = useSellerNavigation();
  const { item } = props;
  const { lrId } = item;
  const move = (): void => navigate('PHOTOSHOOT_RESCHEDULE_SCREEN', { item });
  return (
    <Frame {...props} Icon={CalendarCheck} color={ROLES.light.accent} heading={SCHEDULED}>
      <RoleText kind="note" tone="quiet">
        {timeOf(props.item)}
      </RoleText>
      <View style={styles.actions}>
        <PressArea hitSlop={8} onPress={move} style={styles.action} testID="reschedulePhotoshoot">
          <RoleText style={styles.actionText} tone="accent">
            {RESCHEDULE}
          </RoleText>
        </PressArea>
        <PressArea hitSlop={8} onPress={sheet.open} style={styles.action} testID="askToCancelPhotoshoot">
          <RoleText style={styles.actionText} tone="danger">
            {CANCEL}
          </RoleText>
        </PressArea>
      </View>
      <Sheet sheet={sheet}>
        <CancelPhotoshootSheet
          onAccept={() => sheet.close('button', () => void dispatch(cancleLR({ lrId })))}
          onRefuse={() => sheet.close()}
        />
      </Sheet>
    </Frame>
  );
};

/**
 * Whatever isn't cancelled is drawn as completed, so a scheduled photoshoot must not be given to
 * it: it would be shown as done. The gallery's table of banners keeps to that.
 */
export const EndedPhotoshootBanner = (props: BannerProps) =>
  props.item.bannerType === PHOTOSHOOT_CANCELLED ? (
    <Frame {...props} Icon={CalendarX} color={ROLES.light.quiet} heading={CANCELLED} />
  ) : (
    <Frame {...props} Icon={Camera} color={ROLES.light.success} heading={COMPLETED}>
      <RoleText kind="note" tone="quiet">
        {COMPLETED_TEXT}
      </RoleText>
    </Frame>
  );

/**
 * The texts take the width left beside the icon, so that a long title wraps there. An action is 32
 * high and its hitSlop adds 8 above and below, which makes 48 to touch. Sideways the two slops
 * take 16 of the gap of 24, so the areas of the two actions don't overlap.
 */
const styles = StyleSheet.create({
  banner: {
    flex: 1,
    flexDirection: 'row',
    columnGap: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 10,
    backgroundColor: ROLES.light.card,
  },
  texts: { flex: 1, rowGap: 4 },
  actions: { flexDirection: 'row', columnGap: 24 },
  action: { minHeight: 32, justifyContent: 'center' },
  actionText: { fontFamily: FONTS.appFontMedium },
});
