/*
 * Shows the order named in the route: its status header at once, and its details and progress as
 * soon as the policy is found in the store. The screen doesn't ask for the policies on opening; it
 * reads the list and the state of its request, and offers a retry when that failed without the
 * policy being there. The button in the footer rebuilds the navigation stack so that the list of
 * policies is on top.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonActions, type RouteProp } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { InsuranceActions } from '../InsuranceActions';
import { getHeadingBasedOnPlanId } from '../insuranceHeadings';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { InsuranceSelectors } from '../InsuranceSelectors';
import type { Policy } from '../insuranceTypes';
import { insuranceOrderTexts as texts } from '../orders/insuranceOrderTexts';
import { PolicyOrderDetailRows } from '../PolicyOrderDetailRows';
import { InsuranceOrderTimeline } from './InsuranceOrderTimeline';
import { InsuranceStatusHeader } from './InsuranceStatusHeader';

/** On the dark page a plane shows by its border alone. */
const Framed = (props: ComponentProps<typeof Card>) => {
  // The style comes after the spread props, so a style handed to Framed is replaced and not
  // merged.
  const { line } = useRoles();
  return <Card {...props} style={[styles.card, { borderColor: line }]} />;
};

const BoughtPolicy = ({ policy }: { policy: Policy }) => {
  const { order } = policy;
  // The plan's heading goes first, then the one of the order type. When neither is known, the
  // title below falls back to the product name.
  const name = getHeadingBasedOnPlanId(order.insurancePlanId) ?? getHeadingBasedOnPlanId(order.orderType);
  return (
    <>
      <Framed title={name ?? order.productName}>
        <PolicyOrderDetailRows
          order={order}
          renderTextRow={(label, value) => (
            <View style={styles.row}>
              <RoleText tone="quiet">{label.trim()}</RoleText>
              <RoleText selectable style={styles.value}>
                {value}
              </RoleText>
            </View>
          )}
        />
      </Framed>
      {policy.orderStatus.length > 0 && (
        <Framed title={texts.progress}>
          <InsuranceOrderTimeline selectedItem={policy} />
        </Framed>
      )}
    </>
  );
};

interface InsuranceSuccessScreenProps {
  route: RouteProp<SuiteRoutes, 'INSURANCE_SCUCCESS_SCREEN'>;
}

/** A protection that has just been paid, on its way to a policy. */
export const InsuranceSuccessScreen = ({ route }: InsuranceSuccessScreenProps) => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  // May give nothing, as when the list doesn't hold this order yet. The page then shows the status
  // header without details.
  const policy = useSuiteSelector(InsuranceSelectors.getPolicy(route.params.orderId));
  // The status matters only while the policy is missing: a failed refresh doesn't hide a policy
  // that is already known.
  const { status } = useSuiteSelector(InsuranceSelectors.getPoliciesRequest);

  /** The list anew, from its top: there the new policy stands. */
  const seePolicies = (): void =>
    navigation.dispatch(({ routes, ...state }) => {
      // Both this screen and any older list are taken out, so going back from the new list leads
      // neither to this page nor to a second list.
      const before = routes.filter(
        ({ name }) => name !== 'INSURANCE_SCUCCESS_SCREEN' && name !== 'INSURANCE_QUICK_LINKS',
      );
      // From the routes [A, INSURANCE_QUICK_LINKS, INSURANCE_SCUCCESS_SCREEN] only A stays, so
      // before.length is 1 and the index 1 points at the list added behind it. The added route has
      // no key of the old one, which makes the navigator mount it afresh instead of keeping its
      // scroll position.
      return CommonActions.reset({
        ...state,
        index: before.length,
        routes: [...before, { name: 'INSURANCE_QUICK_LINKS' }],
      });
    });

  return (
    <Screen
      dark
      contentStyle={styles.page}
      footer={
        <View style={styles.footer}>
          <PrimaryButton onPress={seePolicies} testID="seePolicies" title={texts.seePolicies} />
        </View>
      }
      testID="insuranceSuccess"
      title={texts.title}
    >
      <Framed>
        <InsuranceStatusHeader />
      </Framed>
      {policy && <BoughtPolicy policy={policy} />}
      {!policy && status === 'error' && (
        <TryAgain
          onPress={() => dispatch(InsuranceActions.fetchInsurancePolicies())}
          text={texts.policiesFailed}
        />
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  card: { gap: 8, borderWidth: 1 },
  row: { flexDirection: 'row', gap: 12 },
  value: { flex: 1, textAlign: 'right' },
  footer: { padding: 16 },
});
