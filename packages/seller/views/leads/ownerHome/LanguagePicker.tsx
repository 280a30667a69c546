/*
 * Shows the languages from the store as chips and posts the one that is pressed. The press changes
 * nothing here by itself: the mark moves when the store's preferred language changes, and the
 * modal closes when the posting calls back.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chip } from '@tavreno/common/ui/choices/Chip';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { hideModal } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { postOwnerLanguage } from '../owner/ownerLeadActions';
import { OwnerLeadSelectors } from '../owner/ownerListingLeads';

/** The languages that an owner can be called in. It stays open until the choice is kept. */
export const LanguagePicker = () => {
  const dispatch = useSellerDispatch();
  // The preference is a name, not an id, so the chips below are compared by name. While it is
  // empty, no chip with a name is marked.
  const { preferred_language: chosen, languages } = useSellerSelector(
    OwnerLeadSelectors.getOwnerLanguageOptions,
  );
  // Serves only to tell whether the picker is still mounted; React sets it to null when the view
  // goes away.
  const picker = useRef<View>(null);
  // By then its owner may have closed it, and opened something else.
  const close = (): void => {
    // hideModal names no particular modal, so a late callback without this check could close
    // whatever had been opened since.
    if (picker.current) hideModal();
  };
  const choose = (name: string): void =>
    void dispatch(postOwnerLanguage({ body: { preferred_language: name }, callback: close }));
  return (
    <View ref={picker} style={styles.picker} testID="languagePicker">
      <RoleText kind="heading">{SELLER_CONSTANTS.ownerConstants.CHOOSE_LANGUAGE}</RoleText>
      <View accessibilityRole="radiogroup" style={styles.languages}>
        {languages.map(({ id, name }) => (
          <Chip key={id} isSelected={name === chosen} label={name} onPress={() => choose(name)} />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  picker: { rowGap: 16, padding: 16, paddingTop: 28, paddingBottom: 32 },
  languages: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});
