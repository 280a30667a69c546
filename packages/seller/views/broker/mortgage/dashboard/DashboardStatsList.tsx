/*
 * Shows a partner's figures as cards above the button for adding a customer. An empty list means
 * that there is nothing to show yet: a welcome line takes the place of the cards, and the steps of
 * how it works follow below the button. The button is there in both cases.
 */
import { StyleSheet, View } from 'react-native';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { setAlpha } from '@tavreno/common/ui/theme/setAlpha';
import { DashboardStatCard } from './DashboardStatCard';
import { HowItWorksSteps } from './HowItWorksSteps';
import { RupeeHandIllustration } from './illustrations';
import type { StatCardItem } from './useDashboardStatsCards';

const { accent, card, tint } = ROLES.light;

interface DashboardStatsListProps {
  /**
   * Subtitles serve as keys, so no two items may share one.
   */
  data: readonly StatCardItem[];
  /**
   * Left out, it becomes the shared empty method, and the button is drawn but does nothing.
   */
  onCtaPress?: () => void;
}

const Onboarding = () => (
  <View style={styles.onboarding}>
    <View style={styles.badge}>
      <RupeeHandIllustration rupeeBackgroundColor={setAlpha(accent, 20)} size={24} strokeColor={accent} />
    </View>
    <RoleText style={styles.message}>{PHRASES.MORTGAGE_ONBOARDING_MESSAGE}</RoleText>
  </View>
);

/** What a partner has earned, and how they earn more. Who begins sees how it works. */
export const DashboardStatsList = ({ data, onCtaPress = EMPTY_STATE.METHOD }: DashboardStatsListProps) => (
  <>
    <View style={styles.block}>
      {data.length ? data.map((item) => <DashboardStatCard key={item.subtitle} {...item} />) : <Onboarding />}
      <PrimaryButton onPress={onCtaPress} testID="addCustomer" title={BUTTONS_TXT.ADD_A_CUSTOMER} />
    </View>
    {data.length === 0 && <HowItWorksSteps />}
  </>
);

/**
 * The badge is a circle, as 22 is half of 44, and leaves 10 on each side of the icon of 24.
 */
const styles = StyleSheet.create({
  block: { rowGap: 12, padding: 16, backgroundColor: card },
  onboarding: { flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingVertical: 4 },
  badge: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: tint,
  },
  message: { flex: 1 },
});
