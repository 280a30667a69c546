/*
 * Dims the screen, lays a large circle around the reports pill of a card and explains the pill.
 * placeOf turns the pill’s position into the place of the circle, and a copy of the pill is drawn
 * over the spot it was given. The button and the window’s own onClose share one path: tell the
 * caller, hide the window, store that the tooltip was shown, and track the click.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { windowMetrics } from '@tavreno/common/ui/theme/metrics';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { CIRCLE_REPORT_TEXT } from '../../shared/LISTING_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { updateReportedTooltip } from '../reports/reportActions';
import { ReportPill, type ReportedIconLayout } from './ReportedCountPill';

const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;

interface ReportedCircleCoachmarkProps {
  /** The pill that it points out. */
  infoIconCordinates: ReportedIconLayout;
  onClose?: () => void;
}

/** The circle lies around a pill near either side of the screen. */
const placeOf = ({ x, y }: ReportedIconLayout) => {
  // Read on each call, so a render after a change of width places the circle anew.
  const { width } = windowMetrics();
  // On a screen 400 wide, a pill at x = 350 is past 200, so right is 349 - 400 = -51 and the
  // circle spans from 30 to 451. For a pill at x = 40, left is -107 and it spans from -107 to 314.
  const isRight = x > width / 2;
  // A pill at y = 300 puts the top of the circle at 180. The indent of 15 moves the text inwards
  // when the circle runs off the left side.
  return {
    circle: { top: y - 120, ...(isRight ? { right: 349 - width } : { left: -107 }) },
    indent: isRight ? 0 : 15,
  };
};

/** Explains, once, what the pill on a reported listing is for. */
export const ReportedCircleCoachmark = ({ infoIconCordinates, onClose }: ReportedCircleCoachmarkProps) => {
  const dispatch = useSellerDispatch();
  // Starts open and is not set back to true, so showing it again takes a new mount.
  const [isOpen, setOpen] = useState(true);
  useEffect(() => trackEvent(EVENT_CATEGORY.LISTING_REPORT, EVENT_ACTION.REPORT_SEEN), []);
  const { circle, indent } = placeOf(infoIconCordinates);
  // The copy is placed 8 up and left of the pill to make up for its padding of 8: with x = 350,
  // left is 342 and the content starts at 350 again.
  const { x, y, reportedCount } = infoIconCordinates;
  // Works without an onClose too, since the window hides through isOpen.
  const close = (): void => {
    onClose?.();
    setOpen(false);
    dispatch(updateReportedTooltip({ shown: true }));
    trackEvent(EVENT_CATEGORY.LISTING_REPORT, EVENT_ACTION.REPORT_CLICKED);
  };
  // statusBarTranslucent lets the window reach under the Android status bar, so its offsets start
  // at the top edge of the screen.
  return (
    <ModalWindow animationType="fade" onClose={close} statusBarTranslucent transparent visible={isOpen}>
      <View style={styles.dimmed}>
        <View style={[styles.circle, circle]}>
          <View style={[styles.text, { marginLeft: indent }]}>
            <BaseText look={styles.important}>{CIRCLE_REPORT_TEXT.IMPORTANT}</BaseText>
            <BaseText look={styles.line}>
              <BaseText look={styles.errors}>{CIRCLE_REPORT_TEXT.ERRORS}</BaseText>
              {CIRCLE_REPORT_TEXT.IN_LISTING}
            </BaseText>
            <ActionButton
              containerStyle={styles.button}
              onPress={close}
              title={CIRCLE_REPORT_TEXT.OK_GOT_IT}
              titleColor={ROLES.light.accent}
              titleStyle={styles.buttonText}
            />
          </View>
        </View>
        <View style={[styles.pill, { top: y - 8, left: x - 8 }]}>
          <ReportPill reportedCount={reportedCount} />
        </View>
      </View>
    </ModalWindow>
  );
};

/**
 * Width, height and twice the radius, which keeps the view round. The offsets in placeOf are plain
 * numbers that fit this size and do not follow a change here.
 */
const DIAMETER = 421;

/**
 * The circle begins 120 above the pill and its paddingTop is 160, so the text starts 40 below the
 * top of the pill. overflow on dimmed cuts off what reaches past the screen.
 */
const styles = StyleSheet.create({
  dimmed: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.black50 },
  circle: {
    position: 'absolute',
    width: DIAMETER,
    height: DIAMETER,
    alignItems: 'center',
    paddingTop: 160,
    borderRadius: DIAMETER / 2,
    backgroundColor: 'rgba(93, 70, 219, 0.9)',
  },
  text: { width: 200, rowGap: 10 },
  important: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 8,
    overflow: 'hidden',
    fontFamily: FONTS.appFontMedium,
    fontSize: 8,
    letterSpacing: 0.4,
    color: COLORS.white,
    backgroundColor: COLORS.grapeFruit,
  },
  line: { fontFamily: FONTS.appFont, fontSize: 16, lineHeight: 22, color: COLORS.white },
  errors: { fontFamily: FONTS.appFontMedium },
  button: {
    alignSelf: 'flex-end',
    width: 100,
    height: 40,
    borderRadius: 8,
    backgroundColor: COLORS.paleLavender,
  },
  buttonText: { fontSize: 12 },
  pill: { position: 'absolute', padding: 8, borderRadius: 8, backgroundColor: ROLES.light.card },
});
