/*
 * Shows a form that replaces the web site's host or puts the built-in one back. Both buttons go
 * through the same function, which writes to the phone, to the store and to the screen's own
 * state, so that the three agree.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { buildConfig } from '../../platform/buildConfig';
import { ActionButton } from '../../ui/buttons/ActionButton';
import { PrimaryButton } from '../../ui/buttons/PrimaryButton';
import { FormInput } from '../../ui/fields/FormInput';
import { Screen } from '../../ui/screens/Screen';
import { RoleText } from '../../ui/text/RoleText';
import { COLORS } from '../../ui/theme/COLORS';
import { TEXT_STYLES } from '../../ui/theme/roles';
import { showNewToast } from '../../ui/toasts/toastActions';
import { DevMenuActions } from './devMenu';
import { getCustomDomainUrlValue, setCustomDomainUrlValue } from './toggles';

interface HostNameProps {
  /**
   * When false, the host is stored without a toast.
   */
  confirms: boolean;
}

/** Lets a tester put another web site in the place of the product's own. */
export const HostNameScreen = ({ confirms }: HostNameProps) => {
  const dispatch = useDispatch();
  // Kept exactly as typed, with no trimming or checking here. Saving an untouched field stores an
  // empty text, and the note below then names the build's host.
  const [typed, setTyped] = useState('');
  // The function is passed uncalled, so React reads the stored host on the first render only.
  // Later changes reach the note through setCurrent.
  const [current, setCurrent] = useState(getCustomDomainUrlValue);

  // A reset comes here too: it stores the build's host as a value and does not remove the entry.
  const store = (host: string, message: string): void => {
    // The write is not awaited, so the toast does not prove that it has finished.
    void setCustomDomainUrlValue(host);
    dispatch(DevMenuActions.setCustomDomainUrlValue(host));
    setCurrent(host);
    if (confirms) dispatch(showNewToast(message));
  };

  return (
    <Screen contentStyle={styles.content} testID="hostName" title="Change Web URL">
      <RoleText kind="heading">Enter Custom Hostname:</RoleText>
      <FormInput
        autoCapitalize="none"
        build="developer"
        onChangeText={setTyped}
        placeholder="Enter your host Name"
        resourceId="hostName_field"
      />
      <RoleText kind="note" tone="quiet">
        {`Now ${current || buildConfig.WEBSITE_HOST}. A new one counts from the next start of the app.`}
      </RoleText>
      <PrimaryButton
        onPress={() => store(typed, 'Hostname saved successfully')}
        testID="hostName_save"
        title="Save Hostname"
      />
      <ActionButton
        containerStyle={styles.reset}
        onPress={() => store(buildConfig.WEBSITE_HOST, 'Hostname reset successfully')}
        testID="hostName_reset"
        title="Reset to Default"
        titleColor={COLORS.white}
        titleStyle={TEXT_STYLES.button}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 16, padding: 16 },
  reset: { height: 48, borderRadius: 8, backgroundColor: COLORS.red },
});
