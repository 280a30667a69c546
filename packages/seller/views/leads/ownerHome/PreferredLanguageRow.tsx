/*
 * Shows a sentence about the language for calls, with a button at its end that opens
 * LanguagePicker in the modal box. Row and picker share no props: the row reads the language from
 * the store, so a new choice shows up as soon as the store has it. The wording depends on whether
 * a language is chosen already.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from '@tavreno/common/shared/utilities/textCases';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { InfoTooltip } from '../../shared/InfoTooltip';
import { showModal } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { OwnerLeadSelectors } from '../owner/ownerListingLeads';
import { LanguagePicker } from './LanguagePicker';

const { SELECT, PREFERRED_LANGUAGE, FOR_CALLBACK, WHAT_FOR, CHOOSE_LANGUAGE } =
  SELLER_CONSTANTS.ownerConstants;

/**
 * The picker is handed over as a function for the modal box to render, so it gets nothing from
 * this row and needs no callback.
 */
const openPicker = (): void =>
  showModal({ disableSafeArea: true, renderedComponent: () => <LanguagePicker /> });

/** In which language an owner wants to be called. */
export const PreferredLanguageRow = () => {
  // While it is empty, SELECT opens the sentence and PREFERRED_LANGUAGE follows as it is written.
  // With “Marathi” chosen, SELECT drops out and PREFERRED_LANGUAGE comes first, which is why it
  // then gets a capital letter.
  const { preferred_language: language } = useSellerSelector(OwnerLeadSelectors.getOwnerLanguageOptions);
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        {!language && <RoleText kind="note" tone="quiet">{`${SELECT} `}</RoleText>}
        <InfoTooltip content={WHAT_FOR} label={PREFERRED_LANGUAGE} testID="languageInfo">
          <View style={styles.dashed}>
            <RoleText kind="note" tone="quiet">
              {language ? capitalizeFirstLetter(PREFERRED_LANGUAGE) : PREFERRED_LANGUAGE}
            </RoleText>
          </View>
        </InfoTooltip>
        <RoleText kind="note" tone="quiet">{` ${FOR_CALLBACK}`}</RoleText>
      </View>
      <PressArea
        accessibilityLabel={language ? `${CHOOSE_LANGUAGE} ${language}` : CHOOSE_LANGUAGE}
        activeOpacity={0.9}
        hitSlop={10}
        onPress={openPicker}
        style={styles.choice}
        testID="chooseLanguage"
      >
        {language !== '' && (
          <RoleText kind="note" numberOfLines={1} style={styles.language}>
            {language}
          </RoleText>
        )}
        <ArrowRight color={ROLES.light.quiet} size={16} />
      </PressArea>
    </View>
  );
};

/**
 * The sentence consists of separate texts in a wrapping row, so the spaces between them are part
 * of the strings. The button is at least 24 high, and its hitSlop of 10 on each side makes that 44
 * to the touch. A long language shrinks to one line and leaves room for the arrow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 8 },
  words: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  dashed: { borderBottomWidth: 1, borderStyle: 'dashed', borderColor: ROLES.light.quiet },
  choice: {
    minWidth: 60,
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 6,
  },
  language: { flexShrink: 1 },
});
