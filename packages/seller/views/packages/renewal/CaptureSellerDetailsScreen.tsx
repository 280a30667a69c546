/*
 * Collects the working locality that a sales call needs, then hands it on with the payload that
 * came in the route params. The locality is read from the store, not from the field drawn here,
 * and the button stays disabled while it has no name. A press leaves the screen and then runs the
 * createOpportunity callback that the opener supplied.
 */
import { StyleSheet } from 'react-native';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { WorkingLocalityField } from '../../accounts/profile/WorkingLocalityField';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { RenewalRoutes } from './renewalRoutes';

const { CALL_DETAILS_BUTTON, CALL_DETAILS_TEXT, CALL_DETAILS_TITLE } = SELLER_CONSTANTS;

interface CaptureSellerDetailsScreenProps {
  route: { params: RenewalRoutes['CAPTURE_SELLER_DETAILS_SCREEN'] };
}

/** What the sales team has to know before it calls. Who goes back is called by nobody. */
export const CaptureSellerDetailsScreen = ({
  route: {
    params: { createOpportunity, oppPayload, language },
  },
}: CaptureSellerDetailsScreenProps) => {
  const navigation = useSellerNavigation();
  // Only the first locality counts. Two lists pass for equal when their first names match, so
  // other changes to the list bring no new render by themselves; an empty list compares as
  // undefined.
  const [working] = useSellerSelector(UserSelectors.getWorkingLocalities, (one, other) => {
    const names = [one, other].map(([first]) => first?.working_locality_name);
    return names[0] === names[1];
  });
  const locality = textOf(working?.working_locality_name);
  const send = (): void => {
    // It goes once, and this page with it.
    if (!navigation.isFocused()) return;
    // Leaving comes before the request, so that a second press finds the screen out of focus and
    // stops at the check above. The locality is spread in last and replaces one that oppPayload
    // may already hold.
    leaveScreen(navigation);
    createOpportunity({ ...oppPayload, locality }, language);
  };
  return (
    <Screen
      contentStyle={styles.content}
      footer={
        <PrimaryButton
          disabled={!locality}
          onPress={send}
          style={styles.button}
          testID="askForCall"
          title={CALL_DETAILS_BUTTON}
        />
      }
      testID="captureSellerDetails"
      title={CALL_DETAILS_TITLE}
    >
      <RoleText tone="quiet">{CALL_DETAILS_TEXT}</RoleText>
      <WorkingLocalityField />
    </Screen>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 16, padding: 16 },
  button: { margin: 16 },
});
