/*
 * Lets a person pick a bank offer from a list that opens over the screen, just below the field. A
 * press measures the field, the measured place opens a modal window, and the list is laid out from
 * that place; closing forgets it again. The chosen offer belongs to the parent, as do the offers,
 * their status and the way to reload them.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { CloseArea } from '@tavreno/common/ui/sheets/CloseArea';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_HEIGHT } from '@tavreno/common/ui/theme/dimensions';
import { BankOfferRow } from './BankOfferRow';
import type { BankOffer } from './bankOffers';
import type { BankOffers } from './useBankOffers';

interface BankFieldProps extends BankOffers {
  value: BankOffer | undefined;
  onChange: (offer: BankOffer) => void;
}

/** Where the field stands in the window. */
interface Place {
  /**
   * Counted from the window's corner, not from the parent view, because the list is drawn in a
   * window of its own.
   */
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * The most the list may take up; near the bottom of the window it gets less.
 */
const LIST_HEIGHT = 296;

/**
 * Stands in for the list while there are no offers. Anything but loading offers another try, and
 * only the words tell a failure from a list that came back empty.
 */
const NoOffers = ({ status, reload }: Pick<BankOffers, 'status' | 'reload'>) =>
  status === 'loading' ? (
    <ActivityIndicator accessibilityLabel="Loading" color={COLORS.purple} style={styles.loading} />
  ) : (
    <TryAgain
      onPress={reload}
      style={styles.failure}
      text={status === 'failed' ? 'The banks didn’t load' : 'No bank offers right now'}
    />
  );

/** Opens the list of banks over the screen, right at the field. */
export const BankField = ({ offers, status, reload, value, onChange }: BankFieldProps) => {
  // Needed for measuring: the field's place is known only to the native view.
  const field = useRef<View>(null);
  // Doubles as the open state: a place means open, undefined means closed, so the list can't be
  // open without knowing where to stand.
  const [place, setPlace] = useState<Place>();
  const close = (): void => setPlace(undefined);
  // Measured at each opening, since the field may have scrolled since the last one. The answer
  // comes through a callback, and the list stays closed until then.
  const open = (): void =>
    field.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }));

  const renderOffer = ({ item }: { item: BankOffer }) => {
    // Compared by the bank's name and not by object, so the choice keeps its mark after a reload
    // brings new objects. The name is the list's key as well and must be unique.
    const isSelected = item.bank === value?.bank;
    return (
      <PressArea
        accessibilityRole="menuitem"
        accessibilityState={{ selected: isSelected }}
        onPress={() => {
          // Choosing closes the list too; pressing outside closes it without calling onChange.
          close();
          onChange(item);
        }}
        style={[styles.option, isSelected && styles.selected]}
      >
        <BankOfferRow isSelected={isSelected} item={item} />
      </PressArea>
    );
  };

  const renderList = ({ x, y, width, height }: Place) => {
    // Leaves a gap of 4 below the field.
    const top = y + height + 4;
    // Keeps 8 free at the bottom. In a window 800 high, a field at 500 with a height of 52 puts
    // the top at 556 and leaves 236, less than the usual 296.
    const maxHeight = Math.min(LIST_HEIGHT, WINDOW_HEIGHT - top - 8);
    // The closing area comes first so that the list lies above it and gets its own presses.
    return (
      <>
        <CloseArea onPress={close} />
        <FlatList
          ListEmptyComponent={<NoOffers reload={reload} status={status} />}
          data={offers}
          keyExtractor={({ bank }) => bank}
          renderItem={renderOffer}
          role="menu"
          style={[styles.list, { left: x, top, width, maxHeight }]}
          testID="bank_list"
        />
      </>
    );
  };

  // The window exists only while there is a place. The field shows its offer in the same row as
  // the list does, marked as selected.
  return (
    <>
      <PressArea
        ref={field}
        accessibilityLabel={value ? `Bank: ${value.bank}` : 'Choose a bank'}
        accessibilityState={{ expanded: Boolean(place) }}
        onPress={open}
        style={styles.field}
        testID="bank"
      >
        <View style={styles.value}>
          {value ? (
            <BankOfferRow isSelected item={value} />
          ) : (
            <SimpleText style={styles.placeholder} type={textTypes.regular}>
              Choose a bank
            </SimpleText>
          )}
        </View>
        <KitImage source={COMMON_ICONS.chevronDownIcon} style={styles.chevron} />
      </PressArea>
      {place && (
        // Not under the status bar: it has to begin where the field's place is counted from.
        <ModalWindow transparent onClose={close}>
          {renderList(place)}
        </ModalWindow>
      )}
    </>
  );
};

/**
 * The list is positioned absolutely, so the left, top and width from the measured place apply to
 * it directly.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    marginBottom: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: COLORS.grey12,
  },
  value: { flex: 1 },
  placeholder: { color: COLORS.grey4 },
  chevron: { width: 16, height: 16, marginLeft: 8 },
  list: {
    position: 'absolute',
    flexGrow: 0,
    borderRadius: 8,
    backgroundColor: COLORS.white,
    boxShadow: '0px 4px 16px rgba(0, 0, 0, 0.24)',
  },
  option: { paddingHorizontal: 12, paddingVertical: 10 },
  selected: { backgroundColor: COLORS.purple04 },
  loading: { paddingVertical: 24 },
  failure: { margin: 12 },
});
