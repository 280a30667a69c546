/*
 * Renders a title and a note when the question's index is 0. For another index the component
 * returns false, which React draws as nothing, so a caller can mount it above a question without a
 * check of its own.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { NPS_CONSTANTS } from './NPS_CONSTANTS';

/** Stands over the first question alone. */
export const SurveyHeader = ({ questionTagIndex }: { questionTagIndex: number }) =>
  questionTagIndex === 0 && (
    <View style={styles.header}>
      <RoleText kind="title" style={styles.title}>
        {NPS_CONSTANTS.HAPPY_WITH_SERVICES}
      </RoleText>
      <RoleText kind="note">{NPS_CONSTANTS.IMPROVE_SERVICES}</RoleText>
    </View>
  );

const styles = StyleSheet.create({
  header: { rowGap: 4 },
  title: { fontFamily: FONTS.appFontMedium, fontSize: 20, lineHeight: 26 },
});
