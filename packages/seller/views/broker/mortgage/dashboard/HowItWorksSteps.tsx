/*
 * Lists the three steps that lead from adding a customer to seeing the earnings, each with a
 * picture on a gradient and two lines of text. The content is fixed in STEPS, and HowItWorksSteps
 * maps it to StepRow without props, store or state. A faint shadow lies behind the heading at the
 * top of the block.
 */
import type { LucideIcon } from 'lucide-react-native';
import ChartNoAxesCombined from 'lucide-react-native/icons/chart-no-axes-combined';
import ListChecks from 'lucide-react-native/icons/list-checks';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { RadialGradientShadow } from './RadialGradientShadow';

interface Step {
  readonly title: string;
  readonly subtitle: string;
  readonly Icon: LucideIcon;
}

/**
 * The numbers are part of the titles and are not derived from the position, so moving or inserting
 * a step means renumbering by hand. Titles also serve as React keys and have to differ from one
 * another.
 */
const STEPS: readonly Step[] = [
  {
    title: '1. Add Customers',
    subtitle: 'Upload Leads interested in Home Loan in a user-friendly digital manner',
    Icon: UserRoundPlus,
  },
  {
    title: '2. Track your Customer',
    subtitle: "Know end-to-end status of your customer's application",
    Icon: ListChecks,
  },
  {
    title: '3. Track Earnings',
    subtitle: 'Track your commissions via our earnings dashboard',
    Icon: ChartNoAxesCombined,
  },
];

/**
 * Takes a Step as its props, so a field added to Step reaches this row through the spread in
 * HowItWorksSteps.
 */
const StepRow = ({ title, subtitle, Icon }: Step) => (
  <View style={styles.step}>
    <Gradient colors={[ROLES.light.tint, VELTO_COLORS.bluish_purplec8]} style={styles.picture}>
      <Icon color={ROLES.light.accent} size={36} strokeWidth={1.5} />
    </Gradient>
    <View style={styles.texts}>
      <RoleText kind="note" style={FONTS.getFontStyle('500')}>
        {title}
      </RoleText>
      <RoleText kind="note" tone="quiet">
        {subtitle}
      </RoleText>
    </View>
  </View>
);

/** The way from a customer to a commission. */
export const HowItWorksSteps = () => (
  <View style={styles.block} testID="howItWorks">
    <RadialGradientShadow style={styles.shadow} />
    <RoleText kind="heading" style={styles.title}>
      {SELLER_CONSTANTS.HOW_IT_WORKS}
    </RoleText>
    {STEPS.map((step) => (
      <StepRow key={step.title} {...step} />
    ))}
  </View>
);

/**
 * The shadow is taken out of the layout, so it neither pushes the heading down nor counts for
 * rowGap. It is the first child of the block, which puts it beneath the heading and the steps.
 */
const styles = StyleSheet.create({
  block: { rowGap: 16, padding: 16, paddingTop: 20, backgroundColor: ROLES.light.page },
  shadow: { position: 'absolute', top: 0, left: 0 },
  title: { textAlign: 'center' },
  step: { flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  picture: { width: 140, height: 90, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  texts: { flex: 1, rowGap: 4 },
});
