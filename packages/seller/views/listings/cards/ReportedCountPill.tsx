/*
 * Draws a small pill that reads the report wording and, above zero, adds the count and an arrow,
 * and wraps it in a pressable area. Drawing is kept apart from pressing, so the same pill can be
 * drawn elsewhere without a press handler. Through the ref a parent can ask where the pill lies,
 * and it gets the count along with the place, which is all the bare pill needs.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { measure } from '@tavreno/common/ui/coachMarks/measure';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { setAlpha } from '@tavreno/common/ui/theme/setAlpha';
import { REPORT_CARD } from '../../shared/LISTING_CONSTANTS';

/** Where the pill lies in the window. */
export interface ReportedIconLayout {
  x: number;
  y: number;
  reportedCount: number;
}
export interface ReportedCountPillHandle {
  getReportedIconLayout: () => Promise<ReportedIconLayout>;
}

/**
 * Read once when the module loads, from the light roles.
 */
const { danger, card } = ROLES.light;

/** “Report 2 ›”. The pill alone, for whoever draws it anew. */
export const ReportPill = ({ reportedCount }: { reportedCount: number }) => (
  <View style={styles.pill}>
    <BaseText look={styles.text}>{REPORT_CARD.REPORT}</BaseText>
    {reportedCount > 0 && (
      <>
        <BaseText look={[styles.text, styles.count]}>{reportedCount}</BaseText>
        <ChevronRight color={danger} size={12} />
      </>
    )}
  </View>
);

interface ReportedCountPillProps {
  navigateToReportListingScreen: () => void;
  reportedCount: number;
  ref?: Ref<ReportedCountPillHandle>;
}

/** People have reported something about the listing. */
export const ReportedCountPill = ({
  navigateToReportListingScreen,
  reportedCount,
  ref,
}: ReportedCountPillProps) => {
  const pill = useRef<View>(null);
  // There is no dependency list, so the handle is made anew on each render and answers with the
  // count last drawn. A list that left out `reportedCount` would hand out an old number.
  useImperativeHandle(ref, () => ({
    getReportedIconLayout: () =>
      new Promise((resolve) => {
        // Resolves only if the view is mounted when asked; otherwise the promise stays pending, so
        // nothing essential should wait for it.
        if (pill.current) void measure(pill.current).then(({ x, y }) => resolve({ x, y, reportedCount }));
      }),
  }));
  return (
    <PressArea ref={pill} hitSlop={10} onPress={navigateToReportListingScreen} testID="card-reports">
      <ReportPill reportedCount={reportedCount} />
    </PressArea>
  );
};

/**
 * Radii are half the heights: 10 of 20 for the pill, 7 of 14 for the count. A single digit at the
 * minimum width of 14 so sits in a circle, and a longer number widens it to a capsule.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    height: 20,
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: setAlpha(danger, 10),
  },
  text: { ...TEXT_STYLES.note, fontSize: 11, lineHeight: 14, color: danger },
  count: {
    minWidth: 14,
    paddingHorizontal: 3,
    borderRadius: 7,
    overflow: 'hidden',
    textAlign: 'center',
    color: card,
    backgroundColor: danger,
  },
});
