/*
 * Lets a payer pick one bank from a list that they can narrow by typing. The search text is the
 * only state kept here; the banks, the choice and what a press leads to belong to the parent. A
 * row therefore shows its tick only once the parent passes the new selection back.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressArea } from '../../../ui/buttons/PressArea';
import { SearchBox } from '../../../ui/fields/SearchBox';
import { KitImage } from '../../../ui/images/KitImage';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import type { SubPaymentMode } from '../variant/checkoutState';
import { checkoutStrings } from '../variant/checkoutStrings';
import { ContentTitle } from './ContentTitle';
import { TickBox } from './TickBox';

/**
 * Each word has to occur in the name or the abbreviation, in any order and also within a word: "ba
 * st" finds "State Bank". The empty defaults keep a bank without one of the two from being found
 * by "undefined".
 */
const isFound = ({ name = '', abbreviation = '' }: SubPaymentMode, words: readonly string[]): boolean => {
  const told = `${name} ${abbreviation}`.toLowerCase();
  return words.every((word) => told.includes(word));
};

interface BankListProps {
  banks: readonly SubPaymentMode[];
  selectedBank: SubPaymentMode | null;
  onSelectBank: (bank: SubPaymentMode) => void;
}

/** Every bank, with a search by its name. */
export const BankList = ({ banks, selectedBank, onSelectBank }: BankListProps) => {
  const [text, setText] = useState('');
  const { bottom } = useSafeAreaInsets();
  // An empty box gives one empty word, which every text includes, so the whole list shows. The
  // same holds for the empty word after a trailing space: "state " finds what "state" does.
  const words = text.toLowerCase().split(/\s+/);
  return (
    <View style={styles.page}>
      <ContentTitle title={checkoutStrings.all_banks} />
      <SearchBox
        name={checkoutStrings.slt_a_bnk}
        onChangeText={setText}
        testID="checkout_bank_search"
        value={text}
      />
      <FlatList
        contentContainerStyle={{ paddingBottom: 16 + bottom }}
        data={banks.filter((bank) => isFound(bank, words))}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ code, name }) => `${code}${name}`}
        ListEmptyComponent={<RoleText tone="quiet">No bank found</RoleText>}
        renderItem={({ item }) => {
          // Compared by code and not by object, so the tick stays when the parent holds another
          // copy of the same bank.
          const isSelected = item.code === selectedBank?.code;
          return (
            <PressArea
              accessibilityRole="radio"
              accessibilityState={{ checked: isSelected }}
              onPress={() => onSelectBank(item)}
              style={styles.row}
            >
              <KitImage resizeMode="contain" source={item.smallIcon} style={styles.icon} />
              <RoleText style={styles.name}>{item.name}</RoleText>
              {isSelected && <TickBox isRound isTicked />}
            </PressArea>
          );
        }}
        style={styles.list}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, gap: 12, paddingTop: 20, paddingHorizontal: 16 },
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    borderBottomWidth: 1,
    borderColor: COLORS.paleGrey14,
  },
  icon: { width: 28, height: 28 },
  name: { flex: 1 },
});
