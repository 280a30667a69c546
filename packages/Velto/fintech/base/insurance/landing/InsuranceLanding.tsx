/*
 * Builds the landing page of the protections, on its own or within a tab. InsuranceDesk wraps the
 * body and hands it the ways to buy and renew, with a ref to its sheets. usePlans and usePolicies
 * bring the two lists, and these, with their loading and failures, decide which sections stand
 * there or whether the whole screen waits. The lower sections are given as functions, so their
 * content is made only when Section calls them.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { OpenPaymentNotices } from '@tavreno/common/domain/checkout/openPayments/OpenPaymentNotices';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Section } from '@tavreno/common/ui/screens/Section';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { tabLabels } from '../../payrent/shared/payRentTabs';
import { protectionPayments } from '../checkout/protectionPayment';
import { useInAppNotificationOnFocus } from '../../shared/useInAppNotificationOnFocus';
import type { InsurancePageParams } from '../insuranceRoutes';
import { InsuranceDesk, type Desk } from '../policies/InsuranceDesk';
import { usePolicies } from '../policies/usePolicies';
import { usePlans } from '../usePlans';
import { HeldPolicies } from './HeldPolicies';
import { InsuranceFaqSection } from './InsuranceFaqSection';
import { InsuranceMediaCoverage } from './InsuranceMediaCoverage';
import { InsuranceNewUserHeader } from './InsuranceNewUserHeader';
import { InsurancePlanCarousel } from './InsurancePlanCarousel';
import { InsuranceTestimonials } from './InsuranceTestimonials';
import { usePlanSheet } from './usePlanSheet';

interface InsuranceLandingProps extends InsurancePageParams {
  /** It has the header and the bar of the tabs around it. */
  isTab?: boolean;
}

const InsuranceLandingBody = ({
  desk: { buy, buyRenewing, renew, sheets },
  isTab,
  type,
  insuranceType,
  orderId,
  from,
  fromPage,
}: InsuranceLandingProps & { desk: Desk }) => {
  useInAppNotificationOnFocus({ screenName: 'INSURANCE_LANDING_PAGE' });
  const { plans, hasFailed, tryAgain } = usePlans();
  const { policies, isLoading, hasFailed: havePoliciesFailed, load: loadPolicies } = usePolicies();
  // Once the page stands it stays, also when its reader logs in to buy.
  const [isKnown, setKnown] = useState(!isLoading);
  // Setting state while rendering is fine here, as the condition turns false with it: React
  // renders again at once instead of showing the outdated result. Nothing sets it back.
  if (!isKnown && !isLoading) setKnown(true);
  // The type and from of the route go first; insuranceType and fromPage step in where those are
  // missing or empty.
  const openInsuranceDetailsModal = usePlanSheet({
    type: type || insuranceType,
    from: from || fromPage,
    plans,
    onBuy: buy,
    onBuyRenewing: buyRenewing,
  });

  // Compared as text, since the route carries a string: an order 512 matches '512'. Without an id
  // in the route nothing matches.
  const linked = policies.find(({ order }) => String(order.orderId) === orderId);
  // Reads the policy of the latest render, without making it a dependency of the effect below.
  const openLinked = useEffectEvent(() => {
    if (linked) sheets.current?.openDetails(linked);
  });
  const isLinkedKnown = linked !== undefined;
  // Hangs on a boolean and not on the policy, so that a reload which brings the same policy as a
  // new object doesn't open its details again.
  useEffect(() => {
    if (isLinkedKnown) openLinked();
  }, [isLinkedKnown]);

  const handlers = { openInsuranceDetailsModal, handleBuyInsurance: buy };
  const hasPolicies = policies.length > 0;
  const hasPlans = plans.length > 0;
  // Plans that are there win over a failure, so a failed reload doesn't take them away.
  const renderPlans = () => {
    if (hasPlans) return <InsurancePlanCarousel {...handlers} />;
    if (hasFailed) return <TryAgain onPress={tryAgain} style={styles.line} text="The plans didn’t load" />;
    return (
      <Loading style={styles.loading}>
        <ActivityIndicator color={VELTO_COLORS.white} />
      </Loading>
    );
  };
  // One policy is enough to show the page; the plans then load or fail within their own section.
  // Without any, the screen waits until the policies have once stopped loading and there are
  // plans, and a failure of the plans takes the whole screen.
  return (
    <Screen
      contentStyle={styles.page}
      dark
      failed={!hasPolicies && hasFailed && tryAgain}
      header={isTab ? null : undefined}
      loading={!hasPolicies && !(isKnown && hasPlans)}
      testID="insuranceLanding"
      title={tabLabels.insurance}
    >
      <OpenPaymentNotices kinds={[protectionPayments.kind]} style={styles.line} />
      {hasPolicies ? (
        <>
          <Section name="Policies">
            <HeldPolicies
              handleBuyInsurance={buy}
              onOpen={(policy) => sheets.current?.openDetails(policy)}
              onRenew={renew}
              onToggleRaiseModal={(selectedItem) =>
                sheets.current?.openLink({ key: 'raiseClaim', selectedItem })
              }
              policies={policies}
            />
          </Section>
          <Section name="Insurance plans">{renderPlans()}</Section>
        </>
      ) : (
        <>
          {havePoliciesFailed && (
            <TryAgain onPress={loadPolicies} style={styles.line} text="Your policies didn’t load" />
          )}
          <Section name="Insurance plans">
            <InsuranceNewUserHeader {...handlers} />
          </Section>
        </>
      )}
      <Section name="Insurance testimonials" waitsWithHeight={240}>
        {() => <InsuranceTestimonials />}
      </Section>
      <Section name="Insurance in the press" waitsWithHeight={220}>
        {() => <InsuranceMediaCoverage />}
      </Section>
      <Section name="Insurance questions" waitsWithHeight={300}>
        {() => <InsuranceFaqSection />}
      </Section>
    </Screen>
  );
};

/** The protections: plans first for a newcomer, policies first for who has some. */
export const InsuranceLanding = (props: InsuranceLandingProps) => (
  <InsuranceDesk>{(desk) => <InsuranceLandingBody {...props} desk={desk} />}</InsuranceDesk>
);

const styles = StyleSheet.create({
  page: { gap: 32, paddingTop: 8 },
  line: { marginHorizontal: 24 },
  loading: { height: 160, justifyContent: 'center' },
});
