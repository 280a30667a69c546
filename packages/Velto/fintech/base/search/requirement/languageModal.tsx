/*
 * Opens a modal with the full list of languages and reports the one that is pressed. The modal is
 * given a render function, and the list inside it reads the store itself, so languages that arrive
 * after the opening still show up. While there are none it shows a spinner, or a retry button once
 * their loading has failed.
 */
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { hideModal, showModal } from '../../shared/modalBox';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getLanguage } from './requirementActions';
import { requirementGatheringConfig, type Language } from './requirementGatheringConfig';
import { RequirementSelectors } from './RequirementSelectors';

interface LanguageListProps {
  known: readonly Language[];
  /**
   * The row with this id is checked; undefined checks none.
   */
  selectedId: number | undefined;
  onPick: (id: number) => void;
}

/** All languages, as soon as they have come. */
const LanguageList = ({ known, selectedId, onPick }: LanguageListProps) => {
  const dispatch = useDispatch();
  const { languageData } = useSuiteSelector(RequirementSelectors.getLanguageData);
  const hasFailed = useSuiteSelector(({ requirmentGathering }) => requirmentGathering.hasLanguageFailed);
  // The store comes first, as it can be newer than the list passed at the opening, which serves
  // while the store is empty.
  const languages = languageData.length ? languageData : known;
  // A failure matters only while there is nothing to show; with known languages the list is drawn
  // regardless.
  if (!languages.length)
    return hasFailed ? (
      <TryAgain
        onPress={() => dispatch(getLanguage())}
        style={styles.failure}
        text="The languages didn’t load"
      />
    ) : (
      <Loading style={styles.title}>
        <ActivityIndicator color={COLORS.purple} />
      </Loading>
    );
  // The rows form a radio group, so a screen reader can tell which one is checked.
  return (
    <ScrollView accessibilityRole="radiogroup">
      {languages.map(({ id, displayName }) => (
        <PressArea
          key={id}
          accessibilityRole="radio"
          accessibilityState={{ checked: id === selectedId }}
          onPress={() => onPick(id)}
          style={styles.row}
        >
          <RoleText tone={id === selectedId ? 'accent' : 'text'}>{displayName}</RoleText>
        </PressArea>
      ))}
    </ScrollView>
  );
};

/** Lets somebody choose from all languages. */
export const languageModal = (
  setLanguage: (id: number) => void,
  selectedId: number | undefined,
  languages: readonly Language[],
): void =>
  showModal({
    hideModalOnTouchOutside: true,
    // The hooks sit in LanguageList and not in this function, which therefore needs no React state
    // of its own. The pick is handed to hideModal as a callback rather than reported right away.
    renderedComponent: () => (
      <View style={styles.box}>
        <RoleText kind="heading" style={styles.title}>
          {requirementGatheringConfig.stringConstants.SELECTED_LANGUAGE}
        </RoleText>
        <LanguageList
          known={languages}
          onPick={(id) => hideModal(() => setLanguage(id))}
          selectedId={selectedId}
        />
      </View>
    ),
  });

/**
 * flexShrink lets the box give way when the list is taller than the space, so that its ScrollView
 * scrolls.
 */
const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    paddingTop: 16,
    paddingBottom: 24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: COLORS.white,
  },
  title: { paddingHorizontal: 24, paddingVertical: 16 },
  failure: { marginHorizontal: 24 },
  row: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderTopWidth: 1,
    borderColor: COLORS.grey6,
  },
});
