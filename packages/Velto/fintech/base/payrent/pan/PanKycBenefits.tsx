/*
 * Draws the block that lists the benefits of giving a PAN: a heading between two thin bars, above
 * a row of icons with titles. The discount comes from the PAN settings in the store, and
 * PanKycUtils.benefits turns it into the entries of the row. The two bars are one component with
 * its gradient mirrored, so that both are strongest next to the heading.
 */
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { PanKycSelectors } from './PanKycSelectors';
import { PanKycUtils } from './PanKycUtils';

/** Fades out towards its side of the sheet. */
const Bar = ({ isLeft = false }) => (
  <Gradient
    colors={[VELTO_COLORS.white35, 'transparent']}
    end={{ x: isLeft ? 0 : 1, y: 0 }}
    start={{ x: isLeft ? 1 : 0, y: 0 }}
    style={styles.bar}
  />
);

/** Why to give the payee's PAN. */
export const PanKycBenefits = () => {
  const { discount } = useSuiteSelector(PanKycSelectors.getPanKycConfigs);
  // The title doubles as the React key, so no two benefits may share one.
  return (
    <View style={styles.box}>
      <View style={styles.heading}>
        <Bar isLeft />
        <RoleText kind="note" tone="quiet">
          {otherServicesStrings.benefits}
        </RoleText>
        <Bar />
      </View>
      <View style={styles.row}>
        {PanKycUtils.benefits(discount).map(({ title, imageUrl }) => (
          <View key={title} style={styles.benefit}>
            <KitImage source={imageUrl} style={styles.icon} tintColor={VELTO_COLORS.white} />
            <RoleText kind="note" style={styles.title}>
              {title}
            </RoleText>
          </View>
        ))}
      </View>
    </View>
  );
};

/**
 * Each benefit has flex 1, so the row is split evenly: three entries would get a third of the
 * width each.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    gap: 12,
    marginVertical: 20,
    paddingVertical: 16,
    borderRadius: 16,
    backgroundColor: ROLES.dark.inset,
  },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  bar: { width: 40, height: 1 },
  row: { flexDirection: 'row' },
  benefit: { flex: 1, alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  icon: { width: 24, height: 24 },
  title: { textAlign: 'center' },
});
