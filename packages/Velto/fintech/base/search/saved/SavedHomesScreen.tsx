/*
 * Shows a person's saved or contacted homes under a two-way choice, with the tab kept in the
 * screen's own state. Only the chosen list is mounted, so going back to the saved homes mounts
 * them afresh and asks for them again. The saved list gets its homes, state and retry from
 * useSavedHomes and draws them with HomeList.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Choice } from '@tavreno/common/ui/choices/Choice';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { ContactedHomes } from './ContactedHomes';
import { HomeList } from './HomeList';
import type { SavedRoutes } from './savedRoutes';
import { useSavedHomes } from './useSavedHomes';

/**
 * The labels are also what the choice reports back, and onChange compares them with TABS.saved, so
 * the two must stay different.
 */
const TABS = { saved: 'Saved', contacted: 'Contacted' } as const;
type Tab = keyof typeof TABS;

const SavedHomes = () => {
  const { homes, state, reload } = useSavedHomes();
  // reload is a new function on each render; as an effect event it can be called from an effect
  // that runs on mount only.
  const begin = useEffectEvent(reload);
  useEffect(() => begin(), []);

  return (
    <HomeList
      empty={<Notice text="Press the heart on a home, and you find it here." title="No saved homes yet" />}
      homes={homes}
      onTryAgain={reload}
      source="shortlist"
      state={state}
      testID="savedHomes"
    />
  );
};

/** The homes that a person wants to come back to. */
export const SavedHomesScreen = ({ route }: { route: { params?: SavedRoutes['savedHomes'] } }) => {
  const { page, card } = useRoles();
  // The route's tab counts for the first render only: later params don't move the choice.
  const [tab, setTab] = useState<Tab>(route.params?.tab ?? 'saved');
  return (
    <Screen
      contentStyle={{ backgroundColor: page }}
      scroll={false}
      testID="savedHomesScreen"
      title="Your homes"
    >
      <View style={[styles.tabs, { backgroundColor: card }]}>
        <Choice
          label="Which homes"
          onChange={(chosen) => setTab(chosen === TABS.saved ? 'saved' : 'contacted')}
          options={Object.values(TABS)}
          testID="savedTab"
          value={TABS[tab]}
        />
      </View>
      {tab === 'saved' ? <SavedHomes /> : <ContactedHomes />}
    </Screen>
  );
};

const styles = StyleSheet.create({ tabs: { paddingHorizontal: 16, paddingBottom: 12 } });
