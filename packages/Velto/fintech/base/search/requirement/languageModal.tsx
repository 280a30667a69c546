import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { hideModal, showModal } from '../../shared/modalBox';
import { requirementGatheringConfig, type Language } from './requirementGatheringConfig';

const { SELECTED_LANGUAGE, SOMETHING_WENT_WRONG } = requirementGatheringConfig.stringConstants;

/** Lets somebody choose from all languages. */
export const languageModal = (
  setLanguage: (id: number) => void,
  selectedId: number | undefined,
  languages: readonly Language[],
): void => {
  const renderLanguage = ({ id, displayName }: Language) => (
    <PressArea
      key={id}
      accessibilityRole="radio"
      accessibilityState={{ checked: id === selectedId }}
      onPress={() => hideModal(() => setLanguage(id))}
      style={styles.row}
    >
      <RoleText tone={id === selectedId ? 'accent' : 'text'}>{displayName}</RoleText>
    </PressArea>
  );
  showModal({
    hideModalOnTouchOutside: true,
    renderedComponent: () => (
      <View style={styles.box}>
        <RoleText kind="heading" style={styles.title}>
          {SELECTED_LANGUAGE}
        </RoleText>
        {languages.length ? (
          <ScrollView accessibilityRole="radiogroup">{languages.map(renderLanguage)}</ScrollView>
        ) : (
          <RoleText style={styles.title} tone="quiet">
            {SOMETHING_WENT_WRONG}
          </RoleText>
        )}
      </View>
    ),
  });
};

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
  row: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderTopWidth: 1,
    borderColor: COLORS.grey6,
  },
});
