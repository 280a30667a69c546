/*
 * Draws the landing page's figures side by side on a gradient band. The list comes from the store,
 * and the same list tells LandingPart whether there is anything to show. A stub block of the
 * band's least height is handed over along with it.
 */
import { StyleSheet, View } from 'react-native';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { LandingPart } from '../parts/LandingPart';
import { getContent } from '../VeltoLandingSelector';

/**
 * Made once as the module loads, so each render gives useSuiteSelector the same function.
 */
const getStats = getContent('stats');

export const Stats = () => {
  // Must be an array, as its length is read without a guard. Labels serve as keys and so must
  // differ.
  const stats = useSuiteSelector(getStats);
  return (
    <LandingPart
      isEmpty={!stats.length}
      request="stats"
      stub={
        <View style={styles.stub}>
          <StubBlock height={HEIGHT} radius={20} width="100%" />
        </View>
      }
      title="Velto in numbers"
    >
      <Gradient
        colors={[VELTO_COLORS.darkPurple2, VELTO_COLORS.purple_62]}
        end={{ x: 1, y: 0.4 }}
        start={{ x: 0, y: 0 }}
        style={styles.band}
      >
        {stats.map(({ value, label }) => (
          <View key={label} style={styles.stat}>
            <BaseText look={styles.value}>{value}</BaseText>
            <BaseText look={styles.label}>{label}</BaseText>
          </View>
        ))}
      </Gradient>
    </LandingPart>
  );
};

/**
 * Has to stay above the styles, which read it while the module loads; Stats reads it only when it
 * renders.
 */
const HEIGHT = 96;

const styles = StyleSheet.create({
  stub: { paddingHorizontal: 24 },
  band: {
    minHeight: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    marginHorizontal: 24,
    paddingHorizontal: 8,
    paddingVertical: 16,
    borderRadius: 20,
  },
  stat: { flexShrink: 1, alignItems: 'center', gap: 4 },
  value: { ...FONTS.getFontStyle('700'), fontSize: 20, lineHeight: 25, color: VELTO_COLORS.white },
  label: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 16, color: VELTO_COLORS.light_purple2 },
});
