import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CyberInsuranceSelectors } from '../CyberInsuranceSelectors';
import { INSURANCE_TYPE, type Policy } from '../insuranceTypes';
import { INSURANCE_PAGE_IMAGES } from '../landing/INSURANCE_PAGE_IMAGES';
import { RentProtectSelectors } from '../RentProtectSelectors';
import { ClaimStepItem } from './ClaimStepItem';
import { policyStrings } from './policyStrings';
import { usePolicyPlan } from './usePolicyPlan';

const Steps = ({ steps }: { steps: readonly string[] }) =>
  steps.map((step, index) => (
    <ClaimStepItem key={`${step}_${index}`} dataLength={steps.length} index={index} item={step} />
  ));

/** How the plan of a policy pays. */
export const ClaimStepsList = ({ selectedItem }: { selectedItem: Policy }) => (
  <View style={styles.list}>
    <Steps steps={usePolicyPlan(selectedItem)?.claimSteps ?? []} />
  </View>
);

/** What the protections that are sold with the rent tell of a claim. A device has nothing to do with those. */
const getClaim = (orderType: string) => {
  if (orderType === INSURANCE_TYPE.CYBER_INSURANCE)
    return CyberInsuranceSelectors.getCyberInsuranceClaimSteps;
  return orderType.startsWith('DEVICE') ? () => EMPTY_STATE.OBJECT : RentProtectSelectors.getClaimSteps;
};

/** How to get the money, with what to have at hand. Where nothing else is told, the plan says how. */
export const RaiseClaimContent = ({ selectedItem }: { selectedItem: Policy }) => {
  const claim = fieldsOf(useSuiteSelector(getClaim(selectedItem.order.orderType)));
  const planSteps = usePolicyPlan(selectedItem)?.claimSteps ?? [];
  const steps = Array.isArray(claim.steps) ? claim.steps.map(textOf).filter((step) => step !== '') : [];
  return (
    <View style={styles.content}>
      <RoleText kind="title">{policyStrings.RAISE_A_CLAIM}</RoleText>
      <RoleText tone="quiet">{textOf(claim.subtext)}</RoleText>
      <KitImage resizeMode="contain" source={INSURANCE_PAGE_IMAGES.claim} style={styles.picture} />
      <View>
        <Steps steps={steps.length ? steps : planSteps} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  list: { marginBottom: 32 },
  content: { gap: 12 },
  picture: { alignSelf: 'center', width: 160, height: 100 },
});
