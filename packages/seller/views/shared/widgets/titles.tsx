/*
 * Builds the titles over form fields, plain or with an asterisk, from one shared style so that
 * both kinds start at the same indent.
 */
import { StyleSheet, View } from 'react-native';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

/** Of what must be filled in. */
export const Astric = () => <SimpleText text=" *" type={textTypes.large} />;

/** Over a field of a form. */
export const renderTitle = (text: string) => (
  <SimpleText style={styles.title} text={text} type={textTypes.large} />
);

/**
 * An error reddens the text alone and leaves the asterisk as it is. Without an error the style
 * list holds false, which React Native ignores.
 */
export const rendertMandatoryTitle = (text: string, isError: boolean) => (
  <View style={styles.row}>
    <SimpleText style={[styles.title, isError && styles.error]} text={text} type={textTypes.large} />
    <Astric />
  </View>
);

const styles = StyleSheet.create({
  title: { marginLeft: 16 },
  error: { color: COLORS.red },
  row: { flexDirection: 'row' },
});
