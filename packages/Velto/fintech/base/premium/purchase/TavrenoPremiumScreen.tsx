/*
 * Draws the plan that the store holds for a logged-in user, or a notice that there is none. The
 * stored answer goes through `readOwnedPlan`, and its result decides between the plan's cards and
 * the notice, the loader or the failure view. A layout effect asks for the data on mount and again
 * after a login. Loader and failure count only while no plan can be read, so a repeated fetch
 * leaves a plan that is already drawn in place.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatTimeStampToDate } from '@tavreno/common/shared/dates/formatDate';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { getIsLoggedIn } from '../../shared/selectors/UserSelectors';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getAvatarImage } from '../kit/EMOJI_MAPPER';
import { fetchTPUserData } from '../premiumPlanActions';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { readOwnedPlan, type OwnedPlan } from './ownedPlan';
import { purchaseStrings as texts } from './purchaseStrings';

/**
 * An undefined date drops its line, and an empty list of benefits drops the whole second card. The
 * dates are compared with undefined, so a timestamp of 0 is still shown. A benefit's text is also
 * its key, so the texts have to differ from each other.
 */
const Plan = ({ plan }: { plan: OwnedPlan }) => (
  <View style={styles.page}>
    <Card style={styles.plan}>
      <KitImage resizeMode="contain" source={getAvatarImage(plan)} style={styles.picture} />
      <View style={styles.facts}>
        <RoleText kind="title">{plan.name}</RoleText>
        <RoleText tone="success">{texts.active}</RoleText>
        {plan.start !== undefined && (
          <RoleText tone="quiet">{texts.since(formatTimeStampToDate(plan.start))}</RoleText>
        )}
        {plan.end !== undefined && (
          <RoleText tone="quiet">{texts.until(formatTimeStampToDate(plan.end))}</RoleText>
        )}
      </View>
    </Card>
    {plan.benefits.length > 0 && (
      <Card title={otherServicesStrings.planBenefits}>
        <View style={styles.benefits}>
          {plan.benefits.map((benefit) => (
            <RoleText key={benefit}>{`•  ${benefit}`}</RoleText>
          ))}
        </View>
      </Card>
    )}
  </View>
);

/** The plan that somebody has bought. */
export const TavrenoPremiumScreen = () => {
  const dispatch = useSuiteDispatch();
  const plan = readOwnedPlan(useSuiteSelector(TpPlanSelectors.getPremiumUserData));
  const isLoading = useSuiteSelector(({ tenantMonitization }) => tenantMonitization.loaders.premiumUserData);
  // As a flag, the result changes only when a failure begins or ends, not with each new error
  // object.
  const hasFailed = useSuiteSelector(({ tenantMonitization }) =>
    Boolean(tenantMonitization.errors.premiumUserData),
  );
  const isLoggedIn = useSuiteSelector(getIsLoggedIn);
  const load = (): void => void dispatch(fetchTPUserData());
  // Before anything is drawn: what isn't known yet would look like no plan.
  useLayoutEffect(() => {
    // A login while the page is open changes the flag and loads the plan. Logged out, no request
    // goes out.
    if (isLoggedIn) dispatch(fetchTPUserData());
  }, [dispatch, isLoggedIn]);

  // `failed` is either false or the retry itself: with no plan and an error it is `load`.
  return (
    <Screen
      dark
      failed={!plan && hasFailed && load}
      loading={!plan && isLoading}
      testID="tavrenoPremium"
      title={texts.myPlan}
    >
      {plan ? <Plan plan={plan} /> : <Notice text={texts.noPlanText} title={texts.noPlanTitle} />}
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  plan: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 72, height: 72 },
  facts: { flex: 1, gap: 4 },
  benefits: { gap: 10 },
});
