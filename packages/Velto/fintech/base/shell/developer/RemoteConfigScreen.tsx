/*
 * Lists the settings and lets a tester override them. The Redux slice abTesting holds the values
 * in force, while changedSuiteConfig holds the tester's own; changed is what was last read from
 * the latter and makes the take-back buttons appear and go. An edit comes up from a row as text,
 * is converted to the current value's kind and is then written to both places, so that it counts
 * at once.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { changedSuiteConfig, DEFAULT_SUITE_CONFIG, fetchSuiteConfig } from '../../shared/suiteConfig';
import { asValueLike } from './configValues';
import { RemoteConfigListItem } from './RemoteConfigListItem';

/**
 * Only names with a default are listed, in code-unit order, so capitals come before small letters.
 */
const NAMES = Object.keys(DEFAULT_SUITE_CONFIG).sort();

/** What the remote configuration says, and what a tester says in its place. */
export const RemoteConfigScreen = () => {
  const dispatch = useDispatch();
  const config = useSuiteSelector(({ abTesting }) => abTesting) as Readonly<Record<string, unknown>>;
  const [changed, setChanged] = useState(changedSuiteConfig.read);

  const change = (name: string, text: string): void => {
    // The kind comes from the current value: "6" becomes the number 6 over a 5, and "false"
    // becomes the boolean false over true.
    const value = asValueLike(text, config[name]);
    changedSuiteConfig.change(name, value);
    // Read after the write, or the take-back button would lag one change behind.
    setChanged(changedSuiteConfig.read());
    dispatch(saveRemoteConfig({ [name]: value }));
  };

  const takeBack = (name: string): void => {
    changedSuiteConfig.takeBack(name);
    setChanged(changedSuiteConfig.read());
    // The default goes in first, so that it stands if the host stays silent and is overwritten if
    // values arrive.
    dispatch(saveRemoteConfig({ [name]: (DEFAULT_SUITE_CONFIG as Record<string, unknown>)[name] }));
    // What the host says of it, if it says anything.
    void fetchSuiteConfig({ saveConfigValues: (values) => dispatch(saveRemoteConfig(values)) });
  };

  return (
    <Screen scroll={false} style={styles.page} testID="remoteConfig" title="Remote configuration">
      <FlatList
        contentContainerStyle={styles.list}
        data={NAMES}
        keyExtractor={(name) => name}
        renderItem={({ item: name }) => (
          <View>
            <RemoteConfigListItem rcKey={name} rcValue={config[name]} updateRcValues={change} />
            {name in changed && (
              <PressArea
                onPress={() => takeBack(name)}
                style={styles.changed}
                testID={`configTakeBack_${name}`}
              >
                <RoleText kind="note" tone="accent">
                  Changed by you. Take it back
                </RoleText>
              </PressArea>
            )}
          </View>
        )}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  list: { rowGap: 1, paddingBottom: 32 },
  changed: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: ROLES.light.tint,
  },
});
