import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { initFetchFavourites } from '@tavreno/common/domain/accounts/accountActions';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { Choice } from '@tavreno/common/ui/choices/Choice';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { ContactedHomes } from './ContactedHomes';
import { HomeList } from './HomeList';
import type { SavedRoutes } from './savedRoutes';

const TABS = { saved: 'Saved', contacted: 'Contacted' } as const;
type Tab = keyof typeof TABS;

const SavedHomes = () => {
  const dispatch = useDispatch();
  const { data, status } = useSuiteSelector(({ favouritesDetails }) => favouritesDetails);
  const ask = (): void => void dispatch(initFetchFavourites(undefined));
  const begin = useEffectEvent(ask);
  useEffect(() => begin(), []);

  const states = { init: 'loading', pending: 'loading', error: 'failed', success: 'here' } as const;
  return (
    <HomeList
      empty={<Notice text="Press the heart on a home, and you find it here." title="No saved homes yet" />}
      homes={data as unknown as readonly ListingHit[]}
      onTryAgain={ask}
      source="shortlist"
      state={states[status]}
      testID="savedHomes"
    />
  );
};

/** The homes that a person wants to come back to. */
export const SavedHomesScreen = ({ route }: { route: { params?: SavedRoutes['savedHomes'] } }) => {
  const { page, card } = useRoles();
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
