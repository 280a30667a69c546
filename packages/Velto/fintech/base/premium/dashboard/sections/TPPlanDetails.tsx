/*
 * Shows the card of the current plan: its name and picture, its end date, and the contacts and
 * days that are left. The end is worked out first, from dates that may come as numbers or as text,
 * and both the date line and the day count rest on that one value. What can't be worked out is
 * left off the card. If there is a plan to upgrade to, a button below scrolls to the upgrade
 * section.
 */
import { StyleSheet, View } from 'react-native';
import { ONE_DAY } from '@tavreno/common/shared/dates/timeSpans';
import { formatTimeStampToDate } from '@tavreno/common/shared/dates/formatDate';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Headings, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { getAvatarImage } from '../../kit/EMOJI_MAPPER';
import type { PremiumUserData } from '../../state/planTypes';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { componentStrings, type DashboardSectionProps } from '../dashboardNames';
import { DashboardSection } from '../DashboardSection';
import { commonStrings } from '../dashboardStrings';
import { scrollToSection } from '../layoutConfigHandler';
import { TpPlanBgCover } from '../plan/TpPlanBgCover';
import { TpPlanButton } from '../plan/TpPlanButton';
import { TpPromiseBundlingFlags } from '../plan/TpPromiseBundlingFlags';

/**
 * Digits are tried first, since a string such as "1700000000000" is no date that Date can parse,
 * but is a valid time once it is a number. A written date turns into NaN there and is then parsed
 * as text. What fits neither gives NaN, which is falsy, so callers can go on with ||.
 */
const timeOf = (told: unknown): number => new Date(Number(told) || textOf(told) || NaN).getTime();

/** When the plan ends, in milliseconds: as the back end says, or else as long after its start as it lasts. */
const endOf = (plan: NonNullable<PremiumUserData['current_plan']>): number | undefined => {
  // parseInt reads the leading digits, so both 30 and "30 days" give 30. A missing validity
  // becomes the text "undefined" and gives NaN.
  const days = Number.parseInt(String(plan.product_detail?.[0]?.validity), 10);
  // For example, a start of 1,700,000,000,000 and 30 days give 1,700,000,000,000 + 30 × 86,400,000
  // = 1,702,592,000,000. If the start or the length is unknown, NaN carries through the sum.
  const end = timeOf(plan.end_date_time) || timeOf(plan.start_date_time) + days * ONE_DAY;
  // NaN has to become undefined here: the card tests for undefined, and NaN would pass that test
  // and be shown as a date and a count.
  return end || undefined;
};

/** A day that has begun still counts. */
const daysUntil = (end: number, now = Date.now()): number => Math.max(0, Math.ceil((end - now) / ONE_DAY));

/**
 * Being accessible as a whole, the value and its title are read out together by a screen reader,
 * not as two loose texts.
 */
const Fact = ({ value, title }: { value: string; title: string }) => (
  <View accessible style={styles.fact}>
    <BaseText look={styles.value}>{value}</BaseText>
    <BaseText look={styles.note}>{title}</BaseText>
  </View>
);

/** The plan that the buyer has, and how much of it is left. */
export const TPPlanDetails = (_props: DashboardSectionProps) => {
  const { current_plan: plan, upgrade_products: upgrades } = useSuiteSelector(
    TpPlanSelectors.getPremiumUserData,
  );
  // Just the first upgrade is taken, for its picture and to decide whether the button is drawn.
  // Without upgrades this is undefined.
  const [better] = Object.values(upgrades?.products ?? {});
  // This return has to stay below the hooks, which must run in the same order on every render. The
  // empty section keeps the id in the page while there is no plan.
  if (!plan) return <DashboardSection id={componentStrings.TP_PLAN_DETAILS} />;
  // With 36 hours left, daysUntil rounds 1.5 up to 2; once the end has passed, it stays at 0 and
  // doesn't go negative.
  const end = endOf(plan);
  // Zero contacts is a fact worth showing, so the check below is against null and undefined and
  // not for a truthy value.
  const contacts = plan.contacts_left;
  return (
    <DashboardSection id={componentStrings.TP_PLAN_DETAILS} style={styles.section}>
      <TpPlanBgCover>
        <View style={styles.card}>
          <View style={styles.plan}>
            <KitImage resizeMode="contain" source={getAvatarImage(plan)} style={styles.picture} />
            <View style={styles.texts}>
              <BaseText look={styles.note}>{commonStrings.PLAN_DETAIL}</BaseText>
              <BaseText accessibilityRole="header" look={styles.name}>
                {textOf(plan.product_detail?.[0]?.name)}
              </BaseText>
              {end !== undefined && (
                <BaseText look={styles.note}>{`Until ${formatTimeStampToDate(end)}`}</BaseText>
              )}
            </View>
          </View>
          <View style={styles.facts}>
            {contacts != null && <Fact title={commonStrings.CONTACT_LEFT} value={String(contacts)} />}
            {end !== undefined && <Fact title={commonStrings.DAYS_LEFT} value={String(daysUntil(end))} />}
          </View>
          <TpPromiseBundlingFlags />
        </View>
        {!isEmpty(better) && (
          <TpPlanButton
            icon1={getAvatarImage(plan)}
            icon2={getAvatarImage(better)}
            onPress={() =>
              scrollToSection(componentStrings.TP_UPGRADE_PLANS, componentStrings.TP_PLAN_DETAILS)
            }
            title={commonStrings.RENEW_YOUR_PLAN}
          />
        )}
      </TpPlanBgCover>
    </DashboardSection>
  );
};
TPPlanDetails.displayName = componentStrings.TP_PLAN_DETAILS;

const styles = StyleSheet.create({
  section: { paddingVertical: 8, paddingHorizontal: 20 },
  card: { gap: 16, padding: 16 },
  plan: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  picture: { width: 60, height: 60 },
  texts: { flex: 1, gap: 4 },
  name: { ...Headings.h22_500, color: COLORS.white },
  note: { ...SubTitles.s12_400, color: Generic.white80 },
  facts: { flexDirection: 'row', gap: 12 },
  fact: {
    flex: 1,
    gap: 4,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
  },
  value: { ...Titles.t18_500, color: COLORS.white },
});
