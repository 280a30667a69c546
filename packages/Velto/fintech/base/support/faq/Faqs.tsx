/*
 * Loads the questions into the store when it appears and shows those that match the typed search.
 * The store holds the list and its loading flag, while the search text lives here and is lost when
 * the component goes. Without a list there is either a spinner or a button to try again; with a
 * list but no match, the payer is led to onContact.
 */
import { useLayoutEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { FaqAccordionItem } from '@tavreno/common/ui/faqs/FaqAccordionItem';
import { searchFaqs } from '@tavreno/common/ui/faqs/faqTexts';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { VeltoFAQActions } from '../../payrent/profile/VeltoFAQActions';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { EA, EC } from '../supportEvents';
import { supportStrings } from '../supportStrings';
import { FaqSearchBox } from './FaqSearchBox';
import { VeltoFaqSelector } from './VeltoFaqSelector';

interface FaqsProps {
  /** For who finds no answer. */
  onContact: () => void;
}

/**
 * This stands for a search without a match, not for a list that failed to load, which gets the
 * button to try again.
 */
const NothingFound = ({ onContact }: FaqsProps) => (
  <View accessibilityLiveRegion="polite" style={styles.nothing}>
    <RoleText kind="heading" style={styles.centred}>
      {otherServicesStrings.noQueryResult}
    </RoleText>
    <RoleText style={styles.centred} tone="quiet">
      {otherServicesStrings.reachOutToUS}
    </RoleText>
    <ActionButton
      backgroundColor={COLORS.purple}
      containerStyle={styles.contact}
      onPress={onContact}
      testID="supportContactUs"
      title={otherServicesStrings.contactUS}
    />
  </View>
);

/** What payers ask about paying rent, with a search. */
export const Faqs = ({ onContact }: FaqsProps) => {
  const dispatch = useDispatch();
  const faqs = useSuiteSelector(VeltoFaqSelector.getPocFaqs);
  const isLoading = useSuiteSelector(VeltoFaqSelector.getPocFaqLoader);
  const [search, setSearch] = useState('');
  // The box keeps the text as typed, and the search and its highlighting get it without outer
  // spaces. So " rent " looks for "rent", and typing a space between two words still works.
  const words = search.trim();
  const found = searchFaqs(faqs, words);

  // The void drops what dispatch returns, so the press handler gives nothing back.
  const load = (): void => void dispatch(VeltoFAQActions.fetchFendlowFaq());
  // Before the first drawing: nobody is told for a moment that there are none.
  useLayoutEffect(() => {
    dispatch(VeltoFAQActions.fetchFendlowFaq());
  }, [dispatch]);

  // The list is checked before the flag, so questions that are already there stay on screen while
  // they are fetched again. A flag that isn't set yet counts as not loading.
  if (!faqs.length)
    return isLoading ? (
      <Loading style={styles.nothing}>
        <ActivityIndicator color={COLORS.white} />
      </Loading>
    ) : (
      <TryAgain onPress={load} text={supportStrings.noQuestions} />
    );

  // Opening a question is tracked and closing it is not: wasExpanded is true on closing, and the
  // expression stops there. An item without an id takes its place in the list as its key.
  return (
    <>
      <FaqSearchBox onChangeText={setSearch} value={search} />
      {found.length > 0 ? (
        <View>
          {found.map((item, index) => (
            <FaqAccordionItem
              key={item.id ?? index}
              darkMode
              index={index}
              item={item}
              searchWords={words}
              trackEvent={(wasExpanded, label) =>
                wasExpanded || trackEvent(EC.PAY_RENT_HELP, EA.FAQ_CLICKED, label)
              }
            />
          ))}
        </View>
      ) : (
        <NothingFound onContact={onContact} />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  nothing: { alignItems: 'center', rowGap: 6, paddingVertical: 32 },
  centred: { textAlign: 'center' },
  contact: { width: 144, height: 47, marginTop: 14, borderRadius: 8 },
});
