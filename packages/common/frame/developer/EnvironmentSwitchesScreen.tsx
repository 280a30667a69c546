/*
 * Shows the rent-pay environments, a way to the web site form, and one card for each entry of
 * TEST_SWITCHES. On opening, the state is first brought into line with what the phone has stored.
 * From then on every change goes two ways: to the phone's storage, for the next start, and to the
 * store, which redraws the controls.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { ToggleSwitch } from '../../ui/choices/ToggleSwitch';
import { Screen } from '../../ui/screens/Screen';
import { Card } from '../../ui/surfaces/Card';
import { RoleText } from '../../ui/text/RoleText';
import { ROLES } from '../../ui/theme/roles';
import { DevMenuActions, type DevMenuRoot } from './devMenu';
import { ENV_SWITCH_LABELS } from './ENV_SWITCH_ROWS';
import { FendlowEnvPicker, withChosen } from './FendlowEnvPicker';
import { MenuEntry } from './MenuEntry';
import { TEST_SWITCHES, type TestSwitch } from './testSwitches';
import { envs, getFendlowServiceName, setIsBetaServiceEnabled } from './toggles';

/**
 * The switch takes its label for ToggleSwitch from the title when the entry has no label of its
 * own.
 */
const Switch = ({ title, label, text = [], flag, tell, stored }: TestSwitch) => {
  const dispatch = useDispatch();
  // A flag such as cashfreeEnabled may be missing from the state, and Boolean makes that read as
  // off.
  const isOn = useSelector(({ devMenu }: DevMenuRoot) => Boolean(devMenu[flag]));
  const change = (next: boolean): void => {
    // The write is not awaited, so the switch moves at once. An entry without a stored side
    // changes the state only.
    void stored?.set(next);
    dispatch(tell(next));
  };
  return (
    <Card>
      <View style={styles.row}>
        <View style={styles.words}>
          <RoleText kind="heading">{title}</RoleText>
          {label && <RoleText>{label}</RoleText>}
        </View>
        <ToggleSwitch label={label ?? title} onPress={change} switchOn={isOn} testID={`switch_${flag}`} />
      </View>
      {text.map((line) => (
        <RoleText key={line} kind="note" style={styles.line} tone="quiet">
          {line}
        </RoleText>
      ))}
    </Card>
  );
};

/** What the phone has stored is what counts: the state follows it, after a start from scratch too. */
const useStoredChoices = (): void => {
  const { getState, dispatch } = useStore<DevMenuRoot>();
  // Both dependencies stay the same for one store, so this runs once per opening and not after
  // each press.
  useEffect(() => {
    const { devMenu } = getState();
    // Only differences are sent: stored true against a state of false gives one action, equal
    // values give none. Flags without a stored side keep what the state says.
    for (const { flag, tell, stored } of TEST_SWITCHES)
      if (stored && stored.get() !== Boolean(devMenu[flag])) dispatch(tell(stored.get()));
    // Using || makes an empty name count as prod too, not just a missing one.
    const environment = getFendlowServiceName() || envs.prod;
    dispatch(DevMenuActions.setBetaRentPayServiceValue(withChosen(devMenu.fendlowEnv, environment)));
  }, [getState, dispatch]);
};

/** Lets a tester send the app to other services, and see what it sends. */
export const EnvironmentSwitchesScreen = () => {
  const dispatch = useDispatch();
  useStoredChoices();
  return (
    <Screen
      contentStyle={styles.content}
      style={styles.page}
      testID="environmentSwitches"
      title="Change API's endpoint"
    >
      <RoleText kind="note" tone="quiet">
        Start the app again after a change: most services are chosen at the start.
      </RoleText>
      <Card title="Pay-rent environment">
        <FendlowEnvPicker
          onButtonPressed={(environments, chosen) => {
            // The phone keeps just the name of the environment, while the state takes the whole
            // list with its marks.
            void setIsBetaServiceEnabled(chosen);
            dispatch(DevMenuActions.setBetaRentPayServiceValue(environments));
          }}
        />
      </Card>
      <MenuEntry route="DEV_MENU_URL_CHANGE" title={ENV_SWITCH_LABELS.CHANGE_WEB} />
      {TEST_SWITCHES.map((one) => (
        <Switch key={one.flag} {...one} />
      ))}
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  content: { rowGap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  words: { flex: 1 },
  line: { marginTop: 6 },
});
