/*
 * Draws the top row of the dashboard: a back arrow on the left and two blurred chips on the right,
 * for help and for the questions. Back and help go through the suite's navigation, while the
 * questions are reached by scrolling within the same page, to the section whose id is TP_FAQS.
 * Each chip also reports its press as a post-purchase event; the back arrow reports none here. The
 * row keeps no state and ignores the props it is given.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Headset from 'lucide-react-native/icons/headset';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { NON_FATALE_ERROR_STRINGS } from '@tavreno/common/shared/strings/premiumPlanStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteNavigation } from '../../../shared/useSuiteNavigation';
import { dashboardEvents, hitPostPurchageEvents } from '../dashboardEvents';
import { componentStrings, type DashboardSectionProps } from '../dashboardNames';
import { DashboardSection } from '../DashboardSection';
import { TP_DASHBOARD_VALUES } from '../dashboardStrings';
import { TpBlurContainer } from '../kit/TpBlurContainer';
import { scrollToSection } from '../layoutConfigHandler';

/**
 * The icon comes as a ready element, so its size and colour are the caller's choice; the chip
 * styles only the title.
 */
interface TpHeaderChipProps {
  icon: ReactNode;
  title: string;
  onPress: () => void;
  testId: string;
}

/**
 * The press area wraps the blur, so the padding around the icon and the text answers to touch as
 * well. It reads styles, which is declared further down: that works because the component body
 * runs on render, after the whole module has been evaluated.
 */
const TpHeaderChip = ({ icon, title, onPress, testId }: TpHeaderChipProps) => (
  <PressArea activeOpacity={0.8} hitSlop={6} onPress={onPress} testID={testId}>
    <TpBlurContainer applyGradient={false} contentStyle={styles.chip} style={styles.chipFrame}>
      {icon}
      <BaseText look={styles.chipText}>{title}</BaseText>
    </TpBlurContainer>
  </PressArea>
);

/** Leads back, to help and to the questions at the end of the page. */
export const TPDashboardHeader = (_props: DashboardSectionProps) => {
  const navigation = useSuiteNavigation();
  const openHelp = (): void => {
    navigation.navigate('TP_HELP_SUPPORT_BOT');
    hitPostPurchageEvents({ cta_type: dashboardEvents.HELP_AND_SUPPORT });
  };
  // The press is reported before the scroll, so it counts whatever the scroll comes to. The target
  // is an id and not a position, so sections can be reordered without a change here.
  const showFaqs = (): void => {
    hitPostPurchageEvents({ cta_type: dashboardEvents.FAQ_INFO });
    scrollToSection(componentStrings.TP_FAQS, NON_FATALE_ERROR_STRINGS.TP_DASHBOARD_HEADER);
  };
  return (
    <DashboardSection id={componentStrings.TP_DASHBOARD_HEADER} style={styles.row}>
      <PressArea
        accessibilityLabel="Back"
        activeOpacity={0.9}
        hitSlop={14}
        onPress={() => backPress(navigation)}
        testID="tpDashboardBack"
      >
        <ArrowLeft color={COLORS.white} size={20} />
      </PressArea>
      <View style={styles.gap} />
      <TpHeaderChip
        icon={<Headset color={COLORS.white} size={14} />}
        onPress={openHelp}
        testId="tpDashboardHelp"
        title={TP_DASHBOARD_VALUES.HELP_SUPPORT}
      />
      <TpHeaderChip
        icon={<CircleQuestionMark color={COLORS.white} size={14} />}
        onPress={showFaqs}
        testId="tpDashboardFaqs"
        title={TP_DASHBOARD_VALUES.FAQS}
      />
    </DashboardSection>
  );
};
// An arrow component gets its shown name from here. It is the same constant as the section's id,
// so the name in React's tools matches the one used for scrolling.
TPDashboardHeader.displayName = componentStrings.TP_DASHBOARD_HEADER;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 10, paddingHorizontal: 20 },
  gap: { flex: 1 },
  chipFrame: { borderRadius: 16 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  chipText: { ...SubTitles.s12_400, color: COLORS.white },
});
