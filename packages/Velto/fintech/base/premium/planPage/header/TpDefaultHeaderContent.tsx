/*
 * Shows one title with some of its words highlighted, and a line of text beneath. All of it comes
 * from useDefaultHeaderContent, which fills in fixed words where the back end has sent none.
 */
import { View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { useDefaultHeaderContent } from './headerContent';
import { headerStyles as styles } from './headerStyles';

export const TpDefaultHeaderContent = () => {
  const { title, subTitle, highLightedWords } = useDefaultHeaderContent();
  return (
    <View style={styles.content}>
      <HighlightedText
        highlightStyle={styles.highlight}
        style={styles.title}
        text={title}
        wordsToHighlight={highLightedWords}
      />
      <BaseText look={styles.text}>{subTitle}</BaseText>
    </View>
  );
};
