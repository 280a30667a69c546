/*
 * Tells what a policy covers, from its plan where that can be found and otherwise by pointing to
 * the certificate. Parts of the plan that are empty are left out one by one, so a plan with
 * benefits alone shows just their card.
 */
import { StyleSheet, View } from 'react-native';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { InsuranceBenefitsCard, PlanDetails, PlanSmallPrint } from '../PlanDetails';
import type { QuickLinkProps } from './quickLink';
import { usePolicyPlan } from './usePolicyPlan';

/** What a policy covers. Of a plan that isn't sold any more, the certificate tells it. */
export const PolicyBenefitsModal = ({ data: { selectedItem } }: QuickLinkProps) => {
  const plan = usePolicyPlan(selectedItem);
  // The download button stands outside the choice between plan and notice, so it appears in both
  // cases as long as the order has a document.
  const { docUrl } = selectedItem.order;
  return (
    <View style={styles.content}>
      {plan ? (
        <>
          {plan.validText !== '' && <RoleText tone="quiet">{plan.validText}</RoleText>}
          {plan.benefits.length > 0 && <InsuranceBenefitsCard benefits={plan.benefits} />}
          {plan.details.map((section) => (
            <PlanDetails key={section.name} section={section} />
          ))}
          {plan.bottomText && <PlanSmallPrint text={plan.bottomText} />}
        </>
      ) : (
        <RoleText tone="quiet">This plan isn’t sold any more. Your certificate says what it covers.</RoleText>
      )}
      {docUrl !== '' && (
        <PrimaryButton onPress={() => void openInBrowser(docUrl)} title="Download certificate" />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ content: { gap: 24 } });
