/*
 * Lists the policies as cards and connects each card to the desk around the page. Buying and
 * renewing go to the desk's orders, while links, details and claims open its sheets. The list
 * comes from `usePolicies`, and notices about open payments stand above it whether or not there
 * are policies.
 */
import { StyleSheet, View } from 'react-native';
import { OpenPaymentNotices } from '@tavreno/common/domain/checkout/openPayments/OpenPaymentNotices';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { protectionPayments } from '../checkout/protectionPayment';
import { rentProtectPageStrings } from '../landing/rentProtectPageStrings';
import { InsuranceDesk } from './InsuranceDesk';
import { PolicyCard } from './PolicyCard';
import { usePolicies } from './usePolicies';

/** Every policy, with what there is to know about it. */
export const InsuranceQuickLinksScreen = () => {
  const navigation = useSuiteNavigation();
  // `load` doubles as the way to try again: the screen receives the function itself as `failed`
  // once loading has failed with nothing to show, and `false` otherwise.
  const { policies, isLoading, hasFailed, load } = usePolicies();
  // Loading and failure take over the screen only while there is nothing to list. With 2 policies
  // already here, a reload that fails leaves both in place.
  const isEmpty = policies.length === 0;
  return (
    <InsuranceDesk>
      {({ buy, renew, sheets }) => (
        <Screen
          contentStyle={styles.page}
          dark
          failed={isEmpty && hasFailed && load}
          loading={isEmpty && isLoading}
          testID="insuranceQuickLinks"
          title={rentProtectPageStrings.Policies}
        >
          <OpenPaymentNotices kinds={[protectionPayments.kind]} />
          {isEmpty && (
            <View style={styles.empty}>
              <Notice
                buttonTitle="See the plans"
                onPress={() => navigation.navigate('InsuranceLandingPage')}
                text="A policy shows here once you have bought a plan."
                title="You have no policies yet"
              />
            </View>
          )}
          {policies.map((policy) => (
            <PolicyCard
              key={policy.order.orderId}
              data={policy}
              handleBuyInsurance={buy}
              onLink={(key, selectedItem) => sheets.current?.openLink({ key, selectedItem })}
              onOpen={(one) => sheets.current?.openDetails(one)}
              onRenew={renew}
              onToggleRaiseModal={(selectedItem) =>
                sheets.current?.openLink({ key: 'raiseClaim', selectedItem })
              }
            />
          ))}
        </Screen>
      )}
    </InsuranceDesk>
  );
};

/**
 * The empty notice can fill the height and stand in its middle only through `flex` on its own
 * wrapper, as the page style sets none.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 24, paddingTop: 8 },
  empty: { flex: 1, justifyContent: 'center' },
});
