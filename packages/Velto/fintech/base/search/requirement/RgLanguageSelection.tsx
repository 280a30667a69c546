/*
 * Offers a few languages as tiles and leads to the full list through one more tile. The parent
 * owns the selected id; this component derives the highlighted tile from it, and both the tiles
 * and the list report through the same setLanguage. While the extra tile is highlighted,
 * OtherLanguage is drawn below the grid.
 */
import { View } from 'react-native';
import { rendertMandatoryTitle } from '@tavreno/common/domain/requirement/requirementTitles';
import { optionGrid, OptionTile } from '@tavreno/common/domain/search/filters/RgOptionList';
import { languageModal } from './languageModal';
import { OtherLanguage } from './OtherLanguage';
import {
  requirementGatheringConfig,
  selectedLanguageFilter,
  type Language,
} from './requirementGatheringConfig';

interface RgLanguageSelectionProps {
  /** 0 before there is a choice. */
  selectedLanguage: number;
  setLanguage: (id: number) => void;
  /** All that there are. */
  languageData: readonly Language[];
  isDark?: boolean;
}

const {
  constants: { lang },
  stringConstants: { OTHER_CTA_ID, PREFERRED_LANGUAGE },
} = requirementGatheringConfig;

/** The language of a call. */
export const RgLanguageSelection = ({
  selectedLanguage,
  setLanguage,
  languageData,
  isDark = false,
}: RgLanguageSelectionProps) => {
  // A language with a tile highlights that one, and another highlights the extra tile: with Hindi
  // as 2 and Gujarati as 9, 2 gives the Hindi tile and 9 gives Other.
  const highlighted = selectedLanguageFilter(selectedLanguage);
  const press = (id: number): void => {
    // OTHER_CTA_ID stands for the tile and not for a language, so it opens the list and isn't
    // passed to setLanguage.
    if (id === OTHER_CTA_ID) languageModal(setLanguage, selectedLanguage, languageData);
    else setLanguage(id);
  };
  return (
    <View>
      <View style={{ marginHorizontal: 16 }}>
        {rendertMandatoryTitle(PREFERRED_LANGUAGE, false, isDark, false)}
      </View>
      <View aria-label={PREFERRED_LANGUAGE} role="radiogroup" style={optionGrid.grid}>
        {lang.map(({ id, displayName }) => (
          <OptionTile
            key={id}
            column={3}
            isChosen={id === highlighted}
            isDark={isDark}
            label={displayName}
            onPress={() => press(id)}
            type="radio"
          />
        ))}
      </View>
      {highlighted === OTHER_CTA_ID && (
        <OtherLanguage
          isDark={isDark}
          languageData={languageData}
          selectedLanguage={selectedLanguage}
          setLanguage={setLanguage}
        />
      )}
    </View>
  );
};
