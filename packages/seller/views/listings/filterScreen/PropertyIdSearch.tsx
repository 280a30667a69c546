/*
 * Turns typed property ids into a filter change at each key and one search after a pause. The raw
 * text lives in local state, while the parsed ids go to the store at once and are compared with
 * the `value` prop on each render to decide which of the two the field shows. One timer, held in a
 * ref and restarted by each key, delays the search.
 */
import { useEffect, useId, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isIos } from '@tavreno/common/platform/platform';
import { InputBox } from '@tavreno/common/ui/fields/parts/InputBox';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { LISTING_FILTERS_TITLE } from '../filters/listingFilterVocabulary';
import { fetchListings, updateListingFiltersV2 } from '../listingActions';

const { PROPERTY_ID } = SELLER_CONSTANTS;

/** How long somebody may think between two keys. */
const PAUSE = 1000;

/** With digits first, and a comma: the plain one for numbers has none. */
const KEYBOARD = isIos() ? 'numbers-and-punctuation' : 'phone-pad';

/**
 * Blank text gives no ids rather than one empty id. A trailing comma does give one: '11, ' becomes
 * ['11', ''].
 */
const idsIn = (text: string): string[] => (text.trim() ? text.split(',').map((id) => id.trim()) : []);

/** Finds listings by their ids, with commas between them. */
export const PropertyIdSearch = ({ value }: { value?: readonly string[] }) => {
  const dispatch = useSellerDispatch();
  const errorId = useId();
  const ids = Array.isArray(value) ? value : [];
  // The ids are read here on the first render only; later changes from outside reach the field
  // through the comparison at `value`.
  const [typed, setTyped] = useState(() => ids.join(', '));
  const search = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the screen drops a search that is still waiting. The ids themselves have been
  // dispatched by then.
  useEffect(() => () => clearTimeout(search.current), []);

  const type = (text: string): void => {
    setTyped(text);
    dispatch(updateListingFiltersV2({ type: LISTING_FILTERS_TITLE.PROPERTY_ID, value: idsIn(text) }));
    clearTimeout(search.current);
    // The search gets no ids as an argument, so the filter is dispatched first and without delay.
    search.current = setTimeout(() => dispatch(fetchListings()), PAUSE);
  };
  return (
    <View style={styles.section}>
      <RoleText kind="button">{PROPERTY_ID}</RoleText>
      <InputBox
        errorId={errorId}
        keyboardType={KEYBOARD}
        name={PROPERTY_ID}
        onChangeText={type}
        placeholder="Enter Property ID here"
        placeholderTextColor={ROLES.light.quiet}
        style={styles.input}
        testID="propertyIds"
        // What was typed stays as it is, until somebody else changes the ids.
        value={idsIn(typed).join() === ids.join() ? typed : ids.join(', ')}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { rowGap: 12 },
  input: {
    ...TEXT_STYLES.body,
    height: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 8,
    color: ROLES.light.text,
  },
});
