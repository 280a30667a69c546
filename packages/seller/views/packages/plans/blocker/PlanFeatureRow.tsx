/*
 * Turns one raw feature into a benefit row. Two kinds get their content from the plan rather than
 * from the feature: validity, known by its name, and visibility, known by its icon. The others go
 * to BenefitRow without children.
 */
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { PackagePlan } from '../../owner/packagePlans';
import { BenefitRow } from '../BenefitRow';
import { BLOCKER_TEXTS } from './BLOCKER_TEXTS';
import { readBenefit } from '../PackageBenefit';
import { VisibilityProgress } from './VisibilityProgress';

const VALIDITY = 'validity';
// The back end spells it so.
const VISIBILITY_ICON = 'visiblity_icon';

interface PlanFeatureRowProps {
  feature: AnswerFields;
  selectedPlanData: PackagePlan;
}

/** What the chosen plan brings. Its validity and visibility are its own. */
export const PlanFeatureRow = ({ feature, selectedPlanData }: PlanFeatureRowProps) => {
  // Both checks below need the benefit as read, not the raw fields.
  const benefit = readBenefit(feature);
  const props = { benefit, pckg: selectedPlanData };
  if (benefit.name === VALIDITY)
    return (
      <BenefitRow {...props} hasInfo>
        {BLOCKER_TEXTS.VALIDITY_DAYS(selectedPlanData.validity)}
      </BenefitRow>
    );
  // Comes after the validity check, so a feature that met both would show its days.
  if (benefit.icon === VISIBILITY_ICON)
    return (
      <BenefitRow {...props}>
        <RoleText>{BLOCKER_TEXTS.VISIBILITY}</RoleText>
        <VisibilityProgress progress={selectedPlanData.visibility} />
      </BenefitRow>
    );
  return <BenefitRow {...props} />;
};
