/*
 * Renders the dashboard’s section about the relationship manager. Two selectors, for the manager’s
 * data and for whether the current package includes one, decide in `useContent` between a pending
 * card, the real card, a locked sample or nothing. The component then adds title and padding
 * around whatever came back.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { NON_FATALE_ERROR_STRINGS } from '@tavreno/common/shared/strings/premiumPlanStrings';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { dashboardEvents, hitPostPurchageEvents } from '../dashboard/dashboardEvents';
import { componentStrings, type DashboardSectionProps } from '../dashboard/dashboardNames';
import { DashboardSection } from '../dashboard/DashboardSection';
import { commonStrings } from '../dashboard/dashboardStrings';
import { scrollToSection } from '../dashboard/layoutConfigHandler';
import { RM_DUMMY_DATA } from './RM_DUMMY_DATA';
import { checkIsRmEnabledOnCurrentPackageSelector, getRmDataSelector } from './rmSelectors';
import { TpRmCard } from './TpRmCard';
import { TpRmFrame } from './TpRmFrame';
import { TpRmLockCard } from './TpRmLockCard';
import { TpRmPendingCard } from './TpRmPendingCard';

/**
 * Logs the press, then scrolls to the section with the upgrade plans.
 */
const unlock = (): void => {
  hitPostPurchageEvents({ cta_type: dashboardEvents.UNLOCK_RM });
  scrollToSection(componentStrings.TP_UPGRADE_PLANS, NON_FATALE_ERROR_STRINGS.TP_RM_DETAILS);
};

const useContent = (): ReactNode => {
  const data = useSuiteSelector(getRmDataSelector);
  const isIncluded = useSuiteSelector(checkIsRmEnabledOnCurrentPackageSelector);
  if (isEmpty(data) && isIncluded) return null;
  // The status is looked at before the package, so a buyer with an assigned manager sees the card
  // even if the current package doesn’t include one.
  if (data.assignmentStatus === 'PENDING') return <TpRmPendingCard data={data} />;
  if (data.assignmentStatus === 'SUCCESS')
    return (
      <TpRmFrame>
        <TpRmCard data={data} />
      </TpRmFrame>
    );
  // Data with some other status shows nothing to a buyer whose package includes a manager; the
  // locked sample is for those whose package doesn’t.
  if (isIncluded) return null;
  return (
    <TpRmLockCard isLockCard onLockCardPress={unlock}>
      <TpRmFrame>
        <TpRmCard data={RM_DUMMY_DATA} isDummy />
      </TpRmFrame>
    </TpRmLockCard>
  );
};

/** The manager that comes with some plans. A plan without one shows what its buyer could have. */
export const TPRMDetails = (_props: DashboardSectionProps) => {
  // Called as a hook, not rendered as an element: an element is truthy even if it renders nothing,
  // and the title and the padding below depend on a real null.
  const content = useContent();
  return (
    <DashboardSection id={componentStrings.TP_RM_DETAILS} style={content ? styles.section : null}>
      {content && (
        <BaseText accessibilityRole="header" look={styles.title}>
          {commonStrings.RELATIONSHIP_MANAGER_DETAILS}
        </BaseText>
      )}
      {content}
    </DashboardSection>
  );
};
TPRMDetails.displayName = componentStrings.TP_RM_DETAILS;

const styles = StyleSheet.create({
  section: { gap: 12, paddingVertical: 12, paddingHorizontal: 20 },
  title: { ...Titles.t14_500, color: COLORS.white },
});
