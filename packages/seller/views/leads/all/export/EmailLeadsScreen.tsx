/*
 * Lets a seller choose which leads to get and has them sent by e-mail. `useExportChoices` keeps
 * the choices and builds the request, `ExportForm` draws them, and the screen itself decides when
 * they are complete, dispatches `emailLead` and leaves once the store reports success. Without a
 * known address, `AddressField` stands on top and the send button stays disabled.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { whenIdle } from '@tavreno/common/platform/whenIdle';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { UserSelectors } from '../../../shared/UserSelectors';
import { AddressField } from './AddressField';
import { EmailLeadsSelector } from './emailLeads';
import { emailLead } from './emailLeadsActions';
import { EMAIL_STATES, EXPORT } from './EXPORT';
import { ExportForm } from './ExportForm';
import { isPeriodComplete } from './exportPeriod';
import { useExportChoices } from './useExportChoices';

/** Sends a seller the leads of some days by e-mail. */
export const EmailLeadsScreen = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const form = useExportChoices({}, { needsProject: true });
  // Scrolled to its end when the projects appear, as they stand last in the form.
  const scrollView = useRef<ScrollView>(null);
  const { choices, hasProjects, hasAddress, mailOf } = form;
  // An empty `project` means that none is chosen yet, which matters only to sellers who have
  // projects.
  const isReady =
    hasAddress &&
    choices.services.length > 0 &&
    isPeriodComplete(choices.span) &&
    (!hasProjects || choices.project !== '');
  // The store can still hold the success of an earlier visit; without this mark the screen would
  // close as soon as it opened.
  const hasAsked = useRef(false);
  const send = (): void => {
    hasAsked.current = true;
    // The category goes out as a list of one, and after the spread, so it wins over a field of the
    // same name from `mailOf`.
    whenIdle(() => dispatch(emailLead({ ...mailOf(), category_types: [choices.category] })));
  };
  const { currentStatus } = useSellerSelector(EmailLeadsSelector.getEmailLeads);
  // The plain `SUCCESS` doesn’t close the screen, only the state for mailed leads does.
  const isSent = currentStatus === EMAIL_STATES.EMAIL_LEADS_SUCCESS;
  // An effect event sees the latest `navigation` without being a dependency, so the effect below
  // runs again only when `isSent` changes.
  const leave = useEffectEvent(() => {
    if (hasAsked.current) leaveScreen(navigation);
  });
  useEffect(() => {
    if (isSent) leave();
  }, [isSent]);
  return (
    <Screen
      contentStyle={styles.content}
      footer={
        <View style={styles.footer}>
          <PrimaryButton
            disabled={!isReady}
            onPress={send}
            testID="sendLeads"
            title={isOwner ? EXPORT.EMAIL_ENQ_BUTTON : EXPORT.EMAIL_BUTTON}
          />
        </View>
      }
      scrollView={scrollView}
      testID="emailLeadsScreen"
      title={isOwner ? EXPORT.EMAIL_ENQ_TITLE : EXPORT.EMAIL_TITLE}
    >
      {!hasAddress && <AddressField />}
      <ExportForm
        {...form}
        noProject="Choose a project"
        onProjectsShown={() => scrollView.current?.scrollToEnd()}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 28, paddingHorizontal: 16, paddingVertical: 20 },
  footer: { padding: 12 },
});
