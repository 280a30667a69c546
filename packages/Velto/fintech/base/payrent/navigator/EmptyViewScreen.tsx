/*
 * Tells the payer that a page isn’t available, where `getScreenForNativeRoute` finds no route for
 * the host's name; its button replaces this page, so going back doesn't lead here again.
 */
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';

/** For a page that the host knows and this suite doesn't. */
export const EmptyViewScreen = () => {
  const navigation = useSuiteNavigation();
  return (
    <Screen dark testID="emptyView">
      <Notice
        buttonTitle="See all services"
        onPress={() => navigation.replace('VELTO_LANDING_SCREEN')}
        text="Update the app to open it, or look at what else there is."
        title="This page isn’t available"
      />
    </Screen>
  );
};
