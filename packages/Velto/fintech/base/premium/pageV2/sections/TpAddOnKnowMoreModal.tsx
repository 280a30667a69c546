/*
 * Lists what the add-on consists of, in a sheet with an icon, a header and a line of text for each
 * entry. It is opened without params by the add-on card on the page and takes the add-on from the
 * same selector, so both speak of the same one.
 */
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { STRINGS } from '../state/STRINGS';
import { tpV2Selectors } from '../state/tpV2Selectors';
import { contentsOfAddOn } from './addOnTexts';
import { ShopSheet } from './ShopSheet';

/** All that is in what is sold with the plan. */
export const TpAddOnKnowMoreModal = () => {
  // contentsOfAddOn turns the add-on into a list of entries; the add-on sheet on the way to the
  // checkout uses it too, so a change in it shows in both places.
  const contents = contentsOfAddOn(useSuiteSelector(tpV2Selectors.getTpV2PromiseBundling));
  // An entry without an id takes its position as key, for example "2" for the third. Because of
  // ??, an id of 0 is kept as an id.
  return (
    <ShopSheet>
      <BaseText accessibilityRole="header" look={styles.title}>
        {STRINGS.ADDITIONAL_BEN}
      </BaseText>
      <View style={styles.list}>
        {contents.map(({ id, icon, header, subHeader }, index) => (
          <View key={String(id ?? index)} style={styles.row}>
            <KitImage resizeMode="contain" source={textOf(icon)} style={styles.icon} />
            <View style={styles.texts}>
              <BaseText look={styles.header}>{textOf(header)}</BaseText>
              <BaseText look={styles.text}>{textOf(subHeader)}</BaseText>
            </View>
          </View>
        ))}
      </View>
    </ShopSheet>
  );
};

/**
 * Icons have a fixed size and the texts take the rest of the row, so the texts start at the same
 * left edge in all rows, however long they are.
 */
const styles = StyleSheet.create({
  title: { ...Titles.t16_500, marginBottom: 20, color: Generic.white80 },
  list: { gap: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: 4 },
  header: { ...Titles.t14_500, color: Generic.white100 },
  text: { ...SubTitles.s14_400, lineHeight: 18, color: Generic.white60 },
});
