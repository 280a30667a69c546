/*
 * Draws a pressable line with the name of the chosen language, which opens languageModal to choose
 * another. It holds no state: the choice goes out through setLanguage, and the new name shows once
 * the parent passes a new selectedLanguage.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { languageModal } from './languageModal';
import { requirementGatheringConfig, type Language } from './requirementGatheringConfig';

interface OtherLanguageProps {
  /**
   * Has to be the id of an entry in languageData; for any other id the find below gives undefined
   * and the name stays blank, with the label still showing.
   */
  selectedLanguage: number;
  languageData: readonly Language[];
  setLanguage: (id: number) => void;
  isDark?: boolean;
}

/** A language that has no tile. */
export const OtherLanguage = ({
  selectedLanguage,
  languageData,
  setLanguage,
  isDark = false,
}: OtherLanguageProps) => {
  // Colours both texts in either look, but the border only in the dark one; the light look takes a
  // paler black for its line and dims the label.
  const color = isDark ? VELTO_COLORS.violet45 : COLORS.black;
  return (
    <PressArea
      onPress={() => languageModal(setLanguage, selectedLanguage, languageData)}
      style={[styles.block, { borderColor: isDark ? color : COLORS.black30 }]}
      testID="otherLanguage"
    >
      <BaseText look={[styles.label, { color }, !isDark && { opacity: 0.6 }]}>
        {requirementGatheringConfig.stringConstants.OTHER_LANGUAGE}
      </BaseText>
      <BaseText look={[styles.name, { color }]}>
        {languageData.find(({ id }) => id === selectedLanguage)?.displayName}
      </BaseText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  block: { marginTop: 16, marginHorizontal: 16, paddingBottom: 8, borderBottomWidth: 1 },
  label: { fontFamily: FONTS.appFont, fontSize: 11, lineHeight: 14 },
  name: { fontFamily: FONTS.appFont, fontSize: 14, lineHeight: 20 },
});
