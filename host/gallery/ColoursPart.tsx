/*
 * Shows the theme's colours and gradients as a grid of swatches, one palette at a time. The
 * palettes are put together once, when the module loads, as pairs of a name and its colours. The
 * chosen tab's name picks the list, and `Swatch` draws a string as a flat colour and an array as a
 * gradient.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { GRAD_COLORS } from '@tavreno/common/ui/theme/GRAD_COLORS';
import { GRAD_COLORS as DARK_GRAD_COLORS } from '@tavreno/common/ui/theme/tokens/GRAD_COLORS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

/**
 * Goes by name alone: a name that both tables have is shown under "Shared", with the value from
 * there.
 */
const suiteOnly = Object.entries(VELTO_COLORS).filter(([name]) => !(name in COLORS));

/**
 * The keys are also the words on the tabs. Where both gradient tables have a name, the one spread
 * last, `DARK_GRAD_COLORS`, wins; names are thus unique within a palette, as `keyExtractor` needs.
 */
const PALETTES: Record<string, readonly (readonly [name: string, colours: string | readonly string[]])[]> = {
  Shared: Object.entries(COLORS),
  Suite: suiteOnly,
  Gradients: Object.entries({ ...GRAD_COLORS, ...DARK_GRAD_COLORS }),
};

/** Half on white and half on black, for what shows through. */
const Swatch = ({ colours }: { colours: string | readonly string[] }) => (
  <View style={styles.swatch}>
    <View style={styles.black} />
    {typeof colours === 'string' ? (
      <View style={[StyleSheet.absoluteFill, { backgroundColor: colours }]} />
    ) : (
      <Gradient colors={colours} style={StyleSheet.absoluteFill} />
    )}
  </View>
);

export const ColoursPart = () => {
  // Has to be a key of `PALETTES`, or the list gets no data and no tab is marked.
  const [palette, setPalette] = useState('Shared');
  // The `key` on the list makes a new one for each palette, so it starts at the top and not where
  // the last was scrolled to. A gradient's value is its colours joined by commas.
  return (
    <View style={styles.page}>
      <View style={styles.tabs}>
        {Object.keys(PALETTES).map((name) => (
          <PressArea
            key={name}
            accessibilityState={{ selected: name === palette }}
            onPress={() => setPalette(name)}
            role="tab"
            style={[styles.tab, name === palette && styles.chosen]}
          >
            <BaseText look={styles.tabText}>{name}</BaseText>
          </PressArea>
        ))}
      </View>
      <FlatList
        key={palette}
        data={PALETTES[palette]}
        keyExtractor={([name]) => name}
        numColumns={3}
        renderItem={({ item: [name, colours] }) => (
          <View style={styles.cell}>
            <Swatch colours={colours} />
            <BaseText look={styles.name} numberOfLines={1}>
              {name}
            </BaseText>
            <BaseText look={styles.value} numberOfLines={1}>
              {String(colours)}
            </BaseText>
          </View>
        )}
      />
    </View>
  );
};

/**
 * The width of `cell` is a third because the list has three columns; change both together. It also
 * keeps one or two swatches in a last row from stretching. In a swatch `black` is drawn first,
 * under the colour, and `overflow` cuts both to the round corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#ffffff' },
  tabs: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: '#ececf2' },
  tab: { flex: 1, paddingVertical: 14, alignItems: 'center' },
  chosen: { borderBottomWidth: 2, borderBottomColor: '#5e23dc' },
  tabText: { fontFamily: FONTS.appFontMedium, fontSize: 13, color: '#222222' },
  cell: { width: `${100 / 3}%`, padding: 8 },
  swatch: { height: 36, borderRadius: 6, borderWidth: 1, borderColor: '#ececf2', overflow: 'hidden' },
  black: { position: 'absolute', top: 0, right: 0, bottom: 0, width: '50%', backgroundColor: '#000000' },
  name: { marginTop: 4, fontFamily: FONTS.appFont, fontSize: 11, color: '#222222' },
  value: { fontFamily: FONTS.appFont, fontSize: 10, color: '#8a8fa0' },
});
