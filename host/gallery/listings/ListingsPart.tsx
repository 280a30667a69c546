/*
 * Lists the listings of a chosen person and kind, drawn with a chosen card layout and way of
 * selecting. Choosing a person logs them in first, and only when that has finished is the first
 * page asked for; the answer reaches the list through the seller store, under a key made of
 * service and commercial flag. Choosing a person or a kind also picks a fitting layout, which the
 * layout chips can override afterwards. Layout, mode and selection stay in local state and cause
 * no fetch.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chip, ChipRow } from '@tavreno/common/ui/choices/Chip';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { BrokerListingCard } from '@tavreno/seller/views/listings/cards/BrokerListingCard';
import { CommercialListingListItem } from '@tavreno/seller/views/listings/cards/CommercialListingListItem';
import type { Selection } from '@tavreno/seller/views/listings/cards/ListingSelection';
import { ResidentialListingListItem } from '@tavreno/seller/views/listings/cards/ResidentialListingListItem';
import { defaultListingsFilterOf } from '@tavreno/seller/views/listings/filters/defaultFilters';
import {
  fetchCommercialSellerListing,
  fetchSellerListings,
} from '@tavreno/seller/views/listings/listingActions';
import { listingKey } from '@tavreno/seller/views/listings/listingKeys';
import { getListingList } from '@tavreno/seller/views/listings/lists/listingLists';
import { getSellerNavigator } from '@tavreno/seller/views/shared/getSellerNavigator';
import { useSellerDispatch } from '@tavreno/seller/views/shared/state/useSellerDispatch';
import { useSellerSelector } from '@tavreno/seller/views/shared/state/useSellerSelector';
import { logIn, SellerStage } from './SellerStage';

/**
 * The key is the label on the chip, the value is what logIn puts into its request path.
 */
const PEOPLE = {
  Owner: 'arjun-mehta',
  Broker: 'farah-siddiqui',
  'Broker’s team': 'ravi-teja',
  Builder: 'vikram-shetty',
} as const;
/**
 * Service and flag together choose both the fetch and the list's key. 'For sale' and 'Shops for
 * sale' share the service 'buy' and are told apart by isCommercial alone, so neither part can be
 * dropped.
 */
const KINDS = {
  'For sale': { service: 'buy', isCommercial: false },
  'To let': { service: 'rent', isCommercial: false },
  PG: { service: 'pg', isCommercial: false },
  'Shops for sale': { service: 'buy', isCommercial: true },
  'Shops to let': { service: 'rent', isCommercial: true },
} as const;
/**
 * These are swapped in one place below, so a layout added here must accept the same props: item,
 * onPress, selection and service.
 */
const LAYOUTS = {
  Homes: ResidentialListingListItem,
  Brokers: BrokerListingCard,
  Commercial: CommercialListingListItem,
} as const;
/**
 * Undefined means that the cards get no selection at all, and so keep their ordinary behaviour.
 */
const MODES = { Acting: undefined, 'Choose one': 'radio', 'Choose some': 'checkbox' } as const;

interface ChoiceProps<Name extends string> {
  names: readonly Name[];
  chosen: Name;
  onChoose: (name: Name) => void;
}

/**
 * The type parameter ties the three props to the keys of one table, so a handler for persons can't
 * be paired with the names of kinds.
 */
const Choice = <Name extends string>({ names, chosen, onChoose }: ChoiceProps<Name>) => (
  <ChipRow inset={12}>
    {names.map((name) => (
      <Chip key={name} isSelected={name === chosen} label={name} onPress={() => onChoose(name)} />
    ))}
  </ChipRow>
);

/**
 * Object.keys is typed as plain strings; the cast gives the table's own keys back. It holds
 * because the tables here are literals without extra keys, and the chips appear in the order
 * written.
 */
const namesOf = <Table extends object>(table: Table) => Object.keys(table) as (keyof Table & string)[];

const Cards = () => {
  const dispatch = useSellerDispatch();
  const [person, setPerson] = useState<keyof typeof PEOPLE>('Owner');
  const [kind, setKind] = useState<keyof typeof KINDS>('For sale');
  const [layout, setLayout] = useState<keyof typeof LAYOUTS>('Homes');
  const [mode, setMode] = useState<keyof typeof MODES>('Acting');
  const [chosen, setChosen] = useState<readonly number[]>([]);
  // The person whose login finished last. It lags behind person while a login is running, and that
  // difference is what holds the fetch back.
  const [loggedIn, setLoggedIn] = useState('');
  const { service, isCommercial } = KINDS[kind];
  const list = useSellerSelector((state) => getListingList(state, listingKey(service, isCommercial)));
  const ask = (page: number): void => {
    const fetchPage = isCommercial ? fetchCommercialSellerListing : fetchSellerListings;
    dispatch(fetchPage(page, service, defaultListingsFilterOf(service)));
  };

  // The void makes the effect return undefined. Without it React would be given the promise where
  // it expects a cleanup function.
  useEffect(() => void logIn(PEOPLE[person]).then(() => setLoggedIn(person)), [person]);
  useEffect(() => {
    // From 'Owner' to 'Broker', person changes first while loggedIn is still 'Owner', so this run
    // stops here. When the login is done loggedIn becomes 'Broker', the effect runs again and
    // fetches page 1. Without the check a request would go out before the new login is through. A
    // change of kind alone passes at once, since the two names already agree.
    if (loggedIn !== person) return;
    const fetchPage = isCommercial ? fetchCommercialSellerListing : fetchSellerListings;
    dispatch(fetchPage(1, service, defaultListingsFilterOf(service)));
  }, [dispatch, loggedIn, person, service, isCommercial]);

  // With 4 and 7 chosen as checkboxes, toggling 7 leaves 4, and toggling 9 gives 4, 7, 9. As radio
  // the others are dropped: toggling 9 gives 9 alone, and toggling it again leaves nothing chosen.
  const selectionOf = (id: number): Selection | undefined => {
    const selected = MODES[mode];
    if (!selected) return undefined;
    const others = selected === 'radio' ? [] : chosen.filter((one) => one !== id);
    const isChosen = chosen.includes(id);
    return { kind: selected, isChosen, onToggle: () => setChosen(isChosen ? others : [...others, id]) };
  };
  // The capital letter matters: JSX takes a lowercase name for a built-in element and not for this
  // variable.
  const Card = LAYOUTS[layout];
  const choosePerson = (name: keyof typeof PEOPLE): void => {
    setPerson(name);
    setLayout(name === 'Owner' ? 'Homes' : 'Brokers');
  };
  // Commercial kinds get the commercial card whoever is logged in. Otherwise only an owner gets
  // 'Homes', and not for PG: Owner with 'To let' gives 'Homes', Owner with 'PG' gives 'Brokers',
  // Broker with 'To let' gives 'Brokers'.
  const chooseKind = (name: keyof typeof KINDS): void => {
    setKind(name);
    if (KINDS[name].isCommercial) setLayout('Commercial');
    else setLayout(person === 'Owner' && name !== 'PG' ? 'Homes' : 'Brokers');
  };
  // A row's id joins the listing's id, its status and the layout, so the same listing in another
  // layout, or after a change of status, counts as another row.
  return (
    <View style={styles.page}>
      <PagedListView
        contentContainerStyle={styles.cards}
        empty={<RoleText style={styles.empty}>Nothing of that kind</RoleText>}
        header={
          <View style={styles.choices}>
            <Choice chosen={person} names={namesOf(PEOPLE)} onChoose={choosePerson} />
            <Choice chosen={kind} names={namesOf(KINDS)} onChoose={chooseKind} />
            <Choice chosen={layout} names={namesOf(LAYOUTS)} onChoose={setLayout} />
            <Choice chosen={mode} names={namesOf(MODES)} onChoose={setMode} />
          </View>
        }
        idOf={({ id, status }) => `${id} ${status} ${layout}`}
        list={list}
        onMore={() => ask(2)}
        onTryAgain={() => ask(1)}
        renderItem={(item) => (
          <View style={styles.card}>
            <Card
              item={item}
              onPress={() => getSellerNavigator()?.navigate('propDetails', { id: item.id, type: service })}
              selection={selectionOf(item.id)}
              service={service}
            />
          </View>
        )}
      />
    </View>
  );
};

/** The cards of the listings that somebody of the stand-in back end has, in each of the layouts. */
export const ListingsPart = () => <SellerStage getPart={() => Cards} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ROLES.light.page },
  cards: { paddingBottom: 24 },
  choices: { rowGap: 8, paddingVertical: 12 },
  card: { marginHorizontal: 12, marginBottom: 12 },
  empty: { padding: 24, textAlign: 'center' },
});
