/*
 * Shows a full-screen picker in which a list is narrowed by typing and its rows are ticked or
 * unticked. The typed text is the only state kept here. The chosen ids belong to the parent: a
 * press on a row reports its id through `onToggle`, and the tick changes once a new `selected`
 * comes down. While the list is mounted, it also switches off the swipe-back gesture of the screen
 * around it.
 */
import { useLayoutEffect, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { SearchBox } from '@tavreno/common/ui/fields/SearchBox';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { CheckRow } from './CheckRow';
import { ResetButton } from './ResetButton';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';

const { DONE, NOTHING_FOUND } = SELLER_CONSTANTS;

/** Something that a filter can be narrowed to. */
export interface FilterPick {
  readonly id: string;
  readonly name: string;
  /** Shown behind the name. */
  readonly count?: number;
}

/**
 * Matches anywhere in the name, whatever the case: " del" finds both "Delhi" and "New Delhi".
 * Empty or blank text is trimmed to '', which every name includes, so all picks come back in their
 * given order.
 */
export const findPicks = <One extends FilterPick>(picks: readonly One[], text: string): One[] => {
  const wanted = text.trim().toLowerCase();
  return picks.filter(({ name }) => name.toLowerCase().includes(wanted));
};

interface SearchSelectListProps {
  title: string;
  searchPlaceholder: string;
  picks: readonly FilterPick[];
  /** Their ids. */
  selected: readonly string[];
  /**
   * Called for ticking and unticking alike, so the parent has to add or remove the id itself.
   */
  onToggle: (id: string) => void;
  onReset: () => void;
  /**
   * Told on each change of the text, but not what was typed.
   */
  onSearch?: () => void;
  /** By the button below … */
  onDone: () => void;
  /** … or by going back: what was chosen stays. */
  onBack?: () => void;
}

/** Covers the screen in which it stands, until some of many are chosen. */
export const SearchSelectList = ({
  title,
  searchPlaceholder,
  picks,
  selected,
  onToggle,
  onReset,
  onSearch,
  onDone,
  onBack = onDone,
}: SearchSelectListProps) => {
  const navigation = useNavigation();
  // Filtering by this text leaves `selected` alone, so picks that are filtered out stay chosen.
  const [text, setText] = useState('');
  // A swipe would take the filter away with its list.
  useLayoutEffect(() => {
    navigation.setOptions({ gestureEnabled: false });
    // The screen around it outlives the list, and without this it would stay without its swipe.
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [navigation]);
  return (
    <Screen
      purpleHeader
      footer={
        <View style={styles.footer}>
          <PrimaryButton onPress={onDone} testID="picksDone" title={DONE} />
        </View>
      }
      headerRight={selected.length > 0 && <ResetButton onPress={onReset} testID="resetPicks" />}
      onBack={onBack}
      scroll={false}
      style={StyleSheet.absoluteFill}
      testID="searchSelectList"
      title={title}
    >
      <View style={styles.search}>
        <SearchBox
          name={searchPlaceholder}
          onChangeText={(typed) => {
            setText(typed);
            onSearch?.();
          }}
          testID="searchPicks"
          value={text}
        />
      </View>
      <FlatList
        ListEmptyComponent={
          <RoleText style={styles.empty} tone="quiet">
            {NOTHING_FOUND}
          </RoleText>
        }
        data={findPicks(picks, text)}
        extraData={selected}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="always"
        renderItem={({ item: { id, name, count } }) => (
          <CheckRow
            isChosen={selected.includes(id)}
            name={count === undefined ? name : `${name} (${count})`}
            onPress={() => onToggle(id)}
          />
        )}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  search: { padding: 16 },
  empty: { padding: 24, textAlign: 'center' },
  footer: { padding: 12, borderTopWidth: 1, borderColor: ROLES.light.line },
});
