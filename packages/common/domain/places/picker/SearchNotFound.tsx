/*
 * Two lines of text that PlaceSuggestions puts above its rows when all of them lie in other
 * cities: the first repeats the typed words in a medium font and names the searched city, the
 * second introduces the rows below.
 */
import { StyleSheet, View } from 'react-native';
import { BaseText } from '../../../ui/text/BaseText';
import { RoleText } from '../../../ui/text/RoleText';
import { FONTS } from '../../../ui/theme/FONTS';

/** Only other cities have a place of this name. */
export const SearchNotFound = ({ city, search }: { city: string; search: string }) => (
  <View style={styles.lines}>
    <RoleText style={styles.first}>
      We couldn’t find “<BaseText look={styles.typed}>{search}</BaseText>” in {city}
    </RoleText>
    <RoleText style={styles.second} tone="quiet">
      Here are results matching from other cities
    </RoleText>
  </View>
);

const styles = StyleSheet.create({
  lines: { paddingTop: 12 },
  first: { fontSize: 16, lineHeight: 19 },
  typed: { fontFamily: FONTS.appFontMedium },
  second: { lineHeight: 25 },
});
